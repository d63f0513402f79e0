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

export const noCodeYet: SmsCode = { step: 'form', required: false, sentTo: '', resendAt: 0 };

export function codeSent(state: SmsCode, phone: string, now: number): SmsCode {
  return { ...state, step: 'code', sentTo: phone, resendAt: now + resendMs };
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
