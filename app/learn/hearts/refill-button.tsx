import { gameConfig } from '../../core/engine/progress/game-config';
import { shopItems } from '../../core/engine/progress/shop';
import { useGameSummary } from '../../core/selectors';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { CoinIcon } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import { sfx } from '../../ui/sounds';

const refill = shopItems.find(({ id }) => id === 'refill')!;

/** Whether a heart is missing and there are coins to buy all of them back. */
export function useCanRefill(): boolean {
  const coins = useAppStore((state) => state.game.coins);
  const { hearts } = useGameSummary();
  return hearts < gameConfig.heartsMax && coins >= refill.price;
}

/** Buys all hearts back at once. To be shown only to those who can. */
export function RefillButton({ onBought }: { onBought?: () => void }) {
  const { t } = useI18n();
  const buy = () => {
    const { dispatch } = useAppStore.getState();
    if (!dispatch({ t: 'purchase', item: refill.id, cost: refill.price })) return;
    sfx.coin();
    onBought?.();
  };
  return (
    <Button variant="secondary" size="lg" block icon={<CoinIcon />} onClick={buy}>
      {t('hearts.refill', { n: refill.price })}
    </Button>
  );
}
