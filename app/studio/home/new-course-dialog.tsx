import { useState } from 'react';
import { studioApi } from '../../core/api/studio-api';
import { studioPathFor } from '../../core/engine/account/profile';
import type { NewStudioCourse, StudioLimits } from '../../core/engine/studio/course-card';
import { useRequestId } from '../../core/request-id';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { Form, useForm } from '../../ui/form/form';
import { errorCode } from '../../ui/form/form-errors';
import { navigate } from '../../ui/router';
import { Sheet } from '../../ui/sheet';
import { SheetFoot } from '../../ui/sheet-foot';
import { CategoryField, TextFields, VisibilityField } from '../course-fields';
import { PricePicker } from '../income/price-picker';

interface NewCourseDialogProps {
  open: boolean;
  onClose: () => void;
  limits: StudioLimits;
}

const emptyCourse: Omit<NewStudioCourse, 'locale'> = {
  title: '',
  description: '',
  category: 'programming',
  visibility: 'public',
  price: 0,
};

/** What was typed stays while the dialog is closed. */
export function NewCourseDialog({ open, onClose, limits }: NewCourseDialogProps) {
  const { t, locale } = useI18n<'studio'>();
  const [course, setCourse] = useState(emptyCourse);
  const { form, busy, run } = useForm();
  const { withId } = useRequestId();
  const change = (changed: Partial<typeof course>) => setCourse({ ...course, ...changed });
  const { title, description, category, visibility } = course;
  const price = visibility === 'school' ? 0 : course.price;
  const isPriceOff = price > 0 && (price < limits.minPrice || price > limits.maxPrice);
  const isReady = title.trim().length >= 3 && !isPriceOff;

  const create = () => {
    if (!isReady) return undefined;
    const wanted = withId({ ...course, price, locale });
    return run(
      () => studioApi.create(wanted),
      ({ id }) => {
        onClose();
        navigate(`${studioPathFor(useAppStore.getState().profile?.role)}/${id}`);
      },
      (error) => useAppStore.getState().toast(t(refusal(error)), 'error'),
    );
  };

  return (
    <Sheet
      open={open}
      onClose={busy ? undefined : onClose}
      closeButton
      wide
      label={t('studio.newCourse')}
    >
      <Form form={form} onSubmit={create}>
        <h2>{t('studio.newCourse')}</h2>
        <TextFields
          title={title}
          description={description}
          lang={locale}
          onChange={change}
          autoFocus
          rows={3}
        >
          <CategoryField value={category} onChange={(chosen) => change({ category: chosen })} />
        </TextFields>
        {limits.canSchool && (
          <VisibilityField
            canSchool
            value={visibility}
            onChange={(chosen) => change({ visibility: chosen })}
          />
        )}
        {visibility === 'public' && (
          <PricePicker
            value={price}
            onChange={(chosen) => change({ price: chosen })}
            terms={limits}
          />
        )}
        <SheetFoot>
          <Button type="submit" size="lg" block loading={busy} disabled={!isReady}>
            {t('studio.createGo')}
          </Button>
        </SheetFoot>
      </Form>
    </Sheet>
  );
}

function refusal(error: unknown) {
  const code = errorCode(error);
  if (code === 'studioLimit') return 'studio.limitReached';
  return code === 'studioOff' ? 'studio.off' : 'errors.generic';
}
