import type { CatalogRow } from '../../app/content/catalog-row';

export const uzbek: CatalogRow = {
  id: 'uzbek',
  category: 'languages',
  track: 'uzbek',
  level: { cefr: 'A1', label: 'A1' },
  status: 'live',
  locales: ['ru', 'en'],
  color: '#22B573',
  icon: 'book-a',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Слова', uz: 'So‘zlar', en: 'Words' },
    { ru: 'Аудирование', uz: 'Tinglash', en: 'Listening' },
    { ru: 'Фразы', uz: 'Iboralar', en: 'Phrases' },
  ],
  title: { ru: 'Узбекский с нуля', uz: 'O‘zbek tili noldan', en: 'Uzbek from scratch' },
  description: {
    ru: 'Узбекский на латинице: приветствия, знакомство, числа, семья, еда и покупки, с произношением слов и фраз.',
    uz: 'Lotin yozuvidagi o‘zbek tili: salomlashish, tanishuv, sonlar, oila, taom va xarid, so‘z va iboralar talaffuzi bilan.',
    en: 'Uzbek in Latin script: greetings, introductions, numbers, family, food and shopping, with words and phrases spoken aloud.',
  },
};
