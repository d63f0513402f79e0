import type { ReactNode } from 'react';
import { accentColorVars } from './art/icons';
import styles from './stage-page.module.css';

interface StagePageProps {
  /** The accent colour; not needed where an outer element sets it. */
  color?: string;
  /** Changing this replays the entrance animation. */
  stage?: string;
  /** The buttons that lead on. */
  footer: ReactNode;
  /** Shows the buttons a moment later, so that a hurried last answer doesn't press them. */
  late?: boolean;
  children: ReactNode;
}

/** A page that fills the window, before something begins or with its result. */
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
