import { useAppStore } from '../core/store';

/** The setting may hold "@name" as well as a link, which can lead to a bot's start or into a group. */
export function supportAddress(account = ''): string | undefined {
  const typed = account.replace(/\s/g, '');
  if (/^(https?|tg):/i.test(typed)) return typed;
  const name = typed.replace(/^(t(elegram)?\.me\/|@)+/i, '');
  return name ? `https://t.me/${encodeURI(name)}` : undefined;
}

/** Undefined where the server names nobody to write to. */
export function useSupportAddress(): string | undefined {
  return supportAddress(useAppStore((state) => state.serverConfig?.support?.telegram));
}
