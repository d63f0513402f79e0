import { loadJson, removeKey, saveJson } from '../device/storage';
import { dayMs } from '../engine/days';
import { translate } from '../text-lookup';
import type { Store } from './store-part';

const toldKey = 'ovx.wrongDate';

/** Says once that the device's date is wrong, and again only if it was right in between. */
export function tellWrongDate({ get }: Store, serverNow: number) {
  // An older server doesn't send its time. The difference is then NaN, which counts as right.
  const isWrong = Math.abs(Date.now() - serverNow) > dayMs;
  if (isWrong && !loadJson(toldKey, false)) {
    saveJson(toldKey, true);
    get().toast(translate(get().locale, 'errors.wrongDate'), 'error');
  }
  if (!isWrong) removeKey(toldKey);
}
