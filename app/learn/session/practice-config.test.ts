import { beforeEach, expect, test } from 'vitest';
import {
  type Course,
  makeBuild,
  makeChoice,
  makeLesson,
  makeListen,
  makeUnit,
} from '../../content/dsl';
import type { Profile } from '../../core/engine/account/profile';
import type { GameState } from '../../core/engine/progress/game-state';
import type { AppState } from '../../core/store/app-state';
import { createBrowser } from '../../core/store/test-page';
import type { PracticeMode } from './practice-config';

const ask = makeChoice('', ['yes', 'no'], 0, '');
const spoken = { say: 'go', sayLang: 'en-US' } as const;
const courseOf = (id: string): Course => ({
  id,
  units: [
    makeUnit('', [
      makeLesson('', [], undefined, [
        ask,
        makeListen('', 'go', ['yes', 'no'], 0, ''),
        makeBuild('', ['go'], [], ''),
        makeBuild('', ['go'], [], '', spoken),
      ]),
      makeLesson('', [], undefined, Array(12).fill(ask)),
    ]),
  ],
});
const done = (lesson: string) => ({
  done: { [lesson]: { best: 1, times: 1, at: 1 } },
  skipped: [],
});

let get: () => AppState;
/** Courses that can't be fetched, and those that their authors have deleted. */
let missing: string[];
let deleted: string[];

beforeEach(async () => {
  ({ get } = await createBrowser().open());
  missing = [];
  deleted = [];
});

async function plan(mode: PracticeMode, state: Partial<GameState>) {
  get().startSession(
    { token: null, mode: 'local', userId: 'me' },
    { id: 'me', course: 'python' } as Profile,
    state,
  );
  const { useAppStore } = await import('../../core/store');
  const loadCourse = async (id: string) => {
    if (missing.includes(id)) throw new Error('no network');
    if (deleted.includes(id)) throw Object.assign(new Error(id), { code: 'notFound' });
    return courseOf(id);
  };
  useAppStore.setState({ loadCourse });
  const { planPractice } = await import('./practice-config');
  const planned = await planPractice(mode);
  return planned && { ...planned, steps: planned.steps.filter((step) => step.kind === 'ex') };
}

const mistakes = (...refs: string[]) =>
  refs.map((ref, i) => ({ ref, at: 0, box: 0, due: i + 1 })) as GameState['mistakes'];

test('a review takes the ten mistakes that have waited longest', async () => {
  const many = mistakes(...Array.from({ length: 12 }, (_, i) => `python/1/${i}`));
  many.push({ ref: 'web/0/0', at: 0, box: 1, due: 0 });
  const review = await plan('review', { mistakes: many });
  expect(review?.steps.map(({ ref }) => ref)).toEqual([
    'web/0/0',
    ...many.slice(0, 9).map(({ ref }) => ref),
  ]);
  expect(review?.course.id).toBe('web');
});

test('a review passes over what is gone, for good, and over what can’t be fetched now', async () => {
  const gone = Array.from({ length: 12 }, (_, i) => `x-gone12/0/${i}`);
  deleted = ['x-gone12'];
  missing = ['web'];
  const state = { mistakes: mistakes(...gone, 'web/0/0', 'python/0/9', 'python/0/0') };
  const review = await plan('review', state);
  expect(review?.steps.map(({ ref }) => ref)).toEqual(['python/0/0']);
  expect(review?.course.id).toBe('python');
  // The tenth exercise of `python/0` came with a newer version, which another device has.
  const left = ['web/0/0', 'python/0/9', 'python/0/0'];
  expect(get().game.mistakes.map(({ ref }) => ref)).toEqual(left);
});

test('before a mistake in an author’s course is given up, its latest version is looked at', async () => {
  const { useAppStore } = await import('../../core/store');
  const grown = courseOf('x-grown1');
  const latest = { ...grown, units: grown.units.map((unit) => ({ ...unit, n: 0 })) };
  latest.units[0]!.lessons = latest.units[0]!.lessons.map((lesson, i) => ({ ...lesson, n: 7 + i }));
  const state = { mistakes: mistakes('x-grown1/7/0', 'x-grown1/50/0') };
  useAppStore.setState({ loadStudioCourse: async () => Promise.reject(new Error('no network')) });
  expect(await plan('review', state).catch(() => undefined)).toBeUndefined();
  expect(get().game.mistakes).toHaveLength(2);
  useAppStore.setState({ loadStudioCourse: async () => latest });
  expect((await plan('review', state))?.steps.map(({ ref }) => ref)).toEqual(['x-grown1/7/0']);
  expect(get().game.mistakes.map(({ ref }) => ref)).toEqual(['x-grown1/7/0']);

  // A course that was deleted since can be practised as long as this device has it.
  const isGone = Object.assign(new Error(), { code: 'notFound' });
  useAppStore.setState({ loadStudioCourse: async () => Promise.reject(isGone) });
  const old = await plan('review', { mistakes: mistakes('x-grown1/0/0', 'x-grown1/50/0') });
  expect(old?.steps.map(({ ref }) => ref)).toEqual(['x-grown1/0/0']);
});

test('a review fails only when nothing can be fetched', async () => {
  missing = ['web', 'python'];
  const state = { mistakes: mistakes('web/0/0', 'python/0/9') };
  await expect(plan('review', state)).rejects.toThrow('no network');
  expect(get().game.mistakes).toHaveLength(2);
  missing = [];
  expect(await plan('review', { mistakes: mistakes('python/0/9') })).toBeUndefined();
  expect(await plan('review', {})).toBeUndefined();
});

test('a round asks only what was learnt, also in a skipped unit', async () => {
  expect(await plan('mix', {})).toBeUndefined();
  const first = await plan('mix', { courses: { python: done('python/0') } });
  expect(first?.steps.map(({ ref }) => ref).sort()).toEqual(
    [0, 1, 2, 3].map((i) => `python/0/${i}`),
  );
  const skipped = await plan('mix', { courses: { python: { done: {}, skipped: [0] } } });
  expect(skipped?.steps).toHaveLength(8);
});

test('a listening round has only what can be heard, of a language that was begun', async () => {
  const heard = await plan('listen', { courses: { 'english-a2': done('english-a2/0') } });
  expect(heard?.steps.map(({ ref }) => ref).sort()).toEqual(['english-a2/0/1', 'english-a2/0/3']);
  const onlySkipped = { 'english-a2': { done: {}, skipped: [0] }, python: done('python/0') };
  expect(await plan('listen', { courses: onlySkipped })).toBeUndefined();
});
