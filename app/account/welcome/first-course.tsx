import { ArrowRight } from 'lucide-react';
import type { CatalogEntry } from '../../content/catalog-row';
import { outlineOf } from '../../core/catalog/outlines';
import { useI18n } from '../../core/text';
import { TileFrieze } from '../../ui/art/girih-pattern';
import { IconTile } from '../../ui/art/icons';
import { starPath } from '../../ui/art/star';
import { countText } from '../../ui/format';
import { GoSign } from '../../ui/go-sign';
import styles from './first-course.module.css';

const first = { x: 74, y: 94, radius: 41 };
/** As many stars as the widest panel shows; on a phone the edge cuts the path off. */
const next = [
  { x: 172, y: 65, radius: 30 },
  { x: 266, y: 105, radius: 30 },
  { x: 356, y: 67, radius: 30 },
  { x: 446, y: 107, radius: 30 },
  { x: 536, y: 69, radius: 30 },
];
const way = `M${[first, ...next].map(({ x, y }) => `${x} ${y}`).join('L')}`;

interface FirstCourseProps {
  course: CatalogEntry;
  onPick: (courseId: string) => void;
}

/** Shown if there is only one course to begin with: a large button with the start of a path. */
export function FirstCourse({ course, onPick }: FirstCourseProps) {
  const { L, locale } = useI18n();
  const { id, icon, color, title } = course;
  return (
    // The panel is dark in both themes, so it needs the dark theme's colours.
    <button type="button" className={styles.panel} data-theme="dark" onClick={() => onPick(id)}>
      <TileFrieze id="first-course" />
      <span className={styles.path}>
        <svg width="540" height="180" aria-hidden="true">
          <path className={styles.band} d={way} />
          <path className={styles.middle} d={way} />
          {next.map((star) => (
            <PathStar key={star.x} {...star} />
          ))}
          <path className={styles.ring} d={starPath(first.x, first.y + 3, 55, 0.8)} />
          <g className={styles.current}>
            <PathStar {...first} />
          </g>
          <path className={styles.play} d="M65.5 79.5V109L90 94.2Z" />
        </svg>
      </span>
      <span className={styles.foot}>
        <IconTile icon={icon} color={color} />
        <span className={styles.words}>
          <b>{L(title)}</b>
          <small>{countText(locale, outlineOf(id)?.lessonCount ?? 0, 'lesson')}</small>
        </span>
        <GoSign>
          <ArrowRight size={24} strokeWidth={2.4} aria-hidden="true" />
        </GoSign>
      </span>
    </button>
  );
}

function PathStar({ x, y, radius }: typeof first) {
  return (
    <>
      <path className={styles.edge} d={starPath(x, y + (radius > 40 ? 7 : 5), radius, 0.8)} />
      <path className={styles.face} d={starPath(x, y, radius, 0.8)} />
      <path className={styles.inner} d={starPath(x, y, radius * 0.82, 0.8)} />
    </>
  );
}
