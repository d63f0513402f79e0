import type { ReactNode } from 'react';
import styles from './page-head.module.css';
import { ScreenHead } from './screen-head';

interface PageHeadProps {
  title: string;
  /** Below the title. */
  note?: string;
  /** Where the back arrow leads, on a page that isn't in everybody's navigation. */
  back?: string;
  /** The button for the page's most frequent task. */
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
