import type { Profile } from '../engine/account/profile';
import type { AnswerOf, BodyOf, CallName, ParamsOf, QueryOf } from '../engine/calls';
import { isRecord } from '../engine/read-data';
import { ApiError, apiRequest } from './api-client';

interface Parts<Name extends CallName> {
  params: ParamsOf<Name>;
  query: QueryOf<Name>;
  body: BodyOf<Name>;
}
type Sent<Name extends CallName> = {
  [Part in keyof Parts<Name> as Parts<Name>[Part] extends undefined
    ? never
    : Part]: Parts<Name>[Part];
};
type Request<Name extends CallName> = Sent<Name> & { timeout?: number };

interface AnyRequest {
  params?: Record<string, string>;
  query?: object;
  body?: unknown;
  timeout?: number;
}

type CallsForProfile = {
  [Name in CallName]: AnswerOf<Name> extends { profile: Profile } ? Name : never;
}[CallName];

/**
 * Answers that replace the stored profile or progress, with the fields that they must have. An
 * answer without them is treated as an error.
 */
const required: { [Name in CallName]?: string[] } = {
  'POST /api/auth/login': ['token', 'profile', 'state'],
  'POST /api/auth/register': ['token', 'profile', 'state'],
  'POST /api/auth/telegram/register': ['token', 'profile', 'state'],
  'GET /api/me': ['profile', 'state'],
  'PATCH /api/me': ['profile'],
  'POST /api/me/birthdate': ['profile'],
  'POST /api/me/consents': ['profile'],
  'POST /api/me/phone/verify': ['profile'],
  'POST /api/sync': ['profile', 'state'],
  'POST /api/author/apply': ['profile'],
} satisfies Record<CallsForProfile, string[]>;

function isWhole(answer: unknown, parts: string[] = []): boolean {
  if (!isRecord(answer)) return answer === null && parts.length === 0;
  return parts.every((part) => (part === 'token' ? Boolean(answer.token) : isRecord(answer[part])));
}

/** Resolves to the server's answer, or null for an empty one. Rejects only with an `ApiError`. */
export async function call<Name extends CallName>(
  name: Name,
  ...[request]: object extends Sent<Name> ? [request?: Request<Name>] : [request: Request<Name>]
): Promise<AnswerOf<Name>> {
  const { params, query, body, timeout }: AnyRequest = request ?? {};
  const [method, path] = name.split(' ') as [string, string];
  const address = withParams(path, params) + queryText(query);
  const answer = await apiRequest(method, address, body, { timeout });
  if (!isWhole(answer, required[name])) throw new ApiError('generic');
  return answer as AnswerOf<Name>;
}

function withParams(path: string, params: Record<string, string> = {}): string {
  return path.replace(/:(\w+)/g, (_, name: string) => {
    const value = params[name] ?? '';
    // An empty value, `.` or `..` would make this the path of another call, even when encoded.
    if (/^\.{0,2}$/.test(value)) throw new ApiError('notFound');
    return encodeURIComponent(value);
  });
}

function queryText(query: object = {}): string {
  const given = Object.entries(query).filter(([, value]) => value !== undefined);
  const text = new URLSearchParams(given.map(([key, value]) => [key, String(value)]));
  return given.length > 0 ? `?${text}` : '';
}
