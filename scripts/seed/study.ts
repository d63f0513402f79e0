import { outlineOf } from '../../app/core/catalog/outlines';
import { addDays, type DayKey, dayMs } from '../../app/core/engine/days';
import { lessonId } from '../../app/core/engine/learn/refs';
import type { GameEventInput } from '../../app/core/engine/progress/game-state';
import { heroDefs, outfitDefs } from '../../app/core/engine/progress/heroes';
import { sessionReward } from '../../app/core/engine/progress/reward';
import { rand01 } from '../../app/core/engine/random';
import { platformDay, platformMidnight } from '../../server/data/clock';
import type { User } from '../../server/data/users';
import { updateInvitation } from '../../server/game/invitations';
import { changeProgress } from '../../server/progress/change-progress';
import type { Learner, Seed } from './seed';

/**
 * Makes everybody's progress from the day they came until today, the same in every run. Goes day by
 * day and not person by person, because a league's week ends for a whole group at once.
 */
export function seedStudy(seed: Seed) {
  const { server, learners } = seed;
  const today = platformDay(Date.now());
  const days = learners.map((learner) => {
    chooseLooks(seed, learner.user);
    return { from: platformDay(learner.user.createdAt), learn: dayPlayer(seed, learner) };
  });
  const first = days.map(({ from }) => from).sort()[0] ?? today;
  for (let day = first; day <= today; day = addDays(day, 1)) {
    for (const { from, learn } of days) if (from <= day) learn(day);
  }
  server.db.run(
    'UPDATE users SET lastSeen = max(coalesce(lastSeen, 0), activeAt) WHERE activeAt NOTNULL',
  );
}

/** Returns a function that plays one day of this learner, unless they stay away on that day. */
function dayPlayer(
  { server, clock }: Seed,
  { user, courses, diligence, skill, idle = 0 }: Learner,
) {
  const last = platformDay(Date.now() - idle * dayMs);
  const lessons = courses.flatMap((course) =>
    Array.from({ length: outlineOf(course)?.lessonCount ?? 0 }, (_, n) => ({ course, n })),
  );
  return (day: DayKey) => {
    const luck = (what: string) => rand01(`${user.name} ${day} ${what}`);
    if (day > last || luck('comes') >= diligence) return;
    const sessions = luck('goes on') < 0.3 ? 2 : 1;
    for (let time = 0; time < sessions; time++) {
      const next = lessons.shift();
      const event = session(next ?? { course: courses[0]! }, skill, (what) => luck(time + what));
      clock.now = atEvening(day, time);
      const id = `e${server.random(8).toString('hex')}`;
      server.db.change(() =>
        changeProgress(server, user.id, (take) => take({ id, at: clock.now, day, ...event })),
      );
      updateInvitation(server, user.id);
    }
  };
}

/** Gives everybody a mascot and an outfit, so that not every row of a table shows the same bird. */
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
      // Every lesson has at least five exercises.
      wrong: wrong.filter((i) => i < 5).map((i) => `${lessonId(course, n)}/${i}` as const),
    }),
    ...score,
    sec: kind === 'blitz' ? 60 : 120 + Math.round(luck('seconds') * 240),
    ...sessionReward({ kind, ...score }),
  };
}

/** A day's sessions begin at six in the evening, ten minutes apart. Today's are over already. */
function atEvening(day: DayKey, time: number): number {
  const evening = platformMidnight(day) + 18 * 3_600_000;
  return Math.min(evening, Date.now() - 3_600_000) + time * 600_000;
}
