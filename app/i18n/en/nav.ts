import type { nav as ru } from '../ru/nav';

export const nav: typeof ru = {
  learn: 'Учёба',
  play: 'play',
  practice: 'practice',
  league: 'league',
  quests: 'quests',
  profile: 'profile',
  shop: 'Магазин',
  teacher: 'teacher',
  school: 'school',
  admin: 'admin',
  courses: 'courses',
  more: 'Ещё',
};
