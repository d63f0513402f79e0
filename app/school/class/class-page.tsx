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
import { CredentialsSheet } from '../../ui/credentials-sheet';
import { EmptyState } from '../../ui/empty-state';
import { toastError } from '../../ui/form/form-errors';
import page from '../../ui/page.module.css';
import { useQueryAction } from '../../ui/use-query-action';
import { ClassCoursesSheet } from './class-courses-sheet';
import { ClassFigures } from './class-figure-row';
import { ClassHead } from './class-head';
import styles from './class-page.module.css';
import { ClassStudents } from './class-students';
import { EditClassSheet } from './edit-class-sheet';
import { MoreSheet } from './more-sheet';
import { NameListSheet } from './name-list-sheet';
import { NewStudentSheet } from './new-student-sheet';
import { nameAmong, signInName } from './student-rows';

type OpenSheet = 'student' | 'list' | 'courses' | 'more' | 'edit';

interface ClassPageProps {
  detail: ClassDetail;
  reload: () => void;
}

export function ClassPage({ detail, reload }: ClassPageProps) {
  const { t } = useI18n<'staff'>();
  const { id, name } = detail.class;
  const school = useAppStore((state) => state.profile?.school?.name ?? '');
  const [sheet, setSheet] = useState<OpenSheet>();
  const [typedPrefix, setPrefix] = useState<string>();
  const prefix = typedPrefix ?? defaultLoginPrefix(school, name);
  const [issued, setIssued] = useState<IssuedCredentials[]>();
  /** Lines of a pasted list are left: its sheet opens again once the new logins are closed. */
  const [isListLeft, setListLeft] = useState(false);
  const [leaving, setLeaving] = useState<ClassStudentRow>();
  const { run } = useOneRequest();
  useQueryAction('add', () => setSheet('student'));

  const open = (next: OpenSheet) => {
    setSheet(next);
    // A colleague may have changed the class since.
    reload();
  };
  const close = () => setSheet(undefined);
  const created = (credentials: IssuedCredentials[]) => {
    setIssued(credentials);
    close();
  };

  const renewPassword = (student: ClassStudentRow) =>
    run(
      () => {
        setIssued([]);
        return call('POST /api/teacher/students/:id/password', { params: { id: student.id } });
      },
      ({ password }) =>
        setIssued([{ id: student.id, name: student.name, login: signInName(student), password }]),
      (error) => {
        setIssued(undefined);
        toastError(t, error);
      },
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
        onCreated={(credentials, isRest) => {
          setListLeft(isRest);
          created(credentials);
        }}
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
      <CredentialsSheet
        credentials={issued}
        onClose={() => {
          setIssued(undefined);
          if (isListLeft) setSheet('list');
          setListLeft(false);
        }}
      />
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
