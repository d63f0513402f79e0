import { isStaffRole } from '../../app/core/engine/account/profile';
import type { AuthorStatus } from '../../app/core/engine/studio/author';
import type { Server } from './server';
import type { User } from './users';

interface Application {
  status: NonNullable<AuthorStatus['status']>;
  note: string | null;
  appliedAt: number;
}

export function findApplication({ db }: Server, userId: string): Application | undefined {
  return db.get('SELECT status, note, appliedAt FROM authors WHERE userId = ?', userId);
}

export function mayAuthor(server: Server, { id, role }: Pick<User, 'id' | 'role'>): boolean {
  return isStaffRole(role) || findApplication(server, id)?.status === 'approved';
}

/** `mayAuthor` as an SQL condition, for queries with the table `users`. */
export const mayAuthorSql = `(users.role != 'student' OR EXISTS (
  SELECT 1 FROM authors WHERE authors.userId = users.id AND authors.status = 'approved'))`;
