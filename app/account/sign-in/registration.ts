import { cleanName } from '../../core/engine/account/names';
import { normalizePhone } from '../../core/engine/account/phone';
import { shortestPassword } from '../../core/engine/account/profile';
import type { DayKey } from '../../core/engine/days';
import type { ErrorCode } from '../../core/engine/refusals';
import type { WrongFields } from '../../ui/form/form-errors';
import { birthErrors } from './birth-check';

/** The fields as they stand in the form. */
export const emptyRegistration = {
  name: '',
  phone: '',
  password: '',
  birthDate: '',
  guardian: false,
  code: '',
};

export type Registration = typeof emptyRegistration;

export function registrationErrors(
  fields: Registration,
  today: DayKey,
  withCode: boolean,
): WrongFields<keyof Registration> {
  return {
    ...birthErrors(fields.birthDate, fields.guardian, today),
    ...(!cleanName(fields.name) && { name: 'nameRequired' }),
    ...(!normalizePhone(fields.phone) && { phone: 'badPhone' }),
    ...(fields.password.trim().length < shortestPassword && { password: 'shortPassword' }),
    ...(withCode && fields.code.length !== 6 && { code: 'badCode' }),
  };
}

const refusedFields: { [Code in ErrorCode]?: keyof Registration } = {
  phoneTaken: 'phone',
  phoneNotSupported: 'phone',
  badBirthDate: 'birthDate',
  tooYoung: 'birthDate',
  guardianRequired: 'guardian',
  badCode: 'code',
};

/** The field that the server's refusal is about, or `form` if it is about none. */
export function fieldOfError(code: ErrorCode): keyof Registration | 'form' {
  return (Object.hasOwn(refusedFields, code) && refusedFields[code]) || 'form';
}

/** Reads an invitation code from what was typed: the code itself, or the whole link. */
export function inviteCode(typed: string): string {
  return typed
    .replace(/^.*\/r\//, '')
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, '')
    .slice(0, 12);
}
