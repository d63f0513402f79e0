import { BookOpen, ChevronRight } from 'lucide-react';
import { useI18n } from '../../core/text';
import { TileFrieze } from '../../ui/art/girih-pattern';
import styles from './unit-banner.module.css';

interface UnitBannerProps {
  courseId: string;
  /** Counted from 0. */
  index: number;
  title: string;
  /** The test by which learners can skip the unit; undefined if there is none. */
  testPath: string | undefined;
}

export function UnitBanner({ courseId, index, title, testPath }: UnitBannerProps) {
  const { t } = useI18n();
  return (
    <header className={styles.banner}>
      <TileFrieze id={`unit-${index}`} />
      <div className={styles.title}>
        <div>
          <small>{t('learn.unit', { n: index + 1 })}</small>
          <h2>{title}</h2>
        </div>
        <a
          className={styles.guide}
          href={`#/guide/${courseId}/${index}`}
          aria-label={t('learn.guide')}
        >
          <BookOpen size={20} aria-hidden="true" />
          <span>{t('learn.guide')}</span>
        </a>
      </div>
      {testPath && (
        <a className={styles.test} href={`#${testPath}`}>
          {t('learn.skipTest')}
          <ChevronRight size={20} aria-hidden="true" />
        </a>
      )}
    </header>
  );
}
