import type { GameEventInput } from '../../core/engine/progress/game-state';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { CoinIcon } from '../../ui/art/icons';
import { Button } from '../../ui/button';

interface PriceButtonProps {
  item: Extract<GameEventInput, { t: 'purchase' }>['item'];
  name: string;
  price: number;
  onBought: () => void;
}

export function PriceButton({ item, name, price, onBought }: PriceButtonProps) {
  const { t, p } = useI18n<'game'>();
  const canPay = useAppStore(({ game }) => game.coins >= price);
  const buy = () => {
    const { dispatch, toast } = useAppStore.getState();
    if (!dispatch({ t: 'purchase', item, cost: price })) return;
    onBought();
    toast(t('shop.bought'), 'success');
  };
  return (
    <Button
      variant="secondary"
      size="sm"
      icon={<CoinIcon size={18} />}
      disabled={!canPay}
      aria-label={`${name}: ${price} ${p('coin', price)}`}
      onClick={buy}
    >
      {price}
    </Button>
  );
}
