import type { CatalogRow } from '../../app/content/catalog-row';

export const english: CatalogRow = {
  id: 'english',
  category: 'languages',
  track: 'english',
  level: { cefr: 'A1', label: 'A1' },
  status: 'live',
  locales: ['ru', 'uz'],
  color: '#2CC5B4',
  icon: 'languages',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Слова', uz: 'So‘zlar', en: 'Words' },
    { ru: 'Аудирование', uz: 'Tinglash', en: 'Listening' },
    { ru: 'Фразы', uz: 'Iboralar', en: 'Phrases' },
  ],
  title: { ru: 'Английский с нуля', uz: 'Ingliz tili noldan', en: 'English from scratch' },
  description: {
    ru: 'Первые слова и простые разговоры: знакомство, семья, еда, время и покупки, с произношением слов и фраз.',
    uz: 'Ilk so‘zlar va oddiy suhbatlar: tanishuv, oila, taom, vaqt va xarid, so‘z va iboralar talaffuzi bilan.',
    en: 'First words and simple conversations: introductions, family, food, time and shopping, with words and phrases spoken aloud.',
  },
};
