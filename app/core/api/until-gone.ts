import { ApiError } from './api-client';

/** Waits for a deletion. `notFound` is fine: an earlier try has done it, and its answer got lost. */
export async function untilGone(deletion: Promise<unknown>) {
  await deletion.catch((error: unknown) => {
    if (!(error instanceof ApiError && error.code === 'notFound')) throw error;
  });
}
