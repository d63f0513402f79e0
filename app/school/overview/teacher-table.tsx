import { Ban, KeyRound, LockOpen } from 'lucide-react';
import { call } from '../../core/api/call';
import type { SchoolTeacherRow } from '../../core/engine/school-cabinet';
import { useOneRequest } from '../../core/one-request';
import { useI18n } from '../../core/text';
import { IconButton } from '../../ui/button';
import card from '../../ui/card-table.module.css';
import { Chip } from '../../ui/chip';
import { useNewLogins } from '../../ui/credentials-sheet';
import { toastError } from '../../ui/form/form-errors';
import { relativeTime } from '../../ui/format';
import { LoginText } from '../../ui/login-text';
import page from '../../ui/page.module.css';
import styles from './teacher-table.module.css';

export function TeacherTable({ teachers }: { teachers: SchoolTeacherRow[] }) {
  const { t, locale } = useI18n<'staff'>();
  const { run } = useOneRequest();
  const logins = useNewLogins('staff');

  const issuePassword = (teacher: SchoolTeacherRow) =>
    logins.renew(teacher, (id) =>
      call('POST /api/teacher/teachers/:id/password', { params: { id } }),
    );
  const setBlocked = ({ id }: SchoolTeacherRow, blocked: boolean) =>
    run(
      () => call('PATCH /api/teacher/teachers/:id', { params: { id }, body: { blocked } }),
      () => {},
      (error) => toastError(t, error),
      id,
    );

  return (
    <section className={page.section}>
      <h2 id="teachers">{t('teacher.teachers')}</h2>
      <div className={card.room}>
        <table className={styles.table} aria-labelledby="teachers">
          <thead>
            <tr>
              <th>{t('teacher.teacherName')}</th>
              <th data-cell="login">{t('teacher.login')}</th>
              <th data-cell="number">{t('teacher.classes')}</th>
              <th data-cell="number">{t('teacher.students')}</th>
              <th data-cell="number">{t('teacher.active7')}</th>
              <th data-cell="seen">{t('teacher.lastActive')}</th>
              <td />
            </tr>
          </thead>
          <tbody>
            {teachers.map((teacher) => (
              <tr key={teacher.id} data-blocked={teacher.blocked}>
                <th scope="row">
                  <span className={styles.name}>
                    {teacher.name}
                    {teacher.role === 'owner' && <Chip>{t('teacher.ownerRole')}</Chip>}
                    {teacher.blocked && <Chip tone="bad">{t('admin.blocked')}</Chip>}
                  </span>
                </th>
                <td data-cell="login">
                  <LoginText login={teacher.login} />
                </td>
                <td data-cell="number" data-label={t('teacher.classes')}>
                  {teacher.classes}
                </td>
                <td data-cell="number" data-label={t('teacher.students')}>
                  {teacher.students}
                </td>
                <td data-cell="number" data-label={t('teacher.active7')}>
                  {teacher.active7}
                </td>
                <td data-cell="seen">{relativeTime(teacher.lastSeen, locale)}</td>
                <td data-cell="actions">
                  {teacher.role === 'teacher' && (
                    <>
                      <IconButton
                        label={`${t('teacher.resetPassword')}: ${teacher.name}`}
                        onClick={() => issuePassword(teacher)}
                      >
                        <KeyRound size={20} aria-hidden="true" />
                      </IconButton>
                      <IconButton
                        label={`${t(teacher.blocked ? 'admin.unblock' : 'admin.block')}: ${teacher.name}`}
                        onClick={() => setBlocked(teacher, !teacher.blocked)}
                      >
                        {teacher.blocked ? (
                          <LockOpen size={20} aria-hidden="true" />
                        ) : (
                          <Ban size={20} aria-hidden="true" />
                        )}
                      </IconButton>
                    </>
                  )}
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      </div>
      {logins.sheet}
    </section>
  );
}
