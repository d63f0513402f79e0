import { apiBase } from '../../core/device/page-config';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { formatNumber } from '../../ui/format';
import styles from './sign-in.module.css';

const { importCoins } = gameConfig.caps;

/** Warns people with more coins than an account takes over. There is a limit, as coins are sold. */
export function CoinNote() {
  const { t, locale } = useI18n();
  const coins = useAppStore(({ session, game }) => (session?.mode === 'local' ? game.coins : 0));
  if (coins <= importCoins || apiBase() === null) return null;
  const [n, most] = [formatNumber(coins, locale), formatNumber(importCoins, locale)];
  return <p className={styles.note}>{t('auth.coinLimit', { n, most })}</p>;
}
