import { useEffect } from 'react';
import { call } from '../../core/api/call';
import { useI18n } from '../../core/text';
import { FigureRow } from '../../ui/figure-row';
import page from '../../ui/page.module.css';
import { usePageData } from '../../ui/page-data';
import { rememberRow, studentRow } from '../find/find-rows';
import { NotYet, useGone } from '../not-yet';
import styles from './student-card.module.css';
import { StudentCertificates } from './student-certificates';
import { StudentCourses } from './student-courses';
import { StudentHead } from './student-head';
import { StudentMistakes } from './student-mistakes';
import { StudentTools } from './student-tools';
import { XpDays } from './xp-days';

/** How one pupil is doing. Going on to the next pupil keeps the card and replaces its data. */
export default function StudentCard({ id }: { id: string }) {
  const { t } = useI18n<'staff'>();
  const { data, ...fetching } = usePageData(id, () =>
    call('GET /api/teacher/students/:id', { params: { id } }),
  );
  useEffect(() => {
    if (data) rememberRow(studentRow(data.student));
  }, [data]);
  // Here too: if the next pupil is gone, the card goes on showing the previous one.
  useGone(fetching.error);

  if (!data) return <NotYet {...fetching} />;

  // The card and its buttons use `student`, not `id`: the address may already name the next pupil
  // while this one is shown.
  const { student, days, weak, courses, certificates } = data;
  return (
    <div className={page.page}>
      <StudentHead student={student} wanted={id} />
      <div className={styles.state}>
        <FigureRow
          figures={[
            { label: t('teacher.lessons'), value: student.lessons },
            { label: t('teacher.streak'), value: student.streak },
            {
              label: t('teacher.accuracy'),
              value: student.accuracy === null ? '—' : `${student.accuracy}%`,
            },
          ]}
        />
        <StudentTools student={student} />
      </div>
      <div className={styles.pair}>
        <XpDays days={days} />
        <StudentMistakes weak={weak} />
      </div>
      <StudentCourses courses={courses} />
      {certificates.length > 0 && <StudentCertificates certificates={certificates} />}
    </div>
  );
}
