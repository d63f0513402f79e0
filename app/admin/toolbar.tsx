import { Download } from 'lucide-react';
import type { ReactNode } from 'react';
import { useOneRequest } from '../core/one-request';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { toastError } from '../ui/form/form-errors';
import { formatNumber } from '../ui/format';
import styles from './toolbar.module.css';

/** A section's search and filters, and what they found. */
export function Toolbar({ children }: { children: ReactNode }) {
  return <div className={styles.toolbar}>{children}</div>;
}

/** Of the calls for a file: a hundred thousand people take a while, more so on a slow line. */
export const fileTimeout = 180_000;

interface ToolbarEndProps<Found> {
  /** How many records fit, where more may fit than the page shows. */
  total?: number;
  label: string;
  /** Nothing to write. */
  isEmpty: boolean;
  /** Asks for all that was found: the page shows only the first of it. */
  fetchAll: () => Promise<Found>;
  save: (found: Found) => void;
}

/** What was found, and all of it as a file. */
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
