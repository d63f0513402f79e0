import { isRecord } from '../engine/read-data';
import { loadJson, removeKey, saveJson } from './storage';

/** A checkout whose result this device doesn't know yet. */
export interface PendingOrder {
  id: string;
  product: string;
  at: number;
}

const key = 'ovx.lastOrder';
const longestMs = 48 * 3_600_000;

function read(stored: unknown): PendingOrder | undefined {
  const now = Date.now();
  // Earlier versions stored only the id.
  if (typeof stored === 'string') return { id: stored, product: '', at: now };
  if (
    !isRecord(stored) ||
    typeof stored.id !== 'string' ||
    !(now - Number(stored.at) <= longestMs)
  ) {
    return undefined;
  }
  return { id: stored.id, product: String(stored.product), at: Number(stored.at) };
}

/** The order that was started last; undefined after 48 hours. */
export function lastOrder(): PendingOrder | undefined {
  const stored = loadJson<unknown>(key, null);
  const order = read(stored);
  if (!order && stored !== null) removeKey(key);
  return order;
}

export function rememberOrder(order: PendingOrder) {
  saveJson(key, order);
}

let forgottenId: string | undefined;

/** Keeps the stored order if it is a newer one. */
export function forgetOrder(id: string) {
  if (lastOrder()?.id !== id) return;
  removeKey(key);
  forgottenId = id;
}

/**
 * The last order, also if it was forgotten: the desktop program's link to the payment's result names
 * no order, and a second card may have paid since the first one was refused.
 */
export function latestOrderId(): string | undefined {
  return lastOrder()?.id ?? forgottenId;
}
