import { useLayoutEffect, useRef, useState } from 'react';
import { useI18n } from '../../core/text';
import { correctedInput } from '../../ui/form/correct-text';
import { FormField } from '../../ui/form/field';
import { inviteCode } from './registration';
import styles from './sign-in.module.css';

interface InviteFieldProps {
  value: string;
  onChange: (code: string) => void;
}

/** The field for an invitation code. Few people have one, so at first it is only a link. */
export function InviteField({ value, onChange }: InviteFieldProps) {
  const { t } = useI18n();
  const [shown, setShown] = useState(value !== '');
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => {
    if (shown) field.current?.focus();
  }, [shown]);

  if (!shown) {
    return (
      <button type="button" className={styles.link} onClick={() => setShown(true)}>
        {t('auth.hasCode')}
      </button>
    );
  }
  return (
    <FormField htmlFor="invite" label={t('auth.ref')}>
      <input
        ref={field}
        id="invite"
        name="invite"
        autoComplete="off"
        autoCapitalize="characters"
        spellcheck={false}
        placeholder="ABC123"
        value={value}
        {...correctedInput(inviteCode, onChange)}
      />
    </FormField>
  );
}
