import type { AgeGroup, Exercise } from '../../content/dsl';
import { platformName } from '../device/page-config';
import type { Profile, ProfileChanges, UiLocale } from '../engine/account/profile';
import type { LeagueRow } from '../engine/game/league';
import type { GameEvent, GameState } from '../engine/progress/game-state';
import { isRecord } from '../engine/read-data';
import type { ServerConfig } from '../engine/server-config';
import { ApiError, apiRequest } from './api-client';

export interface AuthResponse {
  token: string;
  profile: Profile;
  state: GameState;
}

/** The progress of a device-only session that a sign-in hands over. */
export interface ImportPayload {
  /** Made with that progress and gone with it, so that nothing is taken over twice. */
  id: string;
  state: GameState;
  profile: Pick<Profile, 'name' | 'ageGroup' | 'goal' | 'course' | 'courses'>;
}

export interface LoginBody {
  login: string;
  password: string;
  kind: 'school';
  import?: ImportPayload;
}

export interface RegisterBody {
  phone: string;
  password: string;
  name: string;
  birthDate: string;
  guardian?: boolean;
  ref?: string;
  consent: true;
  locale: UiLocale;
  import?: ImportPayload;
  code?: string;
}

export interface TelegramBody {
  data: unknown;
  import?: ImportPayload;
}

export interface TelegramRegisterBody extends TelegramBody {
  name: string;
  birthDate: string;
  guardian?: boolean;
  consent: true;
  locale: UiLocale;
}

export interface MeResponse {
  profile: Profile;
  state: GameState;
}

export interface SyncResponse extends MeResponse {
  accepted: string[];
  rejected: string[];
}

export interface LeagueBoard {
  scope: string;
  week: string;
  tier: number;
  /** Most XP first; `school` marks a pupil of a partner school. */
  rows: (LeagueRow & { school?: boolean })[];
  endsAt: number;
  promote: number;
  demote: number;
  demo?: boolean;
  /** The learner has no XP this week. */
  preview?: boolean;
}

/** An exercise as a player gets it: without its right answer. */
export type StrippedExercise = Omit<Exercise, 'explanation' | 'answer' | 'answers' | 'truth'> & {
  answers?: [];
};

export interface StrippedQuestion {
  ref: string;
  ex: StrippedExercise;
}

export interface ExamPaper {
  examId: string;
  questions: StrippedQuestion[];
  passScore: number;
  demo?: boolean;
}

export interface ExamResult {
  score: number;
  passed: boolean;
  correct: number;
  total: number;
  /** By the question's ref. */
  results: Record<string, boolean>;
  certificate?: { id: string };
}

export interface Certificate {
  id: string;
  course: string;
  name: string;
  score: number;
  hours: number;
  issuedAt: number;
  demo?: boolean;
  revoked?: boolean;
  ageGroup: AgeGroup | null;
  /** Set for authors' courses, which have no catalogue row. */
  titles?: Partial<Record<UiLocale, string>>;
  locale?: UiLocale;
  author?: string;
}

export interface RewardTicket {
  token: string;
  seconds: number;
  hearts: number;
}

export interface PushSubscribeBody {
  subscription: PushSubscriptionJSON;
  on: boolean;
  h: number;
  m: number;
  tz: string;
}

/**
 * An answer without the objects it must hold is a failure like any other, so that nothing stored is
 * replaced by it.
 */
async function holding<T>(request: Promise<unknown>, ...fields: (keyof T & string)[]): Promise<T> {
  const answer = await request;
  if (isRecord(answer) && fields.every((field) => isRecord(answer[field]))) return answer as T;
  throw new ApiError('generic');
}

async function sessionAnswer(request: Promise<unknown>): Promise<AuthResponse> {
  const answer = await holding<AuthResponse>(request, 'profile', 'state');
  if (typeof answer.token === 'string' && answer.token) return answer;
  throw new ApiError('generic');
}

const encoded = encodeURIComponent;
const withLocale = (locale?: UiLocale) => (locale ? `&locale=${locale}` : '');

export const serverApi = {
  config: () =>
    holding<ServerConfig>(apiRequest('GET', '/api/config', undefined, { timeout: 6000 })),

  // Coming in
  login: (body: LoginBody) => sessionAnswer(apiRequest('POST', '/api/auth/login', body)),
  registerCode: (phone: string) => apiRequest('POST', '/api/auth/register/code', { phone }),
  register: (body: RegisterBody) => sessionAnswer(apiRequest('POST', '/api/auth/register', body)),
  otpRequest: (phone: string) => apiRequest('POST', '/api/auth/otp', { phone }),
  resetPassword: (body: { phone: string; code: string; password: string }) =>
    apiRequest('POST', '/api/auth/reset', body),
  /** A Telegram account that nobody has linked yet is answered with `signup`. */
  telegram: async (body: TelegramBody): Promise<AuthResponse | { signup: true; name?: string }> => {
    const request = apiRequest('POST', '/api/auth/telegram', body);
    const { signup, name } = await holding<{ signup?: true; name?: string }>(request);
    return signup ? { signup, name } : sessionAnswer(request);
  },
  telegramRegister: (body: TelegramRegisterBody) =>
    sessionAnswer(apiRequest('POST', '/api/auth/telegram/register', body)),
  logout: () => apiRequest('POST', '/api/auth/logout'),

  // The signed-in person
  me: () => holding<MeResponse>(apiRequest('GET', '/api/me'), 'profile', 'state'),
  updateMe: (changes: ProfileChanges) =>
    holding<{ profile: Profile }>(apiRequest('PATCH', '/api/me', changes), 'profile'),
  setBirthDate: (birthDate: string, guardian?: boolean) =>
    holding<{ profile: Profile; groupChanged?: boolean }>(
      apiRequest('POST', '/api/me/birthdate', { birthDate, guardian }),
      'profile',
    ),
  acceptDocs: (docs: string[]) =>
    holding<{ profile: Profile }>(apiRequest('POST', '/api/me/consents', { docs }), 'profile'),
  changePassword: (body: { old: string; password: string }) =>
    apiRequest('POST', '/api/me/password', body),
  deleteAccount: (password: string) => apiRequest('DELETE', '/api/me', { password }),
  phoneCode: () => apiRequest('POST', '/api/me/phone/code'),
  phoneVerify: (code: string) =>
    holding<{ profile: Profile }>(apiRequest('POST', '/api/me/phone/verify', { code }), 'profile'),
  linkTelegram: (data: unknown) =>
    holding<{ telegram?: string }>(apiRequest('POST', '/api/me/telegram', { data })),
  unlinkTelegram: () => apiRequest('DELETE', '/api/me/telegram'),
  parentLink: () => holding<{ url: string | null }>(apiRequest('GET', '/api/me/parent-link')),
  createParentLink: () =>
    holding<{ url: string | null }>(apiRequest('POST', '/api/me/parent-link')),
  revokeParentLink: () => apiRequest('DELETE', '/api/me/parent-link'),
  pushSubscribe: (body: PushSubscribeBody) => apiRequest('POST', '/api/push/subscribe', body),
  pushTest: (endpoint: string) =>
    holding<{ sent: number }>(apiRequest('POST', '/api/push/test', { endpoint })),

  // Progress
  sync: (events: GameEvent[]) =>
    holding<SyncResponse>(
      apiRequest('POST', '/api/sync', { events }, { timeout: 20_000 }),
      'profile',
      'state',
    ),
  examStart: (course: string, kind: 'exam' | 'test', unit?: number, locale?: UiLocale) =>
    holding<ExamPaper>(apiRequest('POST', '/api/exam/start', { course, kind, unit, locale })),
  examSubmit: (examId: string, answers: Record<string, unknown>, sec: number) =>
    holding<ExamResult>(
      apiRequest('POST', '/api/exam/submit', { examId, answers, sec }, { timeout: 20_000 }),
    ),
  certificates: () => holding<{ items: Certificate[] }>(apiRequest('GET', '/api/certificates')),
  notify: (course: string) => apiRequest('POST', '/api/notify', { course }),

  // League, arena and invitations
  leaderboard: (scope: 'league' | 'class' | 'friends', locale?: UiLocale) =>
    holding<LeagueBoard>(apiRequest('GET', `/api/leaderboard?scope=${scope}${withLocale(locale)}`)),
  leagueResult: () => apiRequest('GET', '/api/league/result'),
  leagueClaim: () => apiRequest('POST', '/api/league/claim', {}),
  arenaStatus: (course: string, locale?: UiLocale) =>
    apiRequest('GET', `/api/arena/status?course=${encoded(course)}${withLocale(locale)}`),
  arenaBoard: (course: string, locale?: UiLocale) =>
    apiRequest('GET', `/api/arena/board?course=${encoded(course)}${withLocale(locale)}`),
  arenaStart: (kind: 'duel' | 'tourney', course: string, locale: UiLocale) =>
    apiRequest('POST', '/api/arena/start', { kind, course, locale }),
  arenaAnswer: (matchId: string, i: number, answer: unknown) =>
    apiRequest('POST', '/api/arena/answer', { matchId, i, answer }, { timeout: 12_000 }),
  referral: () => apiRequest('GET', '/api/referral'),

  // Money, ads and partners
  checkout: (product: string, provider: 'click' | 'payme') =>
    holding<{ orderId: string; url: string }>(
      apiRequest('POST', '/api/billing/checkout', { product, provider, platform: platformName() }),
    ),
  order: (id: string) =>
    holding<{ status: 'created' | 'paid' | 'cancelled'; kind: string; profile?: Profile }>(
      apiRequest('GET', `/api/billing/order?id=${encoded(id)}`),
    ),
  adEvents: (events: { id: string; type: 'imp' | 'click' }[]) =>
    apiRequest('POST', '/api/ads/events', { events }, { timeout: 8000 }),
  rewardStart: (source: 'yandex' | 'sponsor' | 'house', creative?: string) =>
    holding<RewardTicket>(apiRequest('POST', '/api/ads/reward/start', { source, creative })),
  rewardClaim: (token: string) =>
    holding<{ hearts: number }>(apiRequest('POST', '/api/ads/reward/claim', { token })),
  lead: (body: Record<string, unknown>) => apiRequest('POST', '/api/leads', body),
};
