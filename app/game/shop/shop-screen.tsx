import { ChevronRight, Crown, Zap } from 'lucide-react';
import { shopItems } from '../../core/engine/progress/shop';
import { useCourseAccess, useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Hero } from '../../ui/art/hero';
import { CoinIcon } from '../../ui/art/icons';
import { Chip } from '../../ui/chip';
import { CountUp } from '../../ui/count-up';
import { durationText, formatNumber } from '../../ui/format';
import page from '../../ui/page.module.css';
import { CoinPacks } from './coin-packs';
import { ShopItemCard } from './shop-item-card';
import styles from './shop-screen.module.css';

/** Where coins are spent on hearts, freezes and double XP. */
export default function ShopScreen() {
  const { t, locale } = useI18n<'game'>();
  const { heartsFree, boostLeft } = useGameSummary();
  const { canBuyCoins, coinPacks } = useCourseAccess();
  const items = shopItems.filter(({ id }) => !(heartsFree && (id === 'heart' || id === 'refill')));
  return (
    <div className={page.page}>
      <h1>{t('shop.title')}</h1>
      <Balance />
      {boostLeft > 0 && (
        <div>
          <Chip tone="gold" icon={<Zap size={18} fill="currentColor" aria-hidden="true" />}>
            {t('shop.boostActive', { t: durationText(boostLeft, locale) })}
          </Chip>
        </div>
      )}
      <ul className={styles.items}>
        {items.map((item) => (
          <ShopItemCard key={item.id} item={item} />
        ))}
      </ul>
      {canBuyCoins && coinPacks.length > 0 && <CoinPacks packs={coinPacks} />}
      <a className={styles.heroes} href="#/heroes">
        <span>
          <Crown size={24} aria-hidden="true" />
        </span>
        <b>{t('profile.heroes')}</b>
        <ChevronRight size={20} aria-hidden="true" />
      </a>
    </div>
  );
}

function Balance() {
  const { t } = useI18n<'game'>();
  const { hero, outfit, coins } = useAppStore((state) => state.game);
  return (
    <section className={styles.balance}>
      <Hero id={hero} outfit={outfit} mood="happy" size={80} label="" />
      <div>
        <h2>{t('shop.balance')}</h2>
        <p className={styles.coins}>
          <CoinIcon size={28} />
          <CountUp from={coins} to={coins} duration={600} format={formatNumber} />
        </p>
      </div>
      <p className={styles.earn}>{t('shop.earn')}</p>
    </section>
  );
}
