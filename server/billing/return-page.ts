import type { UiLocale } from '../../app/core/engine/account/profile';
import type { Server } from '../data/server';
import { Answer } from '../http/answer';
import { webPage } from '../http/web-page';
import type { Call } from '../route';
import { buyersLocale, findOrder } from './orders';

const texts = {
  ru: {
    title: 'Возвращайся в программу',
    text: 'Результат оплаты уже там. Эту вкладку можно закрыть.',
    open: 'Открыть программу',
  },
  uz: {
    title: 'Dasturga qayt',
    text: 'To‘lov natijasi o‘sha yerda. Bu varaqni yopsang bo‘ladi.',
    open: 'Dasturni ochish',
  },
  en: {
    title: 'Go back to the program',
    text: 'The result of your payment is there. You can close this tab.',
    open: 'Open the program',
  },
} satisfies Record<UiLocale, Record<string, string>>;

const program = 'orvix://paid';

/**
 * People come back to this address after paying. It proves nothing: whether they have paid is only
 * known from the provider's own message.
 */
export function leadBack(
  server: Server,
  { params }: Call<'anyone', { params: { order: string } }>,
): Answer | Promise<Answer> {
  const order = findOrder(server, params.order);
  if (order?.platform !== 'desktop') {
    const screen = `/#/paid?order=${encodeURIComponent(params.order)}`;
    return new Answer('', 'text/plain', 302, { Location: screen });
  }
  // Browsers ask before they open a program. Whoever says no still has the button.
  const locale = buyersLocale(server, order);
  const t = texts[locale];
  return webPage(server.settings, locale, {
    title: t.title,
    body: `<section class="card"><h1>${t.title}</h1><p>${t.text}</p>
<a class="button" href="${program}">${t.open}</a></section>`,
    headers: { Refresh: `0;url=${program}` },
  });
}
