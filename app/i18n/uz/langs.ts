import type { langs as ru } from '../ru/langs';

export const langs: typeof ru = {
  title: 'title',
  all: 'all',
  mine: 'mine',
  and: 'and',
  name_ru: 'name_ru',
  name_uz: 'name_uz',
  name_en: 'name_en',
  in_ru: 'in_ru',
  in_uz: 'in_uz',
  in_en: 'in_en',
  badgeTitle: 'badgeTitle',
  onlyTitle: 'onlyTitle',
  someTitle: 'someTitle',
  warnOne: 'warnOne',
  warnMany: 'warnMany',
  examIn: 'examIn',
  certOnly: 'certOnly',
};
