import { FileText } from 'lucide-react';
import { useState } from 'react';
import { call } from '../core/api/call';
import { type LegalDoc, legalDocs } from '../core/engine/account/legal-docs';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { Button } from '../ui/button';
import { LegalLink } from '../ui/legal-link';
import { Sheet } from '../ui/sheet';
import styles from './consent-update-sheet.module.css';

/** Blocks the app while a new version of a legal document waits to be accepted. */
export default function ConsentUpdateSheet({ docs }: { docs: LegalDoc[] }) {
  const { t } = useI18n();
  const [busy, setBusy] = useState(false);

  const accept = async () => {
    setBusy(true);
    const { session, setProfile, toast } = useAppStore.getState();
    try {
      const { profile } = await call('POST /api/me/consents', { body: { docs } });
      if (useAppStore.getState().session === session) setProfile(profile);
    } catch {
      toast(t('errors.generic'), 'error');
    }
    setBusy(false);
  };

  return (
    <Sheet open label={t('legal.updTitle')}>
      <h2>{t('legal.updTitle')}</h2>
      <p className={styles.text}>{t('legal.updText')}</p>
      <ul className={styles.docs}>
        {legalDocs
          .filter((doc) => docs.includes(doc))
          .map((doc) => (
            <li key={doc}>
              <FileText size={20} aria-hidden="true" />
              <LegalLink doc={doc} />
            </li>
          ))}
      </ul>
      <Button size="lg" block loading={busy} onClick={accept}>
        {t('legal.accept')}
      </Button>
      <Button variant="ghost" block onClick={() => useAppStore.getState().logout()}>
        {t('legal.logout')}
      </Button>
    </Sheet>
  );
}
