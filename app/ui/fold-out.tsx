import { ChevronDown } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import styles from './fold-out.module.css';

interface FoldOutProps {
  title: string;
  hint?: string;
  /** Beside the title. */
  note?: ReactNode;
  /** A row inside such a card, with lines between it and its neighbours. */
  row?: boolean;
  /** As it is first shown. */
  startsOpen?: boolean;
  children: ReactNode;
}

/** A card that opens. What is in it is drawn only then. */
export function FoldOut({ title, hint, note, row, startsOpen = false, children }: FoldOutProps) {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const Title = row ? 'h3' : 'h2';
  return (
    <details
      className={styles.fold}
      data-row={row}
      open={isOpen}
      onToggle={(event) => setIsOpen(event.currentTarget.open)}
    >
      <summary>
        <div>
          <Title>{title}</Title>
          {hint && <small>{hint}</small>}
        </div>
        {note}
        <ChevronDown size={20} aria-hidden="true" />
      </summary>
      {isOpen && <div className={styles.content}>{children}</div>}
    </details>
  );
}
