import { Type } from 'typebox';
import { isStaffRole } from '../../app/core/engine/account/profile';
import {
  type AuthorStatus,
  authorTaxForms,
  applicationLimits as most,
} from '../../app/core/engine/studio/author';
import { findApplication, mayAuthor } from '../data/authors';
import { logConsent } from '../data/consents';
import { profileOf } from '../data/profile';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { Refusal } from '../http/refusal';
import type { Call } from '../route';

export const applicationBody = Type.Object({
  spec: Type.String({ maxLength: most.spec }),
  bio: Type.String({ maxLength: most.bio }),
  experience: Type.String({ maxLength: most.experience }),
  sample: Type.String({ maxLength: most.sample }),
  city: Type.String({ maxLength: most.city }),
  tax: Type.Enum(authorTaxForms),
  accept: Type.Literal(true),
});

export function showAuthor(server: Server, { user }: Call<'user'>): AuthorStatus {
  const { status = null, note = null } = findApplication(server, user.id) ?? {};
  return { status, staff: isStaffRole(user.role), note };
}

/** A new application replaces the earlier one. */
export function applyAsAuthor(
  server: Server,
  { user, body, ip }: Call<'user', { body: typeof applicationBody }>,
) {
  if (mayAuthor(server, user)) return { profile: profileOf(server, user) };
  if (user.schoolId) throw new Refusal('schoolStudent');
  const { birthDate, ageGroup } = profileOf(server, user);
  if (!birthDate || ageGroup !== 'adults') throw new Refusal('adultsOnly');
  const [spec, bio] = [body.spec.trim(), body.bio.trim()];
  if (spec.length < most.minSpec || bio.length < most.minBio) throw new Refusal('badRequest');
  const { db, now } = server;
  db.change(() => {
    db.run(
      `INSERT OR REPLACE INTO authors
         (userId, status, spec, bio, experience, sample, city, tax, appliedAt)
       VALUES (?, 'pending', ?, ?, ?, ?, ?, ?, ?)`,
      user.id,
      spec,
      bio,
      body.experience.trim(),
      body.sample.trim(),
      body.city.trim(),
      body.tax,
      now(),
    );
    logConsent(server, user.id, ['authors', 'content'], 'author-apply', ip);
    logStaff(server, { user, ip }, 'author.apply', { user: user.id });
  });
  return { profile: profileOf(server, user) };
}
