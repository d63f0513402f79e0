import { useLayoutEffect } from 'react';
import type { CatalogEntry } from '../../content/catalog-row';
import { catalogEntry } from '../../core/catalog/catalog';
import { courseDetails } from '../../core/catalog/details';
import { outlineOf } from '../../core/catalog/outlines';
import { isPlayable } from '../../core/engine/learn/current-course';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Chip } from '../../ui/chip';
import { CourseFigures } from '../../ui/course-figures';
import { CourseUnits } from '../../ui/course-units';
import page from '../../ui/page.module.css';
import { navigate } from '../../ui/router';
import { ScreenHead } from '../../ui/screen-head';
import { withSoftHyphens } from '../../ui/soft-hyphens';
import PartnerOfferCard from '../ads/partner-offer-card';
import styles from './course-detail.module.css';
import { BeginCourse, WishForCourse } from './course-start';
import { LevelRungs } from './level-rungs';
import { levelsOf } from './listed-courses';

export default function CourseDetail({ courseId }: { courseId: string }) {
  const entry = catalogEntry(courseId);
  const isShown = entry?.status === 'soon' || isPlayable(entry);
  useLayoutEffect(() => {
    if (!isShown) navigate('/courses', { replace: true });
  }, [isShown]);
  return entry && isShown ? <CoursePage entry={entry} /> : null;
}

function CoursePage({ entry }: { entry: CatalogEntry }) {
  const { t, L, titles } = useI18n();
  const { id, title, hero, hours, audience } = entry;
  const { skills, description, disclaimer } = courseDetails[id]!;
  const isSoon = entry.status === 'soon';
  const levels = levelsOf(entry);
  return (
    <div className={page.page}>
      <div className={styles.head}>
        <ScreenHead title={withSoftHyphens(L(title))} back="/courses" />
        {levels.length > 0 && (
          <nav aria-label={t('filter.level')}>
            <LevelRungs courses={levels} current={id} />
          </nav>
        )}
      </div>
      <div className={isSoon ? styles.announced : styles.course}>
        <section className={styles.about}>
          <p className={styles.text}>{L(description)}</p>
          {skills.length > 0 && (
            <ul className={styles.skills} aria-label={t('catalog.skills')}>
              {skills.map((skill) => (
                <li key={skill.en}>
                  <Chip>{L(skill)}</Chip>
                </li>
              ))}
            </ul>
          )}
          {isSoon ? (
            <WishForCourse key={id} courseId={id} />
          ) : (
            <CourseFigures lessons={outlineOf(id)!.lessonCount} hours={hours} audience={audience} />
          )}
        </section>
        {!isSoon && (
          <section className={styles.start}>
            <BeginCourse entry={entry} />
          </section>
        )}
        <CourseIntro entry={entry} />
        <div className={styles.hero}>
          <Hero id={hero} mood="happy" size={110} label="" />
        </div>
      </div>
      {!isSoon && (
        <>
          <CourseUnits units={titles(id).map(([name, ...lessons]) => ({ title: name, lessons }))} />
          <PartnerOfferCard key={id} courseId={id} />
        </>
      )}
      {disclaimer && <p className={styles.disclaimer}>{L(disclaimer)}</p>}
    </div>
  );
}

/** For introductory courses: says that they don't cover the whole language level. */
function CourseIntro({ entry: { id, intro, level, words } }: { entry: CatalogEntry }) {
  const { t, p } = useI18n();
  if (!intro || !level) return null;
  const n = outlineOf(id)!.lessonCount;
  const { label } = level;
  return (
    <section className={styles.intro}>
      <b>{t('catalog.introTitle', { level: label })}</b>
      <p>
        {t('catalog.introText', { n, lw: p('lesson', n), level: label })}
        {words !== undefined && ` ${t('catalog.introWords', { w: words })}`}
      </p>
    </section>
  );
}
