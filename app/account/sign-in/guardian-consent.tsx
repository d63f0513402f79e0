import { needsGuardian } from '../../core/engine/account/age';
import { dayKey } from '../../core/engine/days';
import { useI18n } from '../../core/text';
import { CheckRow } from '../../ui/form/check-row';
import { LegalLink } from '../../ui/legal-link';

interface GuardianConsentProps {
  birthDate: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  error?: string;
}

export function GuardianConsent({ birthDate, ...props }: GuardianConsentProps) {
  const { t } = useI18n();
  // The server asks for it too: with a wrong date on the device, a child may seem to be older.
  const isAsked = props.checked || props.error;
  if (!isAsked && !needsGuardian(birthDate, dayKey(Date.now()))) return null;
  return (
    <CheckRow id="guardian" label={t('bd.guardian')} {...props}>
      <LegalLink doc="parents">{t('legal.parentsLink')}</LegalLink>
    </CheckRow>
  );
}
