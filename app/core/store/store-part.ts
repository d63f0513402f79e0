import type { AppState } from './app-state';

/** What the store hands to the modules that its actions come from. */
export interface Store {
  get: () => AppState;
  set: (part: Partial<AppState>) => void;
}
