import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Settings } from '../settings';

/** Adds the security headers that every answer has. A page may bring stricter ones. */
export function protectAnswer({ site }: Settings, reply: FastifyReply) {
  const own = reply.getHeader('content-security-policy');
  reply.headers({
    // Only our own pages may show ours in a frame, as they do with the sandbox.
    'Content-Security-Policy': [own, "frame-ancestors 'self'"].filter(Boolean).join('; '),
    'X-Content-Type-Options': 'nosniff',
    // Embedded video players ask for the site's address.
    'Referrer-Policy': reply.getHeader('referrer-policy') ?? 'strict-origin-when-cross-origin',
    ...(site.startsWith('https:') && { 'Strict-Transport-Security': 'max-age=31536000' }),
  });
}

/** Warns when `proxies` is forgotten: everybody behind the proxy would share one rate limit. */
export function warnOfProxy({ proxies }: Settings) {
  let isKnown = proxies > 0;
  return async ({ headers }: FastifyRequest) => {
    if (isKnown || !headers['x-forwarded-for']) return;
    isKnown = true;
    console.warn(
      'Requests come through a proxy, and the setting "proxies" is 0: all of them count as one network.',
    );
  };
}
