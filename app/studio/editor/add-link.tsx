import { Plus } from 'lucide-react';
import styles from './add-link.module.css';

interface AddLinkProps {
  text: string;
  onClick: () => void;
}

/** Adds one more to a list. Where a deletion takes the focus with it, this gets it. */
export function AddLink({ text, onClick }: AddLinkProps) {
  return (
    <button type="button" className={styles.add} data-add onClick={onClick}>
      <Plus size={18} aria-hidden="true" />
      {text}
    </button>
  );
}
