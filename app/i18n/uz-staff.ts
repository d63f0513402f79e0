// Sections that only schools and administrators need.
export { find } from './uz/find';
