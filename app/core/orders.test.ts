import { expect, onTestFinished, test, vi } from 'vitest';
import { createApp } from '../../server/app';
import { inMemory } from '../../server/data/database';
import { anna, passwordCost, type SignedIn } from '../../server/test-server';
import { createBrowser } from './store/test-page';

const hour = 3_600_000;

/** Anna's page, and the real server behind a connection that a test can cut. */
async function openShop() {
  const server = createApp({ data: inMemory, trialPayments: true }, { passwordCost });
  // The page doesn't wait for the new prices that it fetches, so the test does.
  const underway: Promise<unknown>[] = [];
  onTestFinished(async () => {
    await Promise.all(underway);
    await server.close();
  });
  const asked: string[] = [];
  const cut = new Set<string>();
  vi.stubGlobal('fetch', async (path: string, { method, headers, body }: RequestInit) => {
    asked.push(path.split('?')[0]!);
    if (cut.has(asked.at(-1)!)) throw new TypeError('no network');
    const request = {
      method: method as 'GET',
      url: path,
      headers: headers as Record<string, string>,
    };
    const sent = server.inject({ ...request, payload: body as string });
    underway.push(sent);
    const answer = await sent;
    return new Response(answer.body || null, { status: answer.statusCode });
  });
  const opened: string[] = [];
  vi.stubGlobal('open', (address: string) => opened.push(address) && {});
  vi.stubGlobal('location', { href: 'http://localhost/' });
  vi.stubGlobal('dispatchEvent', vi.fn());

  const browser = createBrowser();
  const page = await browser.open({ api: '' });
  const payload = { ...anna, phone: '+998901234567' };
  const answer = await server.inject({ method: 'POST', url: '/api/auth/register', payload });
  const { token, profile, state } = answer.json<SignedIn>();
  page.get().startSession({ token, mode: 'server', userId: profile.id }, profile, state);
  const orders = await import('./orders');
  const press = (button: string) =>
    server.inject({ method: 'POST', url: opened.at(-1)!, payload: `press=${button}` });
  const toasts = () => page.get().toasts.map(({ text }) => text);
  const orderChecks = () => asked.filter((path) => path === '/api/billing/order').length;
  return { ...orders, browser, page, cut, press, toasts, orderChecks, opened };
}

test('coins that were paid for come once the line is back, and are told of once', async () => {
  const { startCheckout, checkOrder, browser, page, cut, press, toasts, orderChecks } =
    await openShop();
  const id = await startCheckout('coins:s', 'click');
  expect(browser.stored('ovx.lastOrder')).toMatchObject({ id, product: 'coins:s' });
  expect(await checkOrder()).toMatchObject({ status: 'created' });
  await press('pay');
  cut.add('/api/sync');
  expect(await checkOrder()).toBeUndefined();
  expect(browser.stored('ovx.lastOrder')).toMatchObject({ id });
  cut.clear();

  const [order, second] = await Promise.all([checkOrder(), checkOrder()]);
  expect([order?.status, second]).toEqual(['paid', undefined]);
  expect(toasts()).toEqual(['Монеты зачислены: +300']);
  expect(page.get().game.coins).toBe(350);
  expect(dispatchEvent).toHaveBeenCalledOnce();
  expect(orderChecks()).toBe(3);
  expect(await checkOrder()).toBeUndefined();
  expect(orderChecks()).toBe(3);

  // As if the page with the payment's result were reloaded.
  await checkOrder(id);
  expect(toasts()).toEqual(['Монеты зачислены: +300', 'Монеты зачислены']);
  expect(page.get().game.coins).toBe(350);
});

test('a checkout that failed or isn’t wanted any more leaves nothing behind', async () => {
  const { startCheckout, payErrorText, browser, cut } = await openShop();
  const { loadTextGroups } = await import('./text');
  await loadTextGroups('ru', 'game');
  await startCheckout('coins:s', 'payme', () => false);
  const failed = async (product: string) =>
    payErrorText(await startCheckout(product, 'payme').catch((error) => error));
  expect(await failed('coins:none')).toBe('Сейчас это не продаётся');
  cut.add('/api/billing/checkout');
  expect(await failed('coins:s')).toMatch(/Не удалось связаться с сервером/);
  expect(browser.stored('ovx.lastOrder')).toBeNull();
});

test('nobody is led to pay a price that the page hasn’t shown', async () => {
  const { startCheckout, browser, page, opened } = await openShop();
  const { useAppStore } = await import('./store');
  const coinPacks = [{ id: 's', coins: 300, price: 7900 }];
  useAppStore.setState({ serverConfig: { shop: { coinPacks } } });

  await expect(startCheckout('coins:s', 'click')).rejects.toMatchObject({ code: 'changed' });
  expect([opened, browser.stored('ovx.lastOrder')]).toEqual([[], null]);
  expect(page.get().serverConfig?.shop?.coinPacks?.[0]?.price).toBe(9900);
  await startCheckout('coins:s', 'click');
  expect(opened).toHaveLength(1);
});

test.each([
  ['a cancelled one', 0, 'cancel', 'cancelled'],
  ['one of two days ago', 49 * hour, undefined, undefined],
  ['another person’s', 47 * hour, undefined, 'elsewhere'],
])('an order is forgotten: %s', async (_, age, button, status) => {
  const { startCheckout, checkOrder, browser, press, orderChecks } = await openShop();
  const id = await startCheckout('coins:s', 'payme');
  if (button) await press(button);
  else {
    const order = { id: `${id}x`, product: 'coins:s', at: Date.now() - age };
    browser.storage.set('ovx.lastOrder', JSON.stringify(order));
  }
  expect((await checkOrder())?.status).toBe(status);
  expect(browser.stored('ovx.lastOrder')).toBeNull();
  expect(orderChecks()).toBe(age > 48 * hour ? 0 : 1);
});
