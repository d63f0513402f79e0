import { Bot } from 'lucide-react';
import { useI18n } from '../../core/text';
import styles from './bot-note.module.css';

/** Why some players have a badge. */
export function BotNote() {
  const { t } = useI18n<'game'>();
  return (
    <p className={styles.note}>
      <Bot size={20} aria-hidden="true" />
      {t('arena.botNote')}
    </p>
  );
}
