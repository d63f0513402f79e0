import { Lock } from 'lucide-react';
import { useI18n } from '../../core/text';
import styles from './level-note.module.css';

/** From which level on it is the learner's without paying. */
export function LevelNote({ level }: { level: number }) {
  const { t } = useI18n<'game'>();
  return (
    <small className={styles.note}>
      <Lock size={16} aria-hidden="true" />
      {t('heroes.unlockAt', { n: level })}
    </small>
  );
}
