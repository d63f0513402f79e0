import { Plus } from 'lucide-react';
import type { ComponentProps } from 'react';
import styles from './add-link.module.css';

interface AddLinkProps extends ComponentProps<'button'> {
  text: string;
}

/** Adds one more to a list. Gets the focus when the button that had it is deleted. */
export function AddLink({ text, ...props }: AddLinkProps) {
  return (
    <button type="button" className={styles.add} data-add {...props}>
      <Plus size={18} aria-hidden="true" />
      {text}
    </button>
  );
}
