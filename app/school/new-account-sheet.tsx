import { useRef, useState } from 'react';
import { randomId } from '../core/device/ids';
import { cleanName } from '../core/engine/account/names';
import { normalizePhone } from '../core/engine/account/phone';
import type { NewAccounts } from '../core/engine/calls';
import type { IssuedCredentials, NewStudent } from '../core/engine/school-cabinet';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { FormField } from '../ui/form/field';
import { Form, useForm } from '../ui/form/form';
import { errorCode, errorText } from '../ui/form/form-errors';
import { PhoneInput } from '../ui/form/phone-input';
import { Sheet } from '../ui/sheet';
import styles from './new-account-sheet.module.css';

interface NewAccountSheetProps {
  open: boolean;
  title: string;
  nameLabel: string;
  loginHint: string;
  loginPlaceholder?: string;
  /** With it a birth date can be given. */
  birthHint?: string;
  create: (person: NewAccounts & NewStudent) => Promise<IssuedCredentials>;
  onCreated: (credentials: IssuedCredentials) => void;
  onClose: () => void;
}

const empty = { name: '', login: '', phone: '', birthDate: '' };
type Field = keyof typeof empty;

const fieldOf: Record<string, Field> = {
  loginTaken: 'login',
  badLogin: 'login',
  badPhone: 'phone',
  phoneTaken: 'phone',
  badBirthDate: 'birthDate',
};

/** What was typed stays while the sheet is closed, until it has become an account. */
export function NewAccountSheet({
  open,
  title,
  nameLabel,
  loginHint,
  loginPlaceholder,
  birthHint,
  create,
  onCreated,
  onClose,
}: NewAccountSheetProps) {
  const { t } = useI18n<'staff'>();
  const [typed, setTyped] = useState(empty);
  const { form, busy, errors, showErrors, clearErrors, run } = useForm<Field>();
  // Sent again after a lost answer, it gives the same account.
  const request = useRef<string>(undefined);

  const change = (field: Field) => (text: string) => {
    request.current = undefined;
    setTyped({ ...typed, [field]: text });
    clearErrors(field);
  };

  const close = () => {
    showErrors({});
    onClose();
  };

  const send = () => {
    const { login, birthDate } = typed;
    const name = cleanName(typed.name);
    const phone = normalizePhone(typed.phone);
    const wrong = {
      ...(!name && { name: t('errors.nameRequired') }),
      ...(typed.phone && !phone && { phone: t('errors.badPhone') }),
    };
    showErrors(wrong);
    if (!name || Object.keys(wrong).length > 0) return undefined;
    request.current ??= randomId();
    const person = {
      request: request.current,
      name,
      ...(login.trim() && { login: login.trim() }),
      ...(phone && { phone }),
      ...(birthDate && { birthDate }),
    };
    return run(
      () => create(person),
      (credentials) => {
        request.current = undefined;
        setTyped(empty);
        onCreated(credentials);
      },
      (error) => showErrors({ [fieldOf[errorCode(error)] ?? 'form']: errorText(t, error) }),
    );
  };

  return (
    <Sheet open={open} onClose={busy ? undefined : close} closeButton label={title}>
      <Form form={form} onSubmit={send}>
        <h2>{title}</h2>
        <FormField label={nameLabel} htmlFor="new-name" error={errors.name}>
          <input
            id="new-name"
            value={typed.name}
            maxLength={80}
            autoComplete="off"
            autoCapitalize="words"
            placeholder={t('auth.namePlaceholder')}
            data-autofocus
            onInput={(event) => change('name')(event.currentTarget.value)}
          />
        </FormField>
        <FormField
          label={t('teacher.loginField')}
          htmlFor="new-login"
          hint={loginHint}
          error={errors.login}
        >
          <input
            id="new-login"
            className={styles.login}
            value={typed.login}
            maxLength={40}
            autoComplete="off"
            autoCapitalize="none"
            spellcheck={false}
            placeholder={loginPlaceholder}
            onInput={(event) => change('login')(event.currentTarget.value.toLowerCase())}
          />
        </FormField>
        <FormField label={t('teacher.phoneOptional')} htmlFor="new-phone" error={errors.phone}>
          <PhoneInput id="new-phone" value={typed.phone} onChange={change('phone')} />
        </FormField>
        {birthHint && (
          <FormField
            label={t('teacher.birthOptional')}
            htmlFor="new-birth"
            hint={birthHint}
            error={errors.birthDate}
          >
            <input
              id="new-birth"
              type="date"
              max={new Date().toISOString().slice(0, 10)}
              value={typed.birthDate}
              onInput={(event) => change('birthDate')(event.currentTarget.value)}
            />
          </FormField>
        )}
        {errors.form && <FormField error={errors.form} />}
        <Button type="submit" size="lg" block loading={busy}>
          {t('teacher.createLogins')}
        </Button>
      </Form>
    </Sheet>
  );
}
