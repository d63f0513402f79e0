import type { AgeGroup } from '../../app/content/dsl';
import { ageGroupOf } from '../../app/core/engine/account/age';
import { defaultGoal, type Profile } from '../../app/core/engine/account/profile';
import { adViewsLeft } from './ad-hearts';
import { findApplication } from './authors';
import { platformDay } from './clock';
import { outdatedConsents } from './consents';
import type { Server } from './server';
import type { User } from './users';

export function profileOf(server: Server, user: User): Profile {
  const { id, name, phone, login, role, birthDate, course, locale, referralCode } = user;
  const today = platformDay(server.now());
  const schoolClass = classOf(server, user);
  const author = findApplication(server, id)?.status;
  // What is stored for staff came from whoever had played on their device before they signed in.
  const group = role === 'student' ? (schoolClass?.ageGroup ?? user.ageGroup) : null;
  return {
    id,
    name,
    phone,
    login,
    role,
    ageGroup: birthDate ? ageGroupOf(birthDate, today) : group,
    birthDate,
    // Pupils aren't asked: their class says enough, and asking the parents would stop a lesson.
    needsBirthDate: role === 'student' && !birthDate && !schoolClass && !user.schoolId,
    goal: user.goal ?? defaultGoal,
    course,
    courses: [...new Set([...(schoolClass?.courses ?? []), ...JSON.parse(user.courses)])],
    locale,
    referralCode,
    school: schoolOf(server, user, schoolClass),
    createdAt: user.createdAt,
    ...(author && { author }),
    ...(user.telegram && { telegram: user.telegram }),
    consents: outdatedConsents(server, user),
    adViewsLeft: adViewsLeft(server, id),
  };
}

interface SchoolClass {
  name: string;
  ageGroup: AgeGroup;
  /** Courses that its pupils see first. */
  courses: string[];
}

export function classOf({ db }: Server, { classId }: User): SchoolClass | undefined {
  const sql = 'SELECT name, ageGroup, courses FROM classes WHERE id = ?';
  const stored = db.get<Omit<SchoolClass, 'courses'> & { courses: string }>(sql, classId);
  return stored && { ...stored, courses: JSON.parse(stored.courses) };
}

function schoolOf(
  { db }: Server,
  { schoolId }: User,
  schoolClass: SchoolClass | undefined,
): Profile['school'] {
  const school =
    schoolId && db.get<{ name: string }>('SELECT name FROM schools WHERE id = ?', schoolId);
  if (!school) return null;
  return { name: school.name, ...(schoolClass && { className: schoolClass.name }) };
}
