import { Download } from 'lucide-react';
import type { ReactNode } from 'react';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { formatNumber } from '../ui/format';
import styles from './toolbar.module.css';

/** A section's search and filters, and what they found. */
export function Toolbar({ children }: { children: ReactNode }) {
  return <div className={styles.toolbar}>{children}</div>;
}

interface ToolbarEndProps {
  /** How many records fit, where more may fit than the page shows. */
  total?: number;
  label: string;
  /** Nothing to write. */
  isEmpty: boolean;
  /** What is to be written is still on its way. */
  busy?: boolean;
  onExport: () => void;
}

/** What was found, and its rows as a file. */
export function ToolbarEnd({ total, label, isEmpty, busy, onExport }: ToolbarEndProps) {
  const { t, locale } = useI18n<'staff'>();
  return (
    <div className={styles.end}>
      {total !== undefined && (
        <span role="status">{t('admin.found', { n: formatNumber(total, locale) })}</span>
      )}
      <Button
        size="sm"
        variant="secondary"
        icon={<Download size={18} aria-hidden="true" />}
        disabled={isEmpty}
        loading={busy}
        onClick={onExport}
      >
        {label}
      </Button>
    </div>
  );
}
