import { expect, test, vi } from 'vitest';
import * as router from '../../ui/router';
import { leaveTo } from './lesson-home';

vi.mock('../../ui/router');

test.each([
  ['/lesson/x-abc123/0', '/x/x-abc123', 'back'],
  // The learner has followed a link in the middle of the lesson.
  ['/lesson/python/0', '/x/x-abc123', '/x/x-abc123'],
  ['/lesson/python/0', '/learn', '/learn'],
])('from %s to %s', (here, wanted, expected) => {
  const ways: string[] = [];
  vi.mocked(router.currentRoute).mockReturnValue({ path: here, query: new URLSearchParams() });
  vi.mocked(router.goBack).mockImplementation(() => void ways.push('back'));
  vi.mocked(router.navigate).mockImplementation((path) => void ways.push(path));
  leaveTo(wanted);
  expect(ways).toEqual([expected]);
});
