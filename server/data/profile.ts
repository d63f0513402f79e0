import { ageGroupOf } from '../../app/core/engine/account/age';
import { defaultGoal, type Profile } from '../../app/core/engine/account/profile';
import { adViewsLeft } from './ad-hearts';
import { platformDay } from './clock';
import { openConsents } from './consents';
import type { Server } from './server';
import type { User } from './users';

export function profileOf(server: Server, user: User): Profile {
  const { id, name, phone, login, role, birthDate, course, locale, referralCode } = user;
  const today = platformDay(server.now());
  return {
    id,
    name,
    phone,
    login,
    role,
    ageGroup: birthDate ? ageGroupOf(birthDate, today) : user.ageGroup,
    birthDate,
    needsBirthDate: role === 'student' && !birthDate,
    goal: user.goal ?? defaultGoal,
    course,
    courses: JSON.parse(user.courses),
    locale,
    referralCode,
    school: schoolOf(server, user),
    createdAt: user.createdAt,
    ...(user.telegram && { telegram: user.telegram }),
    consents: openConsents(server, user),
    adViewsLeft: adViewsLeft(server, id),
  };
}

function schoolOf(server: Server, { schoolId, classId }: User): Profile['school'] {
  if (!schoolId) return null;
  const school = server.db.get<{ name: string; className: string | null }>(
    `SELECT schools.name, classes.name AS className
     FROM schools LEFT JOIN classes ON classes.id = ? WHERE schools.id = ?`,
    classId,
    schoolId,
  );
  if (!school) return null;
  const { name, className } = school;
  return className === null ? { name } : { name, className };
}
