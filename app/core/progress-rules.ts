// What the store needs of the game's rules, in one file that is fetched on demand.
export { applyEvent, replayEvents } from './engine/events';
export { cloneState, normalizeGameState } from './engine/game-state';
export { isLessonDone } from './engine/progress';
export { autoFreezeDays } from './engine/streak';
