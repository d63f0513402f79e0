import { shopItems } from '../../core/engine/progress/shop';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { CoinIcon } from '../../ui/art/icons';
import { Button } from '../../ui/button';
import { sfx } from '../../ui/sounds';

const refill = shopItems.find(({ id }) => id === 'refill')!;

interface RefillButtonProps {
  disabled?: boolean;
  onBought?: () => void;
}

/** Buys all hearts back at once. */
export function RefillButton({ disabled, onBought }: RefillButtonProps) {
  const { t } = useI18n();
  const coins = useAppStore((state) => state.game.coins);
  const buy = () => {
    const { dispatch } = useAppStore.getState();
    if (!dispatch({ t: 'purchase', item: refill.id, cost: refill.price })) return;
    sfx.coin();
    onBought?.();
  };
  return (
    <Button
      variant="secondary"
      block
      icon={<CoinIcon />}
      disabled={disabled || coins < refill.price}
      onClick={buy}
    >
      {t('hearts.refill', { n: refill.price })}
    </Button>
  );
}
