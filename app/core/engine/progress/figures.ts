import type { CatalogEntry } from '../../../content/catalog-row';
import { catalogEntry } from '../../catalog/catalog';
import { addDays, type DayKey, dayToUtc } from '../days';
import { achievementDefs } from './achievements';
import { type CourseProgress, courseProgress } from './course-progress';
import type { CourseRecord, GameState, GameStats } from './game-state';
import { xpOn } from './streak';

export interface StudyDay {
  day: DayKey;
  xp: number;
}

/** The last 14 days, oldest first. */
export function recentDays(game: GameState, today: DayKey): StudyDay[] {
  return Array.from({ length: 14 }, (_, i) => {
    const day = addDays(today, i - 13);
    return { day, xp: xpOn(game, day) };
  });
}

/** Percentage of right answers. */
export function accuracy({ correct, answered }: GameStats): number {
  return answered > 0 ? Math.round((correct / answered) * 100) : 0;
}

/** Rounded to minutes first: otherwise 7190 seconds would be 1 hour and 60 minutes. */
export function studyTime(seconds: number): { hours: number; minutes: number } {
  const minutes = Math.round(seconds / 60);
  return { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
}

/** Six achievements: the last earned first, then those still to be earned. */
export function shownAchievements({ achievements }: GameState) {
  const earnedAt = (id: string) => achievements[id] ?? 0;
  return [...achievementDefs].sort((a, b) => earnedAt(b.id) - earnedAt(a.id)).slice(0, 6);
}

export interface StartedCourse {
  entry: CatalogEntry;
  progress: CourseProgress;
}

/** The three courses that are furthest on; finished ones come last. */
export function startedCourses(records: Record<string, CourseRecord>): StartedCourse[] {
  return Object.entries(records)
    .flatMap(([id, record]) => {
      const entry = catalogEntry(id);
      const progress = courseProgress(id, record);
      return entry && progress.done > 0 ? [{ entry, progress }] : [];
    })
    .sort(
      ({ progress: a }, { progress: b }) =>
        Number(a.complete) - Number(b.complete) || b.ratio - a.ratio,
    )
    .slice(0, 3);
}

/** The days of that day's month, and how many cells of the first week stay empty before them. */
export function monthOf(today: DayKey): { empty: number; days: DayKey[] } {
  const month = today.slice(0, 7);
  const first = `${month}-01`;
  const days = Array.from({ length: 31 }, (_, i) => addDays(first, i));
  return {
    empty: (new Date(dayToUtc(first)).getUTCDay() + 6) % 7,
    days: days.filter((day) => day.startsWith(month)),
  };
}

export const monthXpGoal = 1000;

/** The XP of all days of that day's month. */
export function monthXp(game: GameState, today: DayKey): number {
  return monthOf(today).days.reduce((sum, day) => sum + xpOn(game, day), 0);
}
