import { expect, it } from 'vitest';
import { addDays } from '../days';
import { heroDefs, outfitDefs } from '../progress/heroes';
import { initialGameState } from '../progress/new-game';
import { questPool } from '../progress/quests';
import { normalizeGameState } from '../progress/read-state';
import { shopItems } from '../progress/shop';
import { hash32 } from '../random';
import { applyEvent } from './apply-event';

/** JSON that an attacker could send in any place. */
const hostile = [
  '{"__proto__":{"polluted":true}}',
  '{"constructor":{"prototype":{"polluted":true}}}',
  '{"toString":1,"valueOf":1}',
  '["__proto__"]',
  '[[[]]]',
  '"__proto__"',
  '"constructor"',
  '"prototype/0"',
  '"9999-12-31"',
  '""',
  'null',
  'true',
  'false',
  '-1',
  '0.5',
  '1e308',
  '-1e308',
  '1e999',
].map((text) => JSON.parse(text));

const days = Array.from({ length: 12 }, (_, n) => addDays('2025-02-24', n));
const courses = ['python', 'web', 'constructor', 'x-ab12cd'];
const refs = courses.flatMap((course) => [`${course}/0/1`, `${course}/3/2`]);
const plausible: Record<string, unknown[]> = {
  t: [
    ...['lesson', 'lesson', 'lesson', 'purchase', 'purchase', 'quest', 'chest', 'freeze'],
    ...['hearts', 'hero', 'outfit', 'grant', 'repair', 'import', 'forget'],
  ],
  at: days.map((_, n) => 1_740_400_000_000 + n * 86_400_000),
  day: days,
  kind: ['lesson', 'lesson', 'test', 'review', 'practice', 'exam', 'duel', 'blitz'],
  course: courses,
  lesson: [undefined, ...courses.map((course) => `${course}/2`)],
  unit: [0, 1, 2],
  correct: [0, 3, 6],
  total: [6, 10],
  mistakes: [0, 2],
  combo: [0, 7, 20],
  sec: [30, 1200],
  xp: [10, 41],
  coins: [5, 300],
  wrong: [undefined, refs.slice(0, 3), hostile],
  fixed: [undefined, refs.slice(1, 5), hostile],
  passed: [true, false],
  cert: [undefined, 'C-1'],
  arena: ['duel', 'tourney'],
  place: [1, 7, null],
  hour: [5, 12, 23],
  heartsLost: [undefined, 1],
  item: [
    ...shopItems.map(({ id }) => id),
    ...heroDefs.map(({ id }) => `hero:${id}`),
    ...outfitDefs.map(({ id }) => `outfit:${id}`),
  ],
  cost: [0, ...shopItems.map(({ price }) => price), 350],
  quest: questPool.map(({ id }) => id),
  chest: [...days.map((day) => `daily:${day}`), 'week:2025-02-24:7', 'streak:7', 'unit:web:1'],
  delta: [-1, 2],
  reason: ['ad', 'mistake'],
  hero: heroDefs.map(({ id }) => id),
  outfit: [null, ...outfitDefs.map(({ id }) => id)],
  days: [days.slice(3, 5), days.slice(4, 5)],
  hearts: [1],
  refs: [refs, hostile],
};

function drawEvent(seed: string): unknown {
  const pick = (list: unknown[], salt: string) => list[hash32(seed + salt) % list.length];
  if (hash32(`${seed}whole`) % 50 === 0) return pick(hostile, 'event');
  const fields = Object.entries(plausible).map(([name, values]) => {
    const isHostile = hash32(`${seed}${name}hostile`) % 40 === 0;
    return [name, pick(isHostile ? hostile : values, name)];
  });
  return Object.fromEntries(fields);
}

it.each([
  ['from outside', true],
  ['of the device', false],
])('no event %s throws, pollutes or damages the state', (_, strict) => {
  let state = initialGameState();
  let accepted = 0;
  for (let n = 0; n < 4000; n++) {
    if (n % 200 === 0) state = { ...initialGameState(), coins: 2000 };
    const seed = `${strict}${n}`;
    const event = drawEvent(seed);
    const before = JSON.stringify(state);
    const isAccepted = applyEvent(state, event, { strict });
    const after = JSON.stringify(state);
    if (isAccepted) accepted += 1;
    else expect(after, `${seed}: a refused event left a trace`).toBe(before);
    if (strict) {
      const restored = JSON.stringify(normalizeGameState(JSON.parse(after)));
      expect(restored, `${seed}: ${JSON.stringify(event)}`).toBe(after);
    }
  }
  expect(accepted).toBeGreaterThan(1000);
  expect(Object.keys(Object.prototype)).toEqual([]);
});
