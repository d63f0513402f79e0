import { ApiError } from '../../core/api/api-client';
import { isRecord } from '../../core/engine/read-data';

/**
 * Asks the server to send a code by SMS. It refuses another one for a minute, which counts as
 * success: the answer to the first request may have got lost, or have come before a late SMS.
 */
export async function askForCode(ask: () => Promise<unknown>) {
  await ask().catch((error: unknown) => {
    const isSent = error instanceof ApiError && isRecord(error.data) && error.data.isSent;
    if (!isSent) throw error;
  });
}
