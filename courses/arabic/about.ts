import type { CatalogRow } from '../../app/core/catalog/catalog';

export const arabic: Pick<CatalogRow, 'title' | 'description'> = {
  title: { ru: 'Арабский с нуля', uz: 'Arab tili noldan', en: 'Arabic from scratch' },
  description: {
    ru: 'Арабский алфавит, первые слова и фразы. Курс готовится.',
    uz: 'Arab alifbosi, ilk so‘zlar va iboralar. Kurs tayyorlanmoqda.',
    en: 'The Arabic alphabet, first words and phrases. The course is on its way.',
  },
};
