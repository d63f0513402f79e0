import type { Role } from '../app/core/engine/account/profile';
import type { Server } from './data/server';
import type { User } from './data/users';
import type { Schema } from './http/schema';

/** Who may call a route; `anyone` needs no token, and one that is sent along doesn't matter. */
export const callers = {
  anyone: undefined,
  user: ['student', 'teacher', 'owner', 'admin'],
  student: ['student'],
  staff: ['teacher', 'owner', 'admin'],
} satisfies Record<string, Role[] | undefined>;
export type Caller = keyof typeof callers;

export interface Call<C extends Caller = Caller, Body = unknown> {
  /** Signed in, not blocked, and with a role that the route allows. */
  user: C extends 'anyone' ? undefined : User;
  body: Body;
  params: Record<string, string>;
  /** The bearer token; empty when none was sent. */
  token: string;
  ip: string;
  /** Whom limits on tries count as one. */
  network: string;
  device: string | undefined;
  userAgent: string;
  /** The address under which the caller reached the server. */
  origin: string;
}

export interface Route {
  method: 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';
  path: string;
  caller: Caller;
  /** What it returns is sent as JSON, an `Answer` as it stands, nothing as an empty answer. */
  handle: (server: Server, call: Call<Caller, never>) => unknown;
  body?: Schema<unknown>;
}

export function route<C extends Caller, Body = undefined>(
  method: Route['method'],
  path: string,
  caller: C,
  handle: (server: Server, call: Call<C, Body>) => unknown,
  body?: Schema<Body>,
): Route {
  return { method, path, caller, handle: handle as Route['handle'], body };
}
