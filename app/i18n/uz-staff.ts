// Sections that only schools and administrators need.
export { admin } from './uz/admin';
export { astudio } from './uz/astudio';
export { auditAct } from './uz/audit-act';
export { find } from './uz/find';
export { fraud } from './uz/fraud';
export { plural } from './uz/staff-words';
export { teacher } from './uz/teacher';
