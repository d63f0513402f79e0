import { expect, test } from 'vitest';
import { accentColorVars } from './icons';
import { starPath } from './star';

test('a course colour tints face, edge and transparent parts', () => {
  expect(accentColorVars('#2CC5B4')).toEqual({
    '--c': '#2CC5B4',
    '--c-rgb': '44, 197, 180',
    '--c-deep': 'rgb(32, 142, 130)',
  });
  expect(accentColorVars('#abc')).toMatchObject({ '--c-rgb': '170, 187, 204' });
});

test('a star has sixteen corners, the first straight up', () => {
  const path = starPath(0, 0, 10);
  expect(path.split('L')).toHaveLength(16);
  expect(path).toMatch(/^M0\.00,-10\.00L2\.91,-7\.02L.*Z$/);
});
