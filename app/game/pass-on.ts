import { share } from '../core/device/errands';
import { useAppStore } from '../core/store';
import { translate } from '../core/text';

/** Shares a text with its address. Whoever can't, or closes the choice, gets a copy and hears of it. */
export async function passOn(text: string, address: string) {
  if ((await share(text, address)) !== 'copied') return;
  const { toast, locale } = useAppStore.getState();
  toast(translate(locale, 'common.copied'), 'success');
}
