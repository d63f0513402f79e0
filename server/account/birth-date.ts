import { ageRules, fullYears, isValidDate, needsGuardian } from '../../app/core/engine/account/age';
import { latestDay } from '../data/clock';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import { Refusal } from '../http/refusal';

/** Refuses people who are too young. For others it returns birth date and guardian's consent. */
export function checkBirth(
  server: Server,
  { birthDate, guardian }: { birthDate: string; guardian?: boolean },
): Pick<User, 'birthDate' | 'guardianAt'> {
  if (readAge(server, birthDate) < ageRules.min) throw new Refusal('tooYoung');
  if (!needsGuardian(birthDate, latestDay(server.now()))) return { birthDate, guardianAt: null };
  if (!guardian) throw new Refusal('guardianRequired');
  return { birthDate, guardianAt: server.now() };
}

export function readAge({ now }: Server, birthDate: string): number {
  const age = isValidDate(birthDate) ? fullYears(birthDate, latestDay(now())) : Number.NaN;
  if (!(age >= 0 && age <= ageRules.max)) throw new Refusal('badBirthDate');
  return age;
}
