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
  /** What stands after the label, such as a link: a press on it doesn't tick the box. */
  children?: ReactNode;
}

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
