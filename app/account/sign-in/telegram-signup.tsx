import { useState } from 'react';
import { call } from '../../core/api/call';
import { rememberGroup } from '../../core/device/remember-group';
import { removeKey } from '../../core/device/storage';
import { ageGroupOf } from '../../core/engine/account/age';
import { cleanName } from '../../core/engine/account/names';
import type { TelegramData } from '../../core/engine/calls';
import { dayKey } from '../../core/engine/days';
import { referralKey } from '../../core/intents';
import { useAppStore } from '../../core/store';
import { forgetTelegram } from '../../core/telegram';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { errorCode, errorText, errorTexts, type Translate } from '../../ui/form/form-errors';
import { navigate } from '../../ui/router';
import { adoptServerSession, guestImportPayload, localUserId } from './account-session';
import { AuthFrame } from './auth-frame';
import { birthErrors } from './birth-check';
import { CoinNote } from './coin-note';
import { AgreementNote, BirthFields, NameField } from './person-fields';
import { fieldOfError } from './registration';

interface TelegramSignupProps {
  data: TelegramData;
  /** The name that the person has in Telegram. */
  name: string;
}

export function telegramError(t: Translate, error: unknown): string {
  const code = errorCode(error);
  const own = (['telegramTaken', 'telegramExpired'] as const).find((known) => known === code);
  return own ? t(`auth.${own}`) : errorText(t, error);
}

/** Asks a new person for what Telegram doesn't tell, such as the birth date. */
export function TelegramSignup({ data, name: knownName }: TelegramSignupProps) {
  const { t, locale } = useI18n();
  const [fields, setFields] = useState({ name: knownName, birthDate: '', guardian: false });
  const { form, busy, errors, showErrors, clearErrors, run } = useForm<keyof typeof fields>();
  const person = {
    fields,
    errors,
    edit: (part: Partial<typeof fields>) => {
      setFields((before) => ({ ...before, ...part }));
      clearErrors(...Object.keys(part));
    },
  };

  const join = () => {
    const { birthDate, guardian } = fields;
    const today = dayKey(Date.now());
    const name = cleanName(fields.name);
    const wrong = {
      ...(!name && { name: 'nameRequired' as const }),
      ...birthErrors(birthDate, guardian, today),
    };
    showErrors(errorTexts(t, wrong));
    if (!name || Object.keys(wrong).length > 0) return;
    const localId = localUserId();
    const body = {
      ...{ data, name, birthDate, locale, consent: true as const },
      ...(guardian && { guardian }),
      import: guestImportPayload(),
    };
    void run(
      () => call('POST /api/auth/telegram/register', { body }),
      (answer) => {
        forgetTelegram();
        // Otherwise the next person to register here would count as invited, too.
        removeKey(referralKey);
        rememberGroup(ageGroupOf(birthDate, today));
        adoptServerSession(answer, localId);
        if (answer.profile.course) useAppStore.getState().toast(t('guest.saved'), 'success');
        navigate('/', { replace: true });
      },
      (error) => showErrors({ [fieldOfError(errorCode(error))]: telegramError(t, error) }),
    );
  };

  return (
    <AuthFrame title={t('auth.telegramSignup')} text={t('auth.telegramSignupText')}>
      <Form form={form} onSubmit={join}>
        <NameField {...person} />
        <BirthFields {...person} />
        {errors.form && <FormField error={errors.form} />}
        <CoinNote />
        <AgreementNote />
        <Button type="submit" size="lg" block loading={busy}>
          {t('auth.createAccount')}
        </Button>
      </Form>
    </AuthFrame>
  );
}
