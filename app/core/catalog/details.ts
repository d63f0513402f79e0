import type { CourseDetails } from '../../content/catalog-row';
import { catalogRows } from './rows';

/** By course id. These texts are large, so only the screens that show them import this file. */
export const courseDetails: Readonly<Record<string, CourseDetails>> = Object.fromEntries(
  catalogRows.map(({ id, skills, description, disclaimer }) => [
    id,
    { skills, description, disclaimer },
  ]),
);
