import { Type } from 'typebox';
import type {
  AuditEntry,
  CertificateEntry,
  ClientErrorGroup,
  PaymentEntry,
} from '../../app/core/engine/admin-panel';
import { addDays } from '../../app/core/engine/days';
import { searchable } from '../../app/core/engine/searchable';
import { orderStatus } from '../billing/orders';
import { certifiedTitle } from '../data/certificates';
import { platformDay } from '../data/clock';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { Refusal } from '../http/refusal';
import type { Call, OnOne } from '../route';
import { allRows, filledFields, page, pageLimit, searchText } from './lists';

// Lists of what has happened on the platform. Only certificates can be changed here.

export const pageQuery = Type.Object({ page: Type.Optional(page) });
export const searchQuery = Type.Object({ q: Type.Optional(searchText) });
export const auditQuery = Type.Partial(
  Type.Object({ action: searchText, target: searchText, page, all: Type.Boolean() }),
);
export const revokedBody = Type.Object({ revoked: Type.Boolean() });

type Asked<Query> = Pick<Call<'admin', { query: Query }>, 'query'>;

export function listPayments(
  { db }: Server,
  { query }: Asked<typeof pageQuery>,
): { items: PaymentEntry[] } {
  const items = db.all<PaymentEntry>(
    `SELECT orders.id, orders.createdAt, coalesce(users.name, '') AS userName,
       coalesce(users.phone, users.login, '') AS userPhone, provider, amount, ${orderStatus} AS status
     FROM orders LEFT JOIN users ON users.id = userId
     ORDER BY orders.createdAt DESC, orders.id ${pageLimit}`,
    { page: query.page ?? 0 },
  );
  return { items };
}

/** Finds certificates by the words of the holder's name or by number, also without its hyphens. */
export function listCertificates(
  { db }: Server,
  { query }: Asked<typeof searchQuery>,
): { items: CertificateEntry[] } {
  const text = searchable(query.q ?? '').trim();
  const rows = db.all<Omit<CertificateEntry, 'revoked'> & { revoked: number }>(
    `SELECT id, name, course, ${certifiedTitle} AS title, score, issuedAt, revoked FROM certificates
     WHERE NOT EXISTS (SELECT 1 FROM json_each($words) WHERE NOT isFound(value, name)) OR instr(replace(lower(id), '-', ''), $number)
     ORDER BY issuedAt DESC, id LIMIT 200`,
    { words: JSON.stringify(text.split(/\s+/)), number: text.replace(/[\s-]/g, '') },
  );
  return { items: rows.map((row) => ({ ...row, revoked: row.revoked === 1 })) };
}

export function changeCertificate(server: Server, call: OnOne<'admin', typeof revokedBody>) {
  const { id } = call.params;
  const { revoked } = call.body;
  server.db.change(() => {
    const isThere = server.db.changeRow('certificates', id, { revoked: Number(revoked) });
    if (!isThere) throw new Refusal('notFound');
    logStaff(server, call, `certificate.${revoked ? 'revoke' : 'restore'}`, { certificate: id });
  });
}

export function listAudit(server: Server, { query }: Asked<typeof auditQuery>) {
  const { action = '', target = '' } = query;
  const found = `FROM staffLog
    WHERE substr(action, 1, length($action)) = $action AND $target IN ('', targetId, targetType || ':' || targetId)`;
  if (query.all) {
    const rows = server.db.all<{ rowid: number }>(`SELECT id AS rowid ${found} ORDER BY id DESC`, {
      action,
      target,
    });
    return allRows(rows, (part) => auditRows(server, 'SELECT value FROM json_each(?)', part));
  }
  const { total } = server.db.get<{ total: number }>(`SELECT count(*) AS total ${found}`, {
    action,
    target,
  })!;
  const { page = 0 } = query;
  const shown = `SELECT id ${found} ORDER BY at DESC, id DESC ${pageLimit}`;
  return { items: auditRows(server, shown, { action, target, page }), total };
}

function auditRows({ db }: Server, ids: string, values: unknown): AuditEntry[] {
  const rows = db.all<Omit<AuditEntry, 'detail'> & { detail: string }>(
    `SELECT CAST(staffLog.id AS TEXT) AS id, at, coalesce(users.name, actorId) AS actor, action,
       targetType, targetId, detail, ip
     FROM staffLog LEFT JOIN users ON users.id = actorId
     WHERE staffLog.id IN (${ids}) ORDER BY at DESC, staffLog.id DESC`,
    values,
  );
  return rows.map(({ detail, ...row }) => ({ ...filledFields(row), detail: JSON.parse(detail) }));
}

export function listClientErrors({ db, now }: Server): { items: ClientErrorGroup[] } {
  const rows = db.all<ClientErrorGroup>(
    `SELECT CAST(id AS TEXT) AS id, msg, count, lastAt, platform, ver, url, stack, ua
     FROM clientErrors WHERE day > ? ORDER BY lastAt DESC, id DESC LIMIT 200`,
    addDays(platformDay(now()), -30),
  );
  return { items: rows.map(filledFields) };
}
