import type { Server } from '../data/server';
import { Answer } from '../http/answer';
import { Refusal } from '../http/refusal';
import type { Call } from '../route';

export function showPicture(
  { db }: Server,
  { params }: Call<'anyone', { params: { id: string } }>,
) {
  const picture = db.get<{ type: string; bytes: Buffer }>(
    'SELECT type, bytes FROM pictures WHERE id = ?',
    params.id,
  );
  if (!picture) throw new Refusal('notFound');
  // Cached for ever: another picture has another address.
  return new Answer(picture.bytes, picture.type, 200, {
    'Cache-Control': 'public, max-age=31536000, immutable',
  });
}
