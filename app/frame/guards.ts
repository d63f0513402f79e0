import { guestLessonLimit } from '../account/welcome/guest-limit';
import { isGuest, isStaffRole, type Profile, staffHomePath } from '../core/engine/account/profile';
import { roleMayOpenCourse } from '../core/engine/learn/access';
import { matchRoute } from '../ui/router';
import type { Person, ScreenMatch } from './screen-row';

export interface GuardContext extends Person, ScreenMatch {
  path: string;
  /** Whether the user went back in the history to a screen from before they signed in. */
  isFromBefore: boolean;
  /** Over all courses. */
  lessonsDone: number;
  isLessonDone: (course: string, n: number) => boolean;
  /** Where the user wanted to go before the sign-in. Reading this removes it. */
  takeAfterLogin: () => string | undefined;
  takeWantedCourse: () => string | undefined;
  /** Both remember until after the sign-in what a link was meant to open. */
  rememberWantedCourse: (id: string) => void;
  rememberPlace: () => void;
}

function overGuestLimit({ params, lessonsDone, isLessonDone }: GuardContext): boolean {
  const { course, n } = params;
  return (
    course !== undefined &&
    n !== undefined &&
    lessonsDone >= guestLessonLimit &&
    !isLessonDone(course, Number(n))
  );
}

/** Where the app starts for somebody who is signed in. */
export function homePath(profile: Profile | null): string {
  if (profile?.role === 'admin') return '/admin';
  return profile && isStaffRole(profile.role) ? staffHomePath(profile.role) : '/learn';
}

function home(context: GuardContext): string {
  const { profile } = context;
  const target = context.takeAfterLogin();
  if (target) return target;
  const wanted =
    profile?.course && !isStaffRole(profile.role) ? context.takeWantedCourse() : undefined;
  return wanted ? `/course/${wanted}` : homePath(profile);
}

function welcome({ path, row, rememberWantedCourse, rememberPlace }: GuardContext): string {
  const wanted = matchRoute('/course/:course', path)?.course;
  if (wanted) rememberWantedCourse(wanted);
  // `/learn` is only how the app itself is opened, also by staff, who start on another screen.
  else if (path !== '/learn' && row.load) rememberPlace();
  return '/welcome';
}

function askForAccount({ rememberPlace }: GuardContext): string {
  rememberPlace();
  return '/guest/save?r=locked';
}

/** Instead of choosing a course: what was wanted before the sign-in, or an author's studio. */
function withoutCourse({ profile, takeAfterLogin }: GuardContext): string | undefined {
  const isAuthor = profile?.author === 'approved' || profile?.author === 'pending';
  return takeAfterLogin() ?? (isAuthor ? '/studio' : undefined);
}

interface Guard {
  when: (context: GuardContext) => boolean;
  go: string | ((context: GuardContext) => string);
}

export const isStart = (path: string) => path === '/' || path === '/welcome';

const isLearner = ({ profile }: GuardContext) => !!profile && !isStaffRole(profile.role);

/** Where the screen's own row sends this person. */
function elsewhere({ row, session, profile }: GuardContext): string | undefined {
  const instead = row.instead?.({ session, profile });
  return typeof instead === 'string' ? instead : undefined;
}

const visitorGuards: Guard[] = [
  { when: ({ path, row }) => path === '/' || row.open !== 'visitors', go: welcome },
];

const guestGuards: Guard[] = [
  { when: ({ row }) => !row.open, go: askForAccount },
  { when: overGuestLimit, go: '/guest/save?r=limit' },
  { when: ({ path }) => isStart(path), go: '/learn' },
];

const guards: Guard[] = [
  // Only for going back in the history. Somebody who opens a sign-in form by a link, such as a
  // school's, may be another person who wants to sign in.
  { when: ({ path, isFromBefore }) => isFromBefore && path.startsWith('/auth/'), go: '/' },
  { when: (context) => elsewhere(context) !== undefined, go: (context) => elsewhere(context)! },
  {
    when: ({ profile, params: { course } }) =>
      course !== undefined && !roleMayOpenCourse(profile?.role, course),
    go: '/teacher',
  },
  {
    when: (context) =>
      isLearner(context) && context.profile!.needsBirthDate && context.path !== '/birthday',
    go: '/birthday',
  },
  {
    when: ({ profile, path }) => !!profile && !profile.needsBirthDate && path === '/birthday',
    go: '/',
  },
  {
    when: (context) =>
      isLearner(context) &&
      !context.profile!.course &&
      !context.profile!.needsBirthDate &&
      !context.row.beforeCourse &&
      context.row.tab !== 'profile',
    go: (context) => (isStart(context.path) && withoutCourse(context)) || '/onboarding',
  },
  { when: ({ path }) => isStart(path), go: home },
];

/** Where the user is redirected; undefined if they may stay. The first guard that applies wins. */
export function guardTarget(context: GuardContext): string | undefined {
  const { session, profile } = context;
  const table = !session ? visitorGuards : isGuest(profile) ? guestGuards : guards;
  const guard = table.find(({ when }) => when(context));
  return typeof guard?.go === 'function' ? guard.go(context) : guard?.go;
}
