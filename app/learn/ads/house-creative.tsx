import { useState } from 'react';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { Button } from '../../ui/button';
import styles from './ad-overlay.module.css';
import { pickHouseAd } from './house-ads';

interface HouseCreativeProps {
  /** Something else is the view's main button. */
  isQuiet: boolean;
  disabled: boolean;
  onOpen: (target: string) => void;
}

/** A lesson that waits behind the ad would be lost with another screen. */
const isSessionWaiting = () =>
  (globalThis as { ovxSessionBack?: () => void }).ovxSessionBack !== undefined;

export function HouseCreative({ isQuiet, disabled, onOpen }: HouseCreativeProps) {
  const { t } = useI18n();
  const [ad] = useState(() => pickHouseAd(!(isQuiet && isSessionWaiting())));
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
          variant={isQuiet ? 'secondary' : 'primary'}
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
