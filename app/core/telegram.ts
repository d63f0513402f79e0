import { platformName, siteUrl } from './device/page-config';
import type { TelegramData } from './engine/calls';
import { isRecord } from './engine/read-data';
import { useAppStore } from './store';

// Telegram's own page asks the person, and sends them back with what it knows of them.

const botId = () => useAppStore.getState().serverConfig?.auth?.telegram?.botId;

/** The page in a browser alone can leave for Telegram and come back. */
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
 * Leaves for Telegram. The mark that stays behind tells the way back from an address that a stranger
 * has made up, which would link his Telegram to this account, or take a guest's progress into his.
 */
export function goToTelegram(link = false) {
  const address = telegramAuthUrl(link);
  if (!address) return;
  try {
    sessionStorage.setItem(askedKey, JSON.stringify({ link, at: Date.now() }));
  } catch {
    // Whoever comes back then is told that it didn't work.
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
    // Then there is none.
  }
}

/** What came back in the address: JSON in URL-safe Base64. The server checks who has signed it. */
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
