import { ApiError } from './api-client';

/** Waits for a deletion. `notFound` is a success: an earlier try worked, its answer was lost. */
export async function untilGone(deletion: Promise<unknown>) {
  await deletion.catch((error: unknown) => {
    if (!(error instanceof ApiError && error.code === 'notFound')) throw error;
  });
}
