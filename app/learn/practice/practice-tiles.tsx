import { IconTile } from '../../ui/art/icons';
import { starPath } from '../../ui/art/star';
import type { PracticeTile } from './hub-tiles';
import styles from './practice-tiles.module.css';

export function PracticeTiles({ list }: { list: readonly PracticeTile[] }) {
  return (
    <div className={styles.room}>
      <ul className={styles.grid}>
        {list.map(({ to, icon, color, title, hint, dot }) => (
          <li key={to}>
            <a className={styles.tile} href={`#${to}`}>
              <IconTile icon={icon} color={color} />
              <span className={styles.words}>
                <b>{title}</b>
                <small>{hint}</small>
              </span>
              {dot && (
                <svg className={styles.mark} viewBox="0 0 16 16" aria-hidden="true">
                  <path d={starPath(8, 8, 8)} />
                </svg>
              )}
            </a>
          </li>
        ))}
      </ul>
    </div>
  );
}
