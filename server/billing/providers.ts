import { randomBytes } from 'node:crypto';
import type { UiLocale } from '../../app/core/engine/account/profile';
import type { Server } from '../data/server';
import { pathIn } from '../http/web-page';
import { type Settings, siteAddress } from '../settings';
import type { Order, Provider } from './orders';

// Keys for trial payments. Only our own trial page has them, and each start makes new ones.
const trialKeys = {
  clickServiceId: '1',
  clickMerchantId: '1',
  clickSecretKey: randomBytes(24).toString('base64url'),
  paymeMerchantId: '1',
  paymeKey: randomBytes(24).toString('base64url'),
};

/** The settings with the providers' ids and keys, or with made-up ones for trial payments. */
export function providerKeys({ settings }: Pick<Server, 'settings'>): Settings {
  return settings.trialPayments ? { ...settings, ...trialKeys } : settings;
}

/** Providers through which people can pay. */
export function openProviders(server: Pick<Server, 'settings'>): Record<Provider, boolean> {
  const keys = providerKeys(server);
  return {
    click: Boolean(keys.clickServiceId && keys.clickMerchantId && keys.clickSecretKey),
    payme: Boolean(keys.paymeMerchantId && keys.paymeKey),
  };
}

/** Payme counts in tiyin. */
export const toTiyin = (sums: number) => sums * 100;

/** The address of the page on which the buyer pays. */
export function paymentPage(
  server: Pick<Server, 'settings'>,
  order: Pick<Order, 'id' | 'amount' | 'provider'>,
  locale: UiLocale,
  origin: string,
): string {
  const { settings } = server;
  const site = siteAddress(settings, origin);
  if (settings.trialPayments) return site + pathIn(locale, `/pay/trial/${order.id}`);
  const back = `${site}/pay/back/${order.id}`;
  return order.provider === 'click'
    ? clickPage(settings, order, back)
    : paymePage(settings, order, locale, back);
}

type Ordered = Pick<Order, 'id' | 'amount'>;

function clickPage(settings: Settings, { id, amount }: Ordered, back: string): string {
  const { clickServiceId, clickMerchantId, clickMerchantUserId } = settings;
  const query = new URLSearchParams({
    service_id: clickServiceId,
    merchant_id: clickMerchantId,
    ...(clickMerchantUserId && { merchant_user_id: clickMerchantUserId }),
    amount: amount.toFixed(2),
    transaction_param: id,
    return_url: back,
  });
  return `https://my.click.uz/services/pay?${query}`;
}

function paymePage(
  { paymeMerchantId, paymeTest }: Settings,
  { id, amount }: Ordered,
  locale: UiLocale,
  back: string,
): string {
  const site = paymeTest ? 'https://test.paycom.uz/' : 'https://checkout.paycom.uz/';
  const fields = {
    m: paymeMerchantId,
    'ac.order_id': id,
    a: toTiyin(amount),
    l: locale,
    c: back,
  };
  const text = Object.entries(fields).map(([name, value]) => `${name}=${value}`);
  return site + Buffer.from(text.join(';')).toString('base64');
}
