import { ApiError } from './api/api-client';
import type { ErrorCode } from './engine/refusals';
import { useAppStore } from './store';

/**
 * A screen's request may be the first to fail because this device was signed out elsewhere
 * (`unauthorized`) or the user's rights have changed (`forbidden`). The store then asks the server
 * itself, and the user is led to a screen that they may see.
 */
export function heedRefusal(error: unknown, codes: ErrorCode[] = ['unauthorized', 'forbidden']) {
  if (error instanceof ApiError && error.status > 0 && codes.includes(error.code)) {
    void useAppStore.getState().sync();
  }
}
