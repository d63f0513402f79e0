import { catalogEntry } from '../../app/core/catalog/catalog';
import type { Certificate } from '../../app/core/engine/calls';
import { profileOf } from './profile';
import { newCertificateId } from './secrets';
import type { Server } from './server';
import type { User } from './users';

/** What a certificate says of a course that the catalogue doesn't know. */
export type AuthorsCourse = Pick<Certificate, 'titles' | 'author' | 'locale' | 'hours'>;

/** SQL for the title of an author's course in the language of the exam; null for other courses. */
export const certifiedTitle = `authorsCourse -> 'titles' ->> (authorsCourse ->> 'locale')`;

// The hours of a course if neither its author nor the catalogue gives any.
const usualHours = 3;

/**
 * Issues the certificate for a passed exam and returns its id. There is one for each person and
 * course: passing again can only raise its score, so a revoked one stays revoked.
 */
export function issueCertificate(
  server: Server,
  user: User,
  course: string,
  score: number,
  about?: AuthorsCourse,
): string {
  server.db.run(
    `INSERT INTO certificates
       (id, userId, course, name, ageGroup, hours, score, issuedAt, authorsCourse)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)
     ON CONFLICT (userId, course) DO UPDATE SET score = max(score, excluded.score)`,
    newCertificateId(server),
    user.id,
    course,
    user.name,
    profileOf(server, user).ageGroup,
    about?.hours ?? catalogEntry(course)?.hours ?? usualHours,
    score,
    server.now(),
    about ? JSON.stringify(about) : null,
  );
  const sql = 'SELECT id FROM certificates WHERE userId = ? AND course = ?';
  return server.db.get<{ id: string }>(sql, user.id, course)!.id;
}
