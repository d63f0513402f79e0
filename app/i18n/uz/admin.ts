import type { admin as ru } from '../ru/admin';

export const admin: typeof ru = {
  blocked: 'Bloklangan',
  block: 'Bloklash',
  unblock: 'Blokdan chiqarish',
  nameShort: 'Ism',
  course: 'Kurs',
  date: 'Sana',
};
