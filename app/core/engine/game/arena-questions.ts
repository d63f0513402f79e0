import type { ChoiceExercise, Course, GapExercise, TrueFalseExercise } from '../../../content/dsl';
import type { DayKey } from '../days';
import { courseExercises } from '../learn/course-tools';
import { type CourseExercise, type ExerciseRef, parseRef } from '../learn/refs';
import type { CourseRecord } from '../progress/game-state';
import { seededShuffle } from '../random';
import { arenaConfig, seededIndex } from './arena';

/** An exercise of a match, with its right answer. */
export interface ArenaQuestion {
  ref: ExerciseRef;
  ex: ChoiceExercise | TrueFalseExercise | GapExercise;
}

const { duelQuestions, tourneyQuestions, types } = arenaConfig;

/** A course with fewer questions has no duels. */
const fewestQuestions = 4;
/** By how many lessons the choice is widened, step by step, until there are enough questions. */
const widenings = [0, 3, 8];

function isArenaQuestion(exercise: CourseExercise): exercise is ArenaQuestion {
  return types.includes(exercise.ex.type);
}

function arenaQuestions(course: Course, unit?: number): ArenaQuestion[] {
  return courseExercises(course, unit).filter(isArenaQuestion);
}

/** From the lessons that the learner has done and those right after them. */
export function pickDuelQuestions(
  course: Course,
  done: CourseRecord['done'],
  matchId: string,
): ArenaQuestion[] | undefined {
  const all = arenaQuestions(course);
  const lessons = Object.keys(done).map((id) => parseRef(id).n);
  const horizon = Math.max(0, ...lessons.filter(Number.isFinite)) + 2;
  const pool =
    widenings
      .map((more) => all.filter(({ ref }) => parseRef(ref).n <= horizon + more))
      .find(({ length }) => length >= 2 * duelQuestions) ?? all;
  if (pool.length < fewestQuestions) return undefined;
  return seededShuffle(pool, matchId).slice(0, duelQuestions);
}

/** The same for everybody: from the unit that the day is about, and from its neighbours. */
export function tourneyQuestionSet(
  course: Course,
  day: DayKey,
): { unit: number; questions: ArenaQuestion[] } {
  const count = course.units.length;
  const unit = seededIndex(day, course.id, count);
  const set = arenaQuestions(course, unit);
  for (let away = 1; away < count && set.length < 2 * tourneyQuestions; away++) {
    set.push(...arenaQuestions(course, unit + away), ...arenaQuestions(course, unit - away));
  }
  const questions = seededShuffle(set, `tq${day}${course.id}`).slice(0, tourneyQuestions);
  return { unit, questions };
}
