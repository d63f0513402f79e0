import type { author as ruAuthor, studio as ruStudio } from '../ru/author-words';

export const author: typeof ruAuthor = {
  title: 'Muallif bo‘lish',
  pending: 'Ariza tekshirilmoqda',
  myStudio: 'Studiyam',
  rowText: 'Orvix o‘quvchilari uchun kurs yarat',
  tab: 'Studiya',
};

export const studio: typeof ruStudio = {
  subtitle: 'Kurslar, videolar va daromad',
};
