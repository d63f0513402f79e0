import { type Static, type TSchema, Type } from 'typebox';
import { Value } from 'typebox/value';
import { isSameSecret } from '../data/secrets';
import type { Server } from '../data/server';
import { Answer } from '../http/answer';
import type { Call } from '../route';
import {
  addPayment,
  buyersLocale,
  cancelPayment,
  findOrderOf,
  findPayment,
  type Order,
  type Payment,
  type PaymentState,
  packTitle,
  takePayment,
} from './orders';
import { providerKeys, toTiyin } from './providers';

/** Payme's codes for refusals, and what the payer reads in Russian, Uzbek and English. */
const refusals = {
  wrongKey: [-32504, 'Нет доступа', 'Ruxsat yo‘q', 'No access'],
  noJson: [-32700, 'Запрос не прочитать', 'So‘rovni o‘qib bo‘lmadi', 'Unreadable request'],
  badRequest: [-32600, 'Неверный запрос', 'So‘rov noto‘g‘ri', 'Invalid request'],
  unknownMethod: [-32601, 'Неизвестный метод', 'Noma’lum metod', 'Unknown method'],
  failed: [
    -32400,
    'Не получилось. Попробуй ещё раз чуть позже',
    'Bo‘lmadi. Birozdan keyin yana urinib ko‘r',
    'That didn’t work. Try again a little later',
  ],
  wrongAmount: [-31001, 'Неверная сумма', 'Summa noto‘g‘ri', 'Wrong amount'],
  unknownPayment: [-31003, 'Платёж не найден', 'To‘lov topilmadi', 'Payment not found'],
  isOver: [
    -31008,
    'Этот платёж уже закрыт',
    'Bu to‘lov allaqachon yopilgan',
    'This payment is closed already',
  ],
  isDelivered: [
    -31007,
    'Монеты уже зачислены, платёж не отменить',
    'Tangalar tushib bo‘lgan, to‘lov bekor qilinmaydi',
    'The coins are there already, so the payment can’t be cancelled',
  ],
  unknownOrder: [-31050, 'Заказ не найден', 'Buyurtma topilmadi', 'Order not found'],
  paidOrder: [
    -31051,
    'Заказ уже оплачен',
    'Buyurtma allaqachon to‘langan',
    'The order is already paid',
  ],
  // For this case, Payme's documentation also names -31008. Both codes refuse the payment.
  busyOrder: [
    -31052,
    'Этот заказ уже оплачивают',
    'Bu buyurtma uchun to‘lov ketmoqda',
    'This order is being paid already',
  ],
} as const;

class PaymeRefusal extends Error {
  readonly reason: keyof typeof refusals;
  readonly data: string | undefined;

  constructor(reason: keyof typeof refusals, data?: string) {
    super(reason);
    this.reason = reason;
    this.data = data;
  }
}

/** Payme's own rule: a payment that isn't made within this time is cancelled. */
const longestMs = 12 * 3_600_000;
const timeRanOut = 4;

const states: Record<PaymentState, number> = { created: 1, paid: 2, cancelled: -1 };

const id = Type.String();
const asked = {
  amount: Type.Number(),
  // Optional: without it the order is unknown, but the message is valid.
  account: Type.Object({ order_id: Type.Optional(Type.Unknown()) }),
};

const method = <Form extends TSchema>(
  form: Form,
  answer: (server: Server, params: Static<Form>) => object,
) => ({ form, answer: answer as (server: Server, params: unknown) => object });

const methods = {
  CheckPerformTransaction: method(Type.Object(asked), (server, params) => {
    const order = findPayable(server, params);
    return { allow: true, ...receipt(server, order) };
  }),

  CreateTransaction: method(
    Type.Object({ id, time: Type.Integer(), ...asked }),
    (server, params) => {
      const known = findPayment(server, 'payme', 'externalId', params.id);
      if (known) return created(inState(known, 'created'));
      if (params.time <= server.now() - longestMs) throw new PaymeRefusal('isOver');
      return created(addPayment(server, findPayable(server, params), params.id, params.time));
    },
  ),

  PerformTransaction: method(Type.Object({ id }), (server, params) => {
    const payment = findKnown(server, params.id);
    if (payment.state !== 'paid') takePayment(server, inState(payment, 'created'));
    const { transaction, perform_time, state } = facts(findKnown(server, params.id));
    return { transaction, perform_time, state };
  }),

  CancelTransaction: method(Type.Object({ id, reason: Type.Integer() }), (server, params) => {
    const payment = findKnown(server, params.id);
    if (payment.state === 'paid') throw new PaymeRefusal('isDelivered');
    cancelPayment(server, payment, params.reason);
    const { transaction, cancel_time, state } = facts(findKnown(server, params.id));
    return { transaction, cancel_time, state };
  }),

  CheckTransaction: method(Type.Object({ id }), (server, params) =>
    facts(findKnown(server, params.id)),
  ),

  GetStatement: method(
    Type.Object({ from: Type.Integer(), to: Type.Integer() }),
    (server, { from, to }) => {
      const payments = server.db.all<Payment>(
        `SELECT * FROM payments WHERE provider = 'payme' AND time BETWEEN ? AND ? ORDER BY time, id`,
        from,
        to,
      );
      const transactions = payments.map((payment) => ({
        id: payment.externalId,
        time: payment.time,
        amount: toTiyin(payment.amount),
        account: { order_id: payment.orderId },
        ...facts(payment),
      }));
      return { transactions };
    },
  ),
};

/** The order that somebody is about to pay. The debit is still to come, so it can be refused. */
function findPayable(
  server: Server,
  { amount, account }: { amount: number; account: { order_id?: unknown } },
): Order {
  const order = findOrderOf(server, 'payme', String(account.order_id));
  if (!order) throw new PaymeRefusal('unknownOrder', 'order_id');
  if (amount !== toTiyin(order.amount)) throw new PaymeRefusal('wrongAmount');
  if (order.status === 'paid') throw new PaymeRefusal('paidOrder', 'order_id');
  const isBusy = server.db.get(
    `SELECT 1 FROM payments WHERE orderId = ? AND state = 'created'`,
    order.id,
  );
  if (isBusy) throw new PaymeRefusal('busyOrder', 'order_id');
  return order;
}

function findKnown(server: Server, externalId: string): Payment {
  const payment = findPayment(server, 'payme', 'externalId', externalId);
  if (!payment) throw new PaymeRefusal('unknownPayment');
  return payment;
}

function inState(payment: Payment, state: PaymentState): Payment {
  if (payment.state !== state) throw new PaymeRefusal('isOver');
  return payment;
}

function facts({ id, state, createdAt, paidAt, cancelledAt, reason }: Payment) {
  return {
    create_time: createdAt,
    perform_time: paidAt ?? 0,
    cancel_time: cancelledAt ?? 0,
    transaction: String(id),
    state: states[state],
    reason,
  };
}

function created(payment: Payment) {
  const { create_time, transaction, state } = facts(payment);
  return { create_time, transaction, state };
}

/** Fields for the tax receipt; none until the product has its codes. */
function receipt(server: Server, order: Order) {
  const { ikpuCode, ikpuPackage, vatPercent } = server.settings;
  if (!ikpuCode || !ikpuPackage) return {};
  const item = {
    title: packTitle(order, buyersLocale(server, order)),
    price: toTiyin(order.amount),
    count: 1,
    code: ikpuCode,
    package_code: ikpuPackage,
    vat_percent: vatPercent,
  };
  return { detail: { receipt_type: 0, items: [item] } };
}

/** Payme signs in with its key as the password; the name is always the same. */
function isFromPayme(server: Server, authorization: string): boolean {
  const { paymeKey } = providerKeys(server);
  const [, encoded = ''] = /^Basic (\S+)$/i.exec(authorization) ?? [];
  const [, ...password] = Buffer.from(encoded, 'base64').toString().split(':');
  return Boolean(paymeKey) && isSameSecret(password.join(':'), paymeKey);
}

const requestForm = Type.Object({ method: Type.String(), params: Type.Object({}) });

function answerTo(server: Server, request: unknown): object {
  if (request === undefined) throw new PaymeRefusal('noJson');
  if (!Value.Check(requestForm, request)) throw new PaymeRefusal('badRequest');
  const { method, params } = request;
  if (!Object.hasOwn(methods, method)) throw new PaymeRefusal('unknownMethod', method);
  const { form, answer } = methods[method as keyof typeof methods];
  if (!Value.Check(form, params)) throw new PaymeRefusal('badRequest');
  server.db.run(
    `UPDATE payments SET state = 'cancelled', cancelledAt = ?, reason = ?
     WHERE provider = 'payme' AND state = 'created' AND time <= ?`,
    server.now(),
    timeRanOut,
    server.now() - longestMs,
  );
  return answer(server, params);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Takes one of Payme's messages and gives the answer's fields. */
export async function hearPayme(server: Server, authorization: string, text: string) {
  const request = parse(text);
  const id = (request as { id?: unknown } | null | undefined)?.id ?? null;
  try {
    if (!isFromPayme(server, authorization)) throw new PaymeRefusal('wrongKey');
    const result = answerTo(server, request);
    await server.db.onDisk();
    return { result, id };
  } catch (error) {
    const isRefusal = error instanceof PaymeRefusal;
    if (!isRefusal) console.error(error);
    const [code, ru, uz, en] = refusals[isRefusal ? error.reason : 'failed'];
    const data = isRefusal ? error.data : undefined;
    return { error: { code, message: { ru, uz, en }, data }, id };
  }
}

export async function paymeCallback(
  server: Server,
  { authorization, body }: Call<'anyone', { body: 'text' }>,
): Promise<Answer> {
  return new Answer(JSON.stringify(await hearPayme(server, authorization, body)), 'text/json');
}
