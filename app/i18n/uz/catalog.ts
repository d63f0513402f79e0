import type { catalog as ru } from '../ru/catalog';

export const catalog: typeof ru = {
  introTitle: '{level} bilan tanishuv',
  introText:
    '{n} ta {lw}: {level} darajasining asosiy so‘zlari, iboralari va qoidalari. Bu hali butun daraja emas, lekin yaxshi boshlanish.',
  introWords: 'Yangi so‘zlar: {w} ta.',
  title: 'Kurslar',
  my: 'Kurslarim',
  all: 'Barcha kurslar',
  start: 'Kursni boshlash',
  open: 'Davom etish',
  soonHint: 'Kurs tez orada ochiladi',
  notify: 'Ochilganda xabar olish',
  notified: 'Ochilganda xabar beramiz',
  hours: '≈ {h} soat',
  lessons: '{n} ta {w}',
  forKids: 'Bolalar uchun',
  audience: 'Kimlar uchun',
  skills: 'Nimani o‘rganasan',
  units: 'Kurs dasturi',
  switched: 'Endi «{name}» kursini o‘qiysan',
};
