import type { ReactNode } from 'react';
import styles from './sheet-foot.module.css';

/** The buttons below a long sheet, which stay in sight while it scrolls. */
export function SheetFoot({ children }: { children: ReactNode }) {
  return <div className={styles.foot}>{children}</div>;
}
