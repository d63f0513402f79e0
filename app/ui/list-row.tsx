import type { ReactNode } from 'react';
import styles from './list-row.module.css';
import { OutsideLink } from './outside-link';

interface ListRowProps {
  icon?: ReactNode;
  label: string;
  hint?: string;
  /** A path of the app. With `to`, `address` or `onClick` the whole row can be pressed. */
  to?: string;
  /** An address outside the app. */
  address?: string;
  onClick?: () => void;
  /** The control, value or icon at the end of the row. */
  children?: ReactNode;
}

export function ListRow({ icon, label, hint, to, address, onClick, children }: ListRowProps) {
  const content = (
    <>
      {icon}
      <span className={styles.text}>
        <b>{label}</b>
        {hint && <small>{hint}</small>}
      </span>
      {children}
    </>
  );
  if (to) {
    return (
      <a className={styles.row} href={`#${to}`}>
        {content}
      </a>
    );
  }
  if (address) {
    return (
      <OutsideLink className={styles.row} address={address}>
        {content}
      </OutsideLink>
    );
  }
  if (onClick) {
    return (
      <button type="button" className={styles.row} onClick={onClick}>
        {content}
      </button>
    );
  }
  return <div className={styles.row}>{content}</div>;
}
