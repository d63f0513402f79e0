import { expect, test } from 'vitest';
import { type Course, makeChoice, makeLesson, makeTrueFalse, makeUnit } from '../../../content/dsl';
import { answerPoints, tourneyBots } from './arena';
import {
  finishDuel,
  finishTourney,
  matchEvent,
  matchForPlayer,
  type OpenMatch,
  openMatch,
  placeAmong,
  takeAnswer,
} from './arena-match';
import type { ArenaKind } from './arena-record';
import { readArenaState } from './arena-record';
import { rankRows } from './arena-status';

const day = '2025-01-06';

/** Eight lessons of five questions. A real course grows, and would then give other questions. */
const python: Course = {
  id: 'python',
  units: [0, 1].map(() =>
    makeUnit(
      '',
      [0, 1, 2, 3].map(() =>
        makeLesson('', [], undefined, [
          ...[0, 1, 2, 3].map((answer) => makeChoice('', ['a', 'b', 'c', 'd'], answer, '')),
          makeTrueFalse('', true, ''),
        ]),
      ),
    ),
  ),
};

function begin(kind: ArenaKind, record = readArenaState(null, day)): OpenMatch {
  const start = { id: 'M0000000000000000', kind, course: python, record, done: {}, now: 0 };
  const match = openMatch({ ...start, locale: 'en' });
  if (typeof match === 'string') throw new Error(match);
  return match;
}

const rightAnswer = ({ questions, answers }: OpenMatch) => {
  const { ex } = questions[answers.length]!;
  return ex.type === 'tf' ? ex.truth : ex.answer;
};

/** Answers all questions, each `ms` after it has appeared. */
function play(match: OpenMatch, ms: number, isRight: (i: number) => boolean = () => true) {
  let open = match;
  for (let i = 0; i < match.questions.length; i++) {
    const at = open.lastAt + (i > 0 ? 1200 : 0) + ms;
    open = takeAnswer(open, i, isRight(i) ? rightAnswer(open) : null, at)!.match;
  }
  return open;
}

const refs = ({ questions }: OpenMatch) =>
  questions.map(({ ref }) => ref.replace('python/', '')).join();

test('everybody finds the same questions and the same rivals on a day', () => {
  expect(refs(begin('tourney'))).toBe('1/4,1/2,3/2,2/2,0/1,3/0,0/3,1/1,0/2,3/4');
  expect(rankRows([], day, 'python', 'en').map(({ score }) => score)).toEqual([
    1204, 1156, 1069, 1046, 1036, 1027, 1001, 979, 877, 717, 665, 389,
  ]);
  expect(rankRows([], '2025-01-07', 'python', 'en')[0]).toMatchObject({ score: 1305, place: 1 });
});

test('a duel is about the first lessons, and its opponent ends as it was announced', () => {
  const duel = begin('duel');
  expect(refs(duel)).toBe('4/1,4/2,1/1,2/4,5/0,5/2,3/4,1/4');
  const { opp, questions } = matchForPlayer(duel, 1000);
  expect(opp).toMatchObject({ name: 'Sanjar S.', rating: 990 });
  expect(opp!.run.reduce((sum, { ok, ms }) => sum + answerPoints(ok, ms), 0)).toBe(630);
  expect(JSON.stringify(questions)).not.toMatch(/"(answer|truth|explanation)"/);
  const { outcome } = finishDuel(readArenaState(null, day), play(duel, 3000));
  expect(outcome).toMatchObject({ oppScore: 630, score: 1120, result: 'win', ratingAfter: 1012 });
});

test('an answer counts once, in its turn and in time', () => {
  const duel = begin('duel');
  const right = rightAnswer(duel);
  expect(takeAnswer(duel, 1, right, 100)).toBeUndefined();
  const fast = takeAnswer(duel, 0, right, 150)!;
  expect(fast.result).toMatchObject({ ok: true, ms: 400, points: 149 });
  expect(takeAnswer(fast.match, 0, right, 200)).toBeUndefined();
  // The pause after the first answer doesn't count as time for the second.
  const second = takeAnswer(fast.match, 1, rightAnswer(fast.match), 150 + 1200 + 24_000)!;
  expect(second.result).toMatchObject({ ok: true, ms: 20_000, points: 100 });
  const late = takeAnswer(duel, 0, right, 24_001)!;
  expect(late.result).toMatchObject({ ok: false, ms: 20_000, points: 0 });
});

test('nine duels are rewarded eight times and move the rating nine times', () => {
  let record = readArenaState(null, day);
  let paid = { xp: 0, coins: 0 };
  for (let n = 0; n < 9; n++) {
    const { rating } = record;
    const finished = finishDuel(record, play(begin('duel', record), 1500));
    record = finished.record;
    const { xp, coins } = finished.outcome.reward;
    paid = { xp: paid.xp + xp, coins: paid.coins + coins };
    expect(record.rating).toBeGreaterThan(rating);
  }
  expect(paid).toEqual({ xp: 160, coins: 64 });
  expect(record).toMatchObject({ duels: 9, wins: 9, played: 9 });
  expect(readArenaState(record, '2025-01-07')).toMatchObject({ duels: 0, wins: 9 });
});

test('a duel that is given up is a loss without a reward', () => {
  const record = readArenaState(null, day);
  const ahead = takeAnswer(begin('duel'), 0, 0, 1000)!.match;
  const { record: after } = finishDuel(record, ahead, true);
  expect(after).toMatchObject({ rating: 988, duels: 1, played: 1, wins: 0 });
  expect(after.log[0]).toMatchObject({ result: 'loss', delta: -12, xp: 0, coins: 0 });
});

test('a tournament is ranked, paid by place and played once a day', () => {
  const record = readArenaState(null, day);
  const match = play(begin('tourney'), 2000, (i) => i !== 3);
  const place = placeAmong(tourneyBots(day, 'python', 1, 10, 'en'), match);
  const { record: after, outcome } = finishTourney(record, match, place);
  expect(outcome).toMatchObject({ place: 1, score: 1287, reward: { xp: 30, coins: 40 }, best: 6 });
  expect(matchEvent(match, outcome)).toMatchObject({
    ...{ kind: 'duel', arena: 'tourney', place: 1, passed: false, mistakes: 1, sec: 20 },
    wrong: ['python/2/2'],
  });
  expect(() => begin('tourney', after)).toThrow('alreadyPlayed');
});

test('whatever is stored, the arena opens', () => {
  const fresh = readArenaState(null, day);
  for (const broken of [
    'x',
    [],
    { rating: '9', log: 3, day, tourney: { __proto__: 1, a: null } },
  ]) {
    expect(readArenaState(broken, day)).toEqual(fresh);
  }
  const log = [{ id: 'M1', kind: 'duel' }, null];
  expect(readArenaState({ ...fresh, rating: 1200, log }, day)).toEqual({ ...fresh, rating: 1200 });
});
