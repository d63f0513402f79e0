import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Settings } from '../settings';

/** What every answer tells the browser. A page may say more of the same, but never less. */
export function protectAnswer({ site }: Settings, reply: FastifyReply) {
  const own = reply.getHeader('content-security-policy');
  reply.headers({
    // The sandbox is a frame of ours.
    'Content-Security-Policy': [own, "frame-ancestors 'self'"].filter(Boolean).join('; '),
    'X-Content-Type-Options': 'nosniff',
    // Video players want to know the site.
    'Referrer-Policy': reply.getHeader('referrer-policy') ?? 'strict-origin-when-cross-origin',
    ...(site.startsWith('https:') && { 'Strict-Transport-Security': 'max-age=31536000' }),
  });
}

/** Without the setting, everybody behind a proxy shares the limits of one network. */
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
