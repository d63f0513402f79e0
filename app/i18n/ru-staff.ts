// Sections that only schools and administrators need.
export { admin } from './ru/admin';
export { find } from './ru/find';
export { plural } from './ru/staff-words';
export { teacher } from './ru/teacher';
