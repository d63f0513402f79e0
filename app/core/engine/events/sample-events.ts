import { addDays, type DayKey, dayToUtc } from '../days';
import type { GameEvent, GameEventInput, LessonEvent } from '../progress/game-state';

/** For tests and the benchmark: an event at noon of its day. */
export function eventOn(day: DayKey, input: GameEventInput): GameEvent {
  return { id: 'e0000000000000000', at: dayToUtc(day) + 43_200_000, day, ...input };
}

export function lessonOn(day: DayKey, fields: Partial<LessonEvent> = {}): GameEvent {
  return eventOn(day, {
    t: 'lesson',
    kind: 'lesson',
    course: 'python',
    lesson: 'python/0',
    correct: 5,
    total: 6,
    mistakes: 1,
    combo: 3,
    sec: 120,
    xp: 10,
    coins: 5,
    ...fields,
  });
}

/** What a diligent learner does from that day on: ten events a day. */
export function studyLog(from: DayKey, days: number): GameEvent[] {
  return Array.from({ length: days }, (_, n) => dayOfStudy(addDays(from, n), n)).flat();
}

function dayOfStudy(day: DayKey, n: number): GameEvent[] {
  const course = ['python', 'web', 'git', 'logic', 'excel'][n % 5] as string;
  const lessons = [0, 1, 2, 3].map((i) => {
    const lesson = (n + i * 3) % 16;
    return lessonOn(day, {
      course,
      lesson: `${course}/${lesson}`,
      wrong: [`${course}/${lesson}/${i}`],
    });
  });
  return [
    ...lessons,
    lessonOn(day, { kind: 'review', course, fixed: [`${course}/${n % 16}/0`] }),
    eventOn(day, { t: 'hearts', delta: -1, reason: 'mistake' }),
    eventOn(day, { t: 'hearts', delta: -1, reason: 'mistake' }),
    eventOn(day, { t: 'quest', quest: 'xp30', coins: 10 }),
    eventOn(day, { t: 'quest', quest: 'lessons2', coins: 10 }),
    eventOn(day, { t: 'chest', chest: `daily:${day}`, coins: 40 }),
  ];
}
