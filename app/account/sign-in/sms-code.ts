import { loadJson, removeKey, saveJson } from '../../core/device/storage';
import { normalizePhone } from '../../core/engine/account/phone';
import { isRecord } from '../../core/engine/read-data';
import { errorCode } from '../../ui/form/form-errors';

/** How far the confirmation of a phone number has come. Time comes in as an argument. */
export interface SmsCode {
  step: 'form' | 'code';
  /** The server has asked for a code, whatever its settings said when they were last fetched. */
  required: boolean;
  /** The number that the last code went to, and when it may get another one. */
  sentTo: string;
  resendAt: number;
}

const resendMs = 60_000;
/** So long the server takes it. */
const validMs = 10 * 60_000;

export const noCodeYet: SmsCode = { step: 'form', required: false, sentTo: '', resendAt: 0 };

export function codeSent(state: SmsCode, phone: string, now: number): SmsCode {
  return { ...state, step: 'code', sentTo: phone, resendAt: now + resendMs };
}

/** A code that was sent for the one doesn't do for the other. */
type Purpose = 'register' | 'reset';

const sentKey = (purpose: Purpose) => `ovx.sms.${purpose}`;

export function rememberCode(purpose: Purpose, phone: string, at: number) {
  saveJson(sentKey(purpose), { phone, at });
}

export function forgetCode(purpose: Purpose) {
  removeKey(sentKey(purpose));
}

/**
 * Where the form begins. Phones load the page again while their owner reads the SMS, and others go
 * back a step: the code is still good then, and the server would refuse another one.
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

/**
 * Asks for a code. When the answer got lost it is on its way nevertheless, and the server refuses
 * another one for a minute: then that refusal says what the answer would have said.
 */
export function codeRequests() {
  let unanswered: string | undefined;
  return async (phone: string, ask: () => Promise<unknown>) => {
    const isAgain = phone === unanswered;
    if (isAgain) unanswered = undefined;
    try {
      await ask();
    } catch (error) {
      const code = errorCode(error);
      if (code === 'tooMany' && isAgain) return;
      if (code === 'network') unanswered = phone;
      throw error;
    }
  };
}

export function changePhone(state: SmsCode): SmsCode {
  return { ...state, step: 'form' };
}

export function codeRequired(): SmsCode {
  return { ...noCodeYet, required: true };
}

/** Counted by the clock: while the person reads the SMS, the browser may stop the page's timers. */
export function secondsLeft({ resendAt }: SmsCode, now: number): number {
  return Math.max(0, Math.ceil((resendAt - now) / 1000));
}

/** What the form does when everything in it is right. */
export function nextStep(state: SmsCode, phone: string, now: number) {
  if (state.step === 'code') return 'register';
  // Back from a change of mind: the code that is on its way is still good.
  return phone === state.sentTo && secondsLeft(state, now) > 0 ? 'enterCode' : 'requestCode';
}
