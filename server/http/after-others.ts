import { setTimeout as pause } from 'node:timers/promises';

/**
 * For one of several steps that read the data of everybody: learners who came meanwhile are answered
 * first, which takes them a few rounds of the event loop.
 */
export async function afterOthers<T>(work: () => T): Promise<T> {
  await pause(5);
  return work();
}
