import { useEffect } from 'react';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import { Sheet } from '../../ui/sheet';
import styles from './out-of-hearts-sheet.module.css';
import { RefillButton } from './refill-button';

interface OutOfHeartsSheetProps {
  open: boolean;
  /** Called as soon as there is a heart again, wherever it comes from. */
  onContinue: () => void;
  onQuit: () => void;
}

export function OutOfHeartsSheet({ open, onContinue, onQuit }: OutOfHeartsSheetProps) {
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const { hearts } = useGameSummary();
  const restored = open && hearts > 0;
  useEffect(() => {
    if (restored) onContinue();
  }, [restored]);

  return (
    <Sheet open={open} label={t('hearts.outTitle')}>
      <div className={styles.body}>
        <Hero id={hero} outfit={outfit} mood="sad" size={110} label="" />
        {/* The focus begins here: an Enter too many must not spend coins. */}
        <h2 tabIndex={-1} data-autofocus>
          {t('hearts.outTitle')}
        </h2>
        <p>{t('hearts.outText')}</p>
        <RefillButton />
        <Button variant="ghost" block onClick={onQuit}>
          {t('lesson.quit')}
        </Button>
      </div>
    </Sheet>
  );
}
