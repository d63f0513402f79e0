// Written by scripts/write-outlines.ts, like its neighbours.
import type { CourseOutline } from '../outlines';
import { englishA2 } from './english-a2';

export const builtInOutlines: Record<string, CourseOutline> = { 'english-a2': englishA2 };
