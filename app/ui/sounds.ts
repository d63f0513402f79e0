import { idleMoment } from '../core/device/idle-moment';
import { useAppStore } from '../core/store';
import type { Sound } from './tones';

/** Loaded with the first sound, as the first view needs none. */
let tones: typeof import('./tones') | undefined;

/** Does nothing while sound is off, so that the audio device isn't woken for silence. */
async function play(sound: Sound) {
  if (!useAppStore.getState().settings.sound) return;
  tones?.wakeSound();
  // Waits until the change that the tap makes is drawn. The first sound waits longer: it also wakes
  // the audio device, for which a slow phone needs 200 ms.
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
