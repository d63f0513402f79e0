import type { ComponentType } from 'react';
import WelcomeScreen from '../account/welcome/welcome-screen';
import type { TextGroup } from '../i18n/dictionary';
import { matchRoute, setScreenCheck } from '../ui/router';

type Params = Record<string, string>;

export interface ScreenRow {
  /** Tried in this order; the first pattern that fits wins. */
  patterns: string[];
  /** Packed with the start page; every other screen is fetched when it is first needed. */
  screen?: ComponentType;
  load?: () => Promise<{ default: ComponentType<never> }>;
  /** Besides those that are always there. */
  texts?: TextGroup | TextGroup[];
  /** Inside the app frame; otherwise the screen fills the window. */
  framed?: true;
  /** The screen's properties, from the path's parameters and the query. */
  props?: (params: Params, query: URLSearchParams) => object;
  /** A new path is a new screen, not the old one with other properties. */
  fresh?: true;
}

const saveReasons: Record<string, string> = { locked: 'locked', limit: 'limit' };

const learnScreen: ScreenRow = {
  patterns: ['/learn'],
  load: () => import('../learn/path/learn-screen'),
  texts: ['learner', 'titles'],
  framed: true,
};

const screens: ScreenRow[] = [
  {
    patterns: ['/welcome', '/'],
    screen: WelcomeScreen,
  },
  {
    patterns: ['/auth/school', '/auth/login'],
    load: () => import('../account/sign-in/login-screen'),
    texts: 'start',
    props: (_, query) => ({ login: query.get('login') ?? undefined }),
  },
  {
    patterns: ['/auth/register'],
    load: () => import('../account/sign-in/register-screen'),
    texts: 'start',
    props: (_, query) => ({ invitedBy: query.get('ref') ?? undefined }),
  },
  {
    patterns: ['/auth/forgot'],
    load: () => import('../account/sign-in/forgot-password-screen'),
    texts: 'start',
    props: (_, query) => ({ isPupil: query.get('school') === '1' }),
  },
  {
    patterns: ['/onboarding'],
    load: () => import('../account/welcome/onboarding-screen'),
    texts: 'start',
  },
  {
    patterns: ['/try', '/try/:course'],
    load: () => import('../account/welcome/try-screen'),
    texts: 'start',
    props: ({ course }, query) => ({ course, group: query.get('g') }),
    fresh: true,
  },
  {
    patterns: ['/guest/save'],
    load: () => import('../account/welcome/guest-save-screen'),
    texts: 'start',
    props: (_, query) => ({ reason: saveReasons[query.get('r') ?? ''] ?? 'lesson' }),
  },
  {
    patterns: ['/birthday'],
    load: () => import('../account/sign-in/birthday-screen'),
    texts: 'start',
  },
  {
    patterns: ['/lesson/:course/:n'],
    load: () => import('../learn/player/lesson-session'),
    texts: 'learner',
    props: ({ course, n }) => ({ courseId: course, n: Number(n) }),
    fresh: true,
  },
  {
    patterns: ['/test/:course/:unit'],
    load: () => import('../learn/player/unit-test-session'),
    texts: 'learner',
    props: ({ course, unit }) => ({ courseId: course, unit: Number(unit) }),
    fresh: true,
  },
  ...(['review', 'mix', 'listen'] as const).map(
    (mode): ScreenRow => ({
      patterns: [`/practice/${mode}`],
      load: () => import('../learn/player/practice-session'),
      texts: 'learner',
      props: () => ({ mode }),
      fresh: true,
    }),
  ),
  learnScreen,
  {
    patterns: ['/profile'],
    load: () => import('../account/profile/profile-screen'),
    texts: 'learner',
    framed: true,
  },
  {
    patterns: ['/settings'],
    load: () => import('../account/settings/settings-screen'),
    texts: 'learner',
    framed: true,
  },
];

export interface ScreenMatch {
  row: ScreenRow;
  params: Params;
}

function find(path: string): ScreenMatch | undefined {
  for (const row of screens) {
    for (const pattern of row.patterns) {
      const params = matchRoute(pattern, path);
      if (params) return { row, params };
    }
  }
  return undefined;
}

setScreenCheck((path) => find(path) !== undefined);

export function screenFor(path: string): ScreenMatch {
  return find(path) ?? { row: learnScreen, params: {} };
}
