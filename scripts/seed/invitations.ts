import { dayMs } from '../../app/core/engine/days';
import { startSession } from '../../server/account/sessions';
import { changeUser, findUser } from '../../server/data/users';
import { keepInvitation } from '../../server/game/invitations';
import type { Seed } from './seed';

const home = { device: 'device-of-malika', network: '203.0.113.7' };

const friends = [
  { daysAgo: 20, name: 'Jasur Karimov', diligence: 0.7 },
  { daysAgo: 6, name: 'Малика 2', diligence: 0.9, from: home },
  {
    daysAgo: 5,
    name: 'Islom Xasanov',
    diligence: 0.9,
    from: { ...home, device: 'device-of-islom' },
  },
  { daysAgo: 0, name: 'Dilnoza Normatova', diligence: 1 },
];

/**
 * Friends whom the learner of three months has invited: one counts, two are suspicious because of
 * the same device or network, and one has just begun.
 */
export function seedInvitations(seed: Seed) {
  const { server, clock } = seed;
  const inviter = findUser(server, 'phone', '+998901112233')!;
  clock.now = Date.now() - 30 * dayMs;
  startSession(server, inviter.id, home);
  changeUser(server, inviter, { phoneVerified: 1, lastSeen: inviter.lastSeen });
  for (const [i, { daysAgo, name, diligence, from }] of friends.entries()) {
    const friend = seed.addPerson(daysAgo, {
      what: `friend of ${inviter.name}`,
      name,
      phone: `+99890777000${i}`,
      phoneVerified: 1,
      birthDate: '2001-04-12',
      course: 'python',
      courses: '["python"]',
      locale: 'uz',
      invitedBy: inviter.id,
    });
    const place = from ?? { device: `device-of-friend-${i}`, network: `198.51.100.${i}` };
    keepInvitation(server, place, friend);
    startSession(server, friend.id, place);
    seed.learners.push({ user: friend, courses: ['python'], diligence, skill: 0.8 });
  }
}
