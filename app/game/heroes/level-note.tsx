import { Lock } from 'lucide-react';
import { useI18n } from '../../core/text';
import styles from './level-note.module.css';

/** The level from which a hero or an outfit is free. */
export function LevelNote({ level }: { level: number }) {
  const { t } = useI18n<'game'>();
  return (
    <small className={styles.note}>
      <Lock size={16} aria-hidden="true" />
      {t('heroes.unlockAt', { n: level })}
    </small>
  );
}
