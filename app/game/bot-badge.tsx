import { Bot } from 'lucide-react';
import { useI18n } from '../core/text';
import styles from './bot-badge.module.css';

/** Stands beside every computer player, wherever it plays. */
export function BotBadge() {
  const { t } = useI18n<'game'>();
  return (
    <span className={styles.badge}>
      <Bot size={16} aria-hidden="true" />
      {t('arena.bot')}
    </span>
  );
}
