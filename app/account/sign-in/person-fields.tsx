import { useI18n } from '../../core/text';
import { FormField } from '../../ui/form/field';
import { LegalLink } from '../../ui/legal-link';
import { TextWithParts } from '../../ui/text-with-parts';
import { BirthDatePicker } from './birth-date-picker';
import { GuardianConsent } from './guardian-consent';
import styles from './sign-in.module.css';

// The fields that every new account needs, with a phone number or by Telegram.

interface Person {
  name: string;
  birthDate: string;
  guardian: boolean;
}

interface PersonFieldsProps {
  fields: Person;
  edit: (part: Partial<Person>) => void;
  errors: Partial<Record<keyof Person, string>>;
}

export function NameField({ fields, edit, errors }: PersonFieldsProps) {
  const { t } = useI18n();
  return (
    <FormField htmlFor="name" label={t('auth.name')} hint={t('auth.nameHint')} error={errors.name}>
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
  );
}

export function BirthFields({ fields, edit, errors }: PersonFieldsProps) {
  const { t } = useI18n();
  return (
    <>
      <FormField
        htmlFor="bd"
        label={t('bd.label')}
        hint={t('auth.birthHint')}
        error={errors.birthDate}
      >
        <BirthDatePicker
          value={fields.birthDate}
          onChange={(birthDate) => edit({ birthDate, guardian: false })}
          invalid={errors.birthDate !== undefined}
        />
      </FormField>
      <GuardianConsent
        birthDate={fields.birthDate}
        checked={fields.guardian}
        onChange={(guardian) => edit({ guardian })}
        error={errors.guardian}
      />
    </>
  );
}

/** Says what people agree to by pressing the button. */
export function AgreementNote() {
  const { t } = useI18n();
  return (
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
  );
}
