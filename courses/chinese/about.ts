import type { CatalogRow } from '../../app/content/catalog-row';

export const chinese: CatalogRow = {
  id: 'chinese',
  category: 'languages',
  track: 'chinese',
  level: { cefr: 'A1', label: 'HSK 1' },
  status: 'live',
  locales: ['ru', 'uz', 'en'],
  color: '#E8415C',
  icon: 'book-a',
  hero: 'toti',
  audience: ['kids', 'teens', 'adults'],
  skills: [
    { ru: 'Тоны', uz: 'Tonlar', en: 'Tones' },
    { ru: 'Слова', uz: 'So‘zlar', en: 'Words' },
    { ru: 'Иероглифы', uz: 'Iyerogliflar', en: 'Characters' },
  ],
  title: { ru: 'Китайский с нуля', uz: 'Xitoy tili noldan', en: 'Chinese from scratch' },
  description: {
    ru: 'Пиньинь, тоны и первые иероглифы: приветствия, числа, семья, еда и покупки, с произношением слов и фраз.',
    uz: 'Pinyin, tonlar va ilk iyerogliflar: salomlashish, sonlar, oila, taom va xarid, so‘z va iboralar talaffuzi bilan.',
    en: 'Pinyin, tones and your first characters: greetings, numbers, family, food and shopping, with words and phrases spoken aloud.',
  },
};
