import { Type } from 'typebox';
import type { AuthorApplication } from '../../app/core/engine/studio/author';
import type { AuthorApplicationRow } from '../../app/core/engine/studio/market';
import { findApplication } from '../data/authors';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { Refusal } from '../http/refusal';
import type { Call, OnOne } from '../route';
import { filledFields } from './lists';

export const applicationsQuery = Type.Object({
  status: Type.Optional(Type.Enum(['', 'pending', 'approved', 'rejected'])),
});
/** The application's state when the administrator opened it. */
const seen = {
  status: Type.Optional(Type.Enum(['pending', 'approved', 'rejected'])),
  at: Type.Optional(Type.Integer()),
};
export const acceptBody = Type.Object(seen);
export const refuseBody = Type.Object({ ...seen, note: Type.String({ maxLength: 300 }) });

type ApplicationRow = Omit<AuthorApplicationRow, 'info'> & Omit<AuthorApplication, 'accept'>;

export function listApplications(
  { db }: Server,
  { query }: Call<'admin', { query: typeof applicationsQuery }>,
): { items: AuthorApplicationRow[]; counts: { pending: number } } {
  const rows = db.all<ApplicationRow>(
    `SELECT users.id, name, phone, status, appliedAt AS at, note,
       spec, bio, experience, sample, city, tax,
       (SELECT count(*) FROM studioCourses WHERE authorId = users.id) AS courses,
       (SELECT count(*) FROM studioCourses JOIN studioVersions ON courseId = id AND kind = 'live'
         WHERE authorId = users.id) AS published,
       (SELECT coalesce(sum(amount), 0) FROM authorLedger WHERE authorId = users.id) AS earned
     FROM authors JOIN users ON users.id = userId
     WHERE ? IN ('', status) ORDER BY appliedAt DESC, users.id`,
    query.status ?? '',
  );
  const counts = db.get<{ pending: number }>(
    `SELECT count(*) AS pending FROM authors WHERE status = 'pending'`,
  )!;
  return { items: rows.map(rowOf), counts };
}

function rowOf(row: ApplicationRow): AuthorApplicationRow {
  const { spec, bio, experience, sample, city, tax, ...rest } = row;
  return { ...filledFields(rest), info: { spec, bio, experience, sample, city, tax } };
}

export function approveAuthor(server: Server, call: OnOne<'admin', typeof acceptBody>) {
  decide(server, call, 'approve', null);
}

/** Also for authors who were approved: they lose the studio, and the market loses their courses. */
export function rejectAuthor(server: Server, call: OnOne<'admin', typeof refuseBody>) {
  decide(server, call, 'reject', call.body.note);
}

function decide(
  server: Server,
  call: OnOne<'admin', typeof acceptBody>,
  what: 'approve' | 'reject',
  note: string | null,
) {
  const { id } = call.params;
  const status = what === 'approve' ? 'approved' : 'rejected';
  server.db.change(() => {
    const application = findApplication(server, id);
    if (!application) throw new Refusal('notFound');
    // Sent again because the answer was lost.
    if (application.status === status && application.note === note) return;
    // Another administrator has decided meanwhile, or the applicant has written something else.
    const { status: seen = application.status, at = application.appliedAt } = call.body;
    if (seen !== application.status || at !== application.appliedAt) throw new Refusal('changed');
    server.db.run(
      'UPDATE authors SET status = ?, note = ?, decidedAt = ? WHERE userId = ?',
      status,
      note,
      server.now(),
      id,
    );
    logStaff(server, call, `author.${what}`, { user: id });
  });
}
