import type { FastifyReply, FastifyRequest } from 'fastify';
import { type Settings, siteAddress } from '../settings';

/** The desktop program's page and a site elsewhere call this server from their own origins. */
export function allowOrigins(settings: Settings) {
  return async ({ method, headers }: FastifyRequest, reply: FastifyReply) => {
    const { origin } = headers;
    const allowed = [...settings.origins.split(' '), siteAddress(settings)];
    if (!origin || !allowed.includes(origin)) return;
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
