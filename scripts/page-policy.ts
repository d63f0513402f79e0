import { createHash } from 'node:crypto';

const adScripts = [
  'https://yandex.ru',
  'https://*.yandex.ru',
  'https://yastatic.net',
  'https://*.yastatic.net',
  'https://*.yandex.net',
];
const adFrames = ['https://yandex.ru', 'https://*.yandex.ru', 'https://*.yandex.net'];
const players = ['https://www.youtube-nocookie.com', 'https://player.vimeo.com'];

/** What the start page may load. Its own theme script is the only inline one, named by its hash. */
export function pagePolicy(html: string): string {
  const inline = [...html.matchAll(/<script(?![^>]*\ssrc\s*=)[^>]*>([\s\S]*?)<\/script\s*>/gi)]
    .map((match) => match[1]!)
    .filter((text) => text.trim() !== '')
    .map((text) => `'sha256-${createHash('sha256').update(text).digest('base64')}'`);
  return Object.entries({
    'default-src': ["'self'"],
    'script-src': ["'self'", ...inline, ...adScripts],
    'style-src': ["'self'", "'unsafe-inline'"],
    'img-src': ["'self'", 'data:', 'blob:', 'https:'],
    'font-src': ["'self'", 'data:'],
    'media-src': ["'self'", 'blob:', 'https:'],
    'connect-src': ["'self'", 'https:'],
    'frame-src': ["'self'", ...adFrames, ...players],
    'worker-src': ["'self'"],
    'manifest-src': ["'self'"],
    'object-src': ["'none'"],
    'base-uri': ["'self'"],
    'form-action': ["'self'"],
  })
    .map(([directive, sources]) => `${directive} ${sources.join(' ')}`)
    .join('; ');
}
