import { useI18n } from '../../core/text';
import { formatMoney } from '../../ui/format';
import { Sheet } from '../../ui/sheet';
import styles from './checkout-sheet.module.css';
import { PayButtons } from './pay-buttons';

interface CheckoutSheetProps {
  open: boolean;
  onClose: () => void;
  /** The product's id on the server, such as `coins:m`. */
  product: string;
  title: string;
  text?: string;
  /** In whole Uzbek sums. */
  price: number;
}

export function CheckoutSheet({ open, onClose, product, title, text, price }: CheckoutSheetProps) {
  const { locale } = useI18n();
  const money = formatMoney(price, locale);
  return (
    <Sheet open={open} onClose={onClose} label={title}>
      <div className={styles.checkout}>
        <h2>{title}</h2>
        {text && <p>{text}</p>}
        <b className={styles.price} style={{ '--letters': money.length }}>
          {money}
        </b>
        <PayButtons product={product} onStarted={onClose} />
      </div>
    </Sheet>
  );
}
