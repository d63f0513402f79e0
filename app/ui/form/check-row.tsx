import type { ReactNode } from 'react';
import styles from './check-row.module.css';
import { FormField } from './field';

interface CheckRowProps {
  id: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  error?: string | undefined;
  /** What is agreed to; a press on it ticks the box. */
  label: ReactNode;
  /** What follows it, such as a link. */
  children?: ReactNode;
}

/** A box to tick. */
export function CheckRow({ id, checked, onChange, error, label, children }: CheckRowProps) {
  return (
    <FormField htmlFor={id} error={error}>
      <div className={styles.row}>
        <input
          id={id}
          type="checkbox"
          checked={checked}
          onChange={(event) => onChange(event.currentTarget.checked)}
        />
        <p>
          <label htmlFor={id}>{label}</label> {children}
        </p>
      </div>
    </FormField>
  );
}
