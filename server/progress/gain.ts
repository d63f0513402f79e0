import type { GameEvent } from '../../app/core/engine/progress/game-state';

/** An event that counts. Its own numbers are what a device claims, `xp` is what it brought. */
export interface Gain {
  event: GameEvent;
  xp: number;
}
