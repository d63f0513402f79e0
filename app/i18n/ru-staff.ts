// Sections that only schools and administrators need.
export { find } from './ru/find';
