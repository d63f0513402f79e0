import { loadJson, removeKey, saveJson } from '../../core/device/storage';
import { normalizePhone } from '../../core/engine/account/phone';
import { isRecord } from '../../core/engine/read-data';

/** How far the confirmation of a phone number has come. */
export interface SmsCode {
  step: 'form' | 'code';
  /** The server has asked for a code, whatever its settings said when they were last fetched. */
  required: boolean;
  /** The number that the last code went to, and when it may get another one. */
  sentTo: string;
  resendAt: number;
}

const resendMs = 60_000;
/** How long the server accepts a code. */
const validMs = 10 * 60_000;

export const noCodeYet: SmsCode = { step: 'form', required: false, sentTo: '', resendAt: 0 };

/** A code for one purpose isn't valid for the other. */
type Purpose = 'register' | 'reset';

const sentKey = (purpose: Purpose) => `ovx.sms.${purpose}`;

/** Call this when a code was sent. Returns the form's new state. */
export function rememberCode(purpose: Purpose, phone: string, at: number): SmsCode {
  saveJson(sentKey(purpose), { phone, at });
  return codeUnderway(purpose, phone, at);
}

export function forgetCode(purpose: Purpose) {
  removeKey(sentKey(purpose));
}

/**
 * The state in which the form starts. Phones may reload the page while people read the SMS, and
 * some people go back a step: the code is still valid then, and the server would refuse another.
 */
export function codeUnderway(purpose: Purpose, typedPhone: string, now: number): SmsCode {
  const stored = loadJson<unknown>(sentKey(purpose), null);
  if (!isRecord(stored) || typeof stored.phone !== 'string') return noCodeYet;
  const { phone, at } = stored;
  const age = now - Number(at);
  if (!(age >= 0 && age < validMs)) {
    forgetCode(purpose);
    return noCodeYet;
  }
  const isMeant = typedPhone === '' || normalizePhone(typedPhone) === phone;
  return {
    step: isMeant ? 'code' : 'form',
    required: true,
    sentTo: phone,
    resendAt: Number(at) + resendMs,
  };
}

export function changePhone(state: SmsCode): SmsCode {
  return { ...state, step: 'form' };
}

export function codeRequired(): SmsCode {
  return { ...noCodeYet, required: true };
}

/** Computed from the clock: while people read the SMS, the browser may stop the page's timers. */
export function secondsLeft({ resendAt }: SmsCode, now: number): number {
  return Math.max(0, Math.ceil((resendAt - now) / 1000));
}

/** What the form's button does once all fields are valid. */
export function nextStep(state: SmsCode, phone: string, now: number) {
  if (state.step === 'code') return 'submit';
  // The person went back to the form but kept the number: the code that was sent is still valid.
  return phone === state.sentTo && secondsLeft(state, now) > 0 ? 'enterCode' : 'requestCode';
}
