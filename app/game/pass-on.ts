import { share } from '../core/device/actions';
import { useAppStore } from '../core/store';
import { translate } from '../core/text';

/** Shares a text with its address. If that is impossible or cancelled, copies both and says so. */
export async function passOn(text: string, address: string) {
  if ((await share(text, address)) !== 'copied') return;
  const { toast, locale } = useAppStore.getState();
  toast(translate(locale, 'common.copied'), 'success');
}
