import { heartsNow } from './engine/progress/hearts';
import { useAppStore } from './store';

/** At this very moment; what a screen shows may be a minute old. */
export function heartsLeft(): number {
  const { game, serverConfig } = useAppStore.getState();
  return heartsNow(game, Date.now(), serverConfig?.heartRegenMin).hearts;
}
