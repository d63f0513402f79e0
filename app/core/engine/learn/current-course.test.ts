import { expect, test } from 'vitest';
import { currentCourseId, offeredCourses } from './current-course';

const learner = { role: 'student', course: null, ageGroup: null } as const;

test('learners stay on their course, also in a language it isn’t offered in, if it can be taken', () => {
  const child = { ...learner, ageGroup: 'kids', course: 'english-a2' } as const;
  expect(currentCourseId(child, 'en')).toBe('english-a2');
  for (const course of ['arabic', 'x-abc123', 'constructor', null]) {
    expect(currentCourseId({ ...learner, course }, 'ru')).toBe(offeredCourses('ru')[0]!.id);
  }
});

test('school staff are never on a course that they may not open', () => {
  for (const course of ['english-a2', 'x-abc123', null]) {
    expect(currentCourseId({ ...learner, role: 'teacher', course }, 'ru')).toBe('security');
  }
  const admin = { ...learner, role: 'admin', course: 'english-a2' } as const;
  expect(currentCourseId(admin, 'ru')).toBe('english-a2');
});

test('a language course is not offered in its own language, nor a level to children', () => {
  const offered = (...args: Parameters<typeof offeredCourses>) =>
    offeredCourses(...args).map(({ id }) => id);
  expect(offered('ru', 'adults')).toContain('english-a2');
  expect(offered('en', 'adults')).not.toContain('english-a2');
  expect(offered('ru', 'kids')).not.toContain('english-a2');
});
