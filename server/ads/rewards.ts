import { Type } from 'typebox';
import { isChild } from '../../app/core/engine/account/profile';
import { dayMs } from '../../app/core/engine/days';
import { gameConfig } from '../../app/core/engine/progress/game-config';
import { heartsNow } from '../../app/core/engine/progress/hearts';
import { adHeartsLeft, heartsPerAd } from '../data/ad-hearts';
import { profileOf } from '../data/profile';
import { newId } from '../data/secrets';
import type { Server } from '../data/server';
import { Refusal } from '../http/refusal';
import { giveEvent } from '../progress/change-progress';
import { readProgress } from '../progress/stored-progress';
import type { Call } from '../route';

export const startBody = Type.Object({
  source: Type.Enum(['yandex', 'sponsor', 'house']),
  creative: Type.Optional(Type.String({ maxLength: 40 })),
});
export const claimBody = Type.Object({ token: Type.String({ maxLength: 40 }) });

/** A row of the table `adRewards`. */
interface Ticket {
  startedAt: number;
  seconds: number;
  hearts: number;
  claimedAt: number | null;
}

export function startReward(
  server: Server,
  { user, body }: Call<'user', { body: typeof startBody }>,
) {
  server.tries.take({ adStart: user.id });
  const { settings, db } = server;
  if (!settings.adsEnabled || !settings.rewardedEnabled || settings.rewardedDailyHearts <= 0) {
    throw new Refusal('adsDisabled');
  }
  if (isChild(profileOf(server, user))) throw new Refusal('unlimited');
  const now = server.now();
  const state = readProgress(server, user.id);
  if (heartsNow(state, now, settings.heartRegenMin).hearts >= gameConfig.heartsMax) {
    throw new Refusal('heartsFull');
  }
  const hearts = Math.min(heartsPerAd(server), adHeartsLeft(server, user.id));
  if (hearts <= 0) throw new Refusal('adLimit');

  const token = newId(server, 'a');
  const seconds = settings.rewardedSeconds;
  // If an ad is closed before its end, nobody ever claims its ticket.
  db.run(
    'DELETE FROM adRewards WHERE userId = ? AND claimedAt IS NULL AND startedAt < ?',
    user.id,
    now - dayMs,
  );
  db.run(
    `INSERT INTO adRewards (token, userId, source, creative, startedAt, seconds, hearts)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
    token,
    user.id,
    body.source,
    body.creative ?? null,
    now,
    seconds,
    hearts,
  );
  return { token, seconds, hearts };
}

/** The page repeats a claim whose answer got lost: it pays once. */
export function claimReward(
  server: Server,
  { user, body }: Call<'user', { body: typeof claimBody }>,
) {
  server.tries.take({ adClaim: user.id });
  const ticket = server.db.get<Ticket>(
    'SELECT * FROM adRewards WHERE token = ? AND userId = ?',
    body.token,
    user.id,
  );
  if (!ticket) throw new Refusal('notFound');
  if (ticket.claimedAt !== null) return { hearts: ticket.hearts };
  const now = server.now();
  if (now < ticket.startedAt + ticket.seconds * 1000) throw new Refusal('tooEarly');
  // Several ads may have been started before the first one was claimed.
  const hearts = Math.min(ticket.hearts, adHeartsLeft(server, user.id));
  if (hearts <= 0) throw new Refusal('adLimit');
  server.db.change(() => {
    server.db.run(
      'UPDATE adRewards SET hearts = ?, claimedAt = ? WHERE token = ?',
      hearts,
      now,
      body.token,
    );
    giveEvent(server, user.id, { t: 'grant', hearts, reason: 'ad' });
  });
  return { hearts };
}
