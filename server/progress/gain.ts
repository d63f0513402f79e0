import type { GameEvent } from '../../app/core/engine/progress/game-state';

/** An accepted event and the XP that it really brought; its own numbers are the device's claim. */
export interface Gain {
  event: GameEvent;
  xp: number;
}
