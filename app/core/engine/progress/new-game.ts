import type { DayKey } from '../days';
import type { DayRecord, GameState, GameStats } from './game-state';

// This file imports only types: the first view needs a beginner's progress, but none of the rules.

export const newStats: GameStats = {
  lessons: 0,
  perfect: 0,
  correct: 0,
  answered: 0,
  seconds: 0,
  maxCombo: 0,
  reviews: 0,
  blitzBest: 0,
  tests: 0,
  exams: 0,
  adsWatched: 0,
  duels: 0,
  duelWins: 0,
  tourneys: 0,
  podiums: 0,
};

export function newDayRecord(day: DayKey): DayRecord {
  return {
    day,
    xp: 0,
    lessons: 0,
    perfect: 0,
    combo: 0,
    practice: 0,
    sec: 0,
    correct: 0,
    fresh: 0,
  };
}

export function initialGameState(): GameState {
  return {
    v: 1,
    xp: 0,
    coins: 50,
    // As many as `gameConfig.heartsMax`.
    hearts: 5,
    heartsAt: 0,
    days: {},
    frozen: [],
    courses: {},
    inventory: {},
    boostUntil: 0,
    heroes: ['humo'],
    hero: 'humo',
    outfits: [],
    outfit: null,
    quests: {},
    chests: [],
    mistakes: [],
    stats: { ...newStats },
    achievements: {},
    today: newDayRecord(''),
    lastEventAt: 0,
  };
}
