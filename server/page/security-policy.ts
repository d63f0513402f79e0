import { createHash } from 'node:crypto';

// Yandex's advertising network, whose script shows the ads of the web edition.
const adPages = 'https://yandex.ru https://*.yandex.ru';
const adScripts = `${adPages} https://yastatic.net https://*.yastatic.net https://*.yandex.net`;
const players = 'https://www.youtube-nocookie.com https://player.vimeo.com';

/**
 * Lets the page's own inline scripts run and no others. It is sent as a header: if it stood in the
 * page, the browser would load no file before it had read that place.
 */
export function securityPolicy(html: string): string {
  return [
    "default-src 'self'",
    ["script-src 'self'", ...inlineHashes(html), adScripts].join(' '),
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob: https:",
    "font-src 'self' data:",
    "media-src 'self' blob: https:",
    "connect-src 'self' https:",
    `frame-src 'self' ${adPages} https://*.yandex.net ${players}`,
    "worker-src 'self'",
    "manifest-src 'self'",
    "object-src 'none'",
    "base-uri 'self'",
    "form-action 'self'",
  ].join('; ');
}

function inlineHashes(html: string): string[] {
  const scripts = html.matchAll(/<script(?![^>]*\ssrc\s*=)[^>]*>([\s\S]*?)<\/script\s*>/gi);
  return [...scripts]
    .map(([, script = '']) => script)
    .filter((script) => script.trim() !== '')
    .map((script) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`);
}
