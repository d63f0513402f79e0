import { expect, test } from 'vitest';
import { monthOf, shownAchievements, startedCourses, studyTime } from './figures';
import { initialGameState } from './new-game';

test.each([
  [0, 0, 0],
  [59 * 60 + 29, 0, 59],
  [7190, 2, 0],
  [3 * 3600 + 89, 3, 1],
])('%i seconds of study are %i h %i min', (seconds, hours, minutes) => {
  expect(studyTime(seconds)).toEqual({ hours, minutes });
});

test.each([
  ['2026-02-10', 6, 28],
  ['2026-06-30', 0, 30],
  ['2024-02-01', 3, 29],
])('the month of %s has %i empty cells before its %i days', (today, empty, length) => {
  const month = monthOf(today);
  expect([month.empty, month.days.length]).toEqual([empty, length]);
});

test('the latest achievements come first, then the next ones to earn', () => {
  const game = { ...initialGameState(), achievements: { l10: 20, first: 10, shop: 30 } };
  const ids = shownAchievements(game).map(({ id }) => id);
  expect(ids).toEqual(['shop', 'l10', 'first', 'l50', 'l200', 'p5']);
});

test('courses on the way come before finished ones, authors’ courses don’t show', () => {
  const lessons = (course: string, count: number) => ({
    done: Object.fromEntries(
      Array.from({ length: count }, (_, n) => [`${course}/${n}`, { best: 1, times: 1, at: 1 }]),
    ),
    skipped: [],
  });
  const started = startedCourses({
    'x-abc123': lessons('x-abc123', 9),
    'english-a2': { ...lessons('english-a2', 1), exam: { score: 0.9, at: 1 } },
    python: lessons('python', 3),
  });
  expect(started.map(({ entry }) => entry.id)).toEqual(['python', 'english-a2']);
});
