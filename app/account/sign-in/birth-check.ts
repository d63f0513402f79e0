import { ageRules, fullYears, needsGuardian } from '../../core/engine/account/age';
import type { DayKey } from '../../core/engine/days';
import type { WrongFields } from '../../ui/form/form-errors';

/** Why a person with this birth date can't have an account. `birthDate` is empty or a real date. */
export function birthErrors(
  birthDate: string,
  hasGuardian: boolean,
  today: DayKey,
): WrongFields<'birthDate' | 'guardian'> {
  if (!birthDate) return { birthDate: 'badBirthDate' };
  if (fullYears(birthDate, today) < ageRules.min) return { birthDate: 'tooYoung' };
  if (needsGuardian(birthDate, today) && !hasGuardian) return { guardian: 'guardianRequired' };
  return {};
}
