import type { ExerciseRef, LessonId } from '../learn/refs';
import { clamp, round2, toWhole } from '../numbers';
import { gameConfig } from '../progress/game-config';
import type { CourseRecord, GameState } from '../progress/game-state';
import { changeHearts } from '../progress/hearts';
import { isCourseId, isExerciseRef, isIndex, isLessonId } from '../progress/id-forms';
import { fixMistakes, recordMistakes } from '../progress/mistakes';
import { listOf } from '../read-data';
import { grantAchievement } from './achievement-rules';
import type { EventFields, EventRule } from './event-rule';

const mostQuestions = 60;
/** The most questions that fit into a blitz: every answer right and given at once. */
const mostBlitzQuestions = Math.ceil((gameConfig.blitz.seconds * 1000) / gameConfig.blitz.rightMs);
const practiceKinds = new Set<unknown>(['practice', 'review', 'blitz', 'cards', 'listen', 'duel']);

/** A `lesson` event with its fields as valid numbers. */
interface Session {
  event: EventFields;
  xp: number;
  coins: number;
  correct: number;
  total: number;
  ratio: number;
  combo: number;
  sec: number;
  /** A lesson without mistakes. */
  perfect: boolean;
}

/** Every finished session, of whatever kind, is one `lesson` event. */
export const applyLesson: EventRule = (state, event, options) => {
  const { strict = false, regenMin, authorsOutlines } = options;
  const { kind, course, lesson, at, day } = event;
  const session = readSession(event, strict);
  const { correct, total } = session;
  if (!isCourseId(course)) return false;
  const most = kind === 'blitz' ? mostBlitzQuestions : mostQuestions;
  if (strict && (total <= 0 || total > most || correct < 0 || correct > total)) return false;
  const lessonId = kind === 'lesson' ? (lesson ?? undefined) : undefined;
  if (lessonId !== undefined && !isLessonOf(course, lessonId)) return false;

  state.xp += session.xp;
  state.coins += session.coins;
  state.days[day] = (state.days[day] ?? 0) + session.xp;
  const record = courseRecord(state, course);
  const fresh = lessonId !== undefined && recordLesson(record, lessonId, session);
  if (kind === 'test') recordTest(record, event);
  const lessons = event.before ?? authorsOutlines?.get(course)?.given?.lessons;
  if (kind === 'exam' && event.passed && recordExam(record, session, toWhole(lessons))) {
    state.stats.exams += 1;
  }
  countSession(state, session);
  recordMistakes(state, readRefs(event.wrong), at);
  fixMistakes(state, readRefs(event.fixed), at);
  const heartsLost = clamp(toWhole(event.heartsLost), 0, gameConfig.heartsMax);
  if (heartsLost > 0) changeHearts(state, -heartsLost, at, regenMin);
  if ((kind === 'practice' || kind === 'review') && correct > 0) {
    changeHearts(state, 1, at, regenMin);
  }
  if (state.today.day === day) countToday(state, session, fresh);
  if (kind === 'lesson') grantByHour(state, event);
  return true;
};

export const applyForget: EventRule = (state, { refs }) => {
  const gone = new Set(listOf(refs, isExerciseRef));
  state.mistakes = state.mistakes.filter(({ ref }) => !gone.has(ref));
  return true;
};

function readSession(event: EventFields, strict: boolean): Session {
  const { lessonXp, lessonCoins } = gameConfig.caps;
  const [xp, coins] = [toWhole(event.xp), toWhole(event.coins)];
  const [correct, total] = [toWhole(event.correct), toWhole(event.total)];
  return {
    event,
    xp: strict ? clamp(xp, 0, lessonXp) : xp,
    coins: strict ? clamp(coins, 0, lessonCoins) : coins,
    correct,
    total,
    ratio: total > 0 ? round2(correct / total) : 0,
    combo: toWhole(event.combo),
    sec: clamp(toWhole(event.sec), 0, 3600),
    perfect: event.kind === 'lesson' && event.mistakes === 0 && total >= 4,
  };
}

function isLessonOf(course: string, lesson: unknown): lesson is LessonId {
  return isLessonId(lesson) && lesson.startsWith(`${course}/`);
}

function readRefs(refs: unknown): ExerciseRef[] {
  return Array.isArray(refs) ? refs.slice(0, gameConfig.caps.lessonRefs).filter(isExerciseRef) : [];
}

// A course may be called `constructor`: only the map's own entries count.
function courseRecord({ courses }: GameState, course: string): CourseRecord {
  const known = Object.hasOwn(courses, course) ? courses[course] : undefined;
  const record = known ?? { done: {}, skipped: [] };
  courses[course] = record;
  return record;
}

/** Says whether the lesson was finished for the first time. */
function recordLesson({ done }: CourseRecord, id: LessonId, { event, ratio }: Session): boolean {
  const before = done[id];
  done[id] = {
    best: Math.max(before?.best ?? 0, ratio),
    times: (before?.times ?? 0) + 1,
    at: event.at,
  };
  return !before;
}

function recordTest({ skipped }: CourseRecord, { passed, unit }: EventFields): void {
  if (passed && isIndex(unit) && !skipped.includes(unit)) skipped.push(unit);
}

/** Says whether the exam was better than before or brought the missing certificate. */
function recordExam(record: CourseRecord, { event, ratio }: Session, lessons: number): boolean {
  const before = record.exam;
  // The paper that was drawn first may be handed in last.
  const covered = Math.max(lessons, before?.before ?? 0);
  const cert = typeof event.cert === 'string' && event.cert ? event.cert : undefined;
  if (before && before.score >= ratio && !(cert && !before.certId)) {
    // The exam also covers lessons that the author has added since, however high its score is.
    if (covered > 0) record.exam = { ...before, before: covered };
    return false;
  }
  const certId = cert ?? before?.certId;
  record.exam = { score: Math.max(before?.score ?? 0, ratio), at: event.at };
  if (certId) record.exam.certId = certId;
  if (covered > 0) record.exam.before = covered;
  return true;
}

function countSession({ stats }: GameState, session: Session): void {
  const { kind, arena, place, passed } = session.event;
  if (kind === 'duel' && arena === 'tourney') {
    stats.tourneys += 1;
    if (place === 1 || place === 2 || place === 3) stats.podiums += 1;
  } else if (kind === 'duel') {
    stats.duels += 1;
    if (passed) stats.duelWins += 1;
  }
  if (kind === 'test') stats.tests += 1;
  if (kind === 'review') stats.reviews += 1;
  if (kind === 'blitz') stats.blitzBest = Math.max(stats.blitzBest, session.correct);
  if (kind === 'lesson') stats.lessons += 1;
  if (session.perfect) stats.perfect += 1;
  stats.correct += session.correct;
  stats.answered += session.total;
  stats.seconds += session.sec;
  stats.maxCombo = Math.max(stats.maxCombo, session.combo);
}

function countToday({ today }: GameState, session: Session, fresh: boolean): void {
  const { kind } = session.event;
  today.xp += session.xp;
  if (kind === 'lesson') today.lessons += 1;
  if (session.perfect) today.perfect += 1;
  today.combo = Math.max(today.combo, session.combo);
  if (practiceKinds.has(kind)) today.practice += 1;
  today.sec += session.sec;
  today.correct += session.correct;
  if (fresh) today.fresh += 1;
}

function grantByHour(state: GameState, { hour, at }: EventFields): void {
  if (typeof hour !== 'number') return;
  if (hour >= 23) grantAchievement(state, 'owl', at);
  if (hour >= 4 && hour < 7) grantAchievement(state, 'lark', at);
}
