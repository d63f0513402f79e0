import { type ReactNode, useState } from 'react';
import { studioApi } from '../../core/api/studio-api';
import { useFetched } from '../../core/fetched';
import { useI18n } from '../../core/text';
import { SegmentedControl } from '../../ui/form/segmented';
import { formatMoney } from '../../ui/format';
import { tabId } from '../../ui/tabs';
import panel from '../panel.module.css';
import { CourseGrid } from './course-grid';
import styles from './school-courses.module.css';

type Tab = 'mine' | 'school';
const place = 'studio-courses';

/** Two tabs: an owner's own courses, and those of the school's teachers. */
export function SchoolCourses({ mine }: { mine: ReactNode }) {
  const { t, locale } = useI18n<'studio'>();
  const [tab, setTab] = useState<Tab>('mine');
  const { data } = useFetched('school courses', () => studioApi.school());
  return (
    <>
      <SegmentedControl<Tab>
        label={t('studio.title')}
        panel={place}
        value={tab}
        options={[
          { value: 'mine', label: t('studio.mine') },
          { value: 'school', label: t('studio.schoolCourses') },
        ]}
        onChange={setTab}
      />
      <div className={styles.place} id={place} role="tabpanel" aria-labelledby={tabId(place, tab)}>
        {tab === 'mine' && mine}
        {tab === 'school' && !!data?.teachers.length && (
          <section className={panel.panel}>
            <h2>{t('studio.teachersEarned')}</h2>
            <dl className={styles.teachers}>
              {data.teachers.map(({ id, name, earned }) => (
                <div key={id}>
                  <dt>{name}</dt>
                  <dd>{formatMoney(earned, locale)}</dd>
                </div>
              ))}
            </dl>
          </section>
        )}
        {tab === 'school' && <CourseGrid courses={data?.courses ?? []} withAuthors />}
      </div>
    </>
  );
}
