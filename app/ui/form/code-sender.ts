import { ApiError } from '../../core/api/api-client';
import { isRecord } from '../../core/engine/read-data';
import { errorCode } from './form-errors';

/** Whether the server refuses another code because it has sent one within the last minute. */
const isSentAlready = (error: unknown) =>
  error instanceof ApiError && isRecord(error.data) && error.data.isSent === true;

/**
 * Returns a function that asks for a code. If the answer got lost, the code may have been sent all
 * the same, and the server refuses another one for a minute: that refusal then counts as success.
 */
export function createCodeSender() {
  let unanswered: string | undefined;
  return async (phone: string, ask: () => Promise<unknown>) => {
    const isAgain = phone === unanswered;
    if (isAgain) unanswered = undefined;
    try {
      await ask();
    } catch (error) {
      if (isAgain && isSentAlready(error)) return;
      if (errorCode(error) === 'network') unanswered = phone;
      throw error;
    }
  };
}
