import type { find as ru } from '../ru/find';

export const find: typeof ru = {
  title: 'Tezkor qidiruv',
  placeholder: 'O‘quvchi, sinf yoki bo‘lim',
  placeholderAdmin: 'Foydalanuvchi yoki bo‘lim',
  recent: 'Yaqinda ochilganlar',
  sections: 'Bo‘limlar',
  classes: 'Sinflar',
  students: 'O‘quvchilar',
  users: 'Foydalanuvchilar',
  actions: 'Amallar',
  empty: 'Hech narsa topilmadi',
  hint: '↑ ↓ — tanlash, Enter — ochish, Esc — yopish',
  addStudentTo: '{name} sinfiga o‘quvchi qo‘shish',
};
