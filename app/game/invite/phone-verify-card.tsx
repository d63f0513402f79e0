import { Info, ShieldCheck } from 'lucide-react';
import { useState } from 'react';
import { call } from '../../core/api/call';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { askForCode } from '../../ui/form/ask-for-code';
import { CodeInput } from '../../ui/form/code-input';
import { FormField } from '../../ui/form/field';
import { Form, useForm } from '../../ui/form/form';
import { errorText } from '../../ui/form/form-errors';
import styles from './phone-verify-card.module.css';

/** Rewards go to confirmed numbers only. `canSms`: the server can send a code to this number. */
export function PhoneVerifyCard({ canSms }: { canSms: boolean }) {
  const { t } = useI18n<'game'>();
  // Pupils have a login instead of a phone number.
  const hasPhone = useAppStore(({ profile }) => !!profile?.phone);
  if (!hasPhone) {
    return (
      <section className={styles.card}>
        <Info size={28} aria-hidden="true" />
        <p>{t('ref.noPhone')}</p>
      </section>
    );
  }
  return (
    <section className={styles.card}>
      <ShieldCheck size={28} aria-hidden="true" />
      <div>
        <h2>{t('ref.verifyTitle')}</h2>
        <p>{t(canSms ? 'ref.verifyText' : 'ref.verifyNoSms')}</p>
      </div>
      {canSms && <CodeForm />}
    </section>
  );
}

function CodeForm() {
  const { t } = useI18n<'game'>();
  const [isSent, setIsSent] = useState(false);
  const [code, setCode] = useState('');
  const { form, busy, errors, showErrors, clearErrors, run } = useForm<'code'>();
  const failed = (error: unknown) => showErrors({ code: errorText(t, error) });

  const submit = () => {
    const { toast, setProfile, sync } = useAppStore.getState();
    showErrors({});
    if (!isSent) {
      return run(
        () => askForCode(() => call('POST /api/me/phone/code')),
        () => {
          setIsSent(true);
          toast(t('ref.codeSent'), 'success');
        },
        failed,
      );
    }
    return run(
      () => call('POST /api/me/phone/verify', { body: { code } }),
      ({ profile }) => {
        setProfile(profile);
        toast(t('ref.verified'), 'success');
        // Rewards that waited for this number have just been paid.
        void sync(true);
      },
      failed,
    );
  };

  return (
    <Form form={form} onSubmit={submit}>
      {isSent ? (
        <FormField htmlFor="code" label={t('auth.code')} error={errors.code}>
          <CodeInput
            id="code"
            value={code}
            onChange={(text) => {
              setCode(text);
              clearErrors('code');
            }}
          />
        </FormField>
      ) : (
        errors.code && <FormField error={errors.code} />
      )}
      <Button type="submit" loading={busy} disabled={isSent && code.length < 6}>
        {t(isSent ? 'ref.confirm' : 'ref.sendCode')}
      </Button>
    </Form>
  );
}
