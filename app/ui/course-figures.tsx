import type { AgeGroup } from '../content/dsl';
import { useI18n } from '../core/text';
import styles from './course-figures.module.css';
import { decimalText } from './format';

interface CourseFiguresProps {
  lessons: number;
  hours: number;
  audience: readonly AgeGroup[];
  /** The course's languages; left out where the screen shows them elsewhere. */
  languages?: string;
}

/** How long a course is, and for whom. */
export function CourseFigures({ lessons, hours, audience, languages }: CourseFiguresProps) {
  const { t, p, locale } = useI18n();
  return (
    <ul className={styles.figures}>
      <li>
        <b>{lessons}</b>
        <small>{p('lesson', lessons)}</small>
      </li>
      <li>
        <b>{`≈\u00a0${decimalText(hours, locale)}`}</b>
        <small>{t('common.hours')}</small>
      </li>
      <li>
        <span>{audience.map((group) => t(`grp.${group}`)).join(', ')}</span>
        <small>{t('catalog.audience')}</small>
      </li>
      {languages && (
        <li>
          <span>{languages}</span>
          <small>{t('langs.title')}</small>
        </li>
      )}
    </ul>
  );
}
