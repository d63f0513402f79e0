import { useI18n } from '../../core/text';
import { CheckRow } from '../../ui/form/check-row';
import { LegalLink } from '../../ui/legal-link';

interface GuardianConsentProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
  error?: string;
}

export function GuardianConsent(props: GuardianConsentProps) {
  const { t } = useI18n();
  return (
    <CheckRow id="guardian" label={t('bd.guardian')} {...props}>
      <LegalLink doc="parents">{t('legal.parentsLink')}</LegalLink>
    </CheckRow>
  );
}
