import type { grp as ru } from '../ru/grp';

export const grp: typeof ru = {
  kids: 'Bolalar',
  kidsAge: '6–11 yosh',
  teens: 'O‘smirlar',
  teensAge: '12–17 yosh',
  adults: 'Kattalar',
  adultsAge: '18 yoshdan',
  forKids: 'Bolalar uchun',
  chosen: 'Guruh: {group}',
  locked: 'Guruh tug‘ilgan sanaga bog‘liq',
  bySchool: 'Guruhni maktab belgilaydi',
  level_easy: 'Oddiy tushuntirish',
  level_standard: 'Aniq tushuntirish',
  level_deep: 'Batafsil tushuntirish',
};
