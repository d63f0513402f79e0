import { Bot } from 'lucide-react';
import { useI18n } from '../../core/text';
import styles from './bot-note.module.css';

/** Explains the badge of computer players. */
export function BotNote() {
  const { t } = useI18n<'game'>();
  return (
    <p className={styles.note}>
      <Bot size={20} aria-hidden="true" />
      {t('arena.botNote')}
    </p>
  );
}
