import { useState } from 'react';
import type { AgeGroup } from '../../content/dsl';
import { call } from '../../core/api/call';
import { useFetched } from '../../core/fetched';
import { useRequestId } from '../../core/request-id';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { toastError } from '../../ui/form/form-errors';
import { Sheet } from '../../ui/sheet';
import { ClassFields, type ClassValues } from '../class-fields';

interface NewClassSheetProps {
  open: boolean;
  isOwner: boolean;
  onClose: () => void;
}

const empty: ClassValues & { teacherId: string } = {
  name: '',
  ageGroup: 'teens' satisfies AgeGroup,
  note: '',
  teacherId: '',
};

/** What was typed stays while the sheet is closed, until it has become a class. */
export function NewClassSheet({ open, isOwner, onClose }: NewClassSheetProps) {
  const { t } = useI18n<'staff'>();
  const [typed, setTyped] = useState(empty);
  const { withId, answered } = useRequestId();
  const { form, busy, run } = useForm();
  const me = useAppStore((state) => state.session?.userId);
  // Without this list nobody else can be chosen, and the class is the owner's own.
  const { data } = useFetched(isOwner ? 'teachers' : undefined, () =>
    call('GET /api/teacher/school'),
  );
  const teachers = data?.teachers.filter(({ id, blocked }) => !blocked && id !== me) ?? [];
  const { name, ageGroup, note, teacherId } = typed;
  const hasName = name.trim() !== '';
  const change = (changes: Partial<typeof empty>) => setTyped({ ...typed, ...changes });

  const create = () => {
    if (!hasName) return undefined;
    const body = withId({
      name: name.trim(),
      ageGroup,
      ...(note.trim() && { note: note.trim() }),
      ...(teacherId && { teacherId }),
    });
    return run(
      () => call('POST /api/teacher/classes', { body }),
      () => {
        answered();
        setTyped(empty);
        onClose();
      },
      (error) => toastError(t, error),
    );
  };

  return (
    <Sheet
      open={open}
      onClose={busy ? undefined : onClose}
      closeButton
      label={t('teacher.newClass')}
    >
      <Form form={form} onSubmit={create}>
        <h2>{t('teacher.newClass')}</h2>
        <ClassFields values={typed} onChange={change}>
          {teachers.length > 0 && (
            <FormField label={t('teacher.classTeacher')} htmlFor="class-teacher">
              <select
                id="class-teacher"
                value={teacherId}
                onChange={(event) => change({ teacherId: event.currentTarget.value })}
              >
                <option value="">{t('teacher.me')}</option>
                {teachers.map((teacher) => (
                  <option key={teacher.id} value={teacher.id}>
                    {teacher.name}
                  </option>
                ))}
              </select>
            </FormField>
          )}
        </ClassFields>
        <Button type="submit" size="lg" block loading={busy} disabled={!hasName}>
          {t('common.create')}
        </Button>
      </Form>
    </Sheet>
  );
}
