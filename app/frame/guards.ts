import { guestLessonLimit } from '../account/welcome/guest-limit';
import { isGuest, isStaffRole, type Profile, staffHomePath } from '../core/engine/account/profile';
import { isTeacherOrOwner, roleMayOpenCourse } from '../core/engine/learn/access';
import { matchRoute } from '../ui/router';

export interface GuardContext {
  path: string;
  signedIn: boolean;
  profile: Profile | null;
  /** Over all courses. */
  lessonsDone: number;
  isLessonDone: (course: string, n: number) => boolean;
  /** One-shot wishes from before the sign-in; reading one uses it up. */
  takeAfterLogin: () => string | undefined;
  takeWantedCourse: () => string | undefined;
  rememberWantedCourse: (id: string) => void;
}

const under = (path: string, ...roots: string[]) => roots.some((root) => path.startsWith(root));

/** Reachable without a session. */
const isOpen = (path: string) =>
  under(path, '/auth', '/try/') ||
  ['/welcome', '/install', '/become-author', '/try'].includes(path);

const coursePatterns = [
  '/lesson/:course/:n',
  '/test/:course/:unit',
  '/exam/:course',
  '/guide/:course/:unit',
  '/arena/play/:kind/:course',
  '/arena/board/:course',
  '/course/:course',
];

export function courseOfRoute(path: string): string | undefined {
  for (const pattern of coursePatterns) {
    const course = matchRoute(pattern, path)?.course;
    if (course) return course;
  }
  return undefined;
}

function overGuestLimit({ path, lessonsDone, isLessonDone }: GuardContext): boolean {
  const lesson = matchRoute('/lesson/:course/:n', path);
  return (
    !!lesson && lessonsDone >= guestLessonLimit && !isLessonDone(lesson.course!, Number(lesson.n))
  );
}

function home(context: GuardContext): string {
  const { profile } = context;
  const target = context.takeAfterLogin();
  if (target) return target;
  if (profile?.role === 'admin') return '/admin';
  if (profile && isStaffRole(profile.role)) return staffHomePath(profile.role);
  const wanted = profile?.course ? context.takeWantedCourse() : undefined;
  return wanted ? `/course/${wanted}` : '/learn';
}

function welcome({ path, rememberWantedCourse }: GuardContext): string {
  const wanted = matchRoute('/course/:course', path)?.course;
  if (wanted) rememberWantedCourse(wanted);
  return '/welcome';
}

interface Guard {
  when: (context: GuardContext) => boolean;
  go: string | ((context: GuardContext) => string);
}

export const isStart = (path: string) => path === '/' || path === '/welcome';

const needsBirthDate = ({ signedIn, profile }: GuardContext) =>
  signedIn && !!profile?.needsBirthDate && !isStaffRole(profile.role);

const guestGuards: Guard[] = [
  {
    when: ({ path }) =>
      !isOpen(path) &&
      !['/', '/learn', '/courses', '/guest/save'].includes(path) &&
      !under(path, '/course/', '/lesson/', '/guide/'),
    go: '/guest/save?r=locked',
  },
  { when: overGuestLimit, go: '/guest/save?r=limit' },
  { when: ({ path }) => isStart(path), go: '/learn' },
];

const guards: Guard[] = [
  { when: ({ signedIn, path }) => !signedIn && !isOpen(path), go: welcome },
  {
    when: ({ signedIn, profile, path }) =>
      signedIn &&
      isTeacherOrOwner(profile?.role) &&
      (path === '/market' || !roleMayOpenCourse(profile?.role, courseOfRoute(path) ?? 'security')),
    go: ({ path }) => (path === '/market' ? '/teacher/studio' : '/teacher'),
  },
  { when: (context) => needsBirthDate(context) && context.path !== '/birthday', go: '/birthday' },
  {
    when: ({ signedIn, profile, path }) =>
      signedIn && !!profile && !profile.needsBirthDate && path === '/birthday',
    go: '/',
  },
  {
    when: ({ signedIn, profile, path }) =>
      signedIn &&
      !!profile &&
      !profile.course &&
      !profile.needsBirthDate &&
      !isStaffRole(profile.role) &&
      !['/onboarding', '/install', '/become-author'].includes(path) &&
      !under(path, '/lesson', '/test', '/exam', '/auth', '/studio'),
    go: '/onboarding',
  },
  { when: ({ signedIn, path }) => signedIn && isStart(path), go: home },
];

/** Where this person must go first, or undefined when the path is theirs. The first rule that fits wins. */
export function guardTarget(context: GuardContext): string | undefined {
  const table = context.signedIn && isGuest(context.profile) ? guestGuards : guards;
  const guard = table.find(({ when }) => when(context));
  return typeof guard?.go === 'function' ? guard.go(context) : guard?.go;
}
