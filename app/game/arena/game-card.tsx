import type { ReactNode } from 'react';
import { courseColor } from '../../core/course-content';
import { IconTile } from '../../ui/art/icons';
import styles from './game-card.module.css';

interface GameCardProps {
  icon: 'swords' | 'trophy';
  course: string;
  title: string;
  children: ReactNode;
}

/** The card of the duel or the tournament. */
export function GameCard({ icon, course, title, children }: GameCardProps) {
  return (
    <section className={styles.card}>
      <h2>
        <IconTile icon={icon} color={courseColor(course)} />
        {title}
      </h2>
      {children}
    </section>
  );
}
