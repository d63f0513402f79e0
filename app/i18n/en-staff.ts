// Sections that only schools and administrators need.
export { admin } from './en/admin';
export { find } from './en/find';
export { plural } from './en/staff-words';
export { teacher } from './en/teacher';
