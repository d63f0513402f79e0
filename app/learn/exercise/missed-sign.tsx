import { RotateCcw } from 'lucide-react';
import { useI18n } from '../../core/text';
import styles from './missed-sign.module.css';

interface MissedSignProps {
  pair: number;
  missed: number[];
}

/** Marks a pair that wasn't found at once: its two buttons, and its line in the right answer. */
export function MissedSign({ pair, missed }: MissedSignProps) {
  const { t } = useI18n();
  return (
    <span className={styles.sign} role="img" aria-label={t('lesson.again')}>
      {missed.length > 1 ? missed.indexOf(pair) + 1 : <RotateCcw />}
    </span>
  );
}
