import { useI18n } from '../core/text';
import { moneyParts } from '../ui/format';
import styles from './money-amount.module.css';

/** A sum of money; from a million on in millions, so that it fits among other figures. */
export function MoneyAmount({ n }: { n: number }) {
  const { locale } = useI18n();
  const { number, unit } = moneyParts(n, locale);
  return (
    <span className={styles.amount}>
      {number}
      <small> {unit}</small>
    </span>
  );
}
