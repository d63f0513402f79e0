import { expect, test } from 'vitest';
import type { Exercise } from '../../app/content/dsl';
import { courseLoaders } from '../../app/core/catalog/loaders';
import type { ExamPaper, ExamResult, SyncAnswer } from '../../app/core/engine/calls';
import { dayMs } from '../../app/core/engine/days';
import { courseExercises } from '../../app/core/engine/learn/course-tools';
import { hashPassword } from '../account/passwords';
import { openServer } from '../data/server';
import { addUser } from '../data/users';
import { anna, passwordCost, type SignedIn, testFolder, testServer } from '../test-server';

/** The right answers, whatever order the options stand in. */
async function rightAnswers({ questions }: ExamPaper, locale: 'ru' | 'en', courseId: string) {
  const { default: course } = await courseLoaders[locale][courseId]!();
  const byRef = new Map<string, Exercise>(courseExercises(course).map(({ ref, ex }) => [ref, ex]));
  return questions.map(({ ref, ex }): [string, unknown] => {
    const { options = [] } = ex as { options?: string[] };
    const asked = byRef.get(ref)!;
    if (asked.type === 'tf') return [ref, asked.truth];
    if (asked.type === 'input') return [ref, asked.answers[0]];
    if (asked.type === 'multi') {
      return [ref, asked.answers.map((index) => options.indexOf(asked.options[index]!))];
    }
    if (!('answer' in asked)) throw new Error(`${asked.type} is no question for an exam`);
    return [ref, options.indexOf(asked.options[asked.answer]!)];
  });
}

async function learner(locale: 'ru' | 'en' = 'ru') {
  const server = testServer();
  const { token } = await server.register();
  const post = <T>(url: string, body: object) => server.call<T>('POST', url, body, token);
  const start = (course: string) =>
    post<ExamPaper>('/api/exam/start', { course, kind: 'exam', locale });
  const submit = (examId: string, answers: object) =>
    post<ExamResult>('/api/exam/submit', { examId, answers, sec: 300 });
  /** Hands in so many right answers and nothing else. */
  const pass = async (course: string, right: number) => {
    const paper = await start(course);
    const answers = await rightAnswers(paper, locale, course);
    return submit(paper.examId, Object.fromEntries(answers.slice(0, right)));
  };
  const state = async () => (await post<SyncAnswer>('/api/sync', { events: [] })).state;
  return { ...server, token, start, submit, pass, state };
}

test('whoever always takes the first option fails, and the paper doesn’t tell what is right', async () => {
  const { start, submit, state } = await learner();
  const paper = await start('english-a2');
  expect(paper.questions).toHaveLength(20);
  expect(JSON.stringify(paper)).not.toMatch(/"(answer|truth|explanation|key)"|"answers":\[./);
  const zeros = Object.fromEntries(paper.questions.map(({ ref }) => [ref, 0]));
  const result = await submit(paper.examId, zeros);
  expect(result).toMatchObject({ passed: false, total: 20 });
  expect(result).not.toHaveProperty('certificate');
  expect((await state()).courses['english-a2']?.exam).toBeUndefined();
});

test('16 of 20 pass, a week later too; handed in again, the paper pays nothing more', async () => {
  const { start, submit, pass, state, clock } = await learner('en');
  expect(await pass('python', 15)).toEqual({ score: 0.75, passed: false, correct: 15, total: 20 });

  const paper = await start('python');
  const answers = await rightAnswers(paper, 'en', 'python');
  const given = { ...Object.fromEntries(answers.slice(0, 16)), [answers[17]![0]]: null };
  clock.now += 7 * dayMs;
  const first = await submit(paper.examId, given);
  expect(first).toMatchObject({ score: 0.8, passed: true, correct: 16 });
  expect(await submit(paper.examId, Object.fromEntries(answers))).toEqual(first);
  const { xp, coins, courses } = await state();
  // The first try, which failed, brought 10.
  expect({ xp, coins }).toEqual({ xp: 60, coins: 50 + 50 });
  expect(courses.python?.exam).toMatchObject({ score: 0.8, certId: first.certificate!.id });

  expect(await pass('python', 18)).toMatchObject({ certificate: first.certificate });
  expect((await state()).courses.python?.exam).toMatchObject({ score: 0.9 });
});

test('a paper is for the person who has drawn it, and a course for those who may open it', async () => {
  const data = testFolder();
  const prepared = openServer({ data }, { passwordCost });
  const password = await hashPassword(prepared, anna.password);
  addUser(prepared, { name: 'Elena', login: 'elena', role: 'teacher', locale: 'ru', password });
  await prepared.db.close();

  const { call, register } = testServer({ data });
  const login = { login: 'elena', password: anna.password };
  const teacher = (await call<SignedIn>('POST', '/api/auth/login', login)).token;
  const student = (await register()).token;
  const start = (course: string, token: string) =>
    call<ExamPaper>('POST', '/api/exam/start', { course, kind: 'exam', locale: 'ru' }, token);
  expect(await start('python', teacher)).toBe('403 forbidden');
  for (const course of ['magic', 'constructor', 'x-abc123']) {
    expect(await start(course, student)).toBe('404 notFound');
  }
  const { examId } = await start('python', student);
  const paper = { examId, answers: {}, sec: 1 };
  expect(await call('POST', '/api/exam/submit', paper, teacher)).toBe('404 notFound');
  expect(await call('POST', '/api/exam/submit', paper, student)).toMatchObject({ correct: 0 });
});
