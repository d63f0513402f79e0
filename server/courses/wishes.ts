import { Type } from 'typebox';
import { catalogEntry } from '../../app/core/catalog/catalog';
import type { Server } from '../data/server';
import { Refusal } from '../http/refusal';
import type { Call } from '../route';

export const wishBody = Type.Object({ course: Type.String({ maxLength: 40 }) });

/** Stores that somebody wants to hear when an announced course opens. */
export function keepWish(server: Server, { user, body }: Call<'user', { body: typeof wishBody }>) {
  server.tries.take({ wish: user.id });
  if (catalogEntry(body.course)?.status !== 'soon') throw new Refusal('notFound');
  server.db.run(
    'INSERT OR IGNORE INTO courseWishes (userId, course, at) VALUES (?, ?, ?)',
    user.id,
    body.course,
    server.now(),
  );
}
