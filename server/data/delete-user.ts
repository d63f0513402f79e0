import type { Server } from './server';
import type { User } from './users';

/**
 * Everything that belongs to the account goes with its row. Its orders and its place in the staff's
 * log stay without a name, and so do the requests to partners, which have to be paid.
 */
export function deleteUser({ db, now }: Server, { id, phone }: Pick<User, 'id' | 'phone'>) {
  db.change(() => {
    if (db.run('DELETE FROM users WHERE id = ?', id) === 0) return;
    db.forget();
    db.run('INSERT INTO deletedAccounts (at) VALUES (?)', now());
    db.run(
      `UPDATE leads SET name = '', phone = '', note = '' WHERE phone = ? AND kind = 'partner'`,
      phone,
    );
  });
}
