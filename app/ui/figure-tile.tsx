import type { ReactNode } from 'react';
import styles from './figure-tile.module.css';

interface FigureTileProps {
  icon: ReactNode;
  /** The colour of the icon. */
  tone?: 'gold' | 'turq' | 'lapis';
  label: string;
  children: ReactNode;
}

export function FigureTile({ icon, tone, label, children }: FigureTileProps) {
  return (
    <li className={styles.tile} data-tone={tone}>
      {icon}
      <b>{children}</b>
      <small>{label}</small>
    </li>
  );
}

export function TileGrid({ children }: { children: ReactNode }) {
  return <ul className={styles.grid}>{children}</ul>;
}
