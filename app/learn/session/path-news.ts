import { create } from 'zustand';
import type { StreakInfo } from '../../core/engine/progress/streak';

interface PathNews {
  /** The lesson that was next and is done now, until the path has shown it. */
  finished?: { course: string; n: number } | undefined;
  /** What the top bar still shows while new coins are on their way to it. */
  counts?: { coins: number; streak?: StreakInfo } | undefined;
}

/** What the path lets the learner see, though the progress has it already. */
export const usePathNews = create<PathNews>()(() => ({}));
