import type { AuthorsOutlines } from '../../catalog/outlines';
import type { DayKey } from '../days';
import type { GameState } from '../progress/game-state';

export interface ApplyOptions {
  /** Minutes until a heart comes back. */
  regenMin?: number;
  /** Outlines of authors' courses: without them, such a course never counts as finished. */
  authorsOutlines?: AuthorsOutlines;
  /** For events from outside: everything they claim is checked and limited. */
  strict?: boolean;
  /** Events counted by day, kept by the caller; only read in strict mode. */
  dayCounter?: Record<DayKey, number>;
}

/** An event whose time and day are known to be sound. Its other fields can hold anything. */
export interface EventFields {
  [field: string]: unknown;
  at: number;
  day: DayKey;
}

export type EventRule = (state: GameState, event: EventFields, options: ApplyOptions) => boolean;
