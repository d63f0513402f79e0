import { Heart, HeartPulse, type LucideIcon, Snowflake, Zap } from 'lucide-react';
import { useRef } from 'react';
import { gameConfig } from '../../core/engine/progress/game-config';
import { heartsNow } from '../../core/engine/progress/hearts';
import type { ShopItem, ShopItemId } from '../../core/engine/progress/shop';
import { freezesHeld } from '../../core/engine/progress/streak';
import { type AppState, useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { sfx } from '../../ui/sounds';
import { buy } from '../buy';
import { PriceButton } from '../price-button';
import styles from './shop-item-card.module.css';

const looks: Record<ShopItemId, { Icon: LucideIcon; tone: 'anor' | 'lapis' | 'gold' }> = {
  heart: { Icon: Heart, tone: 'anor' },
  refill: { Icon: HeartPulse, tone: 'anor' },
  freeze: { Icon: Snowflake, tone: 'lapis' },
  boost: { Icon: Zap, tone: 'gold' },
};

/** Whether the learner has the maximum of an item, so that more would bring nothing. */
function hasAll({ game, now, serverConfig }: AppState, id: ShopItemId): boolean {
  if (id === 'freeze') return freezesHeld(game) >= gameConfig.freezeMax;
  if (id === 'boost') return false;
  return heartsNow(game, now, serverConfig?.heartRegenMin).hearts >= gameConfig.heartsMax;
}

export function ShopItemCard({ item }: { item: ShopItem }) {
  const { t, L } = useI18n<'game'>();
  const { id, price } = item;
  const { Icon, tone } = looks[id];
  const held = useAppStore((state) => freezesHeld(state.game));
  const isFull = useAppStore((state) => hasAll(state, id));
  const row = useRef<HTMLLIElement>(null);
  const take = () => {
    // The store's clock may be a minute old: a heart that has regrown meanwhile needn't be bought.
    useAppStore.getState().tick();
    if (hasAll(useAppStore.getState(), id) || !buy(id, price)) return;
    sfx.coin();
    // The button is disabled now, so the row takes the keyboard focus.
    if (hasAll(useAppStore.getState(), id)) row.current?.focus({ preventScroll: true });
  };
  return (
    <li ref={row} className={styles.card} tabIndex={-1}>
      <span className={styles.tile} data-tone={tone}>
        <Icon size={24} aria-hidden="true" />
      </span>
      <div className={styles.words}>
        <h2>{L(item.title)}</h2>
        <p>{L(item.desc)}</p>
        {(id === 'freeze' || isFull) && (
          <p>
            {id === 'freeze' && t('shop.have', { n: held })}{' '}
            {isFull && <b>{t(id === 'freeze' ? 'shop.max' : 'hearts.full')}</b>}
          </p>
        )}
      </div>
      <PriceButton name={L(item.title)} price={price} disabled={isFull} onClick={take} />
    </li>
  );
}
