import { dayMs } from '../../app/core/engine/days';
import { hashPassword } from '../../server/account/passwords';
import { openServer, type Server } from '../../server/data/server';
import { addUser, type NewUser, type User } from '../../server/data/users';

/** What the parts of the seed work with. */
export interface Seed {
  server: Server;
  /** The server's time. Each part sets it to the date that its data should have. */
  clock: { now: number };
  /** Adds somebody who signed up that many days ago. All people have the same password. */
  addPerson(daysAgo: number, given: Person): User;
  /** People for whom `seedStudy` makes learning progress. */
  learners: Learner[];
  /** Everybody whom the seed has added, for the list that it prints at the end. */
  people: { login: string; name: string; what: string }[];
  password: string;
}

export interface Learner {
  user: User;
  /** Taken one after the other. After the last one, the learner only practises. */
  courses: string[];
  /** The share of days on which they learn. */
  diligence: number;
  /** The share of exercises that they get right. */
  skill: number;
  /** Days since they were last there. */
  idle?: number;
}

type Person = NewUser & {
  /** Describes the person in the printed list. */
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
