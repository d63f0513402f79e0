import { ChevronDown } from 'lucide-react';
import type { ReactNode } from 'react';
import { useI18n } from '../core/text';
import styles from './parents-block.module.css';

/** Keeps the account out of a child's way. */
export function ParentsBlock({ children }: { children: ReactNode }) {
  const { t } = useI18n();
  return (
    <details className={styles.block}>
      <summary>
        <span>
          <b>{t('settings.parents')}</b>
          <small>{t('settings.parentsHint')}</small>
        </span>
        <ChevronDown size={20} aria-hidden="true" />
      </summary>
      <div className={styles.content}>{children}</div>
    </details>
  );
}
