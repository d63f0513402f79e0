import type { nav as ru } from '../ru/nav';

export const nav: typeof ru = {
  learn: 'O‘qish',
  play: 'Mashq',
  practice: 'Mashqlar',
  league: 'Liga',
  quests: 'Topshiriqlar',
  profile: 'Profil',
  shop: 'Do‘kon',
  teacher: 'Sinflar',
  school: 'Maktab',
  admin: 'Boshqaruv',
  courses: 'Kurslar',
  more: 'Yana',
};
