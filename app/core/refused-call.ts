import { ApiError } from './api/api-client';
import type { ErrorCode } from './engine/refusals';
import { useAppStore } from './store';

/**
 * A screen's call may be the first to hear that this device was signed out elsewhere, or by `forbidden`
 * that the person's rights have changed. The store then asks for itself, and leads to where they belong.
 */
export function heedRefusal(error: unknown, codes: ErrorCode[] = ['unauthorized', 'forbidden']) {
  if (error instanceof ApiError && error.status > 0 && codes.includes(error.code)) {
    void useAppStore.getState().sync();
  }
}
