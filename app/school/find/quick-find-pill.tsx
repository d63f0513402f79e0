import { Search } from 'lucide-react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { openQuickFind } from './open-signal';
import styles from './quick-find-pill.module.css';

/** Opens the search. On staff's screens the top bar holds nothing else. */
export default function QuickFindPill() {
  const { t } = useI18n<'staff'>();
  const isAdmin = useAppStore((state) => state.profile?.role === 'admin');
  const hint = t(isAdmin ? 'find.placeholderAdmin' : 'find.placeholder');
  return (
    <button
      type="button"
      className={styles.pill}
      aria-label={`${t('find.title')}: ${hint}`}
      aria-keyshortcuts="Control+K Meta+K /"
      onClick={openQuickFind}
    >
      <Search size={18} strokeWidth={2.2} aria-hidden="true" />
      <span>{hint}</span>
    </button>
  );
}
