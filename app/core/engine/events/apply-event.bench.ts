import { bench, describe } from 'vitest';
import { cloneState } from '../progress/game-state';
import { initialGameState } from '../progress/new-game';
import { normalizeGameState } from '../progress/read-state';
import { applyEvent, replayEvents } from './apply-event';
import { lessonOn, studyLog } from './sample-events';

const year = studyLog('2025-01-01', 365);
const afterYear = replayEvents(initialGameState(), year);
const stored = JSON.stringify(afterYear);

describe('a year of ten events a day', () => {
  bench('replay it all', () => {
    replayEvents(initialGameState(), year);
  });

  bench('apply one more event', () => {
    applyEvent(cloneState(afterYear), lessonOn('2026-01-01'));
  });

  bench('read the stored state', () => {
    normalizeGameState(JSON.parse(stored));
  });
});
