import type { ReactNode } from 'react';
import styles from './cabinet-head.module.css';

interface CabinetHeadProps {
  title: string;
  /** Below the title. */
  note?: string;
  /** The most frequent task here. */
  children?: ReactNode;
}

/** The head of the pages that the navigation leads to. */
export function CabinetHead({ title, note, children }: CabinetHeadProps) {
  return (
    <header className={styles.head}>
      <div>
        <h1>{title}</h1>
        {note && <p>{note}</p>}
      </div>
      {children}
    </header>
  );
}
