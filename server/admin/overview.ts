import type { AgeGroup } from '../../app/content/dsl';
import type { UiLocale } from '../../app/core/engine/account/profile';
import type { AdminStats, DayCount, RetentionWeek } from '../../app/core/engine/admin-panel';
import { addDays, type DayKey, platformOffsetMs, weekStart } from '../../app/core/engine/days';
import { platformDay, platformMidnight } from '../data/clock';
import { withTitles } from '../data/course-titles';
import { ageGroupSql } from '../data/search-people';
import type { Server } from '../data/server';
import { afterOthers } from '../http/after-others';

// Figures of the whole platform. They are counted from tables that are kept for this, one after the
// other: reading everybody's progress, or counting all at once, would hold up all other requests.

const seriesDays = 30;
const cohortWeeks = 8;

/** The periods that figures are counted over. */
interface Periods {
  today: DayKey;
  /** The last 30 days, oldest first. */
  days: DayKey[];
  /** When these days, today and this month began. */
  since: number;
  midnight: number;
  month: number;
}

/** SQL for the date in Tashkent of a column that holds a time. */
const dayOf = (column: string) => `date((${column} + ${platformOffsetMs}) / 1000, 'unixepoch')`;

/** SQL for people who have signed up by themselves: pupils get a login from their teacher. */
const selfSignedUp = "role = 'student' AND login IS NULL";

export async function showOverview(server: Server): Promise<AdminStats> {
  const today = platformDay(server.now());
  const days = Array.from({ length: seriesDays }, (_, i) => addDays(today, i + 1 - seriesDays));
  const periods: Periods = {
    today,
    days,
    since: platformMidnight(days[0]!),
    midnight: platformMidnight(today),
    month: platformMidnight(`${today.slice(0, 7)}-01`),
  };
  const lessons = await afterOthers(() => lessonDays(server, periods));
  return {
    ...(await afterOthers(() => people(server, periods))),
    lessonsToday: lessons.at(-1)!.n,
    audience: await audience(server),
    ...(await afterOthers(() => revenue(server, periods))),
    ...(await afterOthers(() => growth(server, periods))),
    ...(await afterOthers(() => exams(server, periods))),
    registrations: await afterOthers(() => registrations(server, periods)),
    funnel30: await afterOthers(() => funnel(server, periods)),
    retention: await retention(server, today),
    lessons,
    courses: await afterOthers(() => courseLearners(server)),
  };
}

function people({ db }: Server, { today, midnight }: Periods) {
  return db.get<Pick<AdminStats, 'totalUsers' | 'newToday' | 'dau' | 'wau'>>(
    `SELECT count(*) AS totalUsers, count(iif(createdAt >= $midnight, 1, NULL)) AS newToday,
       count(iif(activeAt >= $midnight, 1, NULL)) AS dau,
       count(iif(activeAt >= $week, 1, NULL)) AS wau
     FROM users`,
    { midnight, week: platformMidnight(addDays(today, -6)) },
  )!;
}

async function audience({ db, now }: Server): Promise<AdminStats['audience']> {
  const groups: Record<AgeGroup | 'none', number> = { kids: 0, teens: 0, adults: 0, none: 0 };
  const ages = await afterOthers(() =>
    db.all<{ age: AgeGroup | 'none'; n: number }>(
      `SELECT ${ageGroupSql(now())} AS age, count(*) AS n FROM users GROUP BY age`,
    ),
  );
  for (const { age, n } of ages) groups[age] = n;
  const locales = await afterOthers(() =>
    db.all<{ locale: UiLocale; n: number }>(
      `SELECT locale, count(*) AS n FROM users WHERE localeKnown
       GROUP BY locale ORDER BY n DESC`,
    ),
  );
  return {
    groups,
    locales: Object.fromEntries(locales.map(({ locale, n }) => [locale, n])),
    ...(await afterOthers(() =>
      db.get<{ deleted: number; withoutBirthDate: number }>(
        `SELECT (SELECT count(*) FROM deletedAccounts) AS deleted, count(*) AS withoutBirthDate
         FROM users
         WHERE role = 'student' AND birthDate IS NULL AND classId IS NULL AND schoolId IS NULL`,
      ),
    ))!,
  };
}

function revenue({ db }: Server, { days, since, month }: Periods) {
  const kinds = db.all<{ kind: 'studio' | 'coins'; sum: number; count: number }>(
    `SELECT substr(product, 1, instr(product, ':') - 1) AS kind, sum(payments.amount) AS sum,
       count(*) AS count
     FROM payments JOIN orders ON orders.id = orderId
     WHERE state = 'paid' AND paidAt >= ? GROUP BY kind`,
    month,
  );
  const paid = db.all<DayCount>(
    `SELECT ${dayOf('paidAt')} AS day, sum(amount) AS n
     FROM payments WHERE state = 'paid' AND paidAt >= ? GROUP BY day`,
    since,
  );
  return {
    revenueMonth: kinds.reduce((total, { sum }) => total + sum, 0),
    revenueByKind: Object.fromEntries(kinds.map(({ kind, ...figures }) => [kind, figures])),
    revenue30: series(days, paid),
  };
}

function growth({ db }: Server, { days, since, month }: Periods) {
  return {
    ...db.get<{ leadsNew: number; leadsMonth: number }>(
      `SELECT count(iif(status = 'new', 1, NULL)) AS leadsNew,
         count(iif(createdAt >= ?, 1, NULL)) AS leadsMonth
       FROM leads`,
      month,
    )!,
    ads30: db.get<AdminStats['ads30']>(
      `SELECT coalesce(sum(impressions), 0) AS impressions, coalesce(sum(clicks), 0) AS clicks
       FROM sponsorDays WHERE day >= ?`,
      days[0],
    ),
    rewarded30: db.get<AdminStats['rewarded30']>(
      `SELECT count(*) AS views, count(DISTINCT userId) AS users
       FROM adRewards WHERE claimedAt >= ?`,
      since,
    ),
  };
}

function exams({ db }: Server, { since, month }: Periods) {
  return {
    certificates: db.get<AdminStats['certificates']>(
      `SELECT count(iif(issuedAt >= ?, 1, NULL)) AS month, count(*) AS total
       FROM certificates WHERE NOT revoked`,
      month,
    ),
    exams30: db.get<AdminStats['exams30']>(
      'SELECT count(*) AS taken, coalesce(sum(passed), 0) AS passed FROM exams WHERE gradedAt >= ?',
      since,
    ),
  };
}

function registrations({ db }: Server, { days, since }: Periods): DayCount[] {
  const sql = `SELECT ${dayOf('createdAt')} AS day, count(*) AS n
    FROM users WHERE createdAt >= ? GROUP BY day`;
  return series(days, db.all(sql, since));
}

function lessonDays({ db }: Server, { days }: Periods): DayCount[] {
  const sql = 'SELECT day, sum(lessons) AS n FROM studyDays WHERE day >= ? GROUP BY day';
  return series(days, db.all(sql, days[0]));
}

/** A count for each day, also for those without any. */
function series(days: DayKey[], counted: DayCount[]): DayCount[] {
  const counts = new Map(counted.map(({ day, n }) => [day, n]));
  return days.map((day) => ({ day, n: counts.get(day) ?? 0 }));
}

function funnel({ db }: Server, { since }: Periods): AdminStats['funnel30'] {
  return db.get(
    `SELECT count(*) AS registered,
       count(iif(EXISTS (
         SELECT 1 FROM studyDays WHERE userId = users.id AND lessons > 0
       ), 1, NULL)) AS lesson,
       count(iif((
         SELECT count(DISTINCT day) FROM studyDays WHERE userId = users.id
       ) >= 2, 1, NULL)) AS twoDays,
       count(iif(EXISTS (
         SELECT 1 FROM orders JOIN payments ON payments.orderId = orders.id
         WHERE orders.userId = users.id AND state = 'paid'
       ), 1, NULL)) AS paid
     FROM users WHERE ${selfSignedUp} AND createdAt >= ?`,
    since,
  );
}

/** SQL that counts who finished a lesson between these days; day 0 is the day of the sign-up. */
const cameBack = (from: number, to: number) => `count(iif(EXISTS (
  SELECT 1 FROM studyDays WHERE userId = id AND lessons > 0
    AND day BETWEEN date(joined, '+${from} days') AND date(joined, '+${to} days')
), 1, NULL))`;

async function retention({ db }: Server, today: DayKey): Promise<RetentionWeek[]> {
  const weeks: RetentionWeek[] = [];
  for (let ago = cohortWeeks - 1; ago >= 0; ago--) {
    const week = addDays(weekStart(today), -7 * ago);
    const { d7, d30, ...row } = await afterOthers(
      () =>
        db.get<Omit<RetentionWeek, 'week'>>(
          `WITH people AS (
             SELECT id, ${dayOf('createdAt')} AS joined FROM users
             WHERE ${selfSignedUp} AND createdAt >= ? AND createdAt < ?
           )
           SELECT count(*) AS n, ${cameBack(0, 0)} AS started, ${cameBack(1, 1)} AS d1,
             ${cameBack(0, 6)} AS w1, ${cameBack(7, 13)} AS d7, ${cameBack(30, 36)} AS d30
           FROM people`,
          platformMidnight(week),
          platformMidnight(addDays(week, 7)),
        )!,
    );
    // Null until everybody has got that far, also those who signed up on the week's last day.
    const ifReached = (day: number, n: number | null) =>
      addDays(week, 6 + day) <= today ? n : null;
    if (row.n > 0) weeks.push({ week, ...row, d7: ifReached(7, d7), d30: ifReached(30, d30) });
  }
  return weeks;
}

function courseLearners(server: Server): AdminStats['courses'] {
  const rows = server.db.all<{ id: string; learners: number }>(
    `SELECT course AS id, count(*) AS learners FROM courseLearners
     GROUP BY course ORDER BY learners DESC, course`,
  );
  return withTitles(server, rows);
}
