import { ChevronRight } from 'lucide-react';
import { isChild } from '../../core/engine/account/profile';
import { isTeacherOrOwner } from '../../core/engine/learn/access';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import styles from './market-promo.module.css';

/** A link to the market of authors' courses, for those who may open it. */
export function MarketPromo() {
  const { t } = useI18n();
  const profile = useAppStore((state) => state.profile);
  const studio = useAppStore((state) => state.serverConfig?.studio);
  const isOpen = studio?.enabled !== false && (studio?.courses ?? 0) > 0;
  if (!isOpen || !profile || isChild(profile) || isTeacherOrOwner(profile.role)) return null;
  return (
    <a className={styles.promo} href="#/market">
      <div>
        <b>{t('market.promoTitle')}</b>
        <small>{t('market.promoText')}</small>
      </div>
      <span>
        {t('market.open')}
        <ChevronRight size={20} aria-hidden="true" />
      </span>
    </a>
  );
}
