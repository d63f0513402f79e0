/** How far the stars of a course path stand beside its axis, in pixels; repeating. */
export const pathOffsets = [0, 52, 84, 52, 0, -52, -84, -52] as const;
