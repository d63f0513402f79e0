// Sections that only authors of courses need.
import { saved } from './uz/saved';

export { author } from './uz/author';
export { studio } from './uz/studio';
export const admin = { saved };
