import { Type } from 'typebox';
import { cleanLine } from '../../app/core/engine/account/names';
import type { AdminSchool } from '../../app/core/engine/admin-panel';
import { issueAccounts, newPerson, requestId } from '../account/issue-accounts';
import { dropUnusedPictures, mostPictureText, pictureAddress, readPicture } from '../data/pictures';
import { idOfRequest } from '../data/secrets';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { findUser } from '../data/users';
import { Refusal } from '../http/refusal';
import { readLink, readTitle } from '../http/typed';
import type { Call, OnOne } from '../route';
import { pupilsAt, seasonStart } from '../school/overview';
import { filledFields } from './lists';

const name = Type.String({ maxLength: 80 });
const role = Type.Enum(['teacher', 'owner']);

export const schoolBody = Type.Object({ name, request: Type.Optional(requestId) });
export const schoolChangesBody = Type.Partial(
  Type.Object({
    name,
    kind: Type.Enum(['school', 'center', 'company']),
    contact: Type.String({ maxLength: 200 }),
    listed: Type.Boolean(),
    logo: Type.Union([Type.String({ maxLength: mostPictureText }), Type.Null()]),
    website: Type.String({ maxLength: 300 }),
    city: Type.String({ maxLength: 80 }),
  }),
);
export const staffBody = Type.Object({
  request: requestId,
  schoolId: Type.String({ maxLength: 40 }),
  name: newPerson.properties.name,
  login: Type.String({ maxLength: 60 }),
  phone: newPerson.properties.phone,
  password: Type.Optional(Type.String({ maxLength: 200 })),
  role,
});

/** The newest first: an administrator who has made a school adds its staff next. */
export function listSchools(
  server: Server,
  { origin }: Pick<Call<'admin'>, 'origin'>,
): { items: AdminSchool[] } {
  const schools = server.db.all<
    Omit<AdminSchool, 'listed' | 'logo' | 'teachers'> & { listed: number; picture: string | null }
  >(
    `SELECT id, name, kind, contact, listed, picture, website, city,
       (SELECT count(*) FROM classes WHERE schoolId = schools.id) AS classes,
       (SELECT count(*) FROM (${pupilsAt('schools.id')})) AS students
     FROM schools ORDER BY createdAt DESC, name, id`,
    { season: seasonStart(server) },
  );
  const staff = server.db.all<
    Omit<AdminSchool['teachers'][number], 'blocked'> & { blocked: number; schoolId: string }
  >(
    `SELECT id, name, coalesce(login, phone, '') AS login, role, blocked, schoolId FROM users
     WHERE schoolId IS NOT NULL AND role IN ('owner', 'teacher')
     ORDER BY role = 'teacher', searchName, id`,
  );
  return {
    items: schools.map(({ picture, listed, ...school }) => ({
      ...filledFields(school),
      listed: listed === 1,
      ...(picture && { logo: pictureAddress(server, origin, picture) }),
      teachers: staff
        .filter(({ schoolId }) => schoolId === school.id)
        .map(({ schoolId: _, blocked, ...person }) => ({ ...person, blocked: blocked === 1 })),
    })),
  };
}

export function createSchool(server: Server, call: Call<'admin', { body: typeof schoolBody }>) {
  const { user, body } = call;
  const id = idOfRequest(server, 'school', user.id, body.request);
  const name = readTitle(body.name);
  server.db.change(() => {
    const isNew = server.db.run(
      'INSERT INTO schools (id, name, createdAt) VALUES (?, ?, ?) ON CONFLICT (id) DO NOTHING',
      id,
      name,
      server.now(),
    );
    if (isNew) logStaff(server, call, 'school.create', { school: id });
  });
}

export function changeSchool(server: Server, call: OnOne<'admin', typeof schoolChangesBody>) {
  const { id } = call.params;
  const { name, kind, contact, listed, logo, website, city } = call.body;
  server.db.change(() => {
    const picture = logo === undefined ? undefined : readPicture(server, logo);
    const changed: Record<string, unknown> = {
      ...(name !== undefined && { name: readTitle(name) }),
      ...(kind && { kind }),
      ...(contact !== undefined && { contact: cleanLine(contact) || null }),
      ...(listed !== undefined && { listed: Number(listed) }),
      ...(picture !== undefined && { picture }),
      ...(website !== undefined && { website: readLink(website) || null }),
      ...(city !== undefined && { city: cleanLine(city) || null }),
    };
    if (!server.db.changeRow('schools', id, changed)) throw new Refusal('notFound');
    if (picture !== undefined) dropUnusedPictures(server);
    logStaff(server, call, 'school.update', { school: id }, { fields: Object.keys(changed) });
  });
}

/** An account for somebody who teaches at the school, or runs it. */
export async function addStaff(server: Server, call: Call<'admin', { body: typeof staffBody }>) {
  const { user, body } = call;
  const { request, schoolId, role, password, name, login, phone } = body;
  const [created] = await issueAccounts(server, {
    user,
    request,
    people: [{ name, login, phone }],
    password,
    prefix: '',
    membership: () => {
      const school = server.db.get('SELECT 1 FROM schools WHERE id = ?', schoolId);
      if (!school) throw new Refusal('notFound');
      return { role, schoolId };
    },
    find: (id) => findUser(server, 'id', id),
    log: ([person], isRepeated) =>
      logStaff(
        server,
        call,
        `${role}.create`,
        { user: person!.id },
        { school: schoolId, ...(isRepeated && { isRepeated }) },
      ),
  });
  const { password: issued, ...teacher } = created!;
  return { teacher, password: issued };
}
