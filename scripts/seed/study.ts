import { outlineOf } from '../../app/core/catalog/outlines';
import { addDays, type DayKey, dayMs } from '../../app/core/engine/days';
import { lessonId } from '../../app/core/engine/learn/refs';
import type { GameEventInput } from '../../app/core/engine/progress/game-state';
import { heroDefs, outfitDefs } from '../../app/core/engine/progress/heroes';
import { sessionReward } from '../../app/core/engine/progress/reward';
import { rand01 } from '../../app/core/engine/random';
import { platformDay, platformMidnight } from '../../server/data/clock';
import type { User } from '../../server/data/users';
import { changeProgress } from '../../server/progress/change-progress';
import type { Seed } from './seed';

interface Habit {
  /** One after the other; once they are done, practice. */
  courses: string[];
  /** The share of days on which they learn. */
  diligence: number;
  /** The share of exercises that they get right. */
  skill: number;
  /** Days since they were last there. */
  idle?: number;
}

/** Lets somebody learn from the day they came until today, always the same days and lessons. */
export function study(seed: Seed, user: User, { courses, diligence, skill, idle = 0 }: Habit) {
  const { server, clock } = seed;
  const last = platformDay(Date.now() - idle * dayMs);
  chooseLooks(seed, user);
  const lessons = courses.flatMap((course) =>
    Array.from({ length: outlineOf(course)?.lessonCount ?? 0 }, (_, n) => ({ course, n })),
  );
  for (let day = platformDay(user.createdAt); day <= last; day = addDays(day, 1)) {
    const luck = (what: string) => rand01(`${user.name} ${day} ${what}`);
    if (luck('comes') >= diligence) continue;
    const sessions = luck('goes on') < 0.3 ? 2 : 1;
    for (let time = 0; time < sessions; time++) {
      const next = lessons.shift();
      const event = session(next ?? { course: courses[0]! }, skill, (what) => luck(time + what));
      clock.now = atEvening(day, time);
      const id = `e${server.random(8).toString('hex')}`;
      server.db.change(() =>
        changeProgress(server, user.id, (take) => take({ id, at: clock.now, day, ...event })),
      );
    }
  }
  server.db.run(
    'UPDATE users SET lastSeen = max(coalesce(lastSeen, 0), activeAt) WHERE id = ? AND activeAt NOTNULL',
    user.id,
  );
}

/** So that a table of people doesn't show the same bird on every row. */
function chooseLooks({ server }: Seed, { id: userId, name, createdAt: at }: User) {
  const oneOf = <T extends { id: string }>(list: readonly T[], what: string) =>
    list[Math.floor(rand01(name + what) * list.length)]!.id as T['id'];
  const looks: GameEventInput[] = [
    { t: 'hero', hero: oneOf(heroDefs, 'hero') },
    { t: 'outfit', outfit: oneOf(outfitDefs, 'outfit') },
  ];
  server.db.change(() =>
    changeProgress(server, userId, (take) => {
      for (const event of looks) take({ ...event, at, day: platformDay(at) });
    }),
  );
}

function session(
  { course, n }: { course: string; n?: number },
  skill: number,
  luck: (what: string) => number,
): GameEventInput {
  const kind = n !== undefined ? 'lesson' : luck('kind') < 0.3 ? 'blitz' : 'practice';
  const total = kind === 'blitz' ? 14 + Math.round(luck('speed') * 14) : 8;
  const wrong = Array.from({ length: total }, (_, i) => i).filter((i) => luck(`task ${i}`) > skill);
  const mistakes = wrong.length;
  const score = { correct: total - mistakes, total, mistakes, combo: total - mistakes };
  return {
    t: 'lesson',
    kind,
    course,
    ...(n !== undefined && {
      lesson: lessonId(course, n),
      // No lesson has fewer exercises.
      wrong: wrong.filter((i) => i < 5).map((i) => `${lessonId(course, n)}/${i}` as const),
    }),
    ...score,
    sec: kind === 'blitz' ? 60 : 120 + Math.round(luck('seconds') * 240),
    ...sessionReward({ kind, ...score }),
  };
}

/** A few minutes apart, from six in the evening. Today's lessons are over already. */
function atEvening(day: DayKey, time: number): number {
  const evening = platformMidnight(day) + 18 * 3_600_000;
  return Math.min(evening, Date.now() - 3_600_000) + time * 600_000;
}
