import { describe, expect, it } from 'vitest';
import { addDays } from '../days';
import { applyEvent } from '../events/apply-event';
import { eventOn, lessonOn } from '../events/sample-events';
import { dailyChestCoins } from './chests';
import { initialGameState } from './new-game';
import { type DailyQuest, dailyQuests, questPool, questProgress, weekSummary } from './quests';

describe('the quests of a day', () => {
  it('are the same on every device and in every version', () => {
    const drawn = ['2025-01-06', '2025-01-07'].map((day) => [
      ...dailyQuests(day, 'local').map(({ id }) => id),
      dailyChestCoins(day, 'local'),
    ]);
    expect(drawn).toEqual([
      ['practice', 'lessons2', 'xp60', 31],
      ['perfect', 'fresh', 'xp60', 36],
    ]);
  });

  it('stay as they were until a new row of the pool comes into play', () => {
    const first = 'xp30 xp60 goal lessons2 lessons3 perfect combo8 practice min10 correct20 fresh';
    expect(
      questPool.filter(({ since }) => !since).map(({ id }) => id),
      'a new row of questPool needs `since`, a day some weeks ahead; the first ones stay for good',
    ).toEqual(first.split(' '));

    const days = Array.from({ length: 60 }, (_, n) => addDays('2025-01-01', n));
    const drawn = () =>
      days.map((day) =>
        dailyQuests(day, 'u1')
          .map(({ id }) => id)
          .join(),
      );
    const before = drawn();
    const pool = questPool as DailyQuest[];
    pool.push({ ...pool[0]!, metric: 'sec', since: days[30] });
    const after = drawn();
    pool.pop();
    expect(after.slice(0, 30)).toEqual(before.slice(0, 30));
    expect(after.slice(30)).not.toEqual(before.slice(30));
  });

  it('are always three that count different things', () => {
    for (let n = 0; n < 400; n++) {
      const quests = dailyQuests(addDays('2025-01-01', n), 'u1');
      expect(new Set(quests.map(({ metric }) => metric)).size).toBe(3);
    }
  });

  it('follow the counters of that day only', () => {
    const state = initialGameState();
    applyEvent(state, lessonOn('2025-01-06'));
    applyEvent(state, lessonOn('2025-01-06', { kind: 'cards', xp: 70 }));
    applyEvent(state, eventOn('2025-01-06', { t: 'quest', quest: 'practice', coins: 10 }));
    const seen = questProgress(state, '2025-01-06', 'local', 20).map(
      ({ id, value, done, claimed }) => [id, value, done, claimed],
    );
    expect(seen).toEqual([
      ['practice', 1, true, true],
      ['lessons2', 1, false, false],
      ['xp60', 60, true, false],
    ]);
    const next = questProgress(state, '2025-01-07', 'local', 20);
    expect(next.every(({ value, claimed }) => value === 0 && !claimed)).toBe(true);
  });

  it('measure the learner’s own goal', () => {
    const day = Array.from({ length: 50 }, (_, n) => addDays('2025-01-01', n)).find((date) =>
      dailyQuests(date, 'local').some(({ id }) => id === 'goal'),
    ) as string;
    const state = initialGameState();
    applyEvent(state, lessonOn(day, { xp: 49 }));
    const goal = () => questProgress(state, day, 'local', 50).find(({ id }) => id === 'goal');
    expect(goal()).toMatchObject({ value: 0, done: false });
    applyEvent(state, lessonOn(day, { xp: 1 }));
    expect(goal()).toMatchObject({ value: 1, done: true });
  });
});

it('forgets collected quests after a week', () => {
  const state = initialGameState();
  for (const day of ['2025-01-01', '2025-01-02', '2025-01-09']) {
    const quest = eventOn(day, { t: 'quest', quest: 'xp30', coins: 10 });
    expect([applyEvent(state, quest), applyEvent(state, quest)]).toEqual([true, false]);
  }
  expect(Object.keys(state.quests)).toEqual(['2025-01-02', '2025-01-09']);
  expect(state.coins).toBe(80);
});

it('counts a frozen day towards the week chests', () => {
  const state = initialGameState();
  state.days = { '2025-01-05': 7, '2025-01-06': 10, '2025-01-07': 10, '2025-01-08': 10 };
  state.frozen = ['2025-01-09'];
  const summary = weekSummary(state, '2025-01-10');
  expect(summary).toMatchObject({ week: '2025-01-06', active: 4, xp: 30, prevXp: 7 });
  expect(summary.chests.map(({ id, ready }) => [id, ready])).toEqual([
    ['week:2025-01-06:3', true],
    ['week:2025-01-06:5', false],
    ['week:2025-01-06:7', false],
  ]);
  expect(summary.next?.n).toBe(7);
  state.chests.push('streak:7');
  expect(weekSummary(state, '2025-01-10').next?.n).toBe(14);
  expect(summary.nodes.at(-1)).toEqual({
    day: '2025-01-12',
    on: false,
    frozen: false,
    today: false,
    future: true,
  });
});
