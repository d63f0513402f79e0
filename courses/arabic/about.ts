import { soonCourse } from '../../app/content/catalog-row';

export const arabic = soonCourse(
  'arabic',
  'languages',
  '#E9A23B',
  'book-a',
  'toti',
  { ru: 'Арабский с нуля', uz: 'Arab tili noldan', en: 'Arabic from scratch' },
  {
    ru: 'Арабский алфавит, первые слова и фразы. Курс готовится.',
    uz: 'Arab alifbosi, ilk so‘zlar va iboralar. Kurs tayyorlanmoqda.',
    en: 'The Arabic alphabet, first words and phrases. The course is on its way.',
  },
);
