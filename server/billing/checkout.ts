import { Type } from 'typebox';
import { isChild } from '../../app/core/engine/account/profile';
import { profileOf } from '../data/profile';
import type { Server } from '../data/server';
import { Refusal } from '../http/refusal';
import type { Call } from '../route';
import { addOrder, findOrder, providers } from './orders';
import { openProviders, paymentPage } from './providers';

export const checkoutBody = Type.Object({
  product: Type.String({ maxLength: 40 }),
  provider: Type.Enum(providers),
  platform: Type.String({ maxLength: 20 }),
});

/** A checkout whose answer got lost is made again: an order that nobody pays does no harm. */
export function startCheckout(
  server: Server,
  { user, body, origin }: Call<'user', { body: typeof checkoutBody }>,
) {
  server.tries.take({ checkout: user.id });
  const { product, provider, platform } = body;
  if (isChild(profileOf(server, user))) throw new Refusal('forbidden');
  if (!openProviders(server)[provider]) throw new Refusal('paymentsDisabled');
  const pack = server.settings.coinPacks.find(({ id }) => product === `coins:${id}`);
  if (!pack) throw new Refusal('notForSale');
  const { coins, price } = pack;
  const bought = { userId: user.id, product, coins, amount: price, provider, platform };
  const order = addOrder(server, bought);
  const url = paymentPage(server, order, user.locale, origin);
  return { orderId: order.id, url, coins, price };
}

export const orderQuery = Type.Object({ id: Type.String({ maxLength: 40 }) });

export function readOrder(
  server: Server,
  { user, query }: Call<'user', { query: typeof orderQuery }>,
) {
  const order = findOrder(server, query.id);
  if (order?.userId !== user.id) throw new Refusal('notFound');
  return { status: order.status, kind: 'coins', profile: profileOf(server, user) };
}
