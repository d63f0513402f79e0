import { useEffect } from 'react';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { HeartIcon } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import { durationText } from '../../ui/format';
import { navigate } from '../../ui/router';
import { Sheet } from '../../ui/sheet';
import styles from './hearts-sheet.module.css';
import { RefillButton } from './refill-button';

interface HeartsSheetProps {
  open: boolean;
  onClose: () => void;
}

export default function HeartsSheet({ open, onClose }: HeartsSheetProps) {
  const { t, locale } = useI18n();
  const now = useAppStore((state) => state.now);
  const { hearts, heartsNextAt, heartsFree } = useGameSummary();
  const full = hearts >= gameConfig.heartsMax;

  // The same person may have lost or won hearts on another device.
  useEffect(() => {
    const { session, sync } = useAppStore.getState();
    if (open && !heartsFree && session?.mode === 'server') void sync(true);
  }, [open, heartsFree]);

  const status = heartsFree
    ? t('hearts.unlimited')
    : full
      ? t('hearts.full')
      : t('hearts.next', { t: durationText(heartsNextAt - now, locale) });

  return (
    <Sheet open={open} onClose={onClose} label={t('hearts.title')}>
      <div className={styles.body}>
        <h2>{t('hearts.title')}</h2>
        <div className={styles.hearts} aria-hidden="true">
          {Array.from({ length: gameConfig.heartsMax }, (_, k) => (
            <HeartIcon key={k} size={40} empty={k >= hearts} />
          ))}
        </div>
        <p>{status}</p>
        {!heartsFree && (
          <>
            <RefillButton
              disabled={full}
              onBought={() => {
                useAppStore.getState().toast(t('shop.bought'), 'success');
                onClose();
              }}
            />
            <Button
              variant="secondary"
              block
              onClick={() => {
                onClose();
                navigate('/practice/mix');
              }}
            >
              {t('hearts.practice')}
            </Button>
          </>
        )}
      </div>
    </Sheet>
  );
}
