import { Check } from 'lucide-react';
import { courseTitleOf } from '../../core/course-title';
import type { ClassStudentRow } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { ProgressBar } from '../../ui/progress-bar';
import { WideTable } from '../../ui/wide-table';
import styles from './progress-table.module.css';
import { type CourseColumn, nameAmong } from './student-rows';
import { studentPath } from './student-table';

interface ProgressTableProps {
  students: readonly ClassStudentRow[];
  columns: readonly CourseColumn[];
}

/** Each pupil's progress in each course. */
export function ProgressTable({ students, columns }: ProgressTableProps) {
  const { t, L } = useI18n<'staff'>();
  return (
    <WideTable label={t('teacher.progress')} className={styles.table}>
      <thead>
        <tr>
          <th>{t('teacher.name')}</th>
          <th data-cell="lessons">{t('teacher.lessons')}</th>
          {columns.map(({ id, title }) => (
            <th key={id}>{L(courseTitleOf(id, title))}</th>
          ))}
        </tr>
      </thead>
      <tbody>
        {students.map((student) => (
          <tr key={student.id}>
            <th scope="row">
              <a href={`#${studentPath(student.id)}`}>{nameAmong(students, student)}</a>
            </th>
            <td data-cell="lessons">{student.lessons}</td>
            {columns.map((course) => (
              <CourseCell
                key={course.id}
                course={course}
                done={student.progress[course.id] ?? 0}
                isComplete={student.completed.includes(course.id)}
              />
            ))}
          </tr>
        ))}
      </tbody>
    </WideTable>
  );
}

interface CourseCellProps {
  course: CourseColumn;
  done: number;
  isComplete: boolean;
}

function CourseCell({ course: { id, title, lessons }, done, isComplete }: CourseCellProps) {
  const { t, L } = useI18n<'staff'>();
  return (
    <td>
      <div className={styles.progress}>
        <ProgressBar
          thin
          label={L(courseTitleOf(id, title))}
          value={isComplete ? lessons : done}
          max={lessons}
        />
        {isComplete ? (
          <span className={styles.complete}>
            <Check size={18} strokeWidth={2.6} aria-hidden="true" />
            {t('teacher.courseDone')}
          </span>
        ) : (
          `${done}/${lessons}`
        )}
      </div>
    </td>
  );
}
