import { randomId } from '../device/ids';
import { loadJson, saveJson, userKey } from '../device/storage';
import { ageGroupOf, ageRules, fullYears } from '../engine/account/age';
import { newProfile, type Profile, readProfile, type UiLocale } from '../engine/account/profile';
import { dayKey } from '../engine/days';
import type { GameState } from '../engine/progress/game-state';
import { initialGameState } from '../engine/progress/new-game';
import { ApiError, toHex } from './api-client';

/** An account that lives on this device, for a page without a server. */
interface LocalAccount {
  id: string;
  name: string;
  phone: string;
  hash: string;
  salt: string;
  createdAt: number;
  birthDate: string;
  login?: string;
}

const accountsKey = 'ovx.local.accounts';
const loadAccounts = () => loadJson<LocalAccount[]>(accountsKey, []);

/** PBKDF2 with SHA-256, as 64 hex digits. */
export async function hashPassword(password: string, salt: string): Promise<string> {
  const bytes = (text: string) => new TextEncoder().encode(text);
  const key = await crypto.subtle.importKey('raw', bytes(password), 'PBKDF2', false, [
    'deriveBits',
  ]);
  const settings = { name: 'PBKDF2', hash: 'SHA-256', salt: bytes(salt), iterations: 60_000 };
  return toHex(await crypto.subtle.deriveBits(settings, key, 256));
}

export function localProfile(
  account: Pick<LocalAccount, 'id' | 'name' | 'createdAt'> & { phone?: string; birthDate?: string },
  locale: UiLocale,
): Profile {
  const { id, name, phone = null, birthDate = null, createdAt } = account;
  return {
    ...newProfile,
    id,
    name,
    phone,
    ageGroup: birthDate ? ageGroupOf(birthDate, dayKey(Date.now())) : null,
    birthDate,
    needsBirthDate: !birthDate,
    locale,
    referralCode: id.slice(-6).toUpperCase(),
    createdAt,
    local: true,
  };
}

export const localAccounts = {
  async register(
    phone: string,
    name: string,
    password: string,
    locale: UiLocale,
    birthDate: string,
  ): Promise<{ profile: Profile; state: GameState }> {
    if (fullYears(birthDate, dayKey(Date.now())) < ageRules.min) throw new ApiError('tooYoung');
    const salt = randomId();
    const hash = await hashPassword(password.trim(), salt);
    // Read after the wait: another tab or a second press may have added an account meanwhile.
    const accounts = loadAccounts();
    if (accounts.some((account) => account.phone === phone)) throw new ApiError('phoneTaken');
    const account = {
      id: randomId('L'),
      name,
      phone,
      hash,
      salt,
      createdAt: Date.now(),
      birthDate,
    };
    saveJson(accountsKey, [...accounts, account]);
    return { profile: localProfile(account, locale), state: initialGameState() };
  },

  /** The caller starts the session with the progress that is stored for the profile's id. */
  async login(login: string, password: string, locale: UiLocale): Promise<{ profile: Profile }> {
    const account = loadAccounts().find((known) => known.phone === login || known.login === login);
    const isRight = async (secret: string) =>
      account !== undefined && (await hashPassword(secret, account.salt)) === account.hash;
    // As on the server, the password may have spaces around it: they are easily copied along, and
    // the field shows only dots. Older accounts may have been made with them.
    if (!account || !((await isRight(password)) || (await isRight(password.trim())))) {
      throw new ApiError('wrongCredentials');
    }
    const stored = readProfile(loadJson<unknown>(userKey(account.id, 'profile'), null), account.id);
    return { profile: stored ?? localProfile(account, locale) };
  },

  /** A profile without an account; only the session that starts with it is stored. */
  offline(
    name: string,
    locale: UiLocale,
    birthDate?: string,
  ): { profile: Profile; state: GameState } {
    const person = { id: randomId('O'), name, createdAt: Date.now(), birthDate };
    const profile = localProfile(person, locale);
    return { profile, state: initialGameState() };
  },
};
