import { Type } from 'typebox';
import type {
  ReferralCase,
  ReferralCaseList,
  SharedDevice,
} from '../../app/core/engine/admin-panel';
import { dayMs } from '../../app/core/engine/days';
import type { InvitationStatus } from '../../app/core/engine/game/invitation';
import { sendsSms } from '../account/codes';
import { adminTextCondition } from '../data/search-people';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { approveInvitation, rejectInvitation } from '../game/invitations';
import { Refusal } from '../http/refusal';
import type { Call, OnOne } from '../route';
import { searchText } from './lists';

const statuses = ['review', 'pending', 'rewarded', 'rejected', 'capped'] as const;

export const referralsQuery = Type.Partial(
  Type.Object({ status: Type.Enum(['all', ...statuses]), q: searchText }),
);

export const approvalBody = Type.Object({ status: Type.Optional(Type.Enum(statuses)) });

/** Invitations of people who both still have their accounts: others need no decision. */
const cases = `invitations
  JOIN users AS friends ON friends.id = friendId
  JOIN users AS inviters ON inviters.id = inviterId`;

export function listReferrals(
  server: Server,
  { query }: Pick<Call<'admin', { query: typeof referralsQuery }>, 'query'>,
): ReferralCaseList {
  const { db, settings } = server;
  const { status = 'all', q = '' } = query;
  const text = adminTextCondition(q);
  const rows = db.all<{
    friendId: string;
    friend: string;
    phone: string | null;
    verified: number;
    inviterId: string;
    inviter: string;
    at: number;
    lessons: number;
    days: number;
    status: InvitationStatus;
    reasons: string;
    decidedBy: string | null;
  }>(
    `SELECT friendId, friends.name AS friend, friends.phone, friends.phoneVerified AS verified,
       inviterId, inviters.name AS inviter, at, lessons, days, status, reasons,
       coalesce(admins.name, decidedBy) AS decidedBy
     FROM ${cases} LEFT JOIN users AS admins ON admins.id = decidedBy
     WHERE ? IN ('all', status)
       AND EXISTS (SELECT 1 FROM users WHERE id IN (friendId, inviterId) AND ${text.sql})
     ORDER BY at DESC, invitations.id DESC LIMIT 200`,
    status,
    ...text.values,
  );
  const counted = db.all<{ status: InvitationStatus; n: number }>(
    `SELECT status, count(*) AS n FROM ${cases} GROUP BY status`,
  );
  const countOf = (wanted: InvitationStatus) =>
    counted.find((row) => row.status === wanted)?.n ?? 0;
  return {
    items: rows.map(
      ({
        friendId,
        friend,
        phone,
        verified,
        inviterId,
        inviter,
        reasons,
        ...row
      }): ReferralCase => ({
        ...row,
        invitee: { id: friendId, name: friend, phone, verified: verified === 1 },
        inviter: { id: inviterId, name: inviter },
        reasons: JSON.parse(reasons),
      }),
    ),
    counts: {
      review: countOf('review'),
      pending: countOf('pending'),
      rewarded: countOf('rewarded'),
      rejected: countOf('rejected'),
      capped: countOf('capped'),
    },
    sms: sendsSms(server),
    vpnCheck: settings.vpnCheck !== '',
  };
}

export function approveReferral(server: Server, call: OnOne<'admin', typeof approvalBody>) {
  const { id } = call.params;
  const { status: seen = 'rejected' } = call.body;
  return server.db.change(() => {
    const sql = `SELECT 1 FROM invitations WHERE friendId = ? AND status = 'rejected'`;
    if (seen !== 'rejected' && server.db.get(sql, id)) throw new Refusal('changed');
    const { status, isNew } = approveInvitation(server, id, call.user.id);
    if (isNew) logStaff(server, call, 'referral.approve', { user: id }, { status });
    return { status };
  });
}

export function rejectReferral(server: Server, call: OnOne<'admin'>) {
  const { id } = call.params;
  server.db.change(() => {
    const isNew = rejectInvitation(server, id, call.user.id);
    if (isNew) logStaff(server, call, 'referral.reject', { user: id });
  });
}

/** Devices on which several people have signed in lately, the latest first. */
export function listDevices({ db, now }: Server): { items: SharedDevice[] } {
  const since = now() - 90 * dayMs;
  const devices = db.all<Omit<SharedDevice, 'vpn' | 'users'> & { vpn: number }>(
    `SELECT device, count(DISTINCT userId) AS n, coalesce(max(vpn), 0) AS vpn,
       max(signIns.at) AS lastAt
     FROM signIns LEFT JOIN networks USING (network)
     WHERE device IS NOT NULL AND signIns.at > ?
     GROUP BY device HAVING n > 1 ORDER BY lastAt DESC LIMIT 200`,
    since,
  );
  return {
    items: devices.map(({ vpn, ...row }) => {
      const users = db.all<{ id: string; name: string; phone: string | null; blocked: number }>(
        `SELECT id, name, phone, blocked FROM users
         WHERE id IN (SELECT userId FROM signIns WHERE device = ? AND at > ?)
         ORDER BY createdAt, id`,
        row.device,
        since,
      );
      return {
        ...row,
        vpn: vpn === 1,
        users: users.map(({ phone, blocked, ...user }) => ({
          ...user,
          ...(phone && { phone }),
          blocked: blocked === 1,
        })),
      };
    }),
  };
}
