import { ApiError } from './api/api-client';
import { useAppStore } from './store';

/**
 * A screen's call may be the first to hear that this device was signed out elsewhere. The store then
 * asks once more for itself, and leads to the sign-in.
 */
export function heedRefusal(error: unknown) {
  if (error instanceof ApiError && error.status === 401 && error.code === 'unauthorized') {
    void useAppStore.getState().sync();
  }
}
