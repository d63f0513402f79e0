import { useState } from 'react';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import styles from './ad-overlay.module.css';
import { pickHouseAd } from './house-ads';

interface HouseCreativeProps {
  /** Another button of the view is the main one, so the ad's button looks secondary. */
  isSecondary: boolean;
  disabled: boolean;
  onOpen: (target: string) => void;
}

/** Whether a lesson waits behind the ad. Opening another screen would lose it. */
const isSessionWaiting = () =>
  (globalThis as { ovxSessionBack?: () => void }).ovxSessionBack !== undefined;

export function HouseCreative({ isSecondary, disabled, onOpen }: HouseCreativeProps) {
  const { t } = useI18n();
  const [ad] = useState(() => pickHouseAd(!(isSecondary && isSessionWaiting())));
  const { icon: Icon, accent, hero } = ad;
  const target = ad.go();
  return (
    <>
      <div className={styles.stage}>
        <Hero id={hero} mood="happy" size={120} label="" />
      </div>
      <h2 className={styles.house}>
        <Icon size={28} style={{ color: accent }} aria-hidden="true" />
        {t(ad.title)}
      </h2>
      <p>{t(ad.text)}</p>
      {target && (
        <Button
          variant={isSecondary ? 'secondary' : 'primary'}
          size="lg"
          block
          disabled={disabled}
          onClick={() => onOpen(target)}
        >
          {t(ad.button)}
        </Button>
      )}
    </>
  );
}
