import styles from './path-bubble.module.css';

interface PathBubbleProps {
  /** The star's id: a press on the bubble is one on the star. */
  of: string;
  /** Appears only after another star's animation. */
  late?: boolean;
  children: string;
}

/** The bubble above a star that can be opened next, such as "Continue". */
export function PathBubble({ of, late, children }: PathBubbleProps) {
  return (
    <label htmlFor={of} className={styles.bubble} data-bubble data-late={late || undefined}>
      {children}
    </label>
  );
}
