// Written by scripts/write-outlines.ts, like its neighbours.

import { englishA2 } from './english-a2';
import { python } from './python';

export const builtInOutlines = {
  python: python,
  'english-a2': englishA2,
};
