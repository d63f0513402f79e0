import { firstName } from '../../app/core/engine/account/names';
import type { UiLocale } from '../../app/core/engine/account/profile';
import { dayToUtc, weekStart } from '../../app/core/engine/days';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { weekXp } from '../../app/core/engine/progress/quests';
import { currentStreak } from '../../app/core/engine/progress/streak';
import { platformDay, platformOffsetMs } from '../data/clock';
import { newToken } from '../data/secrets';
import type { Server } from '../data/server';
import { changeUser, findUser, type User } from '../data/users';
import type { Answer } from '../http/answer';
import { webPage } from '../http/web-page';
import { readProgress } from '../progress/stored-progress';
import type { Call } from '../route';

const texts: Record<UiLocale, Record<'streak' | 'week' | 'lessons' | 'gone', string>> = {
  ru: {
    streak: 'Дней подряд',
    week: 'На этой неделе',
    lessons: 'Уроков',
    gone: 'Эта ссылка больше не действует',
  },
  uz: {
    streak: 'Ketma-ket kunlar',
    week: 'Shu haftada',
    lessons: 'Darslar',
    gone: 'Bu havola endi ishlamaydi',
  },
  en: {
    streak: 'Days in a row',
    week: 'This week',
    lessons: 'Lessons',
    gone: 'This link no longer works',
  },
};

const onlyByLink = { 'X-Robots-Tag': 'noindex', 'Referrer-Policy': 'no-referrer' };

function linkOf(server: Server, { parentToken }: User, origin: string) {
  const site = server.settings.site || origin;
  return { url: parentToken && `${site.replace(/\/$/, '')}/parent/${parentToken}` };
}

export function readParentLink(server: Server, { user, origin }: Call<'student'>) {
  return linkOf(server, user, origin);
}

/** A new link ends the old one. */
export function makeParentLink(server: Server, { user, origin }: Call<'student'>) {
  return linkOf(server, changeUser(server, user, { parentToken: newToken(server) }), origin);
}

export function endParentLink(server: Server, { user, origin }: Call<'student'>) {
  return linkOf(server, changeUser(server, user, { parentToken: null }), origin);
}

/** For whoever has the link: how the child is doing, and nothing that could be changed. */
export function showParentPage(server: Server, { params }: Call<'anyone'>): Answer {
  const user = findUser(server, 'parentToken', params.token ?? '');
  if (!user) return webPage('ru', texts.ru.gone, '', { status: 404 });
  const t = texts[user.locale];
  const state = readProgress(server, user.id);
  const today = platformDay(server.now());
  const week = weekStart(today);
  const facts = [
    [t.streak, currentStreak(state, today)],
    ['XP', weekXp(state, week)],
    [t.lessons, lessonsSince(state, dayToUtc(week) - platformOffsetMs)],
  ];
  const [streak, ...thisWeek] = facts.map(
    ([label, value]) => `<div><dt>${label}</dt><dd>${value}</dd></div>`,
  );
  return webPage(
    user.locale,
    firstName(user.name),
    `<dl>${streak}</dl><h2>${t.week}</h2><dl>${thisWeek.join('')}</dl>`,
    { headers: onlyByLink },
  );
}

function lessonsSince(state: GameState, start: number): number {
  const lessons = Object.values(state.courses).flatMap(({ done }) => Object.values(done));
  return lessons.filter(({ at }) => at >= start).length;
}
