import { X } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { openLink } from '../../core/device/actions';
import { platformName } from '../../core/device/page-config';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { HeartIcon } from '../../ui/art/icons';
import { Button, IconButton } from '../../ui/button';
import { Chip } from '../../ui/chip';
import { ProgressBar } from '../../ui/progress-bar';
import { useOnTop } from '../../ui/sheet';
import { showNetworkBlock } from './ad-network';
import styles from './ad-overlay.module.css';
import { type AdRequest, closeAd } from './ad-request';
import { useCountdown } from './countdown';
import { HouseCreative } from './house-creative';
import { SponsorCreative } from './sponsor-creative';
import { openSponsor } from './sponsors';

/** An ad with its countdown and the buttons that close it. */
export function AdPage({ ad }: { ad: AdRequest }) {
  const { t } = useI18n();
  const { kind, seconds, hearts = 0, sponsor } = ad;
  const isRewarded = kind === 'rewarded';
  const left = useCountdown(seconds);
  const isReady = left === 0;
  const secondsLeft = Math.ceil(left / 1000);
  const dialog = useRef<HTMLDivElement>(null);
  const closeButton = useRef<HTMLButtonElement>(null);
  const blockId = useNetworkBlock(ad);

  // Once the countdown is over, Escape and the phone's Back earn the hearts too.
  const close = () => closeAd(ad, isRewarded && isReady);
  useOnTop(dialog, isRewarded || isReady ? close : undefined);

  // A button gets the focus only when the ad is over. Earlier, an accidental Enter would close the
  // ad or open another page.
  useEffect(() => {
    if (isReady && !document.activeElement?.closest('a, button:enabled'))
      closeButton.current?.focus();
  }, [isReady]);

  return (
    <div
      ref={dialog}
      className={styles.overlay}
      role="dialog"
      aria-modal="true"
      aria-label={t('ads.label')}
      tabIndex={-1}
    >
      <div className={styles.page} tabIndex={-1} data-autofocus>
        <header className={styles.head}>
          <span className={styles.badge}>{t('ads.label')}</span>
          {isRewarded ? (
            <Chip tone={isReady ? 'ok' : 'plain'} icon={<HeartIcon size={18} />}>
              <span>
                {!isReady && t('ads.reward', { n: secondsLeft })}
                <span role="status">{isReady && t('ads.rewardReady', { n: hearts })}</span>
              </span>
            </Chip>
          ) : (
            <IconButton
              ref={closeButton}
              className={styles.skip}
              label={isReady ? t('ads.skip') : t('ads.skipIn', { n: secondsLeft })}
              disabled={!isReady}
              onClick={close}
            >
              {isReady ? <X size={22} aria-hidden="true" /> : secondsLeft}
            </IconButton>
          )}
          {isRewarded && (
            <ProgressBar
              className={styles.bar}
              value={seconds > 0 ? 1 - left / (seconds * 1000) : 1}
              label={t('ads.label')}
            />
          )}
        </header>

        <div className={styles.creative}>
          {sponsor ? (
            <SponsorCreative
              sponsor={sponsor}
              isSecondary={isRewarded}
              onOpen={() => {
                if (!isRewarded) closeAd(ad, false);
                openSponsor(sponsor);
              }}
            />
          ) : blockId ? (
            <div id={`yandex_rtb_${blockId}`} className={styles.block} />
          ) : (
            <HouseCreative
              isSecondary={isRewarded}
              disabled={isRewarded && !isReady}
              onOpen={(target) => {
                const isOutside = target.startsWith('http');
                closeAd(ad, isRewarded, isOutside ? undefined : target);
                if (isOutside) openLink(target);
              }}
            />
          )}
        </div>

        {isRewarded && (
          <footer className={styles.footer}>
            {isReady ? (
              <Button ref={closeButton} variant="success" size="lg" block onClick={close}>
                {t('ads.claim', { n: hearts })}
              </Button>
            ) : (
              <Button variant="ghost" size="lg" block onClick={close}>
                {t('ads.giveUp')}
              </Button>
            )}
          </footer>
        )}
      </div>
    </div>
  );
}

/** The network's ad for this page: only between lessons, in a browser and without a sponsor. */
function useNetworkBlock({ kind, sponsor }: AdRequest): string | undefined {
  const [blockId] = useState(() => {
    const { provider, yandexBlockId } = useAppStore.getState().serverConfig?.ads ?? {};
    const isOpen = kind === 'interstitial' && !sponsor && platformName() === 'web';
    return isOpen && provider === 'yandex' ? yandexBlockId : undefined;
  });
  useEffect(() => {
    if (blockId) showNetworkBlock(blockId);
  }, []);
  return blockId;
}
