// Sections that only schools and administrators need.
export { admin } from './uz/admin';
export { find } from './uz/find';
export { plural } from './uz/staff-words';
export { teacher } from './uz/teacher';
