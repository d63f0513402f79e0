import { ChevronDown } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import styles from './fold-out.module.css';

interface FoldOutProps {
  title: string;
  hint?: string;
  /** Beside the title. */
  note?: ReactNode;
  /** Looks like a row, for use inside another `FoldOut`. */
  row?: boolean;
  /** Open when it is first shown. */
  startsOpen?: boolean;
  children: ReactNode;
}

/** A card that opens and closes. Its content is rendered only while it is open. */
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
