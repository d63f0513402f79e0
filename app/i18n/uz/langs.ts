import type { langs as ru } from '../ru/langs';

export const langs: typeof ru = {
  title: 'Kurs tillari',
  all: 'Platformaning barcha tillari',
  mine: 'Mening tilimda',
  and: ' va ',
  name_ru: 'Rus tili',
  name_uz: 'O‘zbek tili',
  name_en: 'Ingliz tili',
  in_ru: 'rus tilida',
  in_uz: 'o‘zbek tilida',
  in_en: 'ingliz tilida',
  badgeTitle: 'Kurs tillari: {l}',
  onlyTitle: 'Kurs faqat {l}',
  someTitle: 'Kurs hali sening tilingda emas',
  warnOne: 'Darslar, imtihon va sertifikat {l} bo‘ladi.',
  warnMany: 'Kurs {list} bor. Sen {l} o‘qiysan.',
  examIn: 'Imtihon {l} bo‘ladi.',
  certOnly: 'Sertifikat o‘qigan tilingda beriladi: {l}.',
};
