import { Search } from 'lucide-react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { openQuickFind } from './open-signal';
import styles from './quick-find-pill.module.css';

/** All that the top bar holds while staff are at work. */
export default function QuickFindPill() {
  const { t } = useI18n<'staff'>();
  const isAdmin = useAppStore((state) => state.profile?.role === 'admin');
  return (
    <button
      type="button"
      className={styles.pill}
      aria-label={t('find.title')}
      aria-keyshortcuts="Control+K Meta+K /"
      onClick={openQuickFind}
    >
      <Search size={18} strokeWidth={2.2} aria-hidden="true" />
      <span>{t(isAdmin ? 'find.placeholderAdmin' : 'find.placeholder')}</span>
      <kbd>Ctrl K</kbd>
    </button>
  );
}
