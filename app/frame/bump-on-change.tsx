import { type ReactNode, useRef } from 'react';
import styles from './bump-on-change.module.css';

interface BumpOnChangeProps {
  value: unknown;
  className?: string;
  children: ReactNode;
}

/** Pops its content whenever the value changes, but not when it first shows. */
export function BumpOnChange({ value, className = '', children }: BumpOnChangeProps) {
  const last = useRef(value);
  const changes = useRef(0);
  if (last.current !== value) {
    last.current = value;
    changes.current += 1;
  }
  return (
    <span
      key={changes.current}
      className={changes.current > 0 ? `${className} ${styles.bump}` : className}
    >
      {children}
    </span>
  );
}
