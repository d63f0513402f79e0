import { expect, test } from 'vitest';
import type { Profile } from '../core/engine/account/profile';
import type { Session } from '../core/store/app-state';
import { type GuardContext, guardTarget } from './guards';
import { rowFor, screenFor } from './routes';
import type { ScreenMatch } from './screen-row';

const learner = { role: 'student', course: 'python', needsBirthDate: false } as Profile;
const person = (changes: Partial<Profile>) => ({ ...learner, ...changes }) as Profile;
const teacher = person({ role: 'teacher', course: null });
const guest = person({ guest: true });

const session: Session = { token: null, mode: 'server', userId: 'u' };

const context: Omit<GuardContext, keyof ScreenMatch | 'path'> = {
  session,
  profile: learner,
  lessonsDone: 0,
  isLessonDone: () => false,
  takeAfterLogin: () => undefined,
  takeWantedCourse: () => undefined,
  rememberWantedCourse: () => {},
  rememberPlace: () => {},
  isFromBefore: false,
};

test.each<[who: string, changes: Partial<GuardContext>, paths: Record<string, string | undefined>]>(
  [
    [
      'a visitor',
      { session: null, profile: null },
      {
        '/': '/welcome',
        '/course/python': '/welcome',
        '/learn': '/welcome',
        '/welcome': undefined,
        '/try/python': undefined,
        '/auth/register': undefined,
        '/auth/regster': '/welcome',
      },
    ],
    [
      'a guest',
      { profile: guest },
      {
        '/': '/learn',
        '/profile': '/guest/save?r=locked',
        '/practice/review': '/guest/save?r=locked',
        '/lesson/python/5': undefined,
        '/course/python': undefined,
        '/auth/register': undefined,
      },
    ],
    [
      'a guest at the limit',
      { profile: guest, lessonsDone: 3, isLessonDone: (_, n) => n < 3 },
      {
        '/lesson/python/2': undefined,
        '/lesson/python/3': '/guest/save?r=limit',
        '/learn': undefined,
      },
    ],
    [
      'a learner',
      {},
      { '/': '/learn', '/welcome': '/learn', '/birthday': '/', '/lesson/python/0': undefined },
    ],
    [
      'a learner who goes back to before the sign-in',
      { isFromBefore: true },
      { '/auth/login': '/', '/auth/register': '/', '/courses': undefined },
    ],
    [
      'a learner whose place somebody else takes',
      {},
      { '/auth/login': undefined, '/auth/forgot': undefined },
    ],
    [
      'a learner who opened a course before signing in',
      { takeWantedCourse: () => 'web' },
      { '/': '/course/web', '/learn': undefined },
    ],
    [
      'somebody who wanted to become an author',
      { takeAfterLogin: () => '/become-author', profile: person({ course: null }) },
      { '/welcome': '/become-author', '/learn': '/onboarding' },
    ],
    [
      'an author without a course',
      { profile: person({ course: null, author: 'approved' }) },
      { '/': '/studio', '/profile': undefined, '/settings': undefined, '/learn': '/onboarding' },
    ],
    [
      'somebody who was refused as an author, and now wants to learn',
      { profile: person({ course: null, author: 'rejected' }) },
      { '/': '/onboarding' },
    ],
    [
      'a learner without a birth date and without a course',
      { profile: person({ needsBirthDate: true, course: null }) },
      { '/learn': '/birthday', '/': '/birthday', '/birthday': undefined },
    ],
    [
      'a learner without a course',
      { profile: person({ course: null }) },
      {
        '/learn': '/onboarding',
        '/market': '/onboarding',
        '/x/x-abcdef': undefined,
        '/studio/x-abcdef': undefined,
        '/onboarding': undefined,
      },
    ],
    [
      'a teacher',
      { profile: teacher },
      {
        '/': '/teacher',
        '/lesson/python/0': '/teacher',
        '/lesson/security/0': undefined,
        '/lesson/x-abcdefgh/0': undefined,
        '/market': '/teacher/studio',
        '/learn': undefined,
      },
    ],
    ['an owner', { profile: person({ role: 'owner' }) }, { '/': '/teacher/school' }],
    [
      'an admin without a course',
      { profile: person({ role: 'admin', course: null, needsBirthDate: true }) },
      { '/': '/admin', '/learn': undefined },
    ],
  ],
)('%s', (_, changes, paths) => {
  for (const [path, target] of Object.entries(paths)) {
    const match = rowFor(path);
    expect([path, guardTarget({ ...context, ...changes, ...match, path })]).toEqual([path, target]);
  }
});

test('a link’s place is remembered for the time after the sign-in, but not where the app starts', () => {
  const remembers = (path: string, changes: Partial<GuardContext>) => {
    let isRemembered = false;
    const rememberPlace = () => {
      isRemembered = true;
    };
    guardTarget({ ...context, ...changes, ...rowFor(path), path, rememberPlace });
    return isRemembered;
  };
  const visitor = { session: null, profile: null };
  const paths = ['/x/x-abcdefgh', '/teacher/class/5', '/learn', '/', '/no/such/screen'];
  expect(paths.map((path) => remembers(path, visitor))).toEqual([true, true, false, false, false]);
  expect(remembers('/x/x-abcdefgh', { profile: guest })).toBe(true);
});

test('what stands at an address depends on who opens it', () => {
  const shown = (path: string, profile: Profile) =>
    screenFor(rowFor(path).row, { session, profile });
  const child = person({ ageGroup: 'kids' });
  const path = rowFor('/learn').row;

  expect(shown('/profile', child)).toBe(rowFor('/profile').row);
  expect(shown('/no/such/screen', child)).toBe(path);
  expect(shown('/market', child)).not.toBe(path);
  expect(shown('/market', child)).toBe(shown('/x/x-abcdefgh', child));
  expect(shown('/market', person({ ageGroup: 'kids', role: 'admin' }))).toBe(rowFor('/market').row);

  const gate = shown('/teacher/class/1', learner);
  expect(gate).not.toBe(path);
  expect(shown('/admin/users', teacher)).toBe(gate);
  expect(shown('/teacher', teacher)).not.toBe(gate);
  expect(shown('/teacher', person({ role: 'admin' }))).not.toBe(gate);
  expect(shown('/teacher/studio/a/b', teacher)).toBe(rowFor('/teacher/studio').row);
  const offline: Session = { token: null, mode: 'local', userId: 'u' };
  expect(screenFor(rowFor('/teacher').row, { session: offline, profile: teacher })).toBe(gate);
});
