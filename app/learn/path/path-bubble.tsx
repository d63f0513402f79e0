import styles from './path-bubble.module.css';

interface PathBubbleProps {
  /** The star's id: a press on the bubble is one on the star. */
  of: string;
  /** Lets another star finish its movement first. */
  late?: boolean;
  children: string;
}

/** Says above a star what is next. */
export function PathBubble({ of, late, children }: PathBubbleProps) {
  return (
    <label htmlFor={of} className={styles.bubble} data-bubble data-late={late || undefined}>
      {children}
    </label>
  );
}
