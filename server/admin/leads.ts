import { Type } from 'typebox';
import type { Lead } from '../../app/core/engine/admin-panel';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { Refusal } from '../http/refusal';
import type { Call, OnOne } from '../route';
import { filledFields, page } from './lists';

const perPage = 1000;

const statuses = ['new', 'work', 'won', 'lost'] as const;

export const leadsQuery = Type.Partial(
  Type.Object({
    status: Type.Enum(['', ...statuses]),
    kind: Type.Enum(['', 'b2b', 'partner']),
    page,
  }),
);
export const leadChangesBody = Type.Partial(
  Type.Object({
    status: Type.Enum(statuses),
    note: Type.String({ maxLength: 1000 }),
    seenNote: Type.String(),
  }),
);

export function listLeads(
  { db }: Server,
  { query }: Pick<Call<'admin', { query: typeof leadsQuery }>, 'query'>,
): { items: Lead[]; more: boolean } {
  const { status = '', kind = '', page = 0 } = query;
  const rows = db.all<Lead>(
    `SELECT id, createdAt, kind, partner, name, phone, org, size, course, city, message, status, note
     FROM leads WHERE ? IN ('', status) AND ? IN ('', kind)
     ORDER BY createdAt DESC, id LIMIT ? OFFSET ?`,
    ...[status, kind, perPage + 1, perPage * page],
  );
  return {
    more: rows.length > perPage,
    items: rows.slice(0, perPage).map((row) => ({
      ...filledFields(row),
      name: row.name,
      phone: row.phone,
      note: row.note,
    })),
  };
}

export function changeLead(server: Server, call: OnOne<'admin', typeof leadChangesBody>) {
  const { status, note, seenNote } = call.body;
  const changed = { ...(status && { status }), ...(note !== undefined && { note }) };
  server.db.change(() => {
    const { id } = call.params;
    const current = server.db.get<{ note: string }>(
      'SELECT note FROM leads WHERE id = ?',
      id,
    )?.note;
    // A colleague has written something meanwhile; the same note again means that the answer was lost.
    if (seenNote !== undefined && current !== undefined && ![seenNote, note].includes(current)) {
      throw new Refusal('changed', { note: current });
    }
    if (!server.db.changeRow('leads', id, changed)) throw new Refusal('notFound');
    logStaff(server, call, 'lead.update', { lead: id }, status ? { status } : { field: 'note' });
  });
}
