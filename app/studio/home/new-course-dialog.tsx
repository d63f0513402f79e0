import { useState } from 'react';
import { studioApi } from '../../core/api/studio-api';
import { studioPathFor } from '../../core/engine/account/profile';
import type { NewStudioCourse, StudioLimits } from '../../core/engine/studio/course-card';
import { studioSizeLimits } from '../../core/engine/studio/course-doc';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { errorCode } from '../../ui/form/form-errors';
import { navigate } from '../../ui/router';
import { Sheet } from '../../ui/sheet';
import { SheetFoot } from '../../ui/sheet-foot';
import { CategoryField, VisibilityField } from '../course-fields';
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
  const change = (changed: Partial<typeof course>) => setCourse({ ...course, ...changed });
  const { title, description, category, visibility } = course;
  const price = visibility === 'school' ? 0 : course.price;
  const isPriceOff = price > 0 && (price < limits.minPrice || price > limits.maxPrice);
  const isReady = title.trim().length >= 3 && !isPriceOff;

  const create = () =>
    isReady &&
    run(
      () => studioApi.create({ ...course, price, locale }),
      ({ id }) => {
        onClose();
        navigate(`${studioPathFor(useAppStore.getState().profile?.role)}/${id}`);
      },
      (error) => useAppStore.getState().toast(t(refusal(error)), 'error'),
    );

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
        <FormField label={t('studio.fTitle')} htmlFor="new-title">
          <input
            id="new-title"
            data-autofocus
            autoComplete="off"
            maxLength={studioSizeLimits.title}
            placeholder={t('studio.fTitleHint')}
            value={title}
            onInput={(event) => change({ title: event.currentTarget.value })}
          />
        </FormField>
        <CategoryField value={category} onChange={(chosen) => change({ category: chosen })} />
        <FormField
          label={t('studio.fDesc')}
          hint={t('studio.fDescHint', { n: studioSizeLimits.minDesc })}
          htmlFor="new-description"
        >
          <textarea
            id="new-description"
            rows={3}
            maxLength={studioSizeLimits.desc}
            value={description}
            onInput={(event) => change({ description: event.currentTarget.value })}
          />
        </FormField>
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
