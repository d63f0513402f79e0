import { heartsNow } from './engine/progress/hearts';
import { useAppStore } from './store';

/** The hearts at this moment; the number on the screen may be a minute old. */
export function heartsLeft(): number {
  const { game, serverConfig } = useAppStore.getState();
  return heartsNow(game, Date.now(), serverConfig?.heartRegenMin).hearts;
}
