import { describe, expect, it } from 'vitest';
import { addDays } from '../days';
import { applyEvent, replayEvents } from '../events/apply-event';
import { eventOn, lessonOn } from '../events/sample-events';
import type { GameState } from './game-state';
import { initialGameState } from './new-game';
import {
  autoFreezeDays,
  readyStreakChests,
  repairOffer,
  streakInfo,
  streakReaches,
} from './streak';

function stateWith(days: string[], fields: Partial<GameState> = {}): GameState {
  const xp = Object.fromEntries(days.map((day) => [`2025-03-${day}`, 10]));
  return { ...initialGameState(), days: xp, ...fields };
}

const freezeOn = (day: string) => eventOn(day, { t: 'freeze', day });

describe('a learner of 1 to 4 March who comes back on 7 March', () => {
  const today = '2025-03-07';

  it('keeps the streak with two freezes', () => {
    const state = stateWith(['01', '02', '03', '04'], { inventory: { freeze: 2 } });
    const missed = autoFreezeDays(state, today);
    expect(missed).toEqual(['2025-03-05', '2025-03-06']);
    const frozen = replayEvents(state, missed.map(freezeOn));
    expect(frozen.inventory.freeze).toBe(0);
    expect(streakInfo(frozen, today)).toEqual({ streak: 6, doneToday: false, best: 6 });
    expect(repairOffer(frozen, today)).toBeUndefined();
  });

  it('keeps a single freeze and can buy the streak back', () => {
    const state = stateWith(['01', '02', '03', '04'], { inventory: { freeze: 1 }, coins: 400 });
    expect(autoFreezeDays(state, today)).toEqual([]);
    const offer = repairOffer(state, today);
    expect(offer).toEqual({ days: ['2025-03-05', '2025-03-06'], lost: 4 });

    const swapped = eventOn(today, { t: 'repair', days: ['2025-03-06', '2025-03-05'], cost: 350 });
    expect(applyEvent(state, swapped)).toBe(false);
    const repair = eventOn(today, { t: 'repair', days: ['2025-03-05', '2025-03-06'], cost: 350 });
    expect(applyEvent(state, repair, { strict: true })).toBe(true);
    applyEvent(state, lessonOn(today, { coins: 0 }));
    expect(state).toMatchObject({ coins: 50, inventory: { freeze: 1 } });
    expect(streakInfo(state, today)).toEqual({ streak: 7, doneToday: true, best: 7 });
  });
});

it.each([
  ['a streak of one day', ['04'], '2025-03-07'],
  ['six missed days', ['03', '04'], '2025-03-11'],
  ['no missed day', ['05', '06'], '2025-03-07'],
  ['no active day at all', [], '2025-03-07'],
])('offers no repair after %s', (_, days, today) => {
  expect(repairOffer(stateWith(days), today)).toBeUndefined();
});

it('spends no freeze on a day that has XP or is frozen', () => {
  const state = stateWith(['04'], { inventory: { freeze: 2 }, frozen: ['2025-03-05'] });
  for (const day of ['2025-03-04', '2025-03-05']) {
    expect(applyEvent(state, freezeOn(day)), day).toBe(false);
  }
  expect(state.inventory.freeze).toBe(2);
});

it('joins the runs on both sides of a frozen day', () => {
  const state = stateWith(['01', '02', '04', '08'], { frozen: ['2025-03-03'] });
  expect(streakInfo(state, '2025-03-09')).toEqual({ streak: 1, doneToday: false, best: 4 });
  expect(streakInfo(state, '2025-03-10').streak).toBe(0);
  const reached = [1, 4, 5].map((n) => streakReaches(state, '2025-03-05', n));
  expect(reached).toEqual([true, true, false]);
});

it('offers every streak chest that was reached and never opened', () => {
  const frozen = Array.from({ length: 15 }, (_, i) => addDays('2025-03-01', i));
  const state = stateWith([], { frozen });
  expect(readyStreakChests(state, '2025-03-15').map(({ n }) => n)).toEqual([7, 14]);
  state.chests.push('streak:7');
  expect(readyStreakChests(state, '2025-03-15').map(({ n }) => n)).toEqual([14]);
});
