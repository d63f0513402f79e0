// Sections that only schools and administrators need.
export { admin } from './en/admin';
export { astudio } from './en/astudio';
export { auditAct } from './en/audit-act';
export { find } from './en/find';
export { fraud } from './en/fraud';
export { plural } from './en/staff-words';
export { teacher } from './en/teacher';
