// Sections that only authors of courses need.
import { saved } from './en/saved';

export { author } from './en/author';
export { studio } from './en/studio';
export const admin = { saved };
