import type { AgeGroup } from '../../app/content/dsl';
import type { Role, UiLocale } from '../../app/core/engine/account/profile';
import { newId, newReferralCode } from './secrets';
import type { Server } from './server';

/** A row of the table `users`. */
export interface User {
  id: string;
  role: Role;
  name: string;
  phone: string | null;
  phoneVerified: number;
  login: string | null;
  password: string | null;
  birthDate: string | null;
  /** When a guardian agreed. */
  guardianAt: number | null;
  ageGroup: AgeGroup | null;
  goal: number | null;
  course: string | null;
  /** A JSON list. */
  courses: string;
  locale: UiLocale;
  referralCode: string;
  invitedBy: string | null;
  schoolId: string | null;
  classId: string | null;
  blocked: number;
  parentToken: string | null;
  createdAt: number;
  telegramId: string | null;
  /** The linked account as it is shown. */
  telegram: string | null;
}

export const mostCourses = 100;

export function findUser(
  server: Server,
  column: 'id' | 'phone' | 'login' | 'referralCode' | 'parentToken' | 'telegramId',
  value: string,
): User | undefined {
  return server.db.get(`SELECT * FROM users WHERE ${column} = ?`, value);
}

function freeReferralCode(server: Server): string {
  for (;;) {
    const code = newReferralCode(server);
    if (!findUser(server, 'referralCode', code)) return code;
  }
}

export type NewUser = Pick<User, 'name' | 'locale'> & Partial<User>;

export function addUser(server: Server, given: NewUser): User {
  const user: User = {
    id: newId(server, 'u'),
    role: 'student',
    phone: null,
    phoneVerified: 0,
    login: null,
    password: null,
    birthDate: null,
    guardianAt: null,
    ageGroup: null,
    goal: null,
    course: null,
    courses: '[]',
    referralCode: freeReferralCode(server),
    invitedBy: null,
    schoolId: null,
    classId: null,
    blocked: 0,
    parentToken: null,
    createdAt: server.now(),
    telegramId: null,
    telegram: null,
    ...given,
  };
  const columns = Object.keys(user);
  server.db.run(
    `INSERT INTO users (${columns.join()}) VALUES (${columns.map(() => '?').join()})`,
    ...Object.values(user),
  );
  return user;
}

/** The columns come from handlers, never from a request. */
export function changeUser(server: Server, user: User, changed: Partial<User>): User {
  const columns = Object.keys(changed);
  if (columns.length > 0) {
    server.db.run(
      `UPDATE users SET ${columns.map((column) => `${column} = ?`).join()} WHERE id = ?`,
      ...Object.values(changed),
      user.id,
    );
  }
  return { ...user, ...changed };
}
