import type { Server } from './server';
import type { User } from './users';

type StaffAction =
  | `class.${'create' | 'update' | 'delete'}`
  | `student.${'create' | 'remove' | 'rename' | 'password' | 'move'}`
  | `teacher.${'create' | 'password' | 'block' | 'unblock'}`;

type Target = { class: string } | { user: string };

/**
 * For the caller's change: what staff do is logged with it, or neither happens. The row outlives
 * everybody it is about, so `detail` holds ids, roles, numbers and names of fields, nothing else.
 */
export function logStaff(
  { db, now }: Server,
  { user, ip }: { user: User; ip: string },
  action: StaffAction,
  target: Target,
  detail: Record<string, unknown> = {},
): void {
  const [[targetType, targetId]] = Object.entries(target) as [[string, string]];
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
