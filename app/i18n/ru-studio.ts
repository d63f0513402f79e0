// Sections that only authors of courses need.
import { saved } from './ru/saved';

export { author } from './ru/author';
export { studio } from './ru/studio';
export const admin = { saved };
