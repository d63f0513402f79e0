import { Play } from 'lucide-react';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { useAdOverlay } from './ad-request';
import type { RewardedAd } from './ad-rules';
import styles from './rewarded-ad-button.module.css';

/** Offers hearts for watching an ad, or says that today's ads are used up. */
export function RewardedAdButton({ offer }: { offer: RewardedAd }) {
  const { t } = useI18n();
  const isBusy = useAdOverlay((state) => state.isWatching);
  const { left, per: n, seconds: s, views: m } = offer;
  const watch = () => {
    const { toast } = useAppStore.getState();
    import('./watch-rewarded-ad').then(
      ({ watchRewardedAd }) => watchRewardedAd(),
      () => toast(t('errors.network'), 'error'),
    );
  };
  return (
    <div className={styles.offer}>
      {(left > 0 || isBusy) && (
        <Button
          variant="secondary"
          size="lg"
          block
          loading={isBusy}
          icon={<Play size={20} fill="currentColor" aria-hidden="true" />}
          onClick={watch}
        >
          {t('hearts.adBtn', { n, s })}
        </Button>
      )}
      <small>{left > 0 ? t('hearts.adLeft', { n: left, m }) : t('hearts.adLimitReached')}</small>
    </div>
  );
}
