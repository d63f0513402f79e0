import type { ReactNode } from 'react';
import { accentColorVars } from './art/icons';
import styles from './stage-page.module.css';

interface StagePageProps {
  /** Unless what it stands in has one. */
  color?: string;
  /** Another stage comes in anew. */
  stage?: string;
  /** The ways on. */
  footer: ReactNode;
  /** They come a moment later, for whoever is still answering in a hurry. */
  late?: boolean;
  children: ReactNode;
}

/** A whole window for one moment: what is about to begin, or what somebody has just done. */
export function StagePage({ color, stage, footer, late, children }: StagePageProps) {
  return (
    <main className={styles.page} style={color ? accentColorVars(color) : undefined}>
      <div key={stage} className={styles.stage}>
        {children}
      </div>
      <footer className={styles.footer} data-late={late}>
        {footer}
      </footer>
    </main>
  );
}
