import { Type } from 'typebox';
import { catalogEntry } from '../../app/core/catalog/catalog';
import { ageGroups } from '../../app/core/engine/account/age';
import { isPlayable } from '../../app/core/engine/learn/current-course';
import { requestId } from '../account/issue-accounts';
import { idOfRequest } from '../data/secrets';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { mostCourses, type User } from '../data/users';
import { Refusal } from '../http/refusal';
import { readTitle } from '../http/typed';
import type { Call, OnOne } from '../route';
import { reachClass } from './reach';

const id = Type.String({ maxLength: 40 });
const name = Type.String({ maxLength: 200 });
const ageGroup = Type.Enum(ageGroups);
const note = Type.Optional(Type.String({ maxLength: 200 }));

export const classBody = Type.Object({
  request: Type.Optional(requestId),
  name,
  ageGroup,
  note,
  teacherId: Type.Optional(id),
});
export const classChangesBody = Type.Object({
  name: Type.Optional(name),
  ageGroup: Type.Optional(ageGroup),
  note,
  courses: Type.Optional(Type.Array(id, { maxItems: mostCourses })),
});

type Ask<Body, Params = undefined> = Call<'staff', { body: Body; params: Params }>;

export function createClass(server: Server, call: Ask<typeof classBody>) {
  const { user, body } = call;
  const name = readTitle(body.name);
  const teacherId = body.teacherId || user.id;
  if (teacherId !== user.id) requireColleague(server, user, teacherId);
  const id = idOfRequest(server, 'c', user.id, body.request);
  server.db.change(() => {
    const isNew = server.db.run(
      `INSERT INTO classes (id, schoolId, teacherId, name, ageGroup, note, createdAt)
       VALUES (?, ?, ?, ?, ?, ?, ?) ON CONFLICT (id) DO NOTHING`,
      id,
      user.schoolId,
      teacherId,
      name,
      body.ageGroup,
      body.note ?? '',
      server.now(),
    );
    if (isNew) logStaff(server, call, 'class.create', { class: id }, { teacherId });
  });
}

export function changeClass(server: Server, call: Ask<typeof classChangesBody, { id: string }>) {
  const { user, params, body } = call;
  const { id } = reachClass(server, user, params.id);
  const { name, ageGroup, note, courses } = body;
  const changed = {
    ...(name !== undefined && { name: readTitle(name) }),
    ...(ageGroup !== undefined && { ageGroup }),
    ...(note !== undefined && { note: note.trim() }),
    ...(courses !== undefined && { courses: JSON.stringify(writtenCourses(courses)) }),
  };
  const fields = Object.keys(changed);
  if (fields.length === 0) return;
  server.db.change(() => {
    server.db.changeRow('classes', id, changed);
    logStaff(server, call, 'class.update', { class: id }, { fields });
  });
}

export function deleteClass(server: Server, call: OnOne<'staff'>) {
  const { id } = reachClass(server, call.user, call.params.id);
  const pupil = server.db.get('SELECT 1 FROM users WHERE classId = ?', id);
  if (pupil) throw new Refusal('classNotEmpty');
  server.db.change(() => {
    server.db.run('DELETE FROM classes WHERE id = ?', id);
    logStaff(server, call, 'class.delete', { class: id });
  });
}

/** Without duplicates, and without courses that have left the catalogue. */
function writtenCourses(courses: readonly string[]): string[] {
  return [...new Set(courses)].filter((id) => isPlayable(catalogEntry(id)));
}

/** Whoever runs a school may give a class to somebody else of its staff. */
function requireColleague({ db }: Server, { role, schoolId }: User, id: string) {
  if (role === 'teacher') throw new Refusal('forbidden');
  const found = db.get(
    `SELECT 1 FROM users WHERE id = ? AND schoolId = ? AND role <> 'student' AND NOT blocked`,
    id,
    schoolId,
  );
  if (!found) throw new Refusal('notFound');
}
