import { expect, test } from 'vitest';
import type { Profile } from '../../core/engine/account/profile';
import { createBrowser } from '../../core/store/test-page';
import type { Exam } from './take-exam';

test('an exam that was broken off holds the page for its learner, not for whoever signs in next', async () => {
  const { get } = await createBrowser().open();
  const { hasUnsavedWork } = await import('../../core/unsaved-work');
  const { keepExam } = await import('./take-exam');
  const signIn = (userId: string) =>
    get().startSession({ token: null, mode: 'local', userId }, { id: userId } as Profile, {});

  keepExam('aziza', { course: 'python' } as Exam);
  expect(hasUnsavedWork()).toBe(true);
  signIn('bobur');
  expect(hasUnsavedWork()).toBe(false);
  signIn('aziza');
  expect(hasUnsavedWork()).toBe(true);
});
