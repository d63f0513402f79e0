import type { LucideIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import styles from './game-card.module.css';

interface GameCardProps {
  Icon: LucideIcon;
  title: string;
  children: ReactNode;
}

/** One of the two ways to compete. */
export function GameCard({ Icon, title, children }: GameCardProps) {
  return (
    <section className={styles.card}>
      <h2>
        <span>
          <Icon size={24} strokeWidth={2.2} aria-hidden="true" />
        </span>
        {title}
      </h2>
      {children}
    </section>
  );
}
