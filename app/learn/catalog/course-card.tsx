import { Check } from 'lucide-react';
import type { CatalogEntry } from '../../content/catalog-row';
import { courseDetails } from '../../core/catalog/details';
import { courseLocales } from '../../core/engine/learn/course-tools';
import { courseProgress } from '../../core/engine/progress/course-progress';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { accentColorVars, IconTile } from '../../ui/art/icons';
import { Chip } from '../../ui/chip';
import { LangChip } from '../../ui/course-languages';
import { decimalText } from '../../ui/format';
import { ProgressBar } from '../../ui/progress-bar';
import { withSoftHyphens } from '../../ui/soft-hyphens';
import styles from './course-card.module.css';

export function CourseCard({ entry }: { entry: CatalogEntry }) {
  const { t, p, L, locale } = useI18n();
  const { id, icon, color, title, hours } = entry;
  const record = useAppStore((state) => state.game.courses[id]);
  const isCurrent = useAppStore((state) => state.profile?.course === id);
  const isSoon = entry.status === 'soon';
  const { done, total, complete } = courseProgress(id, record);
  return (
    <li className={styles.card} data-soon={isSoon || undefined} style={accentColorVars(color)}>
      <IconTile icon={icon} color={color} />
      <h2 data-signed={isSoon || isCurrent || undefined}>
        <a href={`#/course/${id}`} aria-current={isCurrent || undefined}>
          {withSoftHyphens(L(title))}
        </a>
      </h2>
      {isSoon && <Chip>{t('common.soon')}</Chip>}
      {isCurrent && (
        <span className={styles.current}>
          <Check size={18} strokeWidth={3} aria-hidden="true" />
        </span>
      )}
      {isSoon ? (
        <p className={styles.size}>{t('catalog.soonHint')}</p>
      ) : (
        <p className={styles.size}>
          {`${total} ${p('lesson', total)}\u00a0· `}
          <span>{t('catalog.hours', { h: decimalText(hours, locale) })}</span>
          <LangChip langs={courseLocales(entry)} />
        </p>
      )}
      <p className={styles.text}>{L(courseDetails[id]!.description)}</p>
      {done > 0 && (
        <ProgressBar value={done} max={total} color={complete ? 'turq' : 'course'} thin />
      )}
    </li>
  );
}
