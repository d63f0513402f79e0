import { loadJson, removeKey, saveJson } from '../device/storage';
import { dayMs } from '../engine/days';
import { translate } from '../text-lookup';
import type { Store } from './store-part';

const toldKey = 'ovx.wrongDate';

/** Once for each time that the date goes wrong. */
export function tellWrongDate({ get }: Store, serverNow: number) {
  // An older server doesn't tell its time; then nothing is wrong.
  const isWrong = Math.abs(Date.now() - serverNow) > dayMs;
  if (isWrong && !loadJson(toldKey, false)) {
    saveJson(toldKey, true);
    get().toast(translate(get().locale, 'errors.wrongDate'), 'error');
  }
  if (!isWrong) removeKey(toldKey);
}
