import type { author as ru } from '../ru/author';

export const author: typeof ru = {
  title: 'Muallif bo‘lish',
  pending: 'Ariza tekshirilmoqda',
  myStudio: 'Studiyam',
  rowText: 'Orvix o‘quvchilari uchun kurs yarat',
  tab: 'Studiya',
};
