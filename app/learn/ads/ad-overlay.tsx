import { useEffect, useRef, useState } from 'react';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { useOnTop } from '../../ui/sheet';
import { Spinner } from '../../ui/spinner';
import { playNetworkFilm } from './ad-network';
import styles from './ad-overlay.module.css';
import { AdPage } from './ad-page';
import { type AdRequest, closeAd } from './ad-request';

interface AdProps {
  ad: AdRequest;
}

/** Covers the whole page for as long as an ad runs. */
export default function AdOverlay({ ad }: AdProps) {
  const [networkFailed, setNetworkFailed] = useState(false);
  return ad.yandex && !networkFailed ? (
    <NetworkFilm ad={ad} onFailure={() => setNetworkFailed(true)} />
  ) : (
    <AdPage ad={ad} />
  );
}

/** A spinner and a cancel button, until the network's player has loaded and covers them. */
function NetworkFilm({ ad, onFailure }: AdProps & { onFailure: () => void }) {
  const { t } = useI18n();
  const dialog = useRef<HTMLDivElement>(null);
  const cancel = () => closeAd(ad, false);
  useOnTop(dialog, cancel);
  useEffect(() => playNetworkFilm(ad.yandex!, (earned) => closeAd(ad, earned), onFailure), []);
  return (
    <div
      ref={dialog}
      className={styles.overlay}
      role="dialog"
      aria-modal="true"
      aria-label={t('ads.label')}
      tabIndex={-1}
    >
      <div className={styles.loading} tabIndex={-1} data-autofocus>
        <Spinner />
        <p>{t('ads.loading')}</p>
        <Button variant="secondary" size="sm" onClick={cancel}>
          {t('common.cancel')}
        </Button>
      </div>
    </div>
  );
}
