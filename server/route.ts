import type { Static, TSchema } from 'typebox';
import { contentLocales } from '../app/content/dsl';
import type { Role, UiLocale } from '../app/core/engine/account/profile';
import type { AnswerOf, BodyOf, CallName, ParamsOf, QueryOf } from '../app/core/engine/calls';
import type { RefusalCode } from '../app/core/engine/refusals';
import type { Server } from './data/server';
import type { User } from './data/users';
import type { Answer, FileAnswer } from './http/answer';
import { pathIn } from './http/web-page';

/** Who may call a route; `anyone` needs no token, and one that is sent along doesn't matter. */
export const callers = {
  anyone: undefined,
  user: ['student', 'teacher', 'owner', 'admin'],
  student: ['student'],
  staff: ['teacher', 'owner', 'admin'],
  /** Staff, and students who are approved as authors. */
  author: ['student', 'teacher', 'owner', 'admin'],
  /** Who runs a school. */
  school: ['owner', 'admin'],
  admin: ['admin'],
} satisfies Record<string, Role[] | undefined>;
export type Caller = keyof typeof callers;

/** A schema for a JSON body; with 'text' or 'bytes' the handler gets the body unparsed. */
type BodyForm = TSchema | 'text' | 'bytes';

type Read<Form> = unknown extends Form
  ? unknown
  : Form extends 'text'
    ? string
    : Form extends 'bytes'
      ? Uint8Array
      : Form extends TSchema
        ? Static<Form>
        : undefined;

interface Parts {
  body?: unknown;
  query?: unknown;
  params?: unknown;
}

/**
 * A request as its handler gets it, such as
 * `Call<'staff', { body: typeof classBody; params: { id: string } }>`.
 */
export type Call<C extends Caller = Caller, Has extends Parts = Parts> = Asked<
  C extends 'anyone' ? undefined : User,
  Read<Has['body']>,
  Read<Has['query']>,
  Has['params']
>;

/** A call about one thing, whose path has its `:id`. */
export type OnOne<C extends Caller, Body = unknown> = Call<
  C,
  { body: Body; params: { id: string } }
>;

interface Asked<Person, Body, Query, Params> {
  /** Signed in, not blocked, and with a role that the route allows. */
  user: Person;
  body: Body;
  query: Query;
  params: Params;
  /** The bearer token; empty when none was sent. */
  token: string;
  /** The whole Authorization header: Payme signs in with a password instead of a token. */
  authorization: string;
  ip: string;
  /** What rate limits count as one caller: see `networkOf`. */
  network: string;
  device: string | undefined;
  /** Two letters from the CDN before the server; undefined without one. */
  country: string | undefined;
  userAgent: string;
  /** The Accept-Language header. */
  languages: string;
  /** Bytes of the body; an estimate where the caller doesn't say. */
  size: number;
  /** The address under which the caller reached the server. */
  origin: string;
}

interface Taken {
  body?: BodyForm;
  query?: TSchema;
  /** The longest body in bytes, when it isn't 1 MiB. */
  limit?: number;
  /** The error for a longer body, when it isn't `tooLarge`. */
  tooLong?: RefusalCode;
}

export interface Route extends Taken {
  method: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
  path: string;
  caller: Caller;
  /** Returns data to send as JSON, an `Answer` to send as it is, or nothing for an empty answer. */
  handle: (server: Server, call: never) => unknown;
}

// The texts in these types appear in the type checker's error message.

type Fits<Sent, Form> = [Sent, keyof Read<Form>] extends [Read<Form>, keyof Sent]
  ? unknown
  : 'The page sends something else: see calls.ts';

/** Refuses fields that `calls.ts` doesn't know: they were renamed, or must not leave the server. */
type Tells<Given, Wanted> = [keyof (Given extends Answer ? Wanted : Given)] extends [keyof Wanted]
  ? unknown
  : 'The page knows no such field: see calls.ts';

/** The route of a call that our page makes; `calls.ts` says what goes in and out. */
export function route<
  Name extends CallName,
  C extends Caller,
  Given extends AnswerOf<Name> | Answer<AnswerOf<Name>>,
  T extends Taken = Record<never, never>,
>(
  name: Name,
  caller: C,
  handle: ((
    server: Server,
    call: Call<NoInfer<C>, { body: T['body']; query: T['query']; params: ParamsOf<Name> }>,
  ) => Given | Promise<Given>) &
    Tells<Given, AnswerOf<Name>>,
  taken?: T & { body?: Fits<BodyOf<Name>, T['body']>; query?: Fits<QueryOf<Name>, T['query']> },
): Route {
  const [method, path] = name.split(' ') as [Route['method'], string];
  return { method, path, caller, handle, ...taken };
}

/** A route for others than our page's scripts, such as payment providers or a link in a browser. */
export function externalRoute<Path extends string, T extends Taken = Record<never, never>>(
  method: Route['method'],
  path: Path,
  handle: (
    server: Server,
    call: Call<'anyone', { body: T['body']; query: T['query']; params: ParamsOf<Path> }>,
  ) => Answer | FileAnswer | Promise<Answer>,
  taken?: T,
): Route {
  return { method, path, caller: 'anyone', handle, ...taken };
}

/** A web page that has an address of its own in each language. */
export function inEachLanguage<Path extends string>(
  path: Path,
  pageIn: (locale: UiLocale) => Parameters<typeof externalRoute<Path>>[2],
  addressIn = pathIn,
): Route[] {
  return contentLocales.map((locale) => ({
    ...externalRoute('GET', path, pageIn(locale)),
    path: addressIn(locale, path),
  }));
}
