import { useEffect, useState } from 'react';
import { useI18n } from '../../core/text';
import { CodeInput } from '../../ui/form/code-input';
import { FormField } from '../../ui/form/field';
import { phoneInputMask } from '../../ui/format';
import styles from './sign-in.module.css';
import { type SmsCode, secondsLeft } from './sms-code';

interface SmsCodeCardProps {
  sms: SmsCode;
  code: string;
  onChange: (code: string) => void;
  error?: string;
  busy: boolean;
  onResend: () => void;
  onChangePhone: () => void;
}

export function SmsCodeCard({
  sms,
  code,
  onChange,
  error,
  busy,
  onResend,
  onChangePhone,
}: SmsCodeCardProps) {
  const { t } = useI18n();
  const [now, setNow] = useState(Date.now);
  const wait = secondsLeft(sms, now);

  useEffect(() => {
    setNow(Date.now());
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [sms.resendAt]);

  return (
    <div className={styles.code}>
      <FormField
        htmlFor="code"
        label={t('auth.code')}
        hint={t('auth.codeHint', { phone: phoneInputMask(sms.sentTo) })}
        error={error}
      >
        <CodeInput id="code" value={code} onChange={onChange} />
      </FormField>
      <div className={styles.codeLinks}>
        <button
          type="button"
          className={styles.link}
          disabled={wait > 0 || busy}
          onClick={onResend}
        >
          {wait > 0 ? t('auth.resendIn', { s: wait }) : t('auth.resend')}
        </button>
        <button type="button" className={styles.link} disabled={busy} onClick={onChangePhone}>
          {t('auth.changePhone')}
        </button>
      </div>
    </div>
  );
}
