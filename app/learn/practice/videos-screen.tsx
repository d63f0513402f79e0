import { Play } from 'lucide-react';
import { useState } from 'react';
import { courseCatalog } from '../../core/catalog/catalog';
import { outlineOf } from '../../core/catalog/outlines';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { EmptyState } from '../../ui/empty-state';
import { FilterRow } from '../../ui/filter-chips';
import { OutsideLink } from '../../ui/outside-link';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { type VideoEntry, videoList } from './video-list';
import styles from './videos-screen.module.css';

/** Courses with lectures, except those that aren't written yet. */
const courses = courseCatalog.filter(
  ({ id }) => outlineOf(id) && videoList.some(({ course }) => course === id),
);

/** Lectures by course; they open outside the app. */
export default function VideosScreen() {
  const { t, L } = useI18n();
  const current = useAppStore((state) => state.profile?.course);
  const [picked, setPicked] = useState(current);
  const { id } = courses.find((course) => course.id === picked) ?? courses[0] ?? {};
  return (
    <div className={page.page}>
      <ScreenHead title={t('practice.videos')} back="/practice" />
      {id === undefined ? (
        <EmptyState title={t('videos.empty')} />
      ) : (
        <>
          <FilterRow
            value={id}
            onChange={setPicked}
            options={courses.map((course) => ({ value: course.id, label: L(course.title) }))}
          />
          <ul className={styles.videos}>
            {videoList
              .filter(({ course }) => course === id)
              .map((video) => (
                <Video key={video.id} {...video} />
              ))}
          </ul>
        </>
      )}
    </div>
  );
}

function Video({ id, title, by, length, about }: VideoEntry) {
  const { t } = useI18n();
  const [hasPicture, setHasPicture] = useState(true);
  return (
    <li>
      <OutsideLink className={styles.video} address={`https://www.youtube.com/watch?v=${id}`}>
        <span className={styles.picture}>
          {hasPicture && (
            <img
              src={`https://i.ytimg.com/vi/${id}/mqdefault.jpg`}
              alt=""
              loading="lazy"
              onError={() => setHasPicture(false)}
            />
          )}
          <span className={styles.play}>
            <Play size={24} fill="currentColor" aria-hidden="true" />
          </span>
        </span>
        <span className={styles.words}>
          {/* The lectures are Russian in every language. */}
          <b lang="ru">{title}</b>
          <small>
            {t('videos.by', { by })}
            {length && `\u00a0· ${length}`}
          </small>
          <span lang="ru">{about}</span>
        </span>
      </OutsideLink>
    </li>
  );
}
