import { expect, test } from 'vitest';
import { roleMayOpenCourse } from './access';

test.each([
  ['teacher', 'security', true],
  ['owner', 'security', true],
  ['teacher', 'sat-math', false],
  ['owner', 'x-abcdefgh', true],
  ['teacher', 'x-abcde', false],
  ['admin', 'sat-math', true],
  ['student', 'sat-math', true],
  [null, 'sat-math', true],
] as const)('%s opens %s: %s', (role, course, allowed) => {
  expect(roleMayOpenCourse(role, course)).toBe(allowed);
});
