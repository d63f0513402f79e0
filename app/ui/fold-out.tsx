import { ChevronDown } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import styles from './fold-out.module.css';

interface FoldOutProps {
  title: string;
  hint?: string;
  /** Beside the title. */
  note?: ReactNode;
  children: ReactNode;
}

/** A card that opens. What is in it is drawn only then. */
export function FoldOut({ title, hint, note, children }: FoldOutProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <details className={styles.fold} onToggle={(event) => setIsOpen(event.currentTarget.open)}>
      <summary>
        <div>
          <h2>{title}</h2>
          {hint && <small>{hint}</small>}
        </div>
        {note}
        <ChevronDown size={20} aria-hidden="true" />
      </summary>
      {isOpen && <div className={styles.content}>{children}</div>}
    </details>
  );
}
