import { dayMs } from '../../app/core/engine/days';
import {
  addOrder,
  addPayment,
  cancelPayment,
  type Provider,
  takePayment,
} from '../../server/billing/orders';
import { findUser } from '../../server/data/users';
import type { Seed } from './seed';

const orders: {
  daysAgo: number;
  provider: Provider;
  pack: string;
  end: 'paid' | 'cancelled' | '';
}[] = [
  { daysAgo: 40, provider: 'click', pack: 's', end: 'paid' },
  { daysAgo: 12, provider: 'payme', pack: 'm', end: 'cancelled' },
  { daysAgo: 12, provider: 'click', pack: 'm', end: 'paid' },
  { daysAgo: 1, provider: 'payme', pack: 'l', end: '' },
];

/** A learner's orders: one is paid, one was cancelled and made again, and one is still unpaid. */
export function seedOrders({ server, clock }: Seed) {
  const buyer = findUser(server, 'phone', '+998901112233')!;
  for (const { daysAgo, provider, pack, end } of orders) {
    clock.now = Date.now() - daysAgo * dayMs;
    const { id, coins, price } = server.settings.coinPacks.find((known) => known.id === pack)!;
    const bought = { product: `coins:${id}`, coins, amount: price };
    const order = addOrder(server, { ...bought, provider, platform: 'web', userId: buyer.id });
    if (!end) continue;
    const payment = addPayment(server, order, `seed${order.id}`, clock.now);
    clock.now += 60_000;
    if (end === 'paid') takePayment(server, payment);
    else cancelPayment(server, payment, 2);
  }
}
