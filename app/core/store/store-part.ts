import type { AppState } from './app-state';

/** The store's getter and setter, for the modules that define its actions. */
export interface Store {
  get: () => AppState;
  set: (part: Partial<AppState>) => void;
}
