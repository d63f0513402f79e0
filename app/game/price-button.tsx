import type { MouseEvent } from 'react';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { CoinIcon } from '../ui/art/icons';
import { Button } from '../ui/button';

interface PriceButtonProps {
  /** What the coins buy. */
  name: string;
  price: number;
  disabled?: boolean;
  onClick: (event: MouseEvent<HTMLButtonElement>) => void;
}

/** Disabled while the learner has too few coins. */
export function PriceButton({ name, price, disabled, onClick }: PriceButtonProps) {
  const { p } = useI18n();
  const canPay = useAppStore(({ game }) => game.coins >= price);
  return (
    <Button
      variant="secondary"
      size="sm"
      icon={<CoinIcon size={18} />}
      disabled={disabled || !canPay}
      aria-label={`${name}: ${price} ${p('coin', price)}`}
      onClick={onClick}
    >
      {price}
    </Button>
  );
}
