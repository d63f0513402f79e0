import { ShieldCheck } from 'lucide-react';
import { useState } from 'react';
import { useOneRequest } from '../../core/one-request';
import { type Provider, payErrorText, startCheckout } from '../../core/orders';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { LegalLink } from '../../ui/legal-link';
import { navigate } from '../../ui/router';
import { TextWithParts } from '../../ui/text-with-parts';
import styles from './pay-buttons.module.css';

const providers = [
  { id: 'click', label: 'pro.payClick' },
  { id: 'payme', label: 'pro.payPayme' },
] as const;

interface PayButtonsProps {
  product: string;
  /** Called once the provider's page is open. */
  onStarted?: () => void;
}

export function PayButtons({ product, onStarted }: PayButtonsProps) {
  const { t } = useI18n<'game'>();
  const isOnline = useAppStore(({ session }) => session?.mode === 'server');
  const offered = useAppStore(({ serverConfig }) => serverConfig?.payments);
  const toast = useAppStore((state) => state.toast);
  const [pressed, setPressed] = useState<Provider>();
  const { busy, run } = useOneRequest();

  if (!isOnline) {
    return (
      <div className={styles.buttons}>
        <p className={styles.needAccount}>{t('pay.needAccount')}</p>
        <Button variant="secondary" block onClick={() => navigate('/auth/login')}>
          {t('pay.signIn')}
        </Button>
      </div>
    );
  }

  const pay = (provider: Provider) => {
    setPressed(provider);
    run(
      (isHere) => startCheckout(product, provider, isHere),
      () => {
        toast(t('pro.paying'), 'info');
        onStarted?.();
      },
      (error) => toast(payErrorText(error), 'error'),
    );
  };
  return (
    <div className={styles.buttons}>
      {providers
        .filter(({ id }) => offered?.[id] !== false)
        .map(({ id, label }) => (
          <Button
            key={id}
            className={styles[id]}
            variant="plain"
            size="lg"
            block
            loading={busy && pressed === id}
            disabled={busy}
            onClick={() => pay(id)}
          >
            {t(label)}
          </Button>
        ))}
      <p className={styles.secure}>
        <ShieldCheck size={20} aria-hidden="true" />
        {t('pay.secure')}
      </p>
      <p className={styles.terms}>
        <TextWithParts
          text={t('legal.payNote')}
          parts={{ offer: <LegalLink doc="offer">{t('legal.offerLink')}</LegalLink> }}
        />
      </p>
    </div>
  );
}
