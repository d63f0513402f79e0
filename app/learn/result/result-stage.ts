import type { SessionSummary } from '../session/finish-session';
import type { SessionConfig } from '../session/session-config';

export type ResultStage = 'main' | 'streak' | 'level' | 'ach';

export interface StageProps {
  kind: SessionConfig['kind'];
  summary: SessionSummary;
  /** The id that the stage must give to its heading. */
  headingId: string;
}

/** Each stage is shown only when there is something to tell. Undefined after the last one. */
export function stageAfter(stage: ResultStage, summary: SessionSummary): ResultStage | undefined {
  const { firstToday, streak, level, levelBefore, achievements } = summary;
  if (stage === 'main' && firstToday && streak > 0) return 'streak';
  if ((stage === 'main' || stage === 'streak') && level > levelBefore) return 'level';
  if (stage !== 'ach' && achievements.length > 0) return 'ach';
  return undefined;
}
