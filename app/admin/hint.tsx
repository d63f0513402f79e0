import styles from './hint.module.css';

/** The text above a section's list that explains the section. */
export function Hint({ children }: { children: string }) {
  return <p className={styles.hint}>{children}</p>;
}
