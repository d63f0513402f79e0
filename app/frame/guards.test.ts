import { expect, test, vi } from 'vitest';
import type { Profile } from '../core/engine/account/profile';
import { type GuardContext, guardTarget } from './guards';

vi.stubGlobal('location', { hash: '' });

const learner = { role: 'student', course: 'python', needsBirthDate: false } as Profile;
const person = (changes: Partial<Profile>) => ({ ...learner, ...changes }) as Profile;
const teacher = person({ role: 'teacher', course: null });
const guest = person({ guest: true });

const context: GuardContext = {
  path: '/',
  signedIn: true,
  profile: learner,
  lessonsDone: 0,
  isLessonDone: () => false,
  takeAfterLogin: () => undefined,
  takeWantedCourse: () => undefined,
  rememberWantedCourse: () => {},
};

test.each<[who: string, changes: Partial<GuardContext>, paths: Record<string, string | undefined>]>(
  [
    [
      'a visitor',
      { signedIn: false, profile: null },
      {
        '/': '/welcome',
        '/course/python': '/welcome',
        '/learn': '/welcome',
        '/welcome': undefined,
        '/try/python': undefined,
        '/auth/register': undefined,
        '/install': undefined,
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
      'a learner who opened a course before signing in',
      { takeWantedCourse: () => 'web' },
      { '/': '/course/web', '/learn': undefined },
    ],
    [
      'somebody who wanted to become an author',
      { takeAfterLogin: () => '/become-author', profile: teacher },
      { '/welcome': '/become-author' },
    ],
    [
      'a learner without a birth date and without a course',
      { profile: person({ needsBirthDate: true, course: null }) },
      { '/learn': '/birthday', '/': '/birthday', '/birthday': undefined },
    ],
    [
      'a learner without a course',
      { profile: person({ course: null }) },
      { '/learn': '/onboarding', '/studio/x-abcdef': undefined, '/onboarding': undefined },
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
    expect([path, guardTarget({ ...context, ...changes, path })]).toEqual([path, target]);
  }
});
