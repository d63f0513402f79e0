import { useEffect, useRef } from 'react';
import { call } from '../../core/api/call';
import type { StudentDetail } from '../../core/engine/school-cabinet';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { FigureRow } from '../../ui/figure-row';
import { errorText } from '../../ui/form/form-errors';
import page from '../../ui/page.module.css';
import { rememberRow, studentRow } from '../find/find-rows';
import { NotYet } from '../not-yet';
import styles from './student-card.module.css';
import { StudentCertificates } from './student-certificates';
import { StudentCourses } from './student-courses';
import { StudentHead } from './student-head';
import { StudentMistakes } from './student-mistakes';
import { StudentTools } from './student-tools';
import { XpDays } from './xp-days';

/** How one pupil is doing. Stepping to the next one keeps the card and changes what it says. */
export default function StudentCard({ id }: { id: string }) {
  const { t } = useI18n<'staff'>();
  const { data, error, waiting, retry } = useFetched(id, () =>
    call('GET /api/teacher/students/:id', { params: { id } }),
  );
  const last = useRef<StudentDetail>(undefined);
  if (data) last.current = data;
  const detail = last.current;

  useEffect(() => {
    if (data) rememberRow(studentRow(data.student));
  }, [data]);
  useEffect(() => {
    if (error && last.current) useAppStore.getState().toast(errorText(t, error), 'error');
  }, [error]);

  if (!detail) return <NotYet error={error} waiting={waiting} retry={retry} />;

  // Everything below, also what its buttons do, belongs to the pupil who is shown: the address may
  // already name the next one.
  const { student, days, weak, courses, certificates } = detail;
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
