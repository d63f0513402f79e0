export const nav = {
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
