import type { CatalogRow } from '../../app/content/catalog-row';

export const russian: CatalogRow = {
  id: 'russian',
  category: 'languages',
  track: 'russian',
  level: { cefr: 'A1', label: 'A1' },
  status: 'live',
  locales: ['uz', 'en'],
  color: '#5B7CFF',
  icon: 'book-a',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Слова', uz: 'So‘zlar', en: 'Words' },
    { ru: 'Аудирование', uz: 'Tinglash', en: 'Listening' },
    { ru: 'Фразы', uz: 'Iboralar', en: 'Phrases' },
  ],
  title: { ru: 'Русский с нуля', uz: 'Rus tili noldan', en: 'Russian from scratch' },
  description: {
    ru: 'Кириллица и первые разговоры: приветствия, числа, семья, еда, город и покупки, с произношением слов и фраз.',
    uz: 'Kirill alifbosi va ilk suhbatlar: salomlashish, sonlar, oila, taom, shahar va xarid, so‘z va iboralar talaffuzi bilan.',
    en: 'The Cyrillic alphabet and first conversations: greetings, numbers, family, food, the town and shopping, with words and phrases spoken aloud.',
  },
};
