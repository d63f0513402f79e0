import type { SessionKind } from './game-state';

export interface SessionOutcome {
  kind: SessionKind;
  correct: number;
  total: number;
  mistakes: number;
  /** The longest run of right answers. */
  combo?: number;
  /** The lesson was done before. */
  repeat?: boolean;
  /** Number of earlier mistakes that were answered right. */
  fixed?: number;
  passed?: boolean;
  /** Double XP is running. */
  boosted?: boolean;
}

export interface Reward {
  xp: number;
  coins: number;
}

/** What a finished session earns; its `lesson` event carries it. */
export function sessionReward(outcome: SessionOutcome): Reward {
  const reward = baseReward(outcome);
  return outcome.boosted ? { ...reward, xp: reward.xp * 2 } : reward;
}

function baseReward(outcome: SessionOutcome): Reward {
  const { kind, correct, total, mistakes, combo = 0, repeat, fixed = correct, passed } = outcome;
  const perfect = mistakes === 0 && total >= 4;
  switch (kind) {
    case 'lesson':
      return {
        xp: 10 + (perfect ? 5 : 0) + Math.min(6, 2 * Math.floor(combo / 5)),
        coins: repeat ? 2 : perfect ? 8 : 5,
      };
    case 'practice':
      return { xp: perfect ? 10 : 8, coins: 3 };
    case 'review':
      return { xp: 6 + Math.min(4, fixed), coins: 3 };
    case 'blitz':
      return { xp: Math.min(40, correct), coins: Math.floor(correct / 5) };
    case 'test':
      return passed ? { xp: 20, coins: 15 } : { xp: 5, coins: 0 };
    case 'exam':
      return passed ? { xp: 50, coins: 50 } : { xp: 10, coins: 0 };
    case 'cards':
      return { xp: 4, coins: 1 };
    case 'listen':
      return { xp: perfect ? 8 : 6, coins: 2 };
    default:
      return { xp: 0, coins: 0 };
  }
}
