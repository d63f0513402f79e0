import { useMemo, useState } from 'react';
import { isChild } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { SearchField } from '../../ui/form/search-field';
import { NextFrame } from '../../ui/next-frame';
import page from '../../ui/page.module.css';
import { CourseCard } from './course-card';
import { CourseFilters } from './course-filters';
import styles from './course-list.module.css';
import { courseCards, filterCourses, isFiltering, listedCourses, noFilter } from './listed-courses';
import { MarketPromo } from './market-promo';
import { TrackCard } from './track-card';

/** No search field up to this number of courses: looking through them is quicker than typing. */
const fewCourses = 8;
/** As many cards as the first view can show. The others are rendered a frame later. */
const firstCards = 9;

export default function CourseList() {
  const { t, locale } = useI18n();
  const profile = useAppStore((state) => state.profile);
  const showUpcoming = useAppStore((state) => state.serverConfig?.showUpcoming !== false);
  const [filter, setFilter] = useState(noFilter);
  const listed = useMemo(
    () => listedCourses(profile, locale, showUpcoming),
    [profile, locale, showUpcoming],
  );
  const found = useMemo(() => filterCourses(listed, filter, locale), [listed, filter, locale]);
  const reset = () => setFilter(noFilter);
  const cards = courseCards(found, filter).map(({ track, courses }) =>
    track ? (
      <TrackCard key={track} id={track} courses={courses} />
    ) : (
      <CourseCard key={courses[0]!.id} entry={courses[0]!} />
    ),
  );

  return (
    <div className={page.page}>
      <header className={styles.head}>
        <h1>{t('catalog.title')}</h1>
        {!isChild(profile) && listed.length > fewCourses && (
          <SearchField
            label={t('filter.search')}
            value={filter.text}
            onChange={(text) => setFilter({ ...filter, text })}
          />
        )}
      </header>
      <CourseFilters courses={listed} filter={filter} onChange={setFilter} />
      {isFiltering(filter) && (
        <div className={styles.found}>
          <p role="status">
            {t('filter.found', { n: found.filter(({ status }) => status !== 'soon').length })}
          </p>
          <button type="button" onClick={reset}>
            {t('filter.reset')}
          </button>
        </div>
      )}
      {found.length > 0 ? (
        <ul className={styles.cards}>
          {cards.slice(0, firstCards)}
          <NextFrame>{cards.slice(firstCards)}</NextFrame>
        </ul>
      ) : isFiltering(filter) ? (
        <EmptyState
          hero="bitbek"
          title={t('filter.nothing')}
          text={t('filter.nothingText')}
          action={
            <Button variant="secondary" onClick={reset}>
              {t('filter.reset')}
            </Button>
          }
        />
      ) : (
        <EmptyState hero="bitbek" title={t('filter.nothing')} />
      )}
      {!isFiltering(filter) && <MarketPromo />}
    </div>
  );
}
