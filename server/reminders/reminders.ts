import { ECDH } from 'node:crypto';
import { Type } from 'typebox';
import type { UiLocale } from '../../app/core/engine/account/profile';
import { addDays, type DayKey } from '../../app/core/engine/days';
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
/** Behind the day in `doneOn`: the next one is left out too, as its hour had passed when it was set. */
const andNext = '+';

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

interface Clock {
  day: DayKey;
  /** Since midnight. */
  minute: number;
}

/** Date and time of day in a time zone. */
function clockIn(tz: string, at: number): Clock {
  const parts = new Intl.DateTimeFormat('en', {
    timeZone: tz,
    hourCycle: 'h23',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  }).formatToParts(at);
  const part = (type: string) => parts.find((found) => found.type === type)!.value;
  return {
    day: `${part('year')}-${part('month')}-${part('day')}`,
    minute: Number(part('hour')) * 60 + Number(part('minute')),
  };
}

function readTimeZone(tz: string, now: number): Clock {
  try {
    return clockIn(tz, now);
  } catch {
    throw new Refusal('badRequest');
  }
}

function isTarget({ endpoint, p256dh, auth }: PushTarget): boolean {
  if (!isOutsideAddress(endpoint) || Buffer.from(auth, 'base64url').length < 16) return false;
  try {
    ECDH.convertKey(Buffer.from(p256dh, 'base64url'), 'prime256v1');
    return true;
  } catch {
    return false;
  }
}

/** Stores a device's subscription. It ends with the session that has sent it last. */
export function subscribe(server: Server, call: Call<'user', { body: typeof subscribeBody }>) {
  const { user, token, body } = call;
  const { subscription, on, h, m, tz } = body;
  const target = { endpoint: subscription.endpoint, ...subscription.keys };
  server.tries.take({ push: user.id });
  if (!isTarget(target)) throw new Refusal('badRequest');
  const clock = readTimeZone(tz, server.now());
  const minute = h * 60 + m;
  // An hour that has passed today means tomorrow.
  const doneOn = addDays(clock.day, -1) + (minute < clock.minute ? andNext : '');
  // A browser has one subscription: with a new one the old one has ended.
  server.db.run(
    'DELETE FROM reminders WHERE session = ? AND endpoint <> ?',
    hashOf(token),
    target.endpoint,
  );
  server.db.run(
    `INSERT INTO reminders (endpoint, session, p256dh, auth, isOn, minute, tz, doneOn)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?)
     ON CONFLICT (endpoint) DO UPDATE SET
       session = excluded.session, p256dh = excluded.p256dh, auth = excluded.auth,
       isOn = excluded.isOn, minute = excluded.minute, tz = excluded.tz,
       doneOn = CASE
         WHEN (isOn, minute, tz) = (excluded.isOn, excluded.minute, excluded.tz) THEN doneOn
         ELSE max(rtrim(doneOn, '${andNext}'), excluded.doneOn)
       END`,
    target.endpoint,
    hashOf(token),
    target.p256dh,
    target.auth,
    Number(on),
    minute,
    tz,
    doneOn,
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

type Due = PushTarget & { locale: UiLocale; day: DayKey };

/** Finds what is due, and marks it as done before it is sent: rather no reminder than two. */
function takeDue(server: Server): Due[] {
  const zones = server.db.all<{ tz: string }>('SELECT DISTINCT tz FROM reminders WHERE isOn');
  return zones.flatMap(({ tz }) => {
    const { day, minute } = clockIn(tz, server.now());
    // After midnight, a late reminder may belong to the day before.
    return [
      ...takeDueOn(server, tz, day, minute),
      ...takeDueOn(server, tz, addDays(day, -1), minute + 24 * 60),
    ];
  });
}

function takeDueOn({ db, now }: Server, tz: string, day: DayKey, minute: number): Due[] {
  return db.change(() => {
    const range = [tz, minute - latestMinutes, minute, addDays(day, -1) + andNext];
    const where = 'tz = ? AND isOn AND minute > ? AND minute <= ? AND doneOn < ?';
    const due = db.all<Due>(
      `SELECT reminders.*, locale, ? AS day FROM reminders
       JOIN sessions ON tokenHash = session JOIN users ON users.id = userId
       WHERE ${where} AND NOT blocked AND seenAt > ?`,
      day,
      ...range,
      now() - idleMs,
    );
    if (due.length > 0) db.run(`UPDATE reminders SET doneOn = ? WHERE ${where}`, day, ...range);
    return due;
  });
}

async function remind(server: Server, { day, locale, ...target }: Due) {
  if (!isBusy(await send(server, target, locale))) return;
  // The push service is busy: the reminder is sent again in a minute.
  server.db.run(
    'UPDATE reminders SET doneOn = ? WHERE endpoint = ? AND doneOn = ?',
    addDays(day, -1),
    target.endpoint,
    day,
  );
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
