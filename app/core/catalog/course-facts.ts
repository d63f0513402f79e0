/** Worked out by the build, so that the first view needs neither the catalogue nor the outlines. */
declare const __COURSE_FACTS__: { live: string[]; lessons: number };

/** The ids of the courses that can be taken. */
export const liveCourses = __COURSE_FACTS__.live;
export const courseCount = __COURSE_FACTS__.live.length;
export const lessonCount = __COURSE_FACTS__.lessons;
