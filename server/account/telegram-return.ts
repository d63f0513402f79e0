import { createHash } from 'node:crypto';
import type { Server } from '../data/server';
import type { Answer } from '../http/answer';
import { policy, webPage } from '../http/web-page';

// Telegram puts its result behind the #, which browsers don't send: only a script can read it.
const script = `
const result = /tgAuthResult=([\\w+/=-]+)/.exec(location.hash)?.[1] ?? '';
const data = result.replace(/\\+/g, '-').replace(/\\//g, '_').replace(/=+$/, '');
const link = new URLSearchParams(location.search).get('link') === '1' ? '&link=1' : '';
location.replace('/#/auth/telegram?r=' + data + link);
`;
const scriptHash = createHash('sha256').update(script).digest('base64');

/** Where Telegram sends people back to: leads on into the app. */
export function showTelegramReturn({ settings }: Server): Promise<Answer> {
  return webPage(settings, 'ru', {
    title: 'Telegram',
    body: `<script>${script}</script>`,
    headers: {
      'Content-Security-Policy': `${policy}; script-src 'sha256-${scriptHash}'`,
      'Referrer-Policy': 'no-referrer',
    },
  });
}
