import { platformName, siteUrl } from './device/page-config';
import type { TelegramData } from './engine/calls';
import { isRecord } from './engine/read-data';
import { useAppStore } from './store';

// Sign-in with Telegram: its page asks the user, and then leads back with their data.

const botId = () => useAppStore.getState().serverConfig?.auth?.telegram?.botId;

/** Only a page in a browser can go to Telegram's page and come back. */
export function telegramLoginAvailable(): boolean {
  return Boolean(botId()) && platformName() === 'web';
}

export function telegramAuthUrl(link = false): string | undefined {
  const bot = botId();
  if (!bot) return undefined;
  const site = siteUrl();
  const query = Object.entries({
    bot_id: bot,
    origin: site,
    request_access: 'write',
    return_to: `${site}/tg${link ? '?link=1' : ''}`,
  }).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `https://oauth.telegram.org/auth?${query.join('&')}`;
}

const askedKey = 'ovx.telegram';
const askedFor = 30 * 60_000;

/**
 * Goes to Telegram's page. The stored mark proves on the way back that the user has started this.
 * Otherwise a stranger's link could connect the stranger's Telegram to this account, or move a
 * guest's progress into the stranger's account.
 */
export function goToTelegram(link = false) {
  const address = telegramAuthUrl(link);
  if (!address) return;
  try {
    sessionStorage.setItem(askedKey, JSON.stringify({ link, at: Date.now() }));
  } catch {
    // Without the mark, the user is told on the way back that the sign-in has failed.
  }
  location.assign(address);
}

export function hasAskedTelegram(link: boolean): boolean {
  try {
    const asked: unknown = JSON.parse(sessionStorage.getItem(askedKey) ?? '');
    return isRecord(asked) && asked.link === link && Date.now() - Number(asked.at) < askedFor;
  } catch {
    return false;
  }
}

export function forgetTelegram() {
  try {
    sessionStorage.removeItem(askedKey);
  } catch {
    // Without access to storage there is no mark.
  }
}

/** The user's data from the address: JSON in URL-safe Base64. The server checks the signature. */
export function decodeTelegramData(encoded: string): TelegramData | undefined {
  try {
    const text = atob(encoded.replace(/-/g, '+').replace(/_/g, '/'));
    const bytes = Uint8Array.from(text, (letter) => letter.charCodeAt(0));
    const data: unknown = JSON.parse(new TextDecoder().decode(bytes));
    return isRecord(data) && data.id && data.hash ? (data as TelegramData) : undefined;
  } catch {
    return undefined;
  }
}
