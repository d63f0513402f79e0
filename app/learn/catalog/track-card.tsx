import { ChevronRight } from 'lucide-react';
import { type CatalogEntry, type TrackId, trackById } from '../../content/catalog-row';
import { courseLocales } from '../../core/engine/learn/course-tools';
import { courseProgress } from '../../core/engine/progress/course-progress';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { IconTile } from '../../ui/art/icons';
import { LangChip } from '../../ui/course-languages';
import { LevelRungs } from './level-rungs';
import { levelToGoOn } from './listed-courses';
import styles from './track-card.module.css';

interface TrackCardProps {
  id: TrackId;
  /** From the lowest level to the highest. */
  courses: CatalogEntry[];
}

/** A language with all its levels. */
export function TrackCard({ id, courses }: TrackCardProps) {
  const { t, L } = useI18n();
  const records = useAppStore((state) => state.game.courses);
  const progress = courses.map((entry) => courseProgress(entry.id, records[entry.id]));
  const open = levelToGoOn(progress);
  const next = courses.at(open)!;
  const isStarted = progress.some(({ done }) => done > 0);
  const { icon, color, title } = trackById(id)!;
  const level = next.level!.label;
  return (
    <li className={styles.card}>
      <IconTile icon={icon} color={color} />
      <h2>
        <a href={`#/course/${next.id}`}>{L(title)}</a>
      </h2>
      <p className={styles.range}>
        {[...new Set([courses[0]!, courses.at(-1)!].map((entry) => entry.level!.label))].join(
          ' – ',
        )}
      </p>
      <LangChip langs={courseLocales(courses[0])} />
      <ChevronRight size={22} aria-hidden="true" />
      <LevelRungs courses={courses} next={isStarted && open >= 0 ? next.id : undefined} />
      <p className={styles.foot}>
        {open < 0
          ? t('filter.allDone')
          : t(isStarted ? 'filter.continueAt' : 'filter.startAt', { level })}
      </p>
    </li>
  );
}
