import { createHash } from 'node:crypto';
import { isSameSecret } from '../data/secrets';
import type { Server } from '../data/server';
import { Answer } from '../http/answer';
import type { Call } from '../route';
import {
  addPayment,
  cancelPayment,
  findOrderOf,
  findPayment,
  type Payment,
  takePayment,
} from './orders';
import { providerKeys } from './providers';

/** The texts for these codes in Click's documentation. */
const notes = {
  '0': 'Success',
  '-1': 'SIGN CHECK FAILED!',
  '-2': 'Incorrect parameter amount',
  '-3': 'Action not found',
  '-4': 'Already paid',
  '-5': 'User does not exist',
  '-6': 'Transaction does not exist',
  '-7': 'Failed to update user',
  '-8': 'Error in request from click',
  '-9': 'Transaction cancelled',
} as const;

type Code = 0 | -1 | -2 | -3 | -4 | -5 | -6 | -7 | -8 | -9;

const actions = { prepare: '0', complete: '1' } as const;

/** Every value is a text: the signature is made over them as they came. */
type Message = Record<(typeof fields)[number], string> & {
  merchant_prepare_id: string;
  click_paydoc_id?: string;
};
const fields = [
  'click_trans_id',
  'service_id',
  'merchant_trans_id',
  'amount',
  'action',
  'error',
  'sign_time',
  'sign_string',
] as const;

interface ClickAnswer {
  error: Code;
  merchant_prepare_id?: number;
  merchant_confirm_id?: number;
}

export function clickSignature(message: Omit<Message, 'sign_string' | 'error'>, secret: string) {
  const { click_trans_id, service_id, merchant_trans_id, amount, action, sign_time } = message;
  const prepared = action === actions.complete ? message.merchant_prepare_id : '';
  return createHash('md5')
    .update(click_trans_id + service_id + secret + merchant_trans_id + prepared)
    .update(amount + action + sign_time)
    .digest('hex');
}

function isComplete(message: Record<string, string>): message is Message {
  const needed = message.action === actions.complete ? [...fields, 'merchant_prepare_id'] : fields;
  return needed.every((name) => Object.hasOwn(message, name)) && Number(message.error) <= 0;
}

function isFromClick(server: Server, message: Message): boolean {
  const { clickSecretKey, clickServiceId } = providerKeys(server);
  // With an empty key anybody could sign. An empty service id only stops new payments.
  if (!clickSecretKey || (clickServiceId && message.service_id !== clickServiceId)) return false;
  return isSameSecret(message.sign_string, clickSignature(message, clickSecretKey));
}

function answerTo(server: Server, message: Record<string, string>): ClickAnswer {
  if (!isComplete(message)) return { error: -8 };
  if (!isFromClick(server, message)) return { error: -1 };
  switch (message.action) {
    case actions.prepare:
      return prepare(server, message);
    case actions.complete:
      return complete(server, message);
    default:
      return { error: -3 };
  }
}

const hasFailed = ({ error }: Message) => Number(error) < 0;

/** Click's first message, before the debit: whatever can be refused is refused here. */
function prepare(server: Server, message: Message): ClickAnswer {
  const order = findOrderOf(server, 'click', message.merchant_trans_id);
  if (!order) return { error: -5 };
  if (order.status === 'paid') return { error: -4 };
  if (Number(message.amount) !== order.amount) return { error: -2 };
  const known = findPayment(server, 'click', 'externalId', message.click_trans_id);
  if (known && known.orderId !== order.id) return { error: -6 };
  if (hasFailed(message) || known?.state === 'cancelled') return { error: -9 };
  const { id } = known ?? addPayment(server, order, message.click_trans_id);
  return { error: 0, merchant_prepare_id: id };
}

/** Click's second message: the money was taken, or it never will be. */
function complete(server: Server, message: Message): ClickAnswer {
  const payment = findPayment(server, 'click', 'id', message.merchant_prepare_id);
  if (payment?.orderId !== message.merchant_trans_id) return { error: -6 };
  if (payment.state === 'paid' || isKnownDocument(server, payment, message)) return { error: -4 };
  if (hasFailed(message)) cancelPayment(server, payment, Number(message.error));
  if (hasFailed(message) || payment.state === 'cancelled') return { error: -9 };
  if (Number(message.amount) !== payment.amount) return { error: -2 };
  takePayment(server, payment, message.click_paydoc_id);
  return { error: 0, merchant_confirm_id: payment.id };
}

/** Whether Click reports the same debit again. Two real debits for one order both bring coins. */
function isKnownDocument(server: Server, { orderId }: Payment, { click_paydoc_id }: Message) {
  const paid = server.db.get(
    `SELECT 1 FROM payments WHERE orderId = ? AND document = ? AND state = 'paid'`,
    orderId,
    click_paydoc_id ?? null,
  );
  return paid !== undefined;
}

/** Takes one of Click's messages, a form, and gives the fields of the answer. */
export async function hearClick(server: Server, form: string) {
  const message = Object.fromEntries(new URLSearchParams(form));
  let answer: ClickAnswer;
  try {
    answer = answerTo(server, message);
    await server.db.onDisk();
  } catch (error) {
    // Click repeats the message, and then the coins come.
    console.error(error);
    answer = { error: -7 };
  }
  const { click_trans_id, merchant_trans_id } = message;
  return { click_trans_id, merchant_trans_id, ...answer, error_note: notes[`${answer.error}`] };
}

export async function clickCallback(
  server: Server,
  { body }: Call<'anyone', { body: 'text' }>,
): Promise<Answer> {
  return new Answer(JSON.stringify(await hearClick(server, body)), 'application/json');
}
