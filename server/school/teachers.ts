import { Type } from 'typebox';
import { defaultLoginPrefix } from '../../app/core/engine/account/login-prefix';
import { issueAccounts, issuePassword, newPerson, requestId } from '../account/issue-accounts';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { changeUser } from '../data/users';
import { Refusal } from '../http/refusal';
import type { Call, OnOne } from '../route';
import { findTeacher, reachTeacher } from './reach';

const { name, login, phone } = newPerson.properties;
export const teacherBody = Type.Object({ request: requestId, name, login, phone });
export const blockBody = Type.Object({ blocked: Type.Boolean() });

export async function addTeacher(
  server: Server,
  call: Call<'school', { body: typeof teacherBody }>,
) {
  const { user, body } = call;
  const { request, ...person } = body;
  const school = server.db.get<{ id: string; name: string }>(
    'SELECT id, name FROM schools WHERE id = ?',
    user.schoolId,
  );
  if (!school) throw new Refusal('forbidden');
  const [created] = await issueAccounts(server, {
    user,
    request,
    people: [person],
    prefix: defaultLoginPrefix(school.name, 'teacher'),
    membership: () => ({ role: 'teacher', schoolId: school.id }),
    find: (id) => findTeacher(server, user, id),
    log: ([teacher], isRepeated) =>
      logStaff(server, call, 'teacher.create', { user: teacher!.id }, { isRepeated }),
  });
  const { password, ...teacher } = created!;
  return { teacher, password };
}

export function giveTeacherPassword(server: Server, call: OnOne<'school'>) {
  const { user, params } = call;
  return issuePassword(
    server,
    call,
    () => reachTeacher(server, user, params.id),
    ({ id }) => logStaff(server, call, 'teacher.password', { user: id }),
  );
}

/** Their sessions stay, but let nobody in until they are unblocked. */
export function blockTeacher(server: Server, call: OnOne<'school', typeof blockBody>) {
  const { blocked } = call.body;
  const teacher = reachTeacher(server, call.user, call.params.id);
  server.db.change(() => {
    changeUser(server, teacher, { blocked: Number(blocked) });
    logStaff(server, call, blocked ? 'teacher.block' : 'teacher.unblock', { user: teacher.id });
  });
}
