import { Bot } from 'lucide-react';
import { useI18n } from '../core/text';
import styles from './bot-badge.module.css';

/** Marks computer players, in the league and in the arena. */
export function BotBadge() {
  const { t } = useI18n<'game'>();
  return (
    <span className={styles.badge}>
      <Bot size={16} aria-hidden="true" />
      {t('arena.bot')}
    </span>
  );
}
