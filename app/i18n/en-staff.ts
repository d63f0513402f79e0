// Sections that only schools and administrators need.
export { find } from './en/find';
