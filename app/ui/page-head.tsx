import type { ReactNode } from 'react';
import styles from './page-head.module.css';
import { ScreenHead } from './screen-head';

interface PageHeadProps {
  title: string;
  /** Below the title. */
  note?: string;
  /** Where an arrow leads, on a page that not everybody reaches by the navigation. */
  back?: string;
  /** The most frequent task here. */
  children?: ReactNode;
}

/** The head of the pages that the navigation leads to. */
export function PageHead({ title, note, back, children }: PageHeadProps) {
  return (
    <div className={styles.head}>
      {back ? (
        <ScreenHead title={title} note={note} back={back} />
      ) : (
        <header>
          <h1>{title}</h1>
          {note && <p>{note}</p>}
        </header>
      )}
      {children}
    </div>
  );
}
