import { useEffect } from 'react';
import { isGuest } from '../../core/engine/account/profile';
import { courseProgress } from '../../core/engine/progress/course-progress';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { useNextHeart } from '../../ui/next-heart';
import { navigate } from '../../ui/router';
import { Sheet } from '../../ui/sheet';
import { useRewardedAd } from '../ads/ad-rules';
import { RewardedAdButton } from '../ads/rewarded-ad-button';
import { HeartRow } from './heart-row';
import { HeartsButton, useHeartsOffer } from './hearts-button';
import styles from './hearts-sheet.module.css';

interface HeartsSheetProps {
  open: boolean;
  onClose: () => void;
}

export default function HeartsSheet({ open, onClose }: HeartsSheetProps) {
  const { t } = useI18n();
  const nextHeart = useNextHeart();
  const { hearts, heartsFree } = useGameSummary();
  const full = hearts >= gameConfig.heartsMax;
  const offer = useHeartsOffer();
  const canPractise = useHasPractice();
  const ad = useRewardedAd();

  // The same person may have lost or won hearts on another device.
  useEffect(() => {
    const { session, sync } = useAppStore.getState();
    if (open && !heartsFree && session?.mode === 'server') void sync(true);
  }, [open, heartsFree]);

  const status = heartsFree ? t('hearts.unlimited') : full ? t('hearts.full') : nextHeart;

  return (
    <Sheet open={open} onClose={onClose} closeButton label={t('hearts.title')}>
      <div className={styles.body}>
        <h2>{t('hearts.title')}</h2>
        <HeartRow />
        <p>{status}</p>
        {offer && (
          <HeartsButton
            item={offer}
            onBought={() => {
              useAppStore.getState().toast(t('shop.bought'), 'success');
              onClose();
            }}
          />
        )}
        {!full && ad && <RewardedAdButton offer={ad} />}
        {!full && canPractise && (
          <Button
            variant="secondary"
            size="lg"
            block
            onClick={() => {
              onClose();
              navigate('/practice/mix');
            }}
          >
            {t('hearts.practice')}
          </Button>
        )}
      </div>
    </Sheet>
  );
}

/** Practice repeats finished lessons of the current course, and isn't open to guests. */
function useHasPractice(): boolean {
  const profile = useAppStore((state) => state.profile);
  const courses = useAppStore((state) => state.game.courses);
  const course = profile?.course;
  return !isGuest(profile) && !!course && courseProgress(course, courses[course]).done > 0;
}
