import { Plus, TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import type { SchoolOverview } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { useNewLogins } from '../../ui/credentials-sheet';
import { FigureRow } from '../../ui/figure-row';
import { formatNumber } from '../../ui/format';
import page from '../../ui/page.module.css';
import { usePageData } from '../../ui/page-data';
import { PageHead } from '../../ui/page-head';
import { NotYet } from '../not-yet';
import { SchoolTabs } from '../school-tabs';
import { NewTeacherSheet } from './new-teacher-sheet';
import { SchoolCourses } from './school-courses';
import styles from './school-screen.module.css';
import { TeacherTable } from './teacher-table';

/** What an owner looks at first: the whole school, what needs doing, and its teachers. */
export default function SchoolScreen() {
  const { data, ...fetching } = usePageData('school', () => call('GET /api/teacher/school'));
  return data ? <SchoolPage overview={data} /> : <NotYet {...fetching} />;
}

function SchoolPage({ overview }: { overview: SchoolOverview }) {
  const { t, locale } = useI18n<'staff'>();
  const { school, totals, teachers, courses } = overview;
  const [isAdding, setAdding] = useState(false);
  const logins = useNewLogins('staff');
  const close = () => setAdding(false);
  return (
    <div className={page.page}>
      <PageHead
        title={t('teacher.titleOwner')}
        note={school && [school.name, school.city].filter(Boolean).join(' · ')}
      >
        {/* An administrator may be in no school, and then has none to add teachers to. */}
        {school && (
          <Button icon={<Plus size={20} aria-hidden="true" />} onClick={() => setAdding(true)}>
            {t('teacher.newTeacher')}
          </Button>
        )}
      </PageHead>
      <SchoolTabs active="overview" />
      <FigureRow
        large
        figures={[
          { label: t('teacher.students'), value: totals.students },
          { label: t('teacher.active7'), value: totals.active7 },
          { label: t('teacher.weekLessons'), value: formatNumber(totals.weekLessons, locale) },
          { label: t('profile.certificates'), value: totals.certificates },
        ]}
      />
      {totals.unassigned > 0 && (
        <p className={styles.todo}>
          <TriangleAlert size={20} aria-hidden="true" />
          {t('teacher.unassigned', { n: totals.unassigned })}
        </p>
      )}
      {school && <TeacherTable teachers={teachers} />}
      <SchoolCourses courses={courses} />

      <NewTeacherSheet
        open={isAdding}
        onCreated={(credentials) => {
          logins.show([credentials]);
          close();
        }}
        onClose={close}
      />
      {logins.sheet}
    </div>
  );
}
