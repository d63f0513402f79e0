import { ECDH } from 'node:crypto';
import { Type } from 'typebox';
import type { UiLocale } from '../../app/core/engine/account/profile';
import { dayMs } from '../../app/core/engine/days';
import { idleMs } from '../account/sessions';
import { hashOf } from '../data/secrets';
import type { Server } from '../data/server';
import { isOutsideAddress } from '../http/outside-agent';
import { Refusal } from '../http/refusal';
import type { Call } from '../route';
import { type PushTarget, sendPush } from './push';

/** After a stop of the server a reminder is up to an hour late, then it isn't sent at all. */
const latestMinutes = 60;
const sentAtOnce = 50;
const minuteMs = 60_000;

const messages: Record<UiLocale, string> = {
  ru: 'Пять минут для нового навыка — урок ждёт тебя!',
  uz: 'Yangi ko‘nikma uchun besh daqiqa — dars seni kutyapti!',
  en: 'Five minutes for a new skill: your lesson is waiting!',
};

const key = Type.String({ maxLength: 200 });
const endpoint = Type.String({ maxLength: 1000 });

export const subscribeBody = Type.Object({
  subscription: Type.Object({ endpoint, keys: Type.Object({ p256dh: key, auth: key }) }),
  on: Type.Boolean(),
  h: Type.Integer({ minimum: 0, maximum: 23 }),
  m: Type.Integer({ minimum: 0, maximum: 59 }),
  tz: Type.String({ maxLength: 60 }),
});
export const testBody = Type.Object({ endpoint });

/** Minutes since midnight in a time zone. */
function minuteIn(tz: string, at: number): number {
  const form = { timeZone: tz, hourCycle: 'h23', hour: '2-digit', minute: '2-digit' } as const;
  const [hour, minute] = new Intl.DateTimeFormat('en', form).format(at).split(':');
  return Number(hour) * 60 + Number(minute);
}

function requireTimeZone(tz: string) {
  try {
    minuteIn(tz, 0);
  } catch {
    throw new Refusal('badRequest');
  }
}

/** When the current minute began. */
const thisMinute = ({ now }: Server) => now() - (now() % minuteMs);

function isTarget({ endpoint, p256dh, auth }: PushTarget): boolean {
  if (!isOutsideAddress(endpoint) || Buffer.from(auth, 'base64url').length < 16) return false;
  try {
    ECDH.convertKey(Buffer.from(p256dh, 'base64url'), 'prime256v1');
    return true;
  } catch {
    return false;
  }
}

/**
 * Stores a device's subscription. It ends with the session that has sent it last. An hour that has
 * passed today means tomorrow.
 */
export function subscribe(server: Server, call: Call<'user', { body: typeof subscribeBody }>) {
  const { user, token, body } = call;
  const { subscription, on, h, m, tz } = body;
  const target = { endpoint: subscription.endpoint, ...subscription.keys };
  server.tries.take({ push: user.id });
  if (!isTarget(target)) throw new Refusal('badRequest');
  requireTimeZone(tz);
  // A browser has one subscription: with a new one the old one has ended.
  server.db.run(
    'DELETE FROM reminders WHERE session = ? AND endpoint <> ?',
    hashOf(token),
    target.endpoint,
  );
  server.db.run(
    `INSERT INTO reminders (endpoint, session, p256dh, auth, isOn, minute, tz, quietUntil)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?)
     ON CONFLICT (endpoint) DO UPDATE SET
       session = excluded.session, p256dh = excluded.p256dh, auth = excluded.auth,
       isOn = excluded.isOn, minute = excluded.minute, tz = excluded.tz,
       quietUntil = iif((isOn, minute, tz) = (excluded.isOn, excluded.minute, excluded.tz),
         quietUntil, max(quietUntil, excluded.quietUntil))`,
    target.endpoint,
    hashOf(token),
    target.p256dh,
    target.auth,
    Number(on),
    h * 60 + m,
    tz,
    thisMinute(server),
  );
}

export async function sendTest(server: Server, call: Call<'user', { body: typeof testBody }>) {
  const { user, body } = call;
  server.tries.take({ push: user.id });
  const target = server.db.get<PushTarget>(
    `SELECT reminders.* FROM reminders JOIN sessions ON tokenHash = session
     WHERE endpoint = ? AND userId = ?`,
    body.endpoint,
    user.id,
  );
  const status = target ? await send(server, target, user.locale) : 0;
  return { sent: status >= 200 && status < 300 ? 1 : 0 };
}

const isBusy = (status: number) => status === 429 || status >= 500;

async function send(server: Server, target: PushTarget, locale: UiLocale): Promise<number> {
  const status = await sendPush(server, target, messages[locale]);
  // The browser has given the subscription up.
  if (status === 404 || status === 410) {
    server.db.run('DELETE FROM reminders WHERE endpoint = ?', target.endpoint);
  }
  return status;
}

interface Due extends PushTarget {
  locale: UiLocale;
  /** No reminder comes for a time before this: when it was set, or the end of a day that had one. */
  quietUntil: number;
}

/** Finds what is due, and silences it for that day before it is sent: rather no reminder than two. */
function takeDue(server: Server): Due[] {
  const zones = server.db.all<{ tz: string }>('SELECT DISTINCT tz FROM reminders WHERE isOn');
  return zones.flatMap(({ tz }) => {
    const minute = minuteIn(tz, server.now());
    // After midnight, a late reminder may belong to the day before.
    return [...takeDueOn(server, tz, minute), ...takeDueOn(server, tz, minute + 24 * 60)];
  });
}

/** `minute` is the time of day now, counted from the beginning of the reminders' day. */
function takeDueOn(server: Server, tz: string, minute: number): Due[] {
  const { db, now } = server;
  return db.change(() => {
    const day = { tz, minute, midnight: thisMinute(server) - minute * minuteMs };
    const where = `tz = $tz AND isOn AND minute > $minute - ${latestMinutes} AND minute <= $minute
      AND quietUntil <= $midnight + minute * ${minuteMs}`;
    const due = db.all<Due>(
      `SELECT reminders.*, locale FROM reminders
       JOIN sessions ON tokenHash = session JOIN users ON users.id = userId
       WHERE ${where} AND NOT blocked AND seenAt > $idle`,
      { ...day, idle: now() - idleMs },
    );
    const sql = `UPDATE reminders SET quietUntil = $midnight + ${dayMs} WHERE ${where}`;
    if (due.length > 0) db.run(sql, day);
    return due;
  });
}

async function remind(server: Server, { quietUntil, locale, ...target }: Due) {
  if (!isBusy(await send(server, target, locale))) return;
  // The push service is busy: the reminder is sent again in a minute.
  const sql = 'UPDATE reminders SET quietUntil = ? WHERE endpoint = ?';
  server.db.run(sql, quietUntil, target.endpoint);
}

/** To be called every minute. */
export async function sendReminders(server: Server) {
  const due = takeDue(server);
  await server.db.onDisk();
  const sendNext = async () => {
    for (let next = due.pop(); next; next = due.pop()) {
      // An invalid subscription must not stop all other reminders.
      await remind(server, next).catch(console.error);
    }
  };
  await Promise.all(Array.from({ length: sentAtOnce }, sendNext));
}
