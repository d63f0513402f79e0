import type { UiLocale } from '../../core/engine/account/profile';
import { translate } from '../../core/text';
import { formatMoney } from '../../ui/format';

export function priceText(price: number, locale: UiLocale): string {
  return price > 0 ? formatMoney(price, locale) : translate(locale, 'astudio.priceFree');
}
