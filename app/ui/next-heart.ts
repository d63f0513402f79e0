import { useGameSummary } from '../core/selectors';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { durationText } from './format';

const minute = 60_000;

/** Says when the next heart comes. Never less than a minute, as the clock moves once a minute. */
export function useNextHeart(): string {
  const { t, locale } = useI18n();
  const now = useAppStore((state) => state.now);
  const { heartsNextAt } = useGameSummary();
  return t('hearts.next', { t: durationText(Math.max(minute, heartsNextAt - now), locale) });
}
