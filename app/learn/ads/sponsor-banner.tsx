import { ArrowRight } from 'lucide-react';
import { useEffect, useMemo, useState } from 'react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { useAdsAllowed } from './ad-rules';
import styles from './sponsor-banner.module.css';
import { openSponsor, pickSponsor, recordAdEvent } from './sponsors';

interface SponsorBannerProps {
  courseId: string;
  /** Above the current lesson: a banner that appears later than the page would push it down. */
  isAbove?: boolean;
}

export function SponsorBanner({ courseId, isAbove }: SponsorBannerProps) {
  const { t } = useI18n();
  const isAllowed = useAdsAllowed();
  const sponsors = useAppStore((state) => state.serverConfig?.sponsors);
  // Each fetch of the server config brings a new array. An equal list must not change the sponsor.
  const list = useMemo(() => JSON.stringify(sponsors), [sponsors]);
  const picked = useMemo(() => pickSponsor('banner', courseId), [list, courseId]);
  const [first] = useState(picked);
  const [lostImage, setLostImage] = useState<string>();
  const sponsor = isAllowed ? (isAbove ? first : picked) : undefined;

  useEffect(() => {
    if (sponsor) recordAdEvent(sponsor.id, 'imp');
  }, [sponsor]);

  if (!sponsor) return null;
  const { sponsor: name, title, text, cta, image, color } = sponsor;
  return (
    <button
      type="button"
      className={styles.banner}
      style={{ '--sponsor': color }}
      onClick={() => openSponsor(sponsor)}
    >
      {image && image !== lostImage ? (
        <img src={image} alt="" loading="lazy" onError={() => setLostImage(image)} />
      ) : (
        <span className={styles.badge} aria-hidden="true">
          {(name || title).slice(0, 1)}
        </span>
      )}
      <span className={styles.words}>
        <small>{[t('ads.label'), name].filter(Boolean).join(' · ')}</small>
        <b>{title}</b>
        {text && <span>{text}</span>}
      </span>
      <span className={styles.more}>
        {cta || t('ads.more')}
        <ArrowRight size={18} aria-hidden="true" />
      </span>
    </button>
  );
}
