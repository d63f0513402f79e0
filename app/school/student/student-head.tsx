import { ArrowLeft, ChevronLeft, ChevronRight } from 'lucide-react';
import { call } from '../../core/api/call';
import type { StudentDetail } from '../../core/engine/school-cabinet';
import { useFetched } from '../../core/fetched';
import { useI18n } from '../../core/text';
import { AgeGroupChip } from '../../ui/age-group-chip';
import { IconButton } from '../../ui/button';
import { navigate } from '../../ui/router';
import styles from './student-head.module.css';

interface StudentHeadProps {
  student: StudentDetail['student'];
  /** The id in the address. While that pupil is loading, `student` is still the previous one. */
  wanted: string;
}

export function StudentHead({ student, wanted }: StudentHeadProps) {
  const { t } = useI18n<'staff'>();
  const { classId, className, login, phone } = student;
  return (
    <header className={styles.head}>
      <IconButton
        className={styles.back}
        label={t('common.back')}
        onClick={() =>
          navigate(classId ? `/teacher/class/${encodeURIComponent(classId)}` : '/teacher')
        }
      >
        <ArrowLeft size={24} aria-hidden="true" />
      </IconButton>
      <h1>{student.name}</h1>
      {classId && <Steps classId={classId} shown={student.id} wanted={wanted} />}
      <div className={styles.facts}>
        <AgeGroupChip group={student.group} />
        {className && <span>{className}</span>}
        <code>{login ?? phone}</code>
      </div>
    </header>
  );
}

interface StepsProps {
  classId: string;
  shown: string;
  wanted: string;
}

/** Buttons to the previous and the next pupil, in the order of the class's list. */
function Steps({ classId, shown, wanted }: StepsProps) {
  const { t } = useI18n<'staff'>();
  const { data } = useFetched(classId, () =>
    call('GET /api/teacher/classes/:id', { params: { id: classId } }),
  );
  const students = data?.students ?? [];
  const placeOf = (id: string) => students.findIndex((student) => student.id === id);
  const place = placeOf(shown);
  if (students.length < 2 || place < 0) return null;

  // Counts from the pupil in the address: quick presses add up while a card is loading.
  const from = placeOf(wanted) < 0 ? place : placeOf(wanted);
  const step = (by: -1 | 1) => {
    const student = students[from + by];
    return {
      label: t(by < 0 ? 'teacher.prevStudent' : 'teacher.nextStudent', {
        name: student?.name ?? '',
      }).trim(),
      // Not `disabled`: at the end of the list the button would lose the keyboard's focus.
      'aria-disabled': !student,
      onClick: () =>
        student &&
        navigate(`/teacher/student/${encodeURIComponent(student.id)}`, { replace: true }),
    };
  };
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need a visible legend
    <div className={styles.steps} role="group" aria-label={t('teacher.students')} data-fast>
      <IconButton {...step(-1)}>
        <ChevronLeft size={24} aria-hidden="true" />
      </IconButton>
      <span aria-live="polite">{`${place + 1}/${students.length}`}</span>
      <IconButton {...step(1)}>
        <ChevronRight size={24} aria-hidden="true" />
      </IconButton>
    </div>
  );
}
