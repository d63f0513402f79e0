import type { CourseOutline } from '../outlines';

export const builtInOutlines: Record<string, CourseOutline> = {};
