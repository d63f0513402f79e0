import type { Exercise } from '../../content/dsl';
import { ApiError } from '../../core/api/api-client';
import { call } from '../../core/api/call';
import { demoCertId, localBackend } from '../../core/api/local-backend';
import { apiBase } from '../../core/device/page-config';
import type { ExamPaper, ExamResult } from '../../core/engine/calls';
import { dayKey } from '../../core/engine/days';
import { examEvent } from '../../core/engine/progress/exam';
import { useAppStore } from '../../core/store';
import { addUnsavedCheck } from '../../core/unsaved-work';
import type { AnswerValue } from '../exercise/widget';

/** An exam that has begun and isn't handed in yet. */
export interface Exam {
  course: string;
  paper: ExamPaper;
  /** By `performance.now()`, because the device's clock may be set right during the exam. */
  startedAt: number;
  /** The right answers, by the question's ref. Only set if the device grades the exam. */
  keys?: Record<string, Exercise>;
  /** The answers given before the session ended in the middle of the exam. */
  given?: ExamAnswers;
}

/** By the question's ref. Null where an answer was taken back. */
export type ExamAnswers = Record<string, AnswerValue | null>;

let brokenOff: { userId: string; exam: Exam; letPageGo: () => void } | undefined;

/**
 * Keeps the exam in memory when the session ends, for example because a teacher has set a new
 * password. After signing in again, the learner goes on with it.
 */
export function keepExam(userId: string, exam: Exam) {
  brokenOff?.letPageGo();
  // Whoever signs in next on a shared device has nothing to lose here.
  const isAwaited = () => (useAppStore.getState().session?.userId ?? userId) === userId;
  brokenOff = { userId, exam, letPageGo: addUnsavedCheck(isAwaited) };
}

/** Gives the kept exam back, once, and only to the learner who began it. */
export function takeKeptExam(course: string): Exam | undefined {
  const { userId, exam } = brokenOff ?? {};
  if (exam?.course !== course || useAppStore.getState().session?.userId !== userId)
    return undefined;
  brokenOff?.letPageGo();
  brokenOff = undefined;
  return exam;
}

/** Without a server session the device asks and grades. */
export function isExamOnDevice(): boolean {
  return useAppStore.getState().session?.mode !== 'server' || apiBase() === null;
}

export async function startExam(course: string): Promise<Exam> {
  const { locale, loadCourse } = useAppStore.getState();
  if (!isExamOnDevice()) {
    const paper = await call('POST /api/exam/start', { body: { course, kind: 'exam', locale } });
    return { course, paper, startedAt: performance.now() };
  }
  const { _answers: keys, ...paper } = localBackend.examStart(await loadCourse(course), 'exam');
  if (paper.questions.length === 0) throw new ApiError('noExam');
  return { course, paper, keys, startedAt: performance.now() };
}

/** Can be repeated after a failure: the server grades an exam once, then repeats the result. */
export async function handInExam(exam: Exam, answers: ExamAnswers): Promise<ExamResult> {
  const { course, paper, keys, startedAt } = exam;
  const at = Date.now();
  const sec = Math.round((performance.now() - startedAt) / 1000);
  const { dispatch, sync } = useAppStore.getState();
  if (keys) {
    const result = localBackend.examGrade(keys, answers);
    dispatch(examEvent(course, result, sec, result.passed ? demoCertId() : undefined));
    return result;
  }
  const body = { examId: paper.examId, answers, sec, day: dayKey(at), at };
  const result = await call('POST /api/exam/submit', { body, timeout: 20_000 });
  await sync(true);
  return result;
}
