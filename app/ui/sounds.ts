import { idleMoment } from '../core/device/idle-moment';
import { useAppStore } from '../core/store';
import type { Sound } from './tones';

/** Fetched with the first sound: the first view is silent. */
let tones: typeof import('./tones') | undefined;

/** With sound off no device wakes for silence. */
async function play(sound: Sound) {
  if (!useAppStore.getState().settings.sound) return;
  tones?.wakeSound();
  // What the tap changes is seen first. The first sound also wakes the audio device, for which a slow
  // phone needs 200 ms.
  if (tones) await new Promise((go) => requestAnimationFrame(() => setTimeout(go)));
  else await idleMoment(500);
  tones ??= await import('./tones');
  tones.playSound(sound);
}

const effect = (sound: Sound) => () => {
  play(sound).catch(() => {}); // Without a network the page stays silent.
};

export const sfx = {
  tap: effect('tap'),
  select: effect('select'),
  correct: effect('correct'),
  wrong: effect('wrong'),
  combo: effect('combo'),
  coin: effect('coin'),
  complete: effect('complete'),
  levelUp: effect('levelUp'),
  streak: effect('streak'),
  fail: effect('fail'),
};
