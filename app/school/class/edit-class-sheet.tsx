import { Trash2 } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import { untilGone } from '../../core/api/until-gone';
import { dropRecent } from '../../core/device/recent';
import type { ClassDetail } from '../../core/engine/school-cabinet';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Form, useForm } from '../../ui/form/form';
import { errorCode, errorText } from '../../ui/form/form-errors';
import { navigate } from '../../ui/router';
import { Sheet } from '../../ui/sheet';
import { ClassFields, type ClassValues } from '../class-fields';

interface EditClassSheetProps {
  detail: ClassDetail;
  onClose: () => void;
}

export function EditClassSheet({ detail: { class: own, students }, onClose }: EditClassSheetProps) {
  const { t } = useI18n<'staff'>();
  const [changed, setChanged] = useState<Partial<ClassValues>>({});
  const { form, busy, run } = useForm();
  const { name, ageGroup, note } = { ...own, ...changed };
  const params = { id: own.id };
  const { toast } = useAppStore.getState();

  const failed = (error: unknown) => {
    const isInUse = errorCode(error) === 'classNotEmpty';
    toast(isInUse ? t('teacher.deleteNotEmpty') : errorText(t, error), 'error');
  };

  const save = () =>
    name.trim() &&
    run(
      // Only the edited fields: a colleague may have changed the others meanwhile.
      () => call('PATCH /api/teacher/classes/:id', { params, body: changed }),
      () => {
        toast(t('toast.saved'), 'success');
        onClose();
      },
      failed,
    );

  const remove = () =>
    students.length > 0
      ? toast(t('teacher.deleteNotEmpty'), 'error')
      : run(
          () => untilGone(call('DELETE /api/teacher/classes/:id', { params })),
          () => {
            dropRecent(`/teacher/class/${encodeURIComponent(params.id)}`);
            navigate('/teacher', { replace: true });
          },
          failed,
        );

  return (
    <Sheet open onClose={busy ? undefined : onClose} closeButton label={t('teacher.edit')}>
      <Form form={form} onSubmit={save}>
        <h2>{t('teacher.edit')}</h2>
        <ClassFields
          values={{ name, ageGroup, note }}
          onChange={(change) => setChanged({ ...changed, ...change })}
        />
        <Button type="submit" size="lg" block loading={busy} disabled={!name.trim()}>
          {t('common.save')}
        </Button>
        <Button
          variant="ghost"
          block
          icon={<Trash2 size={20} aria-hidden="true" />}
          disabled={busy}
          onClick={remove}
        >
          {t('common.delete')}
        </Button>
      </Form>
    </Sheet>
  );
}
