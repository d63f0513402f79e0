import { Download } from 'lucide-react';
import type { ReactNode } from 'react';
import { useOneRequest } from '../core/one-request';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { toastError } from '../ui/form/form-errors';
import { formatNumber } from '../ui/format';
import styles from './toolbar.module.css';

/** The row above a section's list: search, filters and how much they found. */
export function Toolbar({ children }: { children: ReactNode }) {
  return <div className={styles.toolbar}>{children}</div>;
}

/** Milliseconds for an export: a hundred thousand users take a while, more so on a slow line. */
export const fileTimeout = 180_000;

interface ToolbarEndProps<Found> {
  /** How many records match, if the page may show only some of them. */
  total?: number;
  label: string;
  /** There is nothing to export. */
  isEmpty: boolean;
  /** Fetches all matching records: the page has only the first ones. */
  fetchAll: () => Promise<Found>;
  save: (found: Found) => void;
}

/** The number of records found, and a button that exports them all. */
export function ToolbarEnd<Found>(props: ToolbarEndProps<Found>) {
  const { total, label, isEmpty, fetchAll, save } = props;
  const { t, locale } = useI18n<'staff'>();
  const { busy, run } = useOneRequest();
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
        onClick={() => run(fetchAll, save, (error) => toastError(t, error))}
      >
        {label}
      </Button>
    </div>
  );
}
