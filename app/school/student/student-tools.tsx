import { ArrowLeftRight, KeyRound, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import { untilGone } from '../../core/api/until-gone';
import type { StudentDetail } from '../../core/engine/school-cabinet';
import { useFetched } from '../../core/fetched';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { ConfirmDialog } from '../../ui/confirm-dialog';
import { useNewLogins } from '../../ui/credentials-sheet';
import { toastError } from '../../ui/form/form-errors';
import { relativeTime } from '../../ui/format';
import { navigate } from '../../ui/router';
import { MoveSheet } from './move-sheet';
import styles from './student-tools.module.css';

type Student = StudentDetail['student'];

export function StudentTools({ student }: { student: Student }) {
  const { t, locale } = useI18n<'staff'>();
  const { toast } = useAppStore.getState();
  const { data } = useFetched('classes', () => call('GET /api/teacher/classes'));
  const { busy, run } = useOneRequest();
  const logins = useNewLogins('student');
  // Each sheet remembers its pupil: the card behind it may go on to the next one.
  const [moving, setMoving] = useState<Student>();
  const [removing, setRemoving] = useState<Student>();
  const targets = (data?.classes ?? []).filter(({ id }) => id !== (moving ?? student).classId);
  const fail = (error: unknown) => toastError(t, error);
  const openClass = (id: string) => navigate(`/teacher/class/${encodeURIComponent(id)}`);

  const issuePassword = () =>
    logins.renew(student, (id) =>
      call('POST /api/teacher/students/:id/password', { params: { id } }),
    );
  const move = ({ id }: Student, classId: string) =>
    run(
      () => call('POST /api/teacher/students/:id/move', { params: { id }, body: { classId } }),
      () => {
        setMoving(undefined);
        toast(t('teacher.moved'), 'success');
        openClass(classId);
      },
      fail,
    );
  const remove = ({ id: studentId, classId }: Student) => {
    setRemoving(undefined);
    if (!classId) return undefined;
    const params = { id: classId, studentId };
    return run(
      () => untilGone(call('DELETE /api/teacher/classes/:id/students/:studentId', { params })),
      () => openClass(classId),
      fail,
    );
  };

  return (
    <div className={styles.tools}>
      <div className={styles.buttons}>
        <Button
          size="sm"
          variant="secondary"
          icon={<KeyRound size={18} aria-hidden="true" />}
          disabled={busy}
          onClick={issuePassword}
        >
          {t('teacher.resetPassword')}
        </Button>
        {targets.length > 0 && (
          <Button
            size="sm"
            variant="secondary"
            icon={<ArrowLeftRight size={18} aria-hidden="true" />}
            disabled={busy}
            onClick={() => setMoving(student)}
          >
            {t('teacher.move')}
          </Button>
        )}
        {student.classId && (
          <Button
            className={styles.remove}
            size="sm"
            variant="ghost"
            icon={<Trash2 size={20} aria-hidden="true" />}
            aria-label={t('teacher.remove')}
            disabled={busy}
            onClick={() => setRemoving(student)}
          >
            <span>{t('teacher.remove')}</span>
          </Button>
        )}
      </div>
      <p>
        {t('teacher.lastActive')}: <span>{relativeTime(student.lastActive, locale)}</span>
      </p>
      <MoveSheet
        open={moving !== undefined}
        classes={targets}
        busy={busy}
        onChoose={(classId) => moving && move(moving, classId)}
        onClose={() => setMoving(undefined)}
      />
      <ConfirmDialog
        open={removing !== undefined}
        danger
        title={t('teacher.remove')}
        text={t('teacher.removeConfirm', { name: removing?.name ?? '' })}
        confirm={t('teacher.remove')}
        cancel={t('common.cancel')}
        onConfirm={() => removing && remove(removing)}
        onCancel={() => setRemoving(undefined)}
      />
      {logins.sheet}
    </div>
  );
}
