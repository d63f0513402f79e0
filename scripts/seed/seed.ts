import { dayMs } from '../../app/core/engine/days';
import { hashPassword } from '../../server/account/passwords';
import { openServer, type Server } from '../../server/data/server';
import { addUser, type NewUser, type User } from '../../server/data/users';

/** What the parts of the seed work with. */
export interface Seed {
  server: Server;
  /** The server's time. A part goes back to whatever it tells of. */
  clock: { now: number };
  /** Somebody who came that many days ago and signs in with everybody's password. */
  addPerson(daysAgo: number, given: Person): User;
  /** Who learns, and how; `seedStudy` lets them. */
  learners: Learner[];
  /** Whom the seed has made, for the list at its end. */
  people: { login: string; name: string; what: string }[];
  password: string;
}

export interface Learner {
  user: User;
  /** One after the other; once they are done, practice. */
  courses: string[];
  /** The share of days on which they learn. */
  diligence: number;
  /** The share of exercises that they get right. */
  skill: number;
  /** Days since they were last there. */
  idle?: number;
}

type Person = NewUser & {
  /** Who it is, in the list at the end. */
  what: string;
};

export async function openSeed(data: string): Promise<Seed> {
  const clock = { now: Date.now() };
  const server = openServer({ data }, { now: () => clock.now });
  const password = server.random(4).toString('hex');
  const hash = await hashPassword(server, password);
  const people: Seed['people'] = [];
  return {
    server,
    clock,
    learners: [],
    people,
    password,
    addPerson(daysAgo, { what, ...given }) {
      clock.now = Date.now() - daysAgo * dayMs;
      const user = addUser(server, { ...given, password: hash });
      people.push({ login: user.login ?? user.phone ?? '', name: user.name, what });
      return user;
    },
  };
}
