import { phoneInputMask } from '../../ui/format';
import { forgetCode } from './sms-code';

/**
 * What was typed into one account form is filled into the next one too, until the page closes or
 * the person has signed in. Passwords are never kept.
 */
const typed = { name: '', phone: '' };

export const typedFields = () => ({ ...typed });

export function rememberTyped({ name, phone }: { name?: string; phone?: string }) {
  if (name !== undefined) typed.name = name;
  if (phone !== undefined) typed.phone = phoneInputMask(phone);
}

/** Also the codes that were sent: the next person here would find the number that they went to. */
export function forgetTyped() {
  rememberTyped({ name: '', phone: '' });
  forgetCode('register');
  forgetCode('reset');
}
