import type { AutoCheckedExercise } from '../../app/core/engine/learn/course-tools';
import { findUser } from '../../server/data/users';
import { startExam, submitExam } from '../../server/exam/exams';
import type { Seed } from './seed';

/** Two people have passed their exams, a third one has failed. */
const exams = [
  { login: '+998901112233', course: 'python', correct: 18 },
  { login: '+998901112233', course: 'english-a2', correct: 20 },
  { login: 'shkola.7.a.02', course: 'python', correct: 19 },
  { login: 'shkola.9.b.01', course: 'english-a2', correct: 13 },
];

export async function seedExams({ server, clock }: Seed) {
  clock.now = Date.now();
  for (const { login, course, correct } of exams) {
    const user = findUser(server, login.startsWith('+') ? 'phone' : 'login', login)!;
    const { examId } = await startExam(server, {
      user,
      body: { course, kind: 'exam', locale: user.locale },
    });
    const { keys } = server.db.get<{ keys: string }>(
      'SELECT keys FROM exams WHERE id = ?',
      examId,
    )!;
    const right = Object.entries<AutoCheckedExercise>(JSON.parse(keys)).map(
      ([ref, key]): [string, unknown] => [ref, rightAnswer(key)],
    );
    const answers = Object.fromEntries(right.slice(0, correct));
    submitExam(server, { user, body: { examId, answers, sec: 540 } });
  }
}

function rightAnswer(key: AutoCheckedExercise): unknown {
  if (key.type === 'tf') return key.truth;
  if (key.type === 'input') return key.answers[0];
  return key.type === 'multi' ? key.answers : key.answer;
}
