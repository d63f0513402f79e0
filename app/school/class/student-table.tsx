import { Check, IdCard, KeyRound, UserMinus } from 'lucide-react';
import type { ClassStudentRow } from '../../core/engine/school-cabinet';
import { useI18n } from '../../core/text';
import { IconButton } from '../../ui/button';
import { relativeTime } from '../../ui/format';
import { LoginText } from '../../ui/login-text';
import { navigate } from '../../ui/router';
import spoken from '../../ui/spoken.module.css';
import { idleSince, isIdle, signInName } from './student-rows';
import styles from './student-table.module.css';

export const studentPath = (id: string) => `/teacher/student/${encodeURIComponent(id)}`;

export interface StudentActions {
  onPassword: (student: ClassStudentRow) => void;
  onRemove: (student: ClassStudentRow) => void;
}

interface StudentTableProps {
  students: readonly ClassStudentRow[];
  /** Left out in print, where nothing can be pressed. */
  actions?: StudentActions;
}

/** On phones a row has two lines and leads to the pupil's card as a whole. */
export function StudentTable({ students, actions }: StudentTableProps) {
  const { t, locale } = useI18n<'staff'>();
  return (
    <table className={styles.table}>
      <thead>
        <tr>
          <th>{t('teacher.name')}</th>
          <th data-cell="login">{t('teacher.login')}</th>
          <th data-cell="seen">{t('teacher.lastActive')}</th>
          {actions && <td data-cell="actions" />}
        </tr>
      </thead>
      <tbody>
        {students.map((student) => (
          <tr key={student.id} data-idle={isIdle(idleSince(student))}>
            <th scope="row">
              <a href={`#${studentPath(student.id)}`}>{student.name}</a>
              {student.completed.length > 0 && (
                <span className={styles.completed}>
                  <Check size={16} strokeWidth={3} aria-hidden="true" />
                  <span className={spoken.only}>{t('teacher.courseDone')}: </span>
                  {student.completed.length}
                </span>
              )}
            </th>
            <td data-cell="login">
              <code>
                <LoginText login={signInName(student)} />
              </code>
            </td>
            <td data-cell="seen">{relativeTime(student.lastActive, locale)}</td>
            {actions && (
              <td data-cell="actions">
                <IconButton
                  label={`${t('teacher.openCard')}: ${student.name}`}
                  onClick={() => navigate(studentPath(student.id))}
                >
                  <IdCard size={20} aria-hidden="true" />
                </IconButton>
                <IconButton
                  label={`${t('teacher.resetPassword')}: ${student.name}`}
                  onClick={() => actions.onPassword(student)}
                >
                  <KeyRound size={20} aria-hidden="true" />
                </IconButton>
                <IconButton
                  label={`${t('teacher.remove')}: ${student.name}`}
                  onClick={() => actions.onRemove(student)}
                >
                  <UserMinus size={20} aria-hidden="true" />
                </IconButton>
              </td>
            )}
          </tr>
        ))}
      </tbody>
    </table>
  );
}
