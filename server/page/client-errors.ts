import { Type } from 'typebox';
import { addDays } from '../../app/core/engine/days';
import { platformDay } from '../data/clock';
import type { Server } from '../data/server';
import type { Call } from '../route';

const keepDays = 30;

// Longer texts are cut, not refused: a long stack is still worth reading.
const more = Type.Optional(Type.String());

export const clientErrorBody = Type.Object({
  msg: Type.String(),
  stack: more,
  url: more,
  ver: more,
  platform: more,
});

/** Equal messages of one day become one row with a count. */
export function reportClientError(
  server: Server,
  { body, network, userAgent }: Call<'anyone', { body: typeof clientErrorBody }>,
) {
  server.tries.take({ clientError: network });
  const now = server.now();
  const today = platformDay(now);
  const { msg, stack = '', url = '', ver = '', platform = '' } = body;
  const known = server.db.get<{ count: number }>(
    'SELECT count(*) AS count FROM clientErrors WHERE day = ?',
    today,
  );
  if (known!.count >= 1000) return;
  server.db.change(() => {
    const added = server.db.get<{ count: number }>(
      `INSERT INTO clientErrors (day, msg, count, lastAt, stack, url, ver, platform, ua)
       VALUES (?, ?, 1, ?, ?, ?, ?, ?, ?)
       ON CONFLICT (day, msg) DO UPDATE SET
         count = count + 1, lastAt = excluded.lastAt, stack = excluded.stack, url = excluded.url,
         ver = excluded.ver, platform = excluded.platform, ua = excluded.ua
       RETURNING count`,
      today,
      msg.slice(0, 500),
      now,
      stack.slice(0, 4000),
      url.slice(0, 200),
      ver.slice(0, 40),
      platform.slice(0, 40),
      userAgent.slice(0, 300),
    );
    if (added?.count !== 1) return;
    server.db.run('DELETE FROM clientErrors WHERE day < ?', addDays(today, -keepDays));
  });
}
