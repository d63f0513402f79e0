import type { find as ru } from '../ru/find';

export const find: typeof ru = {
  title: 'Quick find',
  placeholder: 'Student, class or section',
  placeholderAdmin: 'User or section',
  recent: 'Recent',
  sections: 'Sections',
  classes: 'Classes',
  students: 'Students',
  users: 'Users',
  actions: 'Actions',
  empty: 'Nothing found',
  hint: '↑ ↓ to choose, Enter to open, Esc to close',
  addStudentTo: 'Add a student to {name}',
};
