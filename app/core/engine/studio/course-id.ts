/** Only the server gives these ids out. Apart from the course's tables, which the first view does without. */
export function isStudioCourseId(value: unknown): value is string {
  return typeof value === 'string' && /^x-[a-z0-9]{6,12}$/.test(value);
}
