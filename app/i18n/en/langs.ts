import type { langs as ru } from '../ru/langs';

export const langs: typeof ru = {
  title: 'Course languages',
  all: 'All platform languages',
  mine: 'In my language',
  and: ' and ',
  name_ru: 'Russian',
  name_uz: 'Uzbek',
  name_en: 'English',
  in_ru: 'in Russian',
  in_uz: 'in Uzbek',
  in_en: 'in English',
  badgeTitle: 'Course languages: {l}',
  onlyTitle: 'This course is only {l}',
  someTitle: 'This course isn’t in your language yet',
  warnOne: 'The lessons, exam and certificate will be {l}.',
  warnMany: 'The course is available {list}. You’ll study {l}.',
  examIn: 'The exam is {l}.',
  certOnly: 'The certificate is issued in the language you studied in: {l}.',
};
