import { useEffect, useState } from 'react';
import { latestOrderId } from '../../core/device/pending-order';
import { onReturn } from '../../core/on-return';
import { checkOrder, type OrderState } from '../../core/orders';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Confetti } from '../../ui/art/confetti';
import { Hero } from '../../ui/art/hero';
import { StarPlate } from '../../ui/art/star-plate';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import { Spinner } from '../../ui/spinner';
import { StagePage } from '../../ui/stage-page';
import styles from './payment-result-screen.module.css';

const mostChecks = 40;
const pauseMs = 3000;

const isOnServer = () => useAppStore.getState().session?.mode === 'server';

/** Polls the order for about two minutes, until the provider confirms or refuses the payment. */
function useOrder(given: string | undefined) {
  const [id] = useState(() => given ?? latestOrderId());
  const [order, setOrder] = useState<OrderState>();
  const [waiting, setWaiting] = useState(isOnServer);
  useEffect(() => {
    if (!waiting) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    let isHere = true;
    const check = async (count: number) => {
      const answer = await checkOrder(id);
      if (!isHere) return;
      if (answer) setOrder(answer);
      const isOpen = !answer || answer.status === 'created';
      if (isOpen && count < mostChecks) timer = setTimeout(check, pauseMs, count + 1);
      else setWaiting(false);
    };
    void check(1);
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  }, [waiting]);
  const isPaid = order?.status === 'paid';
  // Polls again when the buyer comes back to this window: they may have paid in the bank's app.
  useEffect(
    () => (waiting || isPaid || !isOnServer() ? undefined : onReturn(() => setWaiting(true))),
    [waiting, isPaid],
  );
  return { status: isOnServer() ? (order?.status ?? 'created') : 'elsewhere', waiting } as const;
}

const looks = {
  elsewhere: { mood: 'happy', title: 'pay.elsewhere', text: 'pay.elsewhereText' },
  created: { mood: 'think', title: 'pay.checking', text: 'pay.checkingText' },
  paid: { mood: 'happy', title: 'pay.thanks', text: 'pay.thanksText' },
  cancelled: { mood: 'sad', title: 'pay.cancelled', text: 'pay.cancelledText' },
} as const;

const ways = {
  shop: { path: '/shop', label: 'common.continue' },
  learn: { path: '/learn', label: 'nav.learn' },
  signIn: { path: '/auth/login', label: 'pay.signIn' },
} as const;

/** The screen to which a provider's payment page leads back. */
export default function PaymentResultScreen({ order }: { order?: string }) {
  const { t } = useI18n<'game'>();
  const { status, waiting } = useOrder(order);
  const { mood, title, text } = looks[status];
  const isPaid = status === 'paid';
  const way = ways[isPaid ? 'shop' : isOnServer() ? 'learn' : 'signIn'];
  return (
    <>
      <Confetti run={isPaid} count={140} />
      <StagePage
        footer={
          <Button
            block
            size="lg"
            variant={isPaid ? 'primary' : 'secondary'}
            onClick={() => navigate(way.path, { replace: true })}
          >
            {t(way.label)}
          </Button>
        }
      >
        <StarPlate tone={isPaid ? 'gold' : 'night'} rays={isPaid} turns={isPaid}>
          <Hero
            className={styles.hero}
            mood={mood}
            outfit={isPaid ? 'crown' : null}
            size={150}
            label=""
          />
        </StarPlate>
        <div className={styles.words} aria-live="polite">
          <h1>{t(title)}</h1>
          <p>{t(text)}</p>
          {status === 'created' && <p>{t('pay.noNeedToWait')}</p>}
        </div>
        {status === 'created' && waiting && <Spinner />}
      </StagePage>
    </>
  );
}
