import { expect, test, vi } from 'vitest';
import { useAppStore } from '../../core/store';
import { sendWaiting } from './send-waiting';

test('a slow line carries waiting events once, however many tables are opened meanwhile', async () => {
  let arrive = () => {};
  const sync = vi.fn(
    () =>
      new Promise<boolean>((resolve) => {
        arrive = () => resolve(true);
      }),
  );
  useAppStore.setState({ pending: [{ t: 'freeze', id: 'e1', at: 1, day: '2026-03-02' }], sync });
  const questions = [sendWaiting(), sendWaiting(), sendWaiting()];
  expect(sync).toHaveBeenCalledOnce();
  arrive();
  await Promise.all(questions);
  // What is still waiting after that goes with the next question.
  void sendWaiting();
  expect(sync).toHaveBeenCalledTimes(2);
});
