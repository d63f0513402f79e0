import { useState } from 'react';
import type { CoinPack } from '../../core/engine/server-config';
import { useI18n } from '../../core/text';
import { CoinIcon } from '../../ui/art/icons';
import { formatMoney, formatNumber } from '../../ui/format';
import spoken from '../../ui/spoken.module.css';
import { CheckoutSheet } from './checkout-sheet';
import styles from './coin-packs.module.css';

/** Coins for money. */
export function CoinPacks({ packs }: { packs: CoinPack[] }) {
  const { t, p, locale } = useI18n<'game'>();
  const [chosenId, choose] = useState<string>();
  // Found by its id: the price may change while the sheet is open.
  const chosen = packs.find(({ id }) => id === chosenId);
  const title = ({ coins }: CoinPack) => t('shop.packTitle', { n: formatNumber(coins) });
  return (
    <section className={styles.section}>
      <h2>{t('shop.coinsTitle')}</h2>
      <ul className={styles.packs}>
        {packs.map((pack, i) => (
          <li key={pack.id}>
            <button
              type="button"
              className={styles.pack}
              data-best={(i === 1 && packs.length > 2) || undefined}
              onClick={() => choose(pack.id)}
            >
              {!!pack.bonus && <span className={styles.bonus}>+{pack.bonus}%</span>}
              <span className={styles.coins}>
                {[0, 1, 2].map((coin) => (
                  <CoinIcon key={coin} size={32} />
                ))}
              </span>
              <b>
                {formatNumber(pack.coins)}
                <span className={spoken.only}> {p('coin', pack.coins)}</span>
              </b>
              <span className={styles.price}>{formatMoney(pack.price, locale)}</span>
            </button>
          </li>
        ))}
      </ul>
      <p>{t('shop.coinsNote')}</p>
      {chosen && (
        <CheckoutSheet
          open
          onClose={() => choose(undefined)}
          product={`coins:${chosen.id}`}
          title={title(chosen)}
          text={t('shop.packText')}
          price={chosen.price}
        />
      )}
    </section>
  );
}
