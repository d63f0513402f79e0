import { Volume2, VolumeX } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { SponsorAd } from '../../core/engine/server-config';
import { useI18n } from '../../core/text';
import { Button, IconButton } from '../../ui/button';
import styles from './ad-overlay.module.css';
import { recordAdEvent } from './sponsors';

interface SponsorCreativeProps {
  sponsor: SponsorAd;
  /** Another button of the view is the main one, so the ad's button looks secondary. */
  isSecondary: boolean;
  onOpen: () => void;
}

export function SponsorCreative({ sponsor, isSecondary, onOpen }: SponsorCreativeProps) {
  const { t } = useI18n();
  useEffect(() => recordAdEvent(sponsor.id, 'imp'), []);
  return (
    <>
      <Media sponsor={sponsor} />
      <small>{sponsor.sponsor}</small>
      <h2>{sponsor.title}</h2>
      {sponsor.text && <p>{sponsor.text}</p>}
      <Button variant={isSecondary ? 'secondary' : 'primary'} size="lg" block onClick={onOpen}>
        {sponsor.cta || t('ads.more')}
      </Button>
    </>
  );
}

/** The film, else the picture, else the name: whatever there is and can be loaded. */
function Media({
  sponsor: { sponsor, title, video, image, color },
}: Pick<SponsorCreativeProps, 'sponsor'>) {
  const { t } = useI18n();
  const [isMuted, setMuted] = useState(true);
  const [failed, setFailed] = useState<(string | undefined)[]>([]);
  const fail = (address: string) => () => setFailed((known) => [...known, address]);
  if (video && !failed.includes(video)) {
    return (
      <div className={styles.media}>
        <video
          src={video}
          poster={image || undefined}
          autoPlay
          muted={isMuted}
          playsInline
          loop
          preload="auto"
          onError={fail(video)}
        />
        <IconButton
          className={styles.sound}
          label={t(isMuted ? 'ads.soundOn' : 'ads.soundOff')}
          onClick={() => setMuted(!isMuted)}
        >
          {isMuted ? (
            <VolumeX size={22} aria-hidden="true" />
          ) : (
            <Volume2 size={22} aria-hidden="true" />
          )}
        </IconButton>
      </div>
    );
  }
  if (image && !failed.includes(image)) {
    return (
      <div className={styles.media}>
        <img src={image} alt="" onError={fail(image)} />
      </div>
    );
  }
  return (
    <div className={styles.media} data-name style={{ '--sponsor': color }}>
      <b>{sponsor || title}</b>
    </div>
  );
}
