import { Eye, EyeOff } from 'lucide-react';
import { useState } from 'react';
import { useI18n } from '../../core/text';
import { FormField } from './field';
import styles from './password-field.module.css';

type PasswordInputProps = {
  id?: string;
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  autoComplete?: 'current-password' | 'new-password';
  showLabel: string;
  hideLabel: string;
  /** Marks the input only; the message belongs to the `FormField` around it. */
  error?: unknown;
  onEnter?: () => void;
  autoFocus?: boolean;
};

export function PasswordInput({
  id,
  value,
  onChange,
  placeholder,
  autoComplete = 'current-password',
  showLabel,
  hideLabel,
  error,
  onEnter,
  autoFocus,
}: PasswordInputProps) {
  const [shown, setShown] = useState(false);
  const Icon = shown ? EyeOff : Eye;
  const label = shown ? hideLabel : showLabel;
  return (
    <div className={styles.password}>
      <input
        id={id}
        // Cast, because the types don't allow an input whose type changes.
        type={(shown ? 'text' : 'password') as 'password'}
        value={value}
        placeholder={placeholder}
        autoComplete={autoComplete}
        autoCapitalize="none"
        spellcheck={false}
        aria-invalid={error ? 'true' : undefined}
        // biome-ignore lint/a11y/noAutofocus: the caller asks for it where the password comes first
        autoFocus={autoFocus}
        onInput={(event) => onChange(event.currentTarget.value)}
        onKeyDown={(event) => {
          if (event.key === 'Enter') onEnter?.();
        }}
      />
      <button type="button" title={label} onClick={() => setShown(!shown)}>
        <Icon size={20} strokeWidth={2} aria-hidden="true" />
      </button>
    </div>
  );
}

type PasswordFieldProps = Pick<PasswordInputProps, 'value' | 'onChange' | 'autoFocus'> & {
  id: string;
  label: string;
  error?: string;
  /** For choosing a new password: shows how long it must be, and browsers offer to generate one. */
  isNew?: boolean;
};

export function PasswordField({ label, error, isNew, ...input }: PasswordFieldProps) {
  const { t } = useI18n();
  return (
    <FormField
      htmlFor={input.id}
      label={label}
      hint={isNew && t('auth.passwordHint')}
      error={error}
    >
      <PasswordInput
        {...input}
        autoComplete={isNew ? 'new-password' : 'current-password'}
        showLabel={t('auth.show')}
        hideLabel={t('auth.hide')}
      />
    </FormField>
  );
}
