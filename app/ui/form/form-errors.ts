import { ApiError } from '../../core/api/api-client';
import type { ErrorCode } from '../../core/engine/refusals';
import { useAppStore } from '../../core/store';
import type { I18n, Texts } from '../../core/text';

export type Translate = I18n['t'];

const knownCodes = [
  'wrongCredentials',
  'phoneTaken',
  'badPhone',
  'shortPassword',
  'network',
  'notFound',
  'forbidden',
  'tooMany',
  'blocked',
  'badCode',
  'loginTaken',
  'badLogin',
  'needServer',
  'badBirthDate',
  'tooYoung',
  'guardianRequired',
  'phoneNotSupported',
  'tooManyAccounts',
  'vpnBlocked',
  'smsLimit',
  'codeRequired',
  'birthLocked',
] as const satisfies ErrorCode[];

export function errorCode(error: unknown): ErrorCode {
  return error instanceof ApiError ? error.code : 'generic';
}

/** What the person reads when the server or the device refuses something. */
export function errorText(t: Translate, error: unknown): string {
  const code = errorCode(error);
  if (code === 'unauthorized') return t('errors.signedOut');
  return t(`errors.${knownCodes.find((known) => known === code) ?? 'generic'}`);
}

/** Shows an error as a toast, where no form field can show it. */
export function toastError(t: Translate, error: unknown) {
  useAppStore.getState().toast(errorText(t, error), 'error');
}

/** What is wrong in a form, by field, as keys of the error texts. */
export type WrongFields<Field extends string> = Partial<Record<Field, keyof Texts['errors']>>;

export function errorTexts<Field extends string>(t: Translate, wrong: WrongFields<Field>) {
  const texts: Partial<Record<Field, string>> = {};
  for (const field in wrong) texts[field] = t(`errors.${wrong[field]!}`);
  return texts;
}
