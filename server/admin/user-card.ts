import type { AdminUserDetail, UserProtection } from '../../app/core/engine/admin-panel';
import { levelInfo } from '../../app/core/engine/progress/levels';
import { currentStreak } from '../../app/core/engine/progress/streak';
import { listOrders } from '../billing/orders';
import { platformDay } from '../data/clock';
import { withTitles } from '../data/course-titles';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import { mostNeighbours } from '../game/invitations';
import { readProgress } from '../progress/stored-progress';
import type { OnOne } from '../route';
import { startedCourses } from '../school/pupil-figures';
import { reachUser, userRow } from './users';

const mostLinked = 20;

/** All that helps when somebody asks what is wrong with their account. */
export function showUser(server: Server, { params }: OnOne<'admin'>): AdminUserDetail {
  const { db } = server;
  const user = reachUser(server, params.id);
  const { id, birthDate, guardianAt, locale, localeKnown } = user;
  const state = readProgress(server, id);
  const place = db.get<{ className: string; teacher: string | null }>(
    `SELECT classes.name AS className, teachers.name AS teacher
     FROM classes LEFT JOIN users AS teachers ON teachers.id = teacherId WHERE classes.id = ?`,
    user.classId,
  );
  const { sessions } = db.get<{ sessions: number }>(
    'SELECT count(*) AS sessions FROM sessions WHERE userId = ?',
    id,
  )!;
  const certificates = db.all<{ id: string; course: string; score: number; revoked: number }>(
    'SELECT id, course, score, revoked FROM certificates WHERE userId = ? ORDER BY issuedAt DESC',
    id,
  );
  return {
    user: {
      ...userRow(server, id),
      birthDate,
      guardianAt,
      className: place?.className ?? null,
      teacher: place?.teacher ?? null,
      sessions,
      locale: localeKnown ? locale : null,
    },
    game: {
      level: levelInfo(state.xp).level,
      xp: state.xp,
      streak: currentStreak(state, platformDay(server.now())),
      lessons: state.stats.lessons,
    },
    courses: withTitles(
      server,
      startedCourses(server, state).map(({ id, done, total }) => ({ id, done, total })),
    ),
    certificates: certificates.map((row) => ({ ...row, revoked: row.revoked === 1 })),
    orders: listOrders(server, id).map(({ product, coins, ...order }) => {
      const [kind = '', name = null] = product.split(':');
      const { createdAt, amount, status } = order;
      // Shows how many coins it was: people don't know the pack's name.
      const item = kind === 'coins' ? String(coins) : name;
      return { id: order.id, createdAt, kind, item, amount, status };
    }),
    fraud: protection(server, user),
    consents: db.all(
      `SELECT at, doc, version, method, nullif(ip, '') AS ip FROM consents
       WHERE userId = ? ORDER BY at DESC, rowid DESC`,
      id,
    ),
    log: db.all(
      `SELECT at, coalesce(users.name, actorId) AS actor, action
       FROM staffLog LEFT JOIN users ON users.id = actorId
       WHERE targetId = ? AND targetType = 'user' ORDER BY staffLog.id DESC LIMIT 200`,
      id,
    ),
  };
}

function protection(server: Server, { id, phoneVerified }: User): UserProtection {
  const { db } = server;
  const places = db.get<{ devices: number; networks: number; vpn: number; countries: string }>(
    `SELECT count(DISTINCT device) AS devices, count(DISTINCT network) AS networks,
       coalesce(max(vpn), 0) AS vpn, json_group_array(DISTINCT country) AS countries
     FROM signIns LEFT JOIN networks USING (network) WHERE userId = ?`,
    id,
  )!;
  const invites = db.get<{ rewarded: number; flagged: number }>(
    `SELECT count(*) FILTER (WHERE status = 'rewarded') AS rewarded,
       count(*) FILTER (WHERE status = 'review') AS flagged
     FROM invitations WHERE inviterId = ?`,
    id,
  )!;
  const invitation = db.get<{ name: string; status: 'review'; reasons: string }>(
    `SELECT name, status, reasons FROM invitations JOIN users ON users.id = inviterId
     WHERE friendId = ?`,
    id,
  );
  return {
    phoneVerified: phoneVerified === 1,
    devices: places.devices,
    networks: places.networks,
    vpn: places.vpn === 1,
    countries: (JSON.parse(places.countries) as (string | null)[]).filter((code) => code !== null),
    invites,
    invitedBy: invitation ? { ...invitation, reasons: JSON.parse(invitation.reasons) } : null,
    linked: linkedTo(server, id),
  };
}

/** Who has come from the same device, or from a network that few people share. */
function linkedTo({ db }: Server, id: string): UserProtection['linked'] {
  const rows = db.all<{
    id: string;
    name: string;
    phone: string | null;
    blocked: number;
    sameDevice: number;
  }>(
    `WITH own AS (SELECT DISTINCT device, network FROM signIns WHERE userId = $id),
     links AS (
       SELECT userId, 1 AS sameDevice FROM signIns WHERE device IN (SELECT device FROM own)
       UNION ALL
       SELECT userId, 0 FROM signIns WHERE network IN (
         SELECT network FROM own WHERE (
           SELECT count(DISTINCT userId) FROM signIns WHERE network = own.network
         ) <= ${mostNeighbours}
       )
     )
     SELECT id, name, phone, blocked, max(sameDevice) AS sameDevice
     FROM links JOIN users ON users.id = userId WHERE userId <> $id
     GROUP BY id ORDER BY sameDevice DESC, createdAt DESC LIMIT ${mostLinked}`,
    { id },
  );
  return rows.map(({ phone, blocked, sameDevice, ...row }) => ({
    ...row,
    ...(phone && { phone }),
    blocked: blocked === 1,
    sameDevice: sameDevice === 1,
  }));
}
