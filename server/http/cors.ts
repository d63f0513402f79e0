import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Settings } from '../settings';

/** The desktop program's page and a site elsewhere call this server from their own origins. */
export function allowOrigins({ origins, site }: Settings) {
  const allowed = new Set([...origins.split(' '), site.replace(/\/$/, '')]);
  return async ({ method, headers }: FastifyRequest, reply: FastifyReply) => {
    const { origin } = headers;
    if (!origin || !allowed.has(origin)) return;
    reply.headers({ 'Access-Control-Allow-Origin': origin, Vary: 'Origin' });
    if (method !== 'OPTIONS') return;
    return reply
      .headers({
        'Access-Control-Allow-Methods': 'GET, POST, PATCH, PUT, DELETE',
        'Access-Control-Allow-Headers': 'Authorization, Content-Type, X-Device, X-Fp',
        'Access-Control-Max-Age': '86400',
      })
      .code(204)
      .send();
  };
}
