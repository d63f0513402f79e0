import { createHash } from 'node:crypto';
import type { UiLocale } from '../../app/core/engine/account/profile';
import type { Server } from '../data/server';
import { Answer } from '../http/answer';
import { policy, webPage } from '../http/web-page';
import type { Call } from '../route';
import { buyersLocale, findOrder } from './orders';

const texts = {
  ru: {
    program: {
      title: 'Возвращайся в программу',
      text: 'Результат оплаты уже там. Эту вкладку можно закрыть.',
      open: 'Открыть программу',
    },
    elsewhere: {
      title: 'Возвращайся к покупке',
      text: 'Результат оплаты там, где она началась: в приложении или в другом браузере. Эту вкладку можно закрыть.',
      open: 'Войти здесь',
    },
  },
  uz: {
    program: {
      title: 'Dasturga qayt',
      text: 'To‘lov natijasi o‘sha yerda. Bu varaqni yopsang bo‘ladi.',
      open: 'Dasturni ochish',
    },
    elsewhere: {
      title: 'Xaridga qayt',
      text: 'To‘lov natijasi xarid boshlangan joyda: ilovada yoki boshqa brauzerda. Bu varaqni yopsang bo‘ladi.',
      open: 'Shu yerda kirish',
    },
  },
  en: {
    program: {
      title: 'Go back to the program',
      text: 'The result of your payment is there. You can close this tab.',
      open: 'Open the program',
    },
    elsewhere: {
      title: 'Go back to your purchase',
      text: 'The result of your payment is where you started: in the app or in another browser. You can close this tab.',
      open: 'Sign in here',
    },
  },
} satisfies Record<UiLocale, object>;

const program = 'orvix://paid';

/** The application shows the result to whoever is signed in. */
const goOn = `if (/"server"/.test(localStorage.getItem('ovx.session'))) {
  document.documentElement.hidden = true;
  location.replace('/#/paid?order=' + location.pathname.split('/').pop());
}`;
const goOnHash = createHash('sha256').update(goOn).digest('base64');

/**
 * Where the providers send people back to. Whether they have paid is for the providers' own messages
 * to say.
 */
export function leadBack(
  server: Server,
  { params }: Call<'anyone', { params: { order: string } }>,
): Answer | Promise<Answer> {
  const order = findOrder(server, params.order);
  if (!order) {
    const screen = `/#/paid?order=${encodeURIComponent(params.order)}`;
    return new Answer('', 'text/plain', 302, { Location: screen });
  }
  const locale = buyersLocale(server, order);
  const isProgram = order.platform === 'desktop';
  const t = texts[locale][isProgram ? 'program' : 'elsewhere'];
  return webPage(server.settings, locale, {
    title: t.title,
    // The provider's app opens the phone's own browser, and an installed app of an iPhone a window apart:
    // there, nobody may be signed in.
    head: isProgram ? '' : `<script>${goOn}</script>`,
    // Browsers ask before they open a program. Whoever says no still has the button.
    body: `<section class="card"><h1>${t.title}</h1><p>${t.text}</p>
<a class="button" href="${isProgram ? program : '/#/auth/login'}">${t.open}</a></section>`,
    headers: isProgram
      ? { Refresh: `0;url=${program}` }
      : { 'Content-Security-Policy': `${policy}; script-src 'sha256-${goOnHash}'` },
  });
}
