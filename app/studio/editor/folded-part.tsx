import { ChevronDown } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import styles from './folded-part.module.css';

interface FoldedPartProps {
  title: string;
  /** Open at first; from then on the part is opened and closed by hand. */
  startsOpen: boolean;
  children: ReactNode;
}

/** A part of a card that can be unfolded: most lessons do without it. */
export function FoldedPart({ title, startsOpen, children }: FoldedPartProps) {
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <details
      className={styles.part}
      open={isOpen}
      onToggle={(event) => setOpen(event.currentTarget.open)}
    >
      <summary>
        {title}
        <ChevronDown size={20} aria-hidden="true" />
      </summary>
      <div>{children}</div>
    </details>
  );
}
