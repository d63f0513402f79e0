/*
 * Describes one AI course as plain data for a catalogue, with each visible text given in Russian,
 * Uzbek and English.
 */
import type { CatalogRow } from '../../app/content/catalog-row';

/**
 * The locales list matches the ru, uz and en keys of the skills, title and description, so a new
 * language means extending each of them. The id equals the one on the course object in en.ts.
 */
export const ai: CatalogRow = {
  id: 'ai',
  category: 'ai',
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#B26CFF',
  icon: 'sparkles',
  hero: 'humo',
  audience: ['teens', 'adults'],
  skills: [
    { ru: 'Промпты', uz: 'Promptlar', en: 'Prompts' },
    { ru: 'Проверка фактов', uz: 'Faktlarni tekshirish', en: 'Fact-checking' },
    { ru: 'Автоматизация', uz: 'Avtomatlashtirish', en: 'Automation' },
  ],
  title: {
    ru: 'ИИ-помощники и промпты',
    uz: 'Sun’iy intellekt va promptlar',
    en: 'AI assistants and prompts',
  },
  description: {
    ru: 'Как ставить задачу нейросети, улучшать её ответы, проверять факты и не выдавать лишних данных.',
    uz: 'Sun’iy intellektga aniq vazifa berish, javobini yaxshilash, faktlarni tekshirish va ortiqcha ma’lumot bermaslik.',
    en: 'Give an AI model a clear task, improve its answers, check the facts and keep private data private.',
  },
};
