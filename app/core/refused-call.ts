import { ApiError } from './api/api-client';
import { useAppStore } from './store';

/**
 * A screen's request may be the first to fail because the user's rights have changed. The store then
 * asks the server itself, and the user is led to a screen that they may see.
 */
export function heedRefusal(error: unknown) {
  if (error instanceof ApiError && error.code === 'forbidden') void useAppStore.getState().sync();
}
