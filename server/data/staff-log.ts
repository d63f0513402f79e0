import type { Server } from './server';
import type { User } from './users';

type StaffAction =
  | `class.${'create' | 'update' | 'delete'}`
  | `student.${'create' | 'remove' | 'rename' | 'password' | 'move'}`
  | `teacher.${'create' | 'password' | 'block' | 'unblock'}`
  | 'owner.create'
  | `user.${'update' | 'password' | 'delete'}`
  | `school.${'create' | 'update'}`
  | `referral.${'approve' | 'reject'}`
  | 'lead.update'
  | `${'offer' | 'ad'}.${'create' | 'update' | 'delete'}`
  | `author.${'apply' | 'approve' | 'reject'}`
  | `certificate.${'revoke' | 'restore'}`
  | 'settings.update';

type TargetType = 'class' | 'user' | 'school' | 'lead' | 'offer' | 'ad' | 'certificate';
type Target = { [Type in TargetType]: Record<Type, string> }[TargetType];

/**
 * Call within the `db.change` that does what is logged, so that both happen or neither. The log
 * outlives everybody in it: `detail` must hold only ids, roles, numbers and names of fields.
 */
export function logStaff(
  { db, now }: Server,
  { user, ip }: { user: User; ip: string },
  action: StaffAction,
  target: Target | undefined,
  detail: Record<string, unknown> = {},
): void {
  const [[targetType, targetId] = [null, null]] = Object.entries(target ?? {});
  db.run(
    `INSERT INTO staffLog (at, actorId, action, targetType, targetId, detail, ip)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
    now(),
    user.id,
    action,
    targetType,
    targetId,
    JSON.stringify(detail),
    ip,
  );
}
