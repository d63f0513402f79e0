import { useEffect, useRef } from 'react';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import { useNextHeart } from '../../ui/next-heart';
import { Sheet } from '../../ui/sheet';
import { motionAllowed } from '../../ui/theme-motion';
import { useAdOverlay } from '../ads/ad-request';
import { useRewardedAd } from '../ads/ad-rules';
import { RewardedAdButton } from '../ads/rewarded-ad-button';
import { HeartRow } from './heart-row';
import { HeartsButton, useHeartsOffer } from './hearts-button';
import styles from './out-of-hearts-sheet.module.css';

interface OutOfHeartsSheetProps {
  /** Called as soon as there is a heart again, wherever it comes from. */
  onContinue: () => void;
  onQuit: () => void;
}

/** Milliseconds for the new heart's animation, before the lesson goes on. */
const popTime = 450;

export function OutOfHeartsSheet({ onContinue, onQuit }: OutOfHeartsSheetProps) {
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const { hearts } = useGameSummary();
  // The lesson must not go on behind an ad.
  const isAdAwaited = useAdOverlay((state) => state.isAwaited);
  const restored = hearts > 0 && !isAdAwaited;
  useEffect(() => {
    if (!restored) return undefined;
    const timer = setTimeout(onContinue, motionAllowed() ? popTime : 0);
    return () => clearTimeout(timer);
  }, [restored]);

  // While the new heart is animated, the sheet keeps showing what it offered before.
  const offer = useHeartsOffer();
  const ad = useRewardedAd();
  const nextHeart = useNextHeart();
  const latest = { offer, ad, nextHeart };
  const kept = useRef(latest);
  if (hearts <= 0) kept.current = latest;
  const shown = kept.current;
  // Whether there is a way to go on at once.
  const way = !!shown.offer || !!shown.ad?.left;

  return (
    <Sheet open label={t('hearts.outTitle')}>
      <div className={styles.body}>
        <Hero id={hero} outfit={outfit} mood="sad" size={110} label="" />
        {/* Gets the focus instead of a button: an accidental Enter must not spend coins. */}
        <h2 tabIndex={-1} data-autofocus>
          {t('hearts.outTitle')}
        </h2>
        <HeartRow />
        <p>
          <b>{shown.nextHeart}</b>
          {t(way ? 'hearts.outText' : 'hearts.outWait')}
        </p>
        {shown.offer && <HeartsButton item={shown.offer} enough={1} />}
        {shown.ad && <RewardedAdButton offer={shown.ad} />}
        <Button variant={way ? 'ghost' : 'secondary'} size="lg" block onClick={onQuit}>
          {t('lesson.quit')}
        </Button>
      </div>
    </Sheet>
  );
}
