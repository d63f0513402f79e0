// What the store needs of the game's rules, in one file that is fetched on demand.
export { applyEvent, replayEvents } from '../engine/events/apply-event';
export { isLessonDone } from '../engine/progress/course-progress';
export { cloneState } from '../engine/progress/game-state';
export { normalizeGameState } from '../engine/progress/read-state';
export { beginDay } from './begin-day';
export { countedEvents, keepCounted } from './counted-events';
export { byOwnClock, datedByNow, withRightDate } from './right-date';
export { tellWrongDate } from './wrong-date';
