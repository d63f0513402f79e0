import type { AuthorBalance } from '../../core/engine/studio/course-card';
import { useI18n } from '../../core/text';
import { formatMoney } from '../../ui/format';
import styles from './money-panel.module.css';

interface MoneyPanelProps {
  balance: AuthorBalance;
  href: string;
}

/** The author's balance. The whole panel leads to the details. */
export function MoneyPanel({ balance: { balance, earned }, href }: MoneyPanelProps) {
  const { t, locale } = useI18n<'studio'>();
  return (
    <a className={styles.money} href={href}>
      <span>
        <small>{t('studio.toPay')}</small>
        <b>{formatMoney(balance, locale)}</b>
      </span>
      <span>{t('studio.earnedTotal', { sum: formatMoney(earned, locale) })}</span>
      <span className={styles.more}>{t('studio.details')}&nbsp;→</span>
    </a>
  );
}
