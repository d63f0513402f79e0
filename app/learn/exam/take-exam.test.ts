import { expect, test, vi } from 'vitest';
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

test('an exam takes as long as it takes, also if the device’s clock is set right meanwhile', async () => {
  const { get } = await createBrowser().open();
  const { handInExam, startExam } = await import('./take-exam');
  get().startSession({ token: null, mode: 'local', userId: 'me' }, { id: 'me' } as Profile, {});
  const exam = await startExam('python');
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 365 * 86_400_000 });
  await handInExam(exam, {});
  vi.useRealTimers();
  expect(get().game.stats.seconds).toBeLessThan(60);
});
