import type { nav as ru } from '../ru/nav';

export const nav: typeof ru = {
  learn: 'Learn',
  play: 'Practice',
  practice: 'Training',
  league: 'League',
  quests: 'Quests',
  profile: 'Profile',
  shop: 'Shop',
  teacher: 'Classes',
  school: 'School',
  admin: 'Admin',
  courses: 'Courses',
  more: 'More',
};
