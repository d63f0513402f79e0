import { expect, test } from 'vitest';
import type { Certificate, ExamPaper, ExamResult } from '../../app/core/engine/calls';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { openStudio, writtenDoc } from '../studio/test-studio';

test('the certificate for an author’s course names it for good, once learners could have it', async () => {
  const { create, save, submit, as, server } = await openStudio({ studioAutoApprove: true });
  const id = await create('author', { title: 'Photography' });
  const write = (...titles: string[]) => {
    const doc = writtenDoc(...titles);
    const tr = { ru: { title: 'Фотография', description: 'Свет и кадр', doc } };
    return save('author', id, { doc, tr });
  };
  await write();
  const start = (who: 'author' | 'learner') =>
    as(who)<ExamPaper>('POST', 'exam/start', { course: id, kind: 'exam', locale: 'uz' });
  expect(await start('author')).toBe('404 noExam');
  expect(await start('learner')).toBe('404 notFound');

  await submit('author', id);
  const { examId, questions } = await start('learner');
  await write('Colour');
  await submit('author', id);
  await as('author')('DELETE', `studio/courses/${id}`);
  const answers = Object.fromEntries(
    questions.map(({ ref, ex }) => [ref, ex.type === 'tf' ? true : 'light']),
  );
  const paper = { examId, answers, sec: 60 };
  const { certificate } = await as('learner')<ExamResult>('POST', 'exam/submit', paper);
  // The exam counts for the three lessons that there were. Later ones must still be learnt.
  const { state } = await as('learner')<{ state: GameState }>('GET', 'me');
  expect(state.courses[id]!.exam).toMatchObject({ before: 3 });
  const { items } = await as('learner')<{ items: Certificate[] }>('GET', 'certificates');
  expect(items).toEqual([
    expect.objectContaining({
      id: certificate!.id,
      titles: { en: 'Photography', ru: 'Фотография' },
      author: 'Name of author',
      locale: 'en',
      hours: expect.any(Number),
    }),
  ]);
  const listed = await as('admin')<{ items: object[] }>('GET', 'admin/certificates');
  expect(listed.items).toEqual([expect.objectContaining({ title: 'Photography' })]);
  const check = await server().app.inject(`/uz/verify/${certificate!.id}`);
  expect(check.body).toContain('Photography · Name of author');
});
