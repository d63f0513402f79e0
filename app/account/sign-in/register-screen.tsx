import { useState } from 'react';
import { apiBase } from '../../core/device/page-config';
import { loadJson } from '../../core/device/storage';
import { referralKey } from '../../core/intents';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { FormField } from '../../ui/form/field';
import { Form } from '../../ui/form/form';
import { PasswordField } from '../../ui/form/password-field';
import { PhoneInput } from '../../ui/form/phone-input';
import { AuthFrame } from './auth-frame';
import { CoinNote } from './coin-note';
import { InviteField } from './invite-field';
import { OfflineStartSheet } from './offline-start-sheet';
import { AgreementNote, BirthFields, NameField } from './person-fields';
import styles from './sign-in.module.css';
import { SmsCodeCard } from './sms-code-card';
import { TelegramButton } from './telegram-button';
import { useRegistration } from './use-registration';

interface RegisterScreenProps {
  /** The invitation code of the link that led here. */
  invitedBy?: string;
}

export default function RegisterScreen({ invitedBy }: RegisterScreenProps) {
  const { t } = useI18n();
  // Cut off, because the server refuses the whole registration if the code is too long.
  const [knownInvite] = useState(() => String(invitedBy || loadJson(referralKey, '')).slice(0, 12));
  const [invite, setInvite] = useState(knownInvite);
  const registration = useRegistration(invite);
  const { form, fields, edit, errors, busy, asksForCode, willAskForCode } = registration;

  return (
    <AuthFrame title={t('auth.registerTitle')}>
      <Form form={form} onSubmit={registration.submit}>
        <NameField {...registration} />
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
        <BirthFields {...registration} />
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
        <CoinNote />
        <AgreementNote />
        <Button type="submit" size="lg" block loading={busy}>
          {t(willAskForCode ? 'auth.getCode' : 'auth.createAccount')}
        </Button>
      </Form>
      <TelegramButton />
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
