import { outlineOf } from '../../core/catalog/outlines';
import type { ClassDetail, ClassStudentRow } from '../../core/engine/school-cabinet';
import { isFound } from '../../core/engine/searchable';

const week = 7 * 86_400_000;

/** Whether somebody has learnt nothing for more than a week, or nothing at all. */
export function isIdle(lastActive: number | null | undefined, now = Date.now()): boolean {
  return !lastActive || now - lastActive > week;
}

/** The last activity, or the sign-up: a new account isn't idle before its first week is over. */
export function idleSince({ lastActive, createdAt }: ClassStudentRow): number {
  return Math.max(lastActive ?? 0, createdAt);
}

export function byWeekXp(students: readonly ClassStudentRow[]): ClassStudentRow[] {
  return [...students].sort((a, b) => b.weekXp - a.weekXp);
}

const mostOwnCourses = 6;

export type CourseColumn = ClassDetail['authorsCourses'][number];

/** The courses of the progress table: the class's own, or else those of its most active pupils. */
export function courseColumns({
  class: { courses },
  students,
  authorsCourses,
}: ClassDetail): CourseColumn[] {
  const learnt = byWeekXp(students).flatMap(({ progress }) => Object.keys(progress));
  const ids = courses.length > 0 ? courses : [...new Set(learnt)].slice(0, mostOwnCourses);
  return ids.map(
    (id) =>
      authorsCourses.find((course) => course.id === id) ?? {
        id,
        lessons: outlineOf(id)?.lessonCount || 1,
      },
  );
}

const mean = (numbers: readonly number[]) =>
  numbers.length > 0 ? numbers.reduce((sum, n) => sum + n, 0) / numbers.length : 0;

/** The average over all pupils and `columns`, as a whole percentage. */
export function averageProgress(
  students: readonly ClassStudentRow[],
  columns: readonly CourseColumn[],
): number {
  const shareOf = ({ progress }: ClassStudentRow) =>
    mean(columns.map(({ id, lessons }) => Math.min(1, (progress[id] ?? 0) / lessons)));
  return Math.round(mean(students.map(shareOf)) * 100);
}

export const signInName = ({ login, phone }: { login?: string; phone?: string }) =>
  login || phone || '';

/** The pupil's name, with the login if another pupil has the same name. */
export function nameAmong(students: readonly ClassStudentRow[], student: ClassStudentRow): string {
  const hasNamesake = students.some(({ id, name }) => name === student.name && id !== student.id);
  return hasNamesake ? `${student.name} (${signInName(student)})` : student.name;
}

export function foundStudents(
  students: readonly ClassStudentRow[],
  typed: string,
  onlyIdle: boolean,
): ClassStudentRow[] {
  return students.filter(
    (student) =>
      (!onlyIdle || isIdle(idleSince(student))) &&
      isFound(typed, `${student.name} ${student.login ?? ''} ${student.phone ?? ''}`),
  );
}
