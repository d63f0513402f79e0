import type { LegalDoc } from '../../app/core/engine/account/legal-docs';
import type { Server } from './server';
import type { User } from './users';

function currentVersion(server: Server, doc: LegalDoc): number {
  return server.settings.legalVersions[doc] ?? 1;
}

export function logConsent(
  server: Server,
  userId: string,
  docs: readonly LegalDoc[],
  method: 'register' | 'guardian' | 'update' | 'author-apply',
  ip: string,
) {
  for (const doc of docs) {
    server.db.run(
      'INSERT INTO consents (userId, doc, version, method, ip, at) VALUES (?, ?, ?, ?, ?, ?)',
      userId,
      doc,
      currentVersion(server, doc),
      method,
      ip,
      server.now(),
    );
  }
}

/** Documents that have a newer version than the one that the user accepted. */
export function outdatedConsents(server: Server, user: Pick<User, 'id'>): LegalDoc[] {
  const accepted = server.db.all<{ doc: LegalDoc; version: number }>(
    'SELECT doc, max(version) AS version FROM consents WHERE userId = ? GROUP BY doc',
    user.id,
  );
  return accepted
    .filter(({ doc, version }) => version < currentVersion(server, doc))
    .map(({ doc }) => doc);
}
