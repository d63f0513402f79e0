// Fills an empty data folder with people to try things out with: npm run seed
import { existsSync, readdirSync } from 'node:fs';
import { readSettings } from '../server/settings';
import { seedAdministration } from './seed/administration';
import { seedArena } from './seed/arena';
import { seedAuthors } from './seed/authors';
import { seedExams } from './seed/exams';
import { seedInvitations } from './seed/invitations';
import { seedMarket } from './seed/market';
import { seedOrders } from './seed/orders';
import { seedPartners } from './seed/partners';
import { seedPeople } from './seed/people';
import { seedSchool } from './seed/school';
import { openSeed } from './seed/seed';
import { seedStudy } from './seed/study';

/** One part for each subsystem. The order matters: later parts use the people of earlier ones. */
const parts = [
  seedPeople,
  seedSchool,
  seedInvitations,
  seedStudy,
  seedExams,
  seedPartners,
  seedOrders,
  seedArena,
  seedAuthors,
  seedMarket,
  seedAdministration,
];

const { data } = readSettings(process.env);
if (existsSync(data) && readdirSync(data).length > 0) {
  console.error(`${data} isn't empty. Name another folder: ORVIX_DATA=… npm run seed`);
  process.exit(1);
}
const seed = await openSeed(data);
for (const part of parts) await part(seed);
await seed.server.db.close();

for (const { login, name, what } of seed.people) {
  console.log(`${login.padEnd(16)}${name.padEnd(22)}${what}`);
}
console.log(`\nEverybody's password: ${seed.password}`);
