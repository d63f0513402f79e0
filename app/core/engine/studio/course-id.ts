/** In a file of its own, so that the first view doesn't load the tables of course-doc.ts. */
export function isStudioCourseId(value: unknown): value is string {
  return typeof value === 'string' && /^x-[a-z0-9]{6,12}$/.test(value);
}
