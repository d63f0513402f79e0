import { ApiError } from './api-client';

/** Waits for a deletion. What isn't there went with an earlier try, whose answer got lost. */
export async function untilGone(deletion: Promise<unknown>) {
  await deletion.catch((error: unknown) => {
    if (!(error instanceof ApiError && error.code === 'notFound')) throw error;
  });
}
