import { useAppStore } from '../core/store';

/** Undefined where the server names nobody to write to. */
export function useSupportAddress(): string | undefined {
  const account = useAppStore((state) => state.serverConfig?.support?.telegram);
  return account && `https://t.me/${encodeURIComponent(account.replace('@', ''))}`;
}
