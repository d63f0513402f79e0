import { useMemo, useState } from 'react';
import { loadJson, saveJson, userKey } from '../core/device/storage';
import { dayKey } from '../core/engine/days';
import { gameConfig } from '../core/engine/progress/game-config';
import { autoFreezeDays, currentStreak, repairOffer } from '../core/engine/progress/streak';
import { useCourseAccess } from '../core/selectors';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { Hero } from '../ui/art/hero';
import { CoinIcon, FlameIcon } from '../ui/art/icons';
import { Button } from '../ui/button';
import { navigate } from '../ui/router';
import { Sheet } from '../ui/sheet';
import { sfx } from '../ui/sounds';
import styles from './streak-repair-sheet.module.css';

const cost = gameConfig.repairCost;

/** Offers, once a day, to buy back a streak that broke a few days ago. */
export function StreakRepairSheet() {
  const { t, p } = useI18n();
  const game = useAppStore((state) => state.game);
  // New legal documents have to be accepted first.
  const mayAsk = useAppStore(({ profile }) => profile !== null && !profile.consents?.length);
  const today = useAppStore((state) => dayKey(state.now));
  // A family may share the device: what one of them puts off is still offered to the others.
  const dismissedKey = useAppStore(({ session }) =>
    userKey(session?.userId ?? '', 'repair.dismiss'),
  );
  // Read at each render: another window may have put it off.
  const dismissed = loadJson<unknown>(dismissedKey, null);
  const [, redraw] = useState<string>();
  // No offer while the learner's streak freezes cover the missed days for free.
  const offer = useMemo(
    () => (autoFreezeDays(game, today).length > 0 ? undefined : repairOffer(game, today)),
    [game, today],
  );
  const hasCoins = game.coins >= cost;
  const { canBuyCoins, coinPacks } = useCourseAccess();
  const canPay = hasCoins || (canBuyCoins && coinPacks.length > 0);
  // Stored when the learner goes to buy the missing coins: with them the offer comes back.
  const leftForCoins = `${today} coins`;
  const isPutOff = dismissed === today || (dismissed === leftForCoins && !hasCoins);

  // The learner may have studied on another device, so that nothing is broken. The offer waits
  // until the server has answered today.
  const isKnown = useAppStore(
    ({ session, pageSyncedAt }) => session?.mode === 'local' || dayKey(pageSyncedAt) >= today,
  );

  if (!offer || !canPay || !isKnown || isPutOff || !mayAsk) return null;

  const putOff = (until: string) => {
    saveJson(dismissedKey, until);
    redraw(until);
  };
  const dismiss = () => putOff(today);
  const repair = () => {
    const { dispatch, toast } = useAppStore.getState();
    if (!dispatch({ t: 'repair', days: offer.days, cost })) return;
    sfx.coin();
    // The same number as beside the flame, which includes today after a lesson.
    const n = currentStreak(useAppStore.getState().game, today);
    toast(t('repair.done', { n }), 'success');
    dismiss();
  };
  const days = (n: number) => `${n} ${p('day', n)}`;

  return (
    <Sheet open onClose={dismiss} label={t('repair.title')}>
      <div className={styles.body}>
        <div className={styles.hero}>
          <Hero id={game.hero} outfit={game.outfit} mood="sad" size={112} label="" />
          <FlameIcon size={40} off />
        </div>
        {/* The sheet opens by itself, so the focus is on its title: an Enter meant for the
            screen below must not buy anything. */}
        <h2 tabIndex={-1} data-autofocus>
          {t('repair.title')}
        </h2>
        <p className={styles.text}>
          {t('repair.text', { lost: days(offer.lost), gap: days(offer.days.length) })}
        </p>
        {hasCoins ? (
          <Button variant="secondary" size="lg" block icon={<CoinIcon />} onClick={repair}>
            {t('repair.buy', { n: cost })}
          </Button>
        ) : (
          <>
            <p className={styles.need}>{t('repair.need', { n: cost - game.coins })}</p>
            <Button
              size="lg"
              block
              onClick={() => {
                putOff(leftForCoins);
                navigate('/shop');
              }}
            >
              {t('repair.getCoins')}
            </Button>
          </>
        )}
        <Button variant="ghost" block onClick={dismiss}>
          {t('repair.later')}
        </Button>
      </div>
    </Sheet>
  );
}
