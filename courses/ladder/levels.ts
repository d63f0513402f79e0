import type { LadderLevels, LadderTrackId } from '../../app/content/ladder';

/** A level's id is its track, a hyphen and the level. */
type LevelId = `${LadderTrackId}-${string}`;

export const ladderLevels = {
  'english-a2': () => import('./english-a2'),
  'english-b1': () => import('./english-b1'),
  'english-b2': () => import('./english-b2'),
  'english-c1': () => import('./english-c1'),
  'english-c2': () => import('./english-c2'),
  'chinese-hsk2': () => import('./chinese-hsk2'),
  'chinese-hsk4': () => import('./chinese-hsk4'),
  'chinese-hsk3': () => import('./chinese-hsk3'),
  'chinese-hsk5': () => import('./chinese-hsk5'),
  'chinese-hsk6': () => import('./chinese-hsk6'),
  'russian-a2': () => import('./russian-a2'),
  'russian-b1': () => import('./russian-b1'),
  'russian-b2': () => import('./russian-b2'),
  'uzbek-a2': () => import('./uzbek-a2'),
  'uzbek-b1': () => import('./uzbek-b1'),
  'uzbek-b2': () => import('./uzbek-b2'),
  'uzbek-c1': () => import('./uzbek-c1'),
  'uzbek-c2': () => import('./uzbek-c2'),
  'russian-c1': () => import('./russian-c1'),
  'russian-c2': () => import('./russian-c2'),
} satisfies Record<LevelId, LadderLevels[string]>;
