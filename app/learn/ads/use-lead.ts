import { useState } from 'react';
import { call } from '../../core/api/call';
import { cleanName } from '../../core/engine/account/names';
import { normalizePhone } from '../../core/engine/account/phone';
import type { PartnerOffer } from '../../core/engine/server-config';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { useForm } from '../../ui/form/form';
import { errorCode, errorText } from '../../ui/form/form-errors';
import { phoneInputMask } from '../../ui/format';

export type LeadForm = ReturnType<typeof useLead>;

/** The form that replies to a partner's offer: its fields, their check and the request. */
export function useLead(offer: PartnerOffer, course: string | undefined) {
  const { t } = useI18n();
  const { form, busy, errors, showErrors, clearErrors, run } = useForm<never>();
  const [isSent, setIsSent] = useState(false);
  const [fields, setFields] = useState(() => {
    const { profile } = useAppStore.getState();
    const phone = phoneInputMask(profile?.phone ?? '');
    return { name: profile?.name ?? '', phone, city: '', consent: false };
  });

  return {
    form,
    busy,
    error: errors.form,
    isSent,
    fields,
    edit(changes: Partial<typeof fields>) {
      setFields((known) => ({ ...known, ...changes }));
      clearErrors();
    },
    /** Checks the consent itself, and doesn't rely on the disabled button. */
    submit() {
      if (!fields.consent) return;
      const name = cleanName(fields.name);
      const phone = normalizePhone(fields.phone);
      if (!name || !phone) {
        showErrors({ form: t('offer.check') });
        return;
      }
      const city = fields.city.trim();
      const body = {
        ...({ kind: 'partner', consent: true, offerId: offer.id, name, phone } as const),
        ...(course && { course }),
        ...(city && { city }),
      };
      run(
        () => call('POST /api/leads', { body }),
        () => setIsSent(true),
        (error) => {
          // `notFound`: the offer was switched off while the form was open.
          const isGone = errorCode(error) === 'notFound';
          showErrors({ form: isGone ? t('offer.gone') : errorText(t, error) });
        },
      );
    },
  };
}
