import type { admin as ru } from '../ru/admin';

export const admin: typeof ru = {
  blocked: 'Blocked',
  block: 'Block',
  unblock: 'Unblock',
  nameShort: 'Name',
  course: 'Course',
  date: 'Date',
};
