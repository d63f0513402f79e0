import { Save } from 'lucide-react';
import { useRef, useState } from 'react';
import { studioApi } from '../../core/api/studio-api';
import { useOneRequest } from '../../core/one-request';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { TextField } from '../../ui/form/text-field';
import panel from '../panel.module.css';
import styles from './payout-info.module.css';

/** Where the author wants to be paid, such as a card's number. */
export function PayoutInfo({ stored = '' }: { stored?: string }) {
  const { t } = useI18n<'studio'>();
  const [text, setText] = useState(stored);
  const [saved, setSaved] = useState<string>();
  const latest = useRef(text);
  latest.current = text;
  const { busy, run } = useOneRequest();

  const save = () =>
    run(
      () => studioApi.setPayoutInfo(text),
      () => {
        setSaved(text);
        // No message if more was typed since: that isn't saved yet.
        if (latest.current === text) useAppStore.getState().toast(t('admin.saved'), 'success');
      },
      () => useAppStore.getState().toast(t('errors.generic'), 'error'),
    );

  return (
    <section className={`${panel.panel} ${styles.info}`}>
      <TextField
        label={t('studio.payoutInfo')}
        hint={t('studio.payoutInfoHint')}
        rows={2}
        value={text}
        maxLength={300}
        placeholder="Uzcard 8600 •••• •••• 1234, Yusupova M."
        onChange={setText}
      />
      <Button
        variant="secondary"
        icon={<Save size={20} aria-hidden="true" />}
        loading={busy}
        onClick={save}
      >
        {t(saved === text ? 'admin.saved' : 'common.save')}
      </Button>
    </section>
  );
}
