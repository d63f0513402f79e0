import styles from './hint.module.css';

/** What a section is for, above its list. */
export function Hint({ children }: { children: string }) {
  return <p className={styles.hint}>{children}</p>;
}
