import { useState } from 'react';
import { call } from '../../core/api/call';
import { ageGroups } from '../../core/engine/account/age';
import type { AdminOffer, OfferChanges } from '../../core/engine/admin-panel';
import { useRequestId } from '../../core/request-id';
import { useAppStore } from '../../core/store';
import { uiLocales, useI18n } from '../../core/text';
import { ageGroupLabel } from '../../ui/age-group';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { toastError } from '../../ui/form/form-errors';
import { TextField } from '../../ui/form/text-field';
import { Sheet } from '../../ui/sheet';
import { SheetFoot } from '../../ui/sheet-foot';
import { ToggleChips } from '../../ui/toggle-chips';
import { CourseChips } from '../course-chips';
import { offerToEdit } from './new-offer';
import styles from './offer-editor.module.css';

interface OfferEditorProps {
  /** Undefined for a new offer. */
  offer?: AdminOffer;
  onClose: () => void;
}

export function OfferEditor({ offer, onClose }: OfferEditorProps) {
  const { t, locale } = useI18n<'staff'>();
  const { toast } = useAppStore.getState();
  const { form, busy, run } = useForm();
  const { withId } = useRequestId();
  // Only what was edited, which is all that is sent: somebody else may change the rest.
  const [changed, setChanged] = useState<OfferChanges>({});
  const copy = offerToEdit(offer, changed);
  const change = (changes: OfferChanges) => setChanged({ ...changed, ...changes });
  const id = offer?.id;
  const heading = t(id ? 'common.edit' : 'admin.newOffer');

  const save = () => {
    const missing = copy.partner.trim() ? !copy.title.ru.trim() && 'title-ru' : 'partner';
    if (missing) {
      form.current?.querySelector<HTMLElement>(`#offer-${missing}`)?.focus();
      toast(t('admin.fillRequired'), 'error');
      return undefined;
    }
    return run(
      () =>
        id
          ? call('PATCH /api/admin/offers/:id', { params: { id }, body: changed })
          : call('POST /api/admin/offers', { body: withId(copy) }),
      () => {
        toast(t('toast.saved'), 'success');
        onClose();
      },
      (error) => toastError(t, error),
    );
  };

  const inLanguages = (
    field: 'title' | 'text' | 'cta',
    label: string,
    maxLength: number,
    Input: 'input' | 'textarea' = 'input',
  ) => (
    <FormField label={label} htmlFor={`offer-${field}-ru`}>
      <div className={styles.languages}>
        {uiLocales.map((language) => (
          <Input
            key={language.id}
            id={`offer-${field}-${language.id}`}
            lang={language.id}
            value={copy[field][language.id]}
            maxLength={maxLength}
            rows={Input === 'textarea' ? 2 : undefined}
            placeholder={language.short}
            aria-label={`${label}, ${language.label}`}
            onInput={(event) =>
              change({ [field]: { ...changed[field], [language.id]: event.currentTarget.value } })
            }
          />
        ))}
      </div>
    </FormField>
  );

  return (
    <Sheet open wide closeButton label={heading} onClose={busy ? undefined : onClose}>
      <Form form={form} onSubmit={save}>
        <h2 tabIndex={-1} data-autofocus>
          {heading}
        </h2>
        <TextField
          id="offer-partner"
          label={t('admin.partner')}
          value={copy.partner}
          maxLength={80}
          placeholder="OVX School"
          onChange={(partner) => change({ partner })}
        />
        {inLanguages('title', t('admin.offerTitle'), 120)}
        {inLanguages('text', t('admin.offerText'), 500, 'textarea')}
        {inLanguages('cta', t('admin.offerCta'), 40)}
        <CourseChips courses={copy.courses} onChange={(courses) => change({ courses })} />
        <FormField label={t('admin.offerAudience')}>
          <ToggleChips
            label={t('admin.offerAudience')}
            options={ageGroups.map((group) => ({
              value: group,
              label: ageGroupLabel(group, locale),
            }))}
            value={copy.audience}
            onChange={(audience) => change({ audience })}
          />
        </FormField>
        <TextField
          label={t('admin.priceNote')}
          hint={t('admin.priceNoteHint')}
          value={copy.priceNote}
          maxLength={200}
          placeholder={t('admin.priceNotePlaceholder')}
          onChange={(priceNote) => change({ priceNote })}
        />
        <SheetFoot>
          <Button type="submit" block loading={busy}>
            {t('common.save')}
          </Button>
        </SheetFoot>
      </Form>
    </Sheet>
  );
}
