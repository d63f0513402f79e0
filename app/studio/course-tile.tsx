import type { ReactNode } from 'react';
import { accentColorVars } from '../ui/art/icons';
import { StudioTile, studioColor } from '../ui/studio-tile';
import styles from './course-tile.module.css';

export function CourseTiles({ children }: { children: ReactNode }) {
  return <ul className={styles.grid}>{children}</ul>;
}

interface CourseTileProps {
  href: string;
  icon: string;
  color: string;
  title: string;
  /** Below the title. */
  note: string;
  text: string;
  /** A warning. */
  children?: ReactNode;
  /** Short facts in a row. */
  facts: ReactNode;
  /** How far somebody is in the course. */
  progress?: ReactNode;
}

export function CourseTile(props: CourseTileProps) {
  const { href, icon, color, title, note, text, children, facts, progress } = props;
  return (
    <li className={styles.tile} style={accentColorVars(studioColor(color))}>
      <header>
        <StudioTile icon={icon} color={color} />
        <div>
          <h2>
            <a href={href}>{title}</a>
          </h2>
          <p>{note}</p>
        </div>
      </header>
      <p className={styles.text}>{text}</p>
      {children}
      <footer>{facts}</footer>
      {progress}
    </li>
  );
}
