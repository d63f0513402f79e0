import { expect, it } from 'vitest';
import { replayEvents } from '../events/apply-event';
import { studyLog } from '../events/sample-events';
import { round2, toNumber } from '../numbers';
import { cloneState } from './game-state';
import { initialGameState } from './new-game';
import { normalizeGameState } from './read-state';

const state = replayEvents(initialGameState(), studyLog('2025-01-01', 30));
const stored = () => JSON.parse(JSON.stringify(state));

it('reads back what was stored', () => {
  expect(normalizeGameState(stored())).toEqual(state);
});

it('copies all the way down', () => {
  const copy = cloneState(state);
  expect(copy).toEqual(state);
  copy.courses.python!.done['python/0']!.best = 0.01;
  copy.mistakes[0]!.box = 3;
  expect(normalizeGameState(stored())).toEqual(state);
});

it.each([null, 7, 'state', [], undefined])('makes a new state of %o', (value) => {
  const fresh = normalizeGameState(value);
  expect(fresh).toEqual(initialGameState());
  expect(fresh).toMatchObject({ coins: 50, hearts: 5, hero: 'humo' });
});

it('gives a field of the wrong kind its default and keeps the others', () => {
  const damaged = {
    ...stored(),
    coins: '12',
    hearts: null,
    outfit: 4,
    outfits: {},
    hero: 'toString',
    heroes: 'humo',
    frozen: null,
    inventory: [],
    stats: { ...state.stats, seconds: 'many', podiums: undefined },
    today: { ...state.today, fresh: {} },
  };
  expect(normalizeGameState(damaged)).toEqual({
    ...state,
    coins: 50,
    inventory: {},
    stats: { ...state.stats, seconds: 0, podiums: 0 },
    today: { ...state.today, fresh: 0 },
    hearts: 5,
  });
});

it('leaves out broken entries and keeps the rest of the list or map', () => {
  const text = JSON.stringify(state).replace('"courses":{', '$&"__proto__":{"done":{}},');
  const damaged = JSON.parse(text);
  expect(Object.keys(damaged.courses)).toContain('__proto__');
  damaged.days['2025-02-30'] = 10;
  damaged.days['2025-02-01'] = 'ten';
  damaged.mistakes.unshift(null, { ref: 'python/1' }, { ref: 'python/0/0', box: 9 });
  damaged.chests.push(5, 'daily:soon', damaged.chests[0]);
  damaged.heroes.push('nobody', 'humo');
  damaged.courses.python.done['python/1'] = 'done';
  damaged.courses.python.skipped.push('0');
  damaged.courses['No course'] = { done: {} };
  damaged.quests['2025-01-30'].push(3);
  const expected = cloneState(state);
  delete expected.courses.python?.done['python/1'];
  expect(normalizeGameState(damaged)).toEqual(expected);
});

it('reads numbers in events leniently', () => {
  const values = ['12', 'twelve', Number.NaN, Number.POSITIVE_INFINITY, null, undefined, [5], true];
  expect(values.map(toNumber)).toEqual([12, 0, 0, 0, 0, 0, 0, 1]);
  expect(round2(0.875)).toBe(0.88);
});
