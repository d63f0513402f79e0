import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import type { Profile } from './engine/account/profile';
import { addDays, dayKey } from './engine/days';
import { gameConfig } from './engine/progress/game-config';
import type { LessonEvent } from './engine/progress/game-state';
import { heartsNow } from './engine/progress/hearts';
import { noProgress, type Session } from './store/app-state';
import { createBrowser } from './store/test-page';

const lesson: LessonEvent = {
  t: 'lesson',
  kind: 'lesson',
  course: 'python',
  lesson: 'python/0',
  correct: 5,
  total: 5,
  mistakes: 0,
  combo: 5,
  sec: 60,
  xp: 17,
  coins: 8,
};

let browser: ReturnType<typeof createBrowser>;
beforeEach(() => {
  browser = createBrowser();
});
afterEach(() => {
  vi.useRealTimers();
});

async function openAsGuest() {
  const page = await browser.open();
  page.get().boot();
  page.get().startGuest('python', 'teens');
  return page;
}

test('nobody signed in has all hearts', () => {
  expect(noProgress.hearts).toBe(gameConfig.heartsMax);
});

describe('a guest', () => {
  test('finds progress, course and settings again after a reload', async () => {
    const page = await openAsGuest();
    expect(page.get().dispatch(lesson)).toMatchObject({ t: 'lesson', day: dayKey(Date.now()) });
    page.get().setSettings({ theme: 'dark', reminder: { on: true } });

    const again = await browser.open();
    again.get().boot();
    const { booted, game, profile, settings, session } = again.get();
    expect({ booted, xp: game.xp, course: profile?.course, group: profile?.ageGroup }).toEqual({
      booted: true,
      xp: 17,
      course: 'python',
      group: 'teens',
    });
    expect(settings).toMatchObject({ theme: 'dark', reminder: { on: true, h: 19, m: 0 } });
    expect(session?.mode).toBe('local');
  });

  test('who picks another course keeps the progress and the earlier courses', async () => {
    const page = await openAsGuest();
    page.get().dispatch(lesson);
    page.get().startGuest('web');
    page.get().startGuest('python');
    expect(page.get().profile).toMatchObject({ courses: ['python', 'web'], ageGroup: 'teens' });
    expect(page.get().game.xp).toBe(17);
  });

  test('gets missed days frozen on the next visit', async () => {
    const page = await openAsGuest();
    const today = dayKey(Date.now());
    const threeDaysAgo = Date.now() - 3 * 86_400_000;
    page.get().dispatch({ ...lesson, coins: 500 }, threeDaysAgo);
    for (const _ of ['first', 'second']) {
      page.get().dispatch({ t: 'purchase', item: 'freeze', cost: 120 }, threeDaysAgo);
    }
    const again = await browser.open();
    again.get().boot();
    expect(again.get().game.frozen).toEqual([addDays(today, -2), addDays(today, -1)]);
  });

  test('gets the day frozen that ends without a lesson while the page is open', async () => {
    vi.useFakeTimers();
    const page = await openAsGuest();
    const yesterday = Date.now() - 86_400_000;
    page.get().dispatch({ ...lesson, coins: 500 }, yesterday);
    page.get().dispatch({ t: 'purchase', item: 'freeze', cost: 120 }, yesterday);
    const today = dayKey(Date.now());
    expect(page.get().game.frozen).toEqual([]);
    vi.advanceTimersByTime(86_400_000);
    expect(page.get().game.frozen).toEqual([today]);
  });
});

describe('once a clock is right again that was a month ahead, hearts come back and quests go on', () => {
  const mistake = { t: 'hearts', delta: -1, reason: 'mistake' } as const;
  const hourMs = 3_600_000;

  async function afterAMonthAhead(session: Session) {
    const page = await browser.open();
    page.get().startSession(session, { id: session.userId } as Profile, null);
    const ahead = Date.now() + 30 * 24 * hourMs;
    for (let i = 0; i < 3; i++) page.get().dispatch(mistake, ahead);
    page.get().dispatch({ ...lesson, wrong: ['python/0/1'] }, ahead);
    page.get().dispatch({ t: 'purchase', item: 'boost', cost: 0 }, ahead);
    const again = await browser.open();
    again.get().boot();
    return { page: again, ahead };
  }

  test.each([
    ['a guest', 'guest'],
    ['a device account', 'L1'],
  ])('for %s, from the first start on', async (_, userId) => {
    const { page, ahead } = await afterAMonthAhead({ token: null, mode: 'local', userId });
    const startedAt = page.get().game.heartsAt;
    expect(heartsNow(page.get().game, Date.now() + 2 * hourMs).hearts).toBe(3);
    page.get().dispatch(lesson);
    const today = dayKey(Date.now());
    expect(page.get().game).toMatchObject({
      today: { day: today, lessons: 1 },
      days: { [today]: 17, [dayKey(ahead)]: 17 },
      mistakes: [{ due: startedAt }],
    });
    expect(page.get().game.boostUntil).toBeLessThan(Date.now() + hourMs);
    const later = await browser.open();
    later.get().boot();
    expect(later.get().game).toMatchObject({ heartsAt: startedAt, today: { lessons: 1 } });
  });

  test('for an account that hasn’t reached its server since', async () => {
    const { page } = await afterAMonthAhead({ token: 't', mode: 'server', userId: 'u1' });
    expect(heartsNow(page.get().game, Date.now() + 2 * hourMs).hearts).toBe(3);
    page.get().dispatch(lesson);
    expect(page.get().game.today).toMatchObject({ day: dayKey(Date.now()), lessons: 2 });
  });
});

test('a refused event leaves no trace', async () => {
  const page = await openAsGuest();
  const before = page.get();
  expect(page.get().dispatch({ t: 'purchase', item: 'refill', cost: 110 })).toBeNull();
  expect(page.get()).toBe(before);
  await page.get().logout();
  expect(page.get().dispatch(lesson)).toBeNull();
});

test('signing out keeps what belongs to the person and drops what others must not see', async () => {
  const page = await openAsGuest();
  page.get().dispatch(lesson);
  browser.storage.set('ovx.recent', '[{"go":"/teacher/student/1","title":"Aziza"}]');
  const { useAppStore } = await import('./store');
  const course = { id: 'x-abc123', units: [] };
  useAppStore.setState({ courses: { 'ru/x-abc123': course, 'ru/git': { id: 'git', units: [] } } });
  await page.get().logout();
  expect(Object.keys(page.get().courses)).toEqual(['ru/git']);
  expect(page.get()).toMatchObject({ session: null, profile: null, game: { xp: 0 } });
  expect([...browser.storage.keys()]).not.toContain('ovx.recent');
  expect(browser.stored('ovx.u.guest.base')).toMatchObject({ xp: 17 });
});

test('whoever signs in after somebody who hasn’t signed out finds nothing that the server has', async () => {
  const page = await openAsGuest();
  const { profile, startSession } = page.get();
  const signIn = (userId: string) =>
    startSession({ token: 't', mode: 'server', userId }, { ...profile!, id: userId }, null);
  signIn('anna');
  browser.storage.set('ovx.recent', '[{"go":"/teacher/student/1","title":"Aziza"}]');
  browser.storage.set('ovx.u.anna.certificates', '[{"name":"Anna"}]');
  signIn('bek');
  page.get().dispatch(lesson);
  signIn('vera');
  const left = [...browser.storage.keys()].filter((key) => /anna|bek|recent/.test(key));
  expect(left.map((key) => key.split('.')[2] + key.split('.')[3]!.slice(0, 5)).sort()).toEqual([
    ...['annasetti', 'bekbase', 'bekevent', 'beklastS', 'bekprofi', 'beksetti'],
  ]);
});

test('two windows of one learner don’t overwrite each other', async () => {
  const first = await openAsGuest();
  const second = await import('./store').then(async () => {
    vi.resetModules();
    const { useAppStore } = await import('./store');
    await (await import('./store/rules')).loadRules();
    useAppStore.getState().boot();
    return useAppStore.getState;
  });
  first.get().dispatch(lesson);
  first.fire('storage', { key: 'ovx.u.guest.base' });
  second().dispatch({ ...lesson, lesson: 'python/1' });
  expect(browser.stored('ovx.u.guest.base')).toMatchObject({ xp: 34 });
});

test('a page follows the settings of another window, but not each letter that is typed there', async () => {
  const page = await openAsGuest();
  browser.storage.set('ovx.u.guest.settings', '{"sound":false}');
  page.fire('storage', { key: 'ovx.u.guest.draft.x-abc123' });
  expect(page.get().settings.sound).toBe(true);
  page.fire('storage', { key: 'ovx.u.guest.settings' });
  expect(page.get().settings.sound).toBe(false);
});

test('at most three toasts stay, each for its own time, and none twice', async () => {
  vi.useFakeTimers();
  const page = await browser.open();
  const texts = () => page.get().toasts.map(({ text }) => text);
  page.get().toast('a');
  page.get().toast('b', 'info', { label: 'Undo', run: () => {} });
  page.get().toast('c');
  vi.advanceTimersByTime(1000);
  page.get().toast('d');
  page.get().toast('d');
  expect(texts()).toEqual(['b', 'c', 'd']);
  vi.advanceTimersByTime(2500);
  expect(texts()).toEqual(['b', 'd']);
  vi.advanceTimersByTime(2500);
  expect(texts()).toEqual([]);
});

test('a language shows once all its texts are there, and the last choice wins', async () => {
  const page = await browser.open();
  const { loadTextGroups, translate } = await import('./text-lookup');
  await loadTextGroups('ru', 'start');
  const switched = Promise.all([page.get().setLocale('en'), page.get().setLocale('uz')]);
  expect(page.get().locale).toBe('ru');
  await switched;
  expect(page.get().locale).toBe('uz');
  expect(page.root.lang).toBe('uz');
  expect(translate('uz', 'auth.signIn')).not.toBe(translate('ru', 'auth.signIn'));
  expect((await browser.open()).get().locale).toBe('uz');
});

test('a language that the server hasn’t heard of yet is shown again at the next sign-in', async () => {
  const page = await browser.open({ api: '' });
  const { startSession, setLocale, logout } = page.get();
  const profile = { id: 'u1', locale: 'ru' } as Profile;
  startSession({ token: 't', mode: 'server', userId: 'u1' }, profile, null);
  await setLocale('uz');
  await logout();
  await setLocale('en');
  startSession({ token: 't', mode: 'server', userId: 'u1' }, profile, null);
  await page.until(({ locale }) => locale !== 'en');
  expect(page.get().locale).toBe('uz');
});

test('a language that takes a new page to load is also the person’s', async () => {
  vi.doMock('./failed-parts', () => ({ isLostPart: () => true, reloadIfOnline: async () => {} }));
  vi.doMock('../i18n/uz-start', () => Promise.reject(new Error('lost')));
  onTestFinished(() => {
    vi.doUnmock('./failed-parts');
    vi.doUnmock('../i18n/uz-start');
  });
  const page = await browser.open({ api: '' });
  const { loadTextGroups } = await import('./text-lookup');
  await loadTextGroups('ru', 'start');
  const profile = { id: 'u1', locale: 'ru' } as Profile;
  page.get().startSession({ token: 't', mode: 'server', userId: 'u1' }, profile, null);
  await page.get().setLocale('uz');
  expect(page.get().profile?.locale).toBe('ru');
  await page.get().setLocale('uz');
  expect(browser.stored('ovx.u.u1.profileChanges')).toEqual({ locale: 'uz' });
});

test('a first visit whose request for the server’s settings got lost has them a minute later', async () => {
  vi.useFakeTimers();
  const answer = vi.fn(async () => new Response('{"otp":true}'));
  vi.stubGlobal('fetch', answer.mockRejectedValueOnce(new TypeError('lost')));
  const page = await browser.open({ api: '' });
  page.get().boot();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(page.get().serverConfig).toEqual({ otp: true });
});
