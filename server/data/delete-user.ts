import type { Server } from './server';
import type { User } from './users';

/**
 * Deletes the account and what belongs to it. What others still need stays without a name, such as
 * orders, the staff log, and requests to partners, which have to be paid.
 */
export function deleteUser({ db, now }: Server, { id, phone }: Pick<User, 'id' | 'phone'>) {
  db.change(() => {
    if (db.run('DELETE FROM users WHERE id = ?', id) === 0) return;
    db.emptyLogAfterCommit();
    db.run('INSERT INTO deletedAccounts (at) VALUES (?)', now());
    db.run(
      `UPDATE leads SET name = '', phone = '', note = '' WHERE phone = ? AND kind = 'partner'`,
      phone,
    );
  });
}
