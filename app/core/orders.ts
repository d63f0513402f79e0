import { ApiError } from './api/api-client';
import { call } from './api/call';
import { openLink } from './device/actions';
import { platformName } from './device/page-config';
import { forgetOrder, lastOrder, rememberOrder } from './device/pending-order';
import type { AnswerOf, BodyOf } from './engine/calls';
import type { ErrorCode } from './engine/refusals';
import { useAppStore } from './store';
import { loadTextGroups, type TextKey, translate } from './text';

export type Provider = BodyOf<'POST /api/billing/checkout'>['provider'];
export type Order = AnswerOf<'GET /api/billing/order'>;
/** `elsewhere`: the order is another account's. */
export type OrderState = Order | { status: 'elsewhere' };

/**
 * Orders a product and opens the payment provider's page, unless `isWanted` says that the buyer has
 * given up by then. Resolves to the order's id. If the price isn't the one that the page has shown,
 * this fetches the new prices and rejects with `changed`.
 */
export async function startCheckout(
  product: string,
  provider: Provider,
  isWanted = () => true,
): Promise<string> {
  const { serverConfig, fetchConfig } = useAppStore.getState();
  const shown = serverConfig?.shop?.coinPacks?.find(({ id }) => product === `coins:${id}`);
  const body = { product, provider, platform: platformName() };
  const { orderId, url, coins, price } = await call('POST /api/billing/checkout', { body }).catch(
    (error: unknown) => {
      // The product may no longer be for sale: then it leaves the shop.
      void fetchConfig();
      throw error;
    },
  );
  if (shown && price && (price !== shown.price || coins !== shown.coins)) {
    await fetchConfig();
    throw new ApiError('changed');
  }
  if (isWanted()) {
    rememberOrder({ id: orderId, product, at: Date.now() });
    openLink(url);
  }
  return orderId;
}

const payErrors: { [Code in ErrorCode]?: TextKey<'game'> } = {
  network: 'errors.network',
  paymentsDisabled: 'pay.disabled',
  notForSale: 'pay.notForSale',
  changed: 'pay.changed',
};

export function payErrorText(error: unknown): string {
  const code = error instanceof ApiError ? error.code : 'generic';
  const key = Object.hasOwn(payErrors, code) ? payErrors[code]! : 'errors.generic';
  return translate(useAppStore.getState().locale, key);
}

/** Without a number if `gained` is 0: the coins had already come before the order was checked. */
export function paidToastText(_order: Order, gained: number): string {
  const text = translate(useAppStore.getState().locale, 'pay.paidCoins', { n: gained || '' });
  // Without a number the text would end in ": +".
  return text.replace(/: \+$/, '');
}

let isChecking = false;

/**
 * Asks the server once for the state of an order, by default the last one. Undefined when the state
 * isn't known yet: the caller has to ask again.
 */
export async function checkOrder(id = lastOrder()?.id): Promise<OrderState | undefined> {
  // `game` is read before the request: a page that was just opened may get the coins meanwhile.
  const { session, locale, game } = useAppStore.getState();
  if (!id || session?.mode !== 'server' || isChecking) return undefined;
  isChecking = true;
  try {
    const [order] = await Promise.all([
      call('GET /api/billing/order', { query: { id } }),
      loadTextGroups(locale, 'game'),
    ]);
    const isSame = useAppStore.getState().session === session;
    if (!isSame) return undefined;
    // The order is remembered until the coins are here.
    if (order.status === 'paid' && !(await fetchCoins(order, game.coins))) return undefined;
    if (order.status !== 'created') forgetOrder(id);
    return order;
  } catch (error) {
    if (!(error instanceof ApiError) || error.code !== 'notFound') return undefined;
    forgetOrder(id);
    return { status: 'elsewhere' };
  } finally {
    isChecking = false;
  }
}

async function fetchCoins(order: Order, before: number): Promise<boolean> {
  const { setProfile, sync, toast } = useAppStore.getState();
  if (order.profile) setProfile(order.profile);
  if (!(await sync(true))) return false;
  const gained = Math.max(0, useAppStore.getState().game.coins - before);
  toast(paidToastText(order, gained), 'success');
  // Tells screens to reload the server's data that a payment may have changed.
  dispatchEvent(new Event('ovx:paid'));
  return true;
}
