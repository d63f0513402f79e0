import { clamp, toNumber, toWhole } from '../numbers';
import { gameConfig } from '../progress/game-config';
import { listLimits } from '../progress/game-state';
import { changeHearts } from '../progress/hearts';
import { freezesHeld, isActiveDay, repairOffer } from '../progress/streak';
import type { EventRule } from './event-rule';

/** Covers a missed day with a freeze, unless the learner has studied that day on another device. */
export const applyFreeze: EventRule = (state, { day }) => {
  const held = freezesHeld(state);
  if (held < 1 || isActiveDay(state, day)) return false;
  state.inventory.freeze = held - 1;
  state.frozen.push(day);
  state.frozen.splice(0, state.frozen.length - listLimits.frozen);
  return true;
};

/** Buys a broken streak back. The learner pays for exactly the days that were shown. */
export const applyRepair: EventRule = (state, event, { strict }) => {
  const offer = repairOffer(state, event.day);
  const { days } = event;
  if (!offer || !Array.isArray(days) || days.length !== offer.days.length) return false;
  if (offer.days.some((day, i) => day !== days[i])) return false;
  const cost = Math.max(0, Math.round(toNumber(event.cost)));
  if (cost > state.coins || (strict && cost < gameConfig.repairCost)) return false;
  state.coins -= cost;
  state.frozen.push(...offer.days);
  return true;
};

export const applyHearts: EventRule = (state, event, { strict, regenMin }) => {
  const delta = toWhole(event.delta);
  const { heartsMax } = gameConfig;
  if (event.reason === 'ad' && !strict) state.stats.adsWatched += 1;
  changeHearts(state, strict ? clamp(delta, -heartsMax, 0) : delta, event.at, regenMin);
  return true;
};
