import type { UiLocale } from '../../app/core/engine/account/profile';
import { groupDigits } from '../../app/core/engine/numbers';
import { shop as en } from '../../app/i18n/en/shop';
import { shop as ru } from '../../app/i18n/ru/shop';
import { shop as uz } from '../../app/i18n/uz/shop';
import { newId } from '../data/secrets';
import type { Server } from '../data/server';
import { findUser } from '../data/users';
import { giveEvent } from '../progress/change-progress';

export const providers = ['click', 'payme'] as const;
export type Provider = (typeof providers)[number];

/** A row of the table `orders`, with its state. */
export interface Order {
  id: string;
  /** Null once the account is gone. */
  userId: string | null;
  product: string;
  coins: number;
  /** In whole sums. */
  amount: number;
  provider: Provider;
  platform: string;
  createdAt: number;
  /** `cancelled` if every attempt to pay was cancelled; another attempt may still succeed. */
  status: PaymentState;
}

/** SQL for an order's state. It isn't stored but follows from the attempts to pay. */
export const orderStatus = `COALESCE((
  SELECT state FROM payments WHERE orderId = orders.id
  ORDER BY state = 'paid' DESC, state = 'created' DESC LIMIT 1
), 'created')`;
const columns = `orders.*, ${orderStatus} AS status`;

export function findOrder({ db }: Server, id: string): Order | undefined {
  return db.get(`SELECT ${columns} FROM orders WHERE id = ?`, id);
}

/** One person's orders, the newest first. */
export function listOrders({ db }: Server, userId: string): Order[] {
  return db.all(`SELECT ${columns} FROM orders WHERE userId = ? ORDER BY createdAt DESC`, userId);
}

export function addOrder(
  server: Server,
  given: Omit<Order, 'id' | 'createdAt' | 'status'> & { id?: string },
): Order {
  const order = { id: newId(server, 'o'), createdAt: server.now(), ...given };
  server.db.run(
    `INSERT INTO orders (id, userId, product, coins, amount, provider, platform, createdAt)
     VALUES (@id, @userId, @product, @coins, @amount, @provider, @platform, @createdAt)`,
    order,
  );
  return { ...order, status: 'created' };
}

/** Undefined if the order is for another provider, or if its buyer's account is gone. */
export function findOrderOf(server: Server, provider: Provider, id: string): Order | undefined {
  const order = findOrder(server, id);
  return order?.provider === provider && order.userId !== null ? order : undefined;
}

const packTitles = { ru: ru.packTitle, uz: uz.packTitle, en: en.packTitle };

/** What was bought, such as "300 coins". */
export function packTitle({ coins }: Order, locale: UiLocale): string {
  return packTitles[locale].replace('{n}', groupDigits(coins));
}

/** Pages about an order speak its buyer's language. */
export function buyersLocale(server: Server, { userId }: Order) {
  return (userId && findUser(server, 'id', userId)?.locale) || 'ru';
}

export type PaymentState = 'created' | 'paid' | 'cancelled';

/** One attempt to pay an order: a row of the table `payments`. */
export interface Payment {
  id: number;
  orderId: string;
  provider: Provider;
  /** The provider's id of the attempt. */
  externalId: string;
  /** Click's number of the payment, as the payer sees it. */
  document: string | null;
  /** In whole sums. */
  amount: number;
  state: PaymentState;
  /** When it began by the provider's clock. */
  time: number | null;
  createdAt: number;
  paidAt: number | null;
  cancelledAt: number | null;
  /** Why it was cancelled, as a number of the provider's. */
  reason: number | null;
}

export function findPayment(
  { db }: Server,
  provider: Provider,
  column: 'id' | 'externalId',
  value: string,
): Payment | undefined {
  return db.get(`SELECT * FROM payments WHERE provider = ? AND ${column} = ?`, provider, value);
}

export function addPayment(
  server: Server,
  { id, provider, amount }: Order,
  externalId: string,
  time: number | null = null,
): Payment {
  server.db.run(
    `INSERT INTO payments (orderId, provider, externalId, amount, state, time, createdAt)
     VALUES (?, ?, ?, ?, 'created', ?, ?)`,
    id,
    provider,
    externalId,
    amount,
    time,
    server.now(),
  );
  return findPayment(server, provider, 'externalId', externalId)!;
}

/** Marks an attempt as paid and gives the coins: both together, and only once. */
export function takePayment(
  server: Server,
  { id, orderId }: Payment,
  document: string | null = null,
) {
  server.db.change(() => {
    const changed = server.db.run(
      `UPDATE payments SET state = 'paid', paidAt = ?, document = ? WHERE id = ? AND state = 'created'`,
      server.now(),
      document,
      id,
    );
    if (changed === 0) return;
    const { userId, coins } = findOrder(server, orderId)!;
    // Whoever deletes the account between debit and message has to ask for the money back.
    if (userId) giveEvent(server, userId, { t: 'grant', coins, reason: 'coins' });
  });
}

export function cancelPayment(server: Server, { id }: Payment, reason: number) {
  server.db.run(
    `UPDATE payments SET state = 'cancelled', cancelledAt = ?, reason = ?
     WHERE id = ? AND state = 'created'`,
    server.now(),
    reason,
    id,
  );
}
