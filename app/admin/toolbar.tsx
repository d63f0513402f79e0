import { Download } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '../ui/button';
import styles from './toolbar.module.css';

/** A section's search and filters, and what they found. */
export function Toolbar({ children }: { children: ReactNode }) {
  return <div className={styles.toolbar}>{children}</div>;
}

/** How many records fit, and the rows on the page as a file. */
export function ToolbarEnd({ children }: { children: ReactNode }) {
  return <div className={styles.end}>{children}</div>;
}

interface ExportButtonProps {
  label: string;
  /** Nothing to write. */
  disabled: boolean;
  onClick: () => void;
}

export function ExportButton({ label, disabled, onClick }: ExportButtonProps) {
  return (
    <Button
      size="sm"
      variant="secondary"
      icon={<Download size={18} aria-hidden="true" />}
      disabled={disabled}
      onClick={onClick}
    >
      {label}
    </Button>
  );
}
