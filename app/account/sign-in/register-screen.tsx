import { useState } from 'react';
import { apiBase } from '../../core/device/page-config';
import { loadJson } from '../../core/device/storage';
import { needsGuardian } from '../../core/engine/account/age';
import { dayKey } from '../../core/engine/days';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form } from '../../ui/form/form';
import { PasswordField } from '../../ui/form/password-field';
import { PhoneInput } from '../../ui/form/phone-input';
import { LegalLink } from '../../ui/legal-link';
import { TextWithParts } from '../../ui/text-with-parts';
import { AuthFrame } from './auth-frame';
import { BirthDatePicker } from './birth-date-picker';
import { GuardianConsent } from './guardian-consent';
import { referralKey } from './intents';
import { InviteField } from './invite-field';
import { OfflineStartSheet } from './offline-start-sheet';
import styles from './sign-in.module.css';
import { SmsCodeCard } from './sms-code-card';
import { useRegistration } from './use-registration';

interface RegisterScreenProps {
  /** The invitation code of the link that led here. */
  invitedBy?: string;
}

export default function RegisterScreen({ invitedBy }: RegisterScreenProps) {
  const { t } = useI18n();
  // The server refuses a whole registration for a code that is too long to be one.
  const [knownInvite] = useState(() => String(invitedBy || loadJson(referralKey, '')).slice(0, 12));
  const [invite, setInvite] = useState(knownInvite);
  const registration = useRegistration(invite);
  const { form, fields, edit, errors, busy, asksForCode, willAskForCode } = registration;

  return (
    <AuthFrame title={t('auth.registerTitle')}>
      <Form form={form} onSubmit={registration.submit}>
        <FormField
          htmlFor="name"
          label={t('auth.name')}
          hint={t('auth.nameHint')}
          error={errors.name}
        >
          <input
            id="name"
            name="name"
            autoComplete="name"
            autoCapitalize="words"
            placeholder={t('auth.namePlaceholder')}
            value={fields.name}
            onInput={(event) => edit({ name: event.currentTarget.value })}
          />
        </FormField>
        <FormField
          htmlFor="phone"
          label={t('auth.phone')}
          hint={willAskForCode && t('auth.smsNote')}
          error={errors.phone}
        >
          <PhoneInput
            id="phone"
            value={fields.phone}
            onChange={(phone) => edit({ phone })}
            disabled={asksForCode}
          />
        </FormField>
        <PasswordField
          id="password"
          label={t('auth.password')}
          isNew
          error={errors.password}
          value={fields.password}
          onChange={(password) => edit({ password })}
        />
        <FormField
          htmlFor="bd"
          label={t('bd.label')}
          hint={t('auth.birthHint')}
          error={errors.birthDate}
        >
          <BirthDatePicker
            value={fields.birthDate}
            onChange={(birthDate) => edit({ birthDate })}
            invalid={errors.birthDate !== undefined}
          />
        </FormField>
        {needsGuardian(fields.birthDate, dayKey(Date.now())) && (
          <GuardianConsent
            checked={fields.guardian}
            onChange={(guardian) => edit({ guardian })}
            error={errors.guardian}
          />
        )}
        {apiBase() !== null && !knownInvite && <InviteField value={invite} onChange={setInvite} />}
        {asksForCode && (
          <SmsCodeCard
            sms={registration.sms}
            code={fields.code}
            onChange={(code) => edit({ code })}
            error={errors.code}
            busy={busy}
            onResend={registration.resendCode}
            onChangePhone={registration.changePhone}
          />
        )}
        {errors.form && <FormField error={errors.form} />}
        <p className={styles.note}>
          <TextWithParts
            text={t('legal.regNote', { btn: t('auth.createAccount') })}
            parts={{
              terms: <LegalLink doc="terms">{t('legal.termsLink')}</LegalLink>,
              privacy: <LegalLink doc="privacy">{t('legal.privacyLink')}</LegalLink>,
              consent: <LegalLink doc="consent">{t('legal.consentLink')}</LegalLink>,
            }}
          />
        </p>
        <Button type="submit" size="lg" block loading={busy}>
          {t(willAskForCode ? 'auth.getCode' : 'auth.createAccount')}
        </Button>
      </Form>
      <p className={styles.other}>
        {t('auth.haveAccount')} <a href="#/auth/login">{t('auth.signIn')}</a>
      </p>
      <OfflineStartSheet
        open={registration.offersOffline}
        onClose={registration.closeOffline}
        onRetry={registration.submit}
        name={fields.name}
        birthDate={fields.birthDate}
      />
    </AuthFrame>
  );
}
