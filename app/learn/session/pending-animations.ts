import { create } from 'zustand';
import type { StreakInfo } from '../../core/engine/progress/streak';

interface PendingAnimations {
  /** The lesson just finished, if it was the next one. The path takes it and animates it. */
  finished?: { course: string; n: number } | undefined;
  /** The old coins and streak, which the top bar shows until the new coins have flown there. */
  counts?: { coins: number; streak?: StreakInfo } | undefined;
}

/** New progress that is still to be animated; the store has it already. */
export const usePendingAnimations = create<PendingAnimations>()(() => ({}));
