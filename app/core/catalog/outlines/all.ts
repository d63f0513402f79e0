// Written by scripts/write-outlines.ts, like its neighbours.
import type { CourseOutline } from '../outlines';
import { englishA2 } from './english-a2';
import { python } from './python';

export const builtInOutlines: Record<string, CourseOutline> = {
  python: python,
  'english-a2': englishA2,
};
