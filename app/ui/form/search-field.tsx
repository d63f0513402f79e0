import { Search } from 'lucide-react';
import styles from './search-field.module.css';

interface SearchFieldProps {
  /** Stands in the empty field. */
  label: string;
  value: string;
  onChange: (text: string) => void;
}

export function SearchField({ label, value, onChange }: SearchFieldProps) {
  return (
    <div className={styles.search}>
      <Search size={20} strokeWidth={2.2} aria-hidden="true" />
      <input
        type="search"
        value={value}
        placeholder={label}
        aria-label={label}
        // The server reads no more: a whole text pasted by mistake would be an error.
        maxLength={200}
        autoComplete="off"
        enterKeyHint="search"
        onChange={(event) => onChange(event.currentTarget.value)}
      />
    </div>
  );
}
