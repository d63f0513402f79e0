import { useI18n } from '../../core/text';
import { FormField } from '../../ui/form/field';
import { LegalLink } from '../../ui/legal-link';
import styles from './guardian-consent.module.css';

interface GuardianConsentProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
  error?: string;
}

export function GuardianConsent({ checked, onChange, error }: GuardianConsentProps) {
  const { t } = useI18n();
  return (
    <FormField htmlFor="guardian" error={error}>
      <div className={styles.row}>
        <input
          id="guardian"
          type="checkbox"
          checked={checked}
          onChange={(event) => onChange(event.currentTarget.checked)}
        />
        <p>
          <label htmlFor="guardian">{t('bd.guardian')}</label>{' '}
          <LegalLink doc="parents">{t('legal.parentsLink')}</LegalLink>
        </p>
      </div>
    </FormField>
  );
}
