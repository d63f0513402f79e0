// Sections that only schools and administrators need.
export { admin } from './ru/admin';
export { astudio } from './ru/astudio';
export { auditAct } from './ru/audit-act';
export { find } from './ru/find';
export { fraud } from './ru/fraud';
export { plural } from './ru/staff-words';
export { teacher } from './ru/teacher';
