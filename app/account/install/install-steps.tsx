import type { LucideIcon } from 'lucide-react';
import styles from './install-steps.module.css';

interface InstallStepsProps {
  /** `Icon` looks like the one on the browser's own button. */
  items: { Icon: LucideIcon; text: string }[];
}

export function InstallSteps({ items }: InstallStepsProps) {
  return (
    <ol className={styles.steps}>
      {items.map(({ Icon, text }, i) => (
        <li key={text}>
          <b aria-hidden="true">{i + 1}</b>
          <span>{text}</span>
          <Icon size={24} aria-hidden="true" />
        </li>
      ))}
    </ol>
  );
}
