import { Plus } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import { untilGone } from '../../core/api/until-gone';
import { defaultLoginPrefix } from '../../core/engine/account/login-prefix';
import type {
  ClassDetail,
  ClassStudentRow,
  IssuedCredentials,
} from '../../core/engine/school-cabinet';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { useNewLogins } from '../../ui/credentials-sheet';
import { EmptyState } from '../../ui/empty-state';
import { errorCode, toastError } from '../../ui/form/form-errors';
import page from '../../ui/page.module.css';
import { useQueryAction } from '../../ui/use-query-action';
import { NotYet } from '../not-yet';
import { ClassCoursesSheet } from './class-courses-sheet';
import { ClassFigures } from './class-figure-row';
import { ClassHead } from './class-head';
import styles from './class-page.module.css';
import { ClassStudents } from './class-students';
import { EditClassSheet } from './edit-class-sheet';
import { MoreSheet } from './more-sheet';
import { NameListSheet } from './name-list-sheet';
import { NewStudentSheet } from './new-student-sheet';
import { nameAmong } from './student-rows';

type OpenSheet = 'student' | 'list' | 'courses' | 'more' | 'edit';

type ClassPageProps = Parameters<typeof NotYet>[0] & { detail: ClassDetail };

export function ClassPage({ detail, ...fetching }: ClassPageProps) {
  const { t } = useI18n<'staff'>();
  const { id, name } = detail.class;
  const school = useAppStore((state) => state.profile?.school?.name ?? '');
  const [sheet, setSheet] = useState<OpenSheet>();
  const [typedPrefix, setPrefix] = useState<string>();
  const prefix = typedPrefix ?? defaultLoginPrefix(school, name);
  const logins = useNewLogins('student');
  const [leaving, setLeaving] = useState<ClassStudentRow>();
  const { run } = useOneRequest();
  useQueryAction('add', () => setSheet('student'));

  const open = (next: OpenSheet) => {
    setSheet(next);
    // A colleague may have changed the class since.
    fetching.retry();
  };
  const close = () => setSheet(undefined);
  const created = (credentials: IssuedCredentials[], isRest = false) => {
    logins.show(credentials);
    // What is left of a pasted list waits below the new logins.
    if (!isRest) close();
  };

  const renewPassword = (student: ClassStudentRow) =>
    logins.renew(student, (id) =>
      call('POST /api/teacher/students/:id/password', { params: { id } }),
    );

  const remove = (studentId: string) => {
    const params = { id, studentId };
    return run(
      () => untilGone(call('DELETE /api/teacher/classes/:id/students/:studentId', { params })),
      () => setLeaving(undefined),
      (error) => {
        setLeaving(undefined);
        toastError(t, error);
      },
    );
  };

  // Somebody else has deleted the class meanwhile. New passwords stay: they are shown only once.
  if (errorCode(fetching.error) === 'notFound' && !logins.sheet) return <NotYet {...fetching} />;

  const isEmpty = detail.students.length === 0;
  return (
    <div className={page.page}>
      <ClassHead detail={detail} onEdit={() => open('edit')} />
      <div className={styles.state}>
        <ClassFigures detail={detail} />
        <div className={styles.tools}>
          <Button variant="secondary" onClick={() => open('more')}>
            {t('nav.more')}
          </Button>
          <Button variant="secondary" onClick={() => open('courses')}>
            {t('teacher.courses')}
          </Button>
          <Button
            variant={isEmpty ? 'secondary' : 'primary'}
            icon={<Plus size={20} aria-hidden="true" />}
            onClick={() => open('student')}
          >
            {t('teacher.addStudent')}
          </Button>
        </div>
      </div>
      {isEmpty ? (
        <EmptyState
          hero="bitbek"
          title={t('teacher.noStudents')}
          action={<Button onClick={() => open('list')}>{t('teacher.addList')}</Button>}
        />
      ) : (
        <ClassStudents detail={detail} onPassword={renewPassword} onRemove={setLeaving} />
      )}

      <NewStudentSheet
        open={sheet === 'student'}
        detail={detail}
        prefix={prefix}
        onCreated={(credentials) => created([credentials])}
        onClose={close}
      />
      <NameListSheet
        open={sheet === 'list'}
        classId={id}
        prefix={prefix}
        onPrefix={setPrefix}
        onCreated={created}
        onClose={close}
      />
      {sheet === 'courses' && <ClassCoursesSheet detail={detail} onClose={close} />}
      {sheet === 'edit' && <EditClassSheet detail={detail} onClose={close} />}
      <MoreSheet
        open={sheet === 'more'}
        detail={detail}
        onList={() => setSheet('list')}
        onClose={close}
      />
      {logins.sheet}
      <ConfirmDialog
        open={leaving !== undefined}
        danger
        title={t('teacher.remove')}
        text={t('teacher.removeConfirm', {
          name: leaving ? nameAmong(detail.students, leaving) : '',
        })}
        confirm={t('teacher.remove')}
        cancel={t('common.cancel')}
        onConfirm={() => remove(leaving!.id)}
        onCancel={() => setLeaving(undefined)}
      />
    </div>
  );
}
