import { expect, onTestFinished, test, vi } from 'vitest';
import { inMemory } from '../data/database';
import { openServer } from '../data/server';
import { addUser } from '../data/users';
import { readProgress } from '../progress/stored-progress';
import { changeSettings, type Settings } from '../settings';
import { monday, passwordCost, type SignedIn, testServer } from '../test-server';
import { clickSignature, hearClick } from './click';
import { addOrder, addPayment, findOrder } from './orders';
import { hearPayme } from './payme';
import { paymentPage } from './providers';

const secrets = {
  clickServiceId: '45678',
  clickMerchantId: '12345',
  clickSecretKey: 'Zk7mQ2x9LwT4',
  paymeMerchantId: '5e1f0a2b3c4d5e6f708192a3',
  paymeKey: 'Qm4T9xWz7LbN2cVr8KpD5sHf3GjY6tRaXe1u',
};
const paymeLogin = 'Basic UGF5Y29tOlFtNFQ5eFd6N0xiTjJjVnI4S3BENXNIZjNHalk2dFJhWGUxdQ==';
const startCoins = 50;

/** Orders of 300 coins for 9,900 sums, all of one buyer. */
function shop(settings: Partial<Settings> = {}) {
  const clock = { now: monday };
  const server = openServer(
    { data: inMemory, ...secrets, ...settings },
    { now: () => clock.now, passwordCost },
  );
  onTestFinished(() => server.db.close());
  const buyer = addUser(server, { name: 'Anna Karimova', locale: 'ru' });
  const pack = { product: 'coins:s', coins: 300, amount: 9900, platform: 'web' };
  const order = (id: string, provider: 'click' | 'payme') =>
    addOrder(server, { ...pack, id, provider, userId: buyer.id });
  const coins = () => readProgress(server, buyer.id).coins - startCoins;
  const status = (id: string) => findOrder(server, id)!.status;
  const leave = () => server.db.run('DELETE FROM users WHERE id = ?', buyer.id);

  let transaction = 2718281828;
  /** One of Click's messages, signed unless the test signs it itself. */
  const click = async (changed: Record<string, string | number | undefined> = {}) => {
    const message = {
      click_trans_id: `${transaction}`,
      click_paydoc_id: `${transaction + 1}`,
      service_id: secrets.clickServiceId,
      merchant_trans_id: 'K7Q2M9XW4T',
      merchant_prepare_id: '',
      amount: '9900.00',
      action: '0',
      error: '0',
      sign_time: '2026-03-02 18:00:00',
    };
    const given = Object.entries(changed).map(([name, value]) => [name, `${value}`]);
    const whole = { ...message, ...Object.fromEntries(given) };
    const sign_string = clickSignature(whole, secrets.clickSecretKey);
    return hearClick(server, `${new URLSearchParams({ sign_string, ...whole })}`);
  };
  const nextTransaction = () => {
    transaction += 10;
  };
  const payme = (method: string, params: object, login = paymeLogin) =>
    hearPayme(server, login, JSON.stringify({ method, params, id: 7 }));
  return { server, clock, order, coins, status, leave, click, nextTransaction, payme };
}

test('an order is paid on the pages that the providers describe', () => {
  const server = { settings: { ...shop().server.settings, site: 'https://learn.example' } };
  const order = { id: 'K7Q2M9XW4T', amount: 9900 };
  expect(paymentPage(server, { ...order, provider: 'payme' }, 'ru', '')).toBe(
    'https://checkout.paycom.uz/bT01ZTFmMGEyYjNjNGQ1ZTZmNzA4MTkyYTM7YWMub3JkZXJfaWQ9SzdRMk05WFc0VDthPTk5MDAwMDtsPXJ1O2M9aHR0cHM6Ly9sZWFybi5leGFtcGxlL3BheS9iYWNrL0s3UTJNOVhXNFQ=',
  );
  const page = new URL(paymentPage(server, { ...order, provider: 'click' }, 'ru', ''));
  expect(page.origin + page.pathname).toBe('https://my.click.uz/services/pay');
  expect(Object.fromEntries(page.searchParams)).toEqual({
    service_id: '45678',
    merchant_id: '12345',
    amount: '9900.00',
    transaction_param: 'K7Q2M9XW4T',
    return_url: 'https://learn.example/pay/back/K7Q2M9XW4T',
  });
});

test('Click’s published way of signing', async () => {
  const { server, order, click, coins } = shop();
  server.db.run(
    `INSERT INTO payments (id, orderId, provider, externalId, amount, state, createdAt)
     VALUES (56, ?, 'click', 'earlier', 9900, 'cancelled', 0)`,
    order('K7Q2M9XW4T', 'click').id,
  );
  const prepared = await click({ sign_string: '957e748b769045e7084d0bb7f0629c7d' });
  expect(prepared).toEqual({
    click_trans_id: '2718281828',
    merchant_trans_id: 'K7Q2M9XW4T',
    merchant_prepare_id: 57,
    error: 0,
    error_note: 'Success',
  });
  const paid = { action: 1, merchant_prepare_id: 57 };
  expect(await click({ ...paid, sign_string: '303ef0111368cfdac208d2acb35efb6f' })).toMatchObject({
    merchant_confirm_id: 57,
    error: 0,
  });
  expect(coins()).toBe(300);
});

test('Click’s own test of a shop', async () => {
  const { order, click, nextTransaction, coins, status } = shop();
  const answers: number[] = [];
  const send = async (changed: Parameters<typeof click>[0]) => {
    const answer = await click(changed);
    answers.push(answer.error);
    return answer.merchant_prepare_id;
  };

  const first = { merchant_trans_id: order('first', 'click').id };
  await send({ ...first, sign_string: 'wrong' });
  await send({ merchant_trans_id: 'unknown' });
  const done = { ...first, action: 1, merchant_prepare_id: await send(first) };
  await send({ ...done, sign_string: 'wrong' });
  await send({ ...done, amount: 300 });
  await send(done);
  await send(done);
  // Too late to cancel: the buyer has the coins.
  await send({ ...done, error: -5017 });
  expect(answers.splice(0)).toEqual([-1, -5, 0, -1, -2, 0, -4, -4]);

  nextTransaction();
  const second = { merchant_trans_id: order('second', 'click').id };
  const paid = { ...second, action: 1, merchant_prepare_id: await send(second) };
  await send({ ...paid, merchant_prepare_id: 999 });
  await send(paid);
  expect(answers.splice(0)).toEqual([0, -6, 0]);

  nextTransaction();
  const third = { merchant_trans_id: order('third', 'click').id };
  const failed = { ...third, action: 1, merchant_prepare_id: await send(third) };
  await send({ ...failed, error: -5017 });
  await send({ ...failed, error: -5017 });
  await send(failed);
  expect(answers.splice(0)).toEqual([0, -9, -9, -9]);
  expect(['first', 'second', 'third'].map(status)).toEqual(['paid', 'paid', 'cancelled']);
  expect(coins()).toBe(600);
});

test.each([
  ['a field is missing', { amount: undefined }, -8],
  ['an unknown action', { action: 2 }, -3],
  ['another service’s', { service_id: '1' }, -1],
  ['an order for Payme', { merchant_trans_id: 'other' }, -5],
  ['a price in another form', { amount: '9900' }, 0],
  ['a tenth of the price', { amount: '990.00' }, -2],
])('Click asks before the debit: %s', async (_, changed, error) => {
  const { server, order, click } = shop();
  order('K7Q2M9XW4T', 'click');
  order('other', 'payme');
  if ('amount' in changed && changed.amount === undefined) {
    expect((await hearClick(server, 'click_trans_id=1&action=0')).error).toBe(error);
  } else {
    expect((await click(changed)).error).toBe(error);
  }
});

test('with Click, a second card can pay, and whoever pays twice gets the coins twice', async () => {
  const { order, click, nextTransaction, coins, status } = shop();
  order('K7Q2M9XW4T', 'click');
  const begin = async () => {
    nextTransaction();
    const { click_trans_id, merchant_prepare_id } = await click();
    return { click_trans_id, merchant_prepare_id, action: 1 };
  };
  const refused = await begin();
  await click({ ...refused, error: -1 });
  expect(status('K7Q2M9XW4T')).toBe('cancelled');
  const [one, two, same] = [await begin(), await begin(), await begin()];
  expect(status('K7Q2M9XW4T')).toBe('created');
  await click({ ...one, click_paydoc_id: 1 });
  await click({ ...two, click_paydoc_id: 2 });
  expect((await click({ ...same, click_paydoc_id: 2 })).error).toBe(-4);
  expect((await click({ click_trans_id: 5 })).error).toBe(-4);
  expect(coins()).toBe(600);
});

test('a provider without its key believes nobody', async () => {
  const { server, order } = shop({ clickSecretKey: '', paymeKey: '' });
  order('K7Q2M9XW4T', 'click');
  const message = {
    click_trans_id: '1',
    service_id: '45678',
    merchant_trans_id: 'K7Q2M9XW4T',
    merchant_prepare_id: '',
    amount: '9900',
    action: '0',
    error: '0',
    sign_time: '',
  };
  const forged = { ...message, sign_string: clickSignature(message, '') };
  expect((await hearClick(server, `${new URLSearchParams(forged)}`)).error).toBe(-1);
  const login = `Basic ${btoa('Paycom:')}`;
  expect(await hearPayme(server, login, '{}')).toMatchObject({ error: { code: -32504 } });
});

const payme24 = '5e730e8e0b852a417aa49ceb';
const asked = { amount: 990_000, account: { order_id: 'K7Q2M9XW4T' } };

test('Payme’s course, with every message twice', async () => {
  const { clock, order, payme, coins, status } = shop();
  order('K7Q2M9XW4T', 'payme');
  const twice = async (method: string, params: object) => {
    const first = await payme(method, params);
    clock.now += 1000;
    expect(await payme(method, params)).toEqual(first);
    return first;
  };
  const time = monday - 5000;
  expect(await twice('CheckPerformTransaction', asked)).toEqual({ result: { allow: true }, id: 7 });
  expect(await twice('CreateTransaction', { id: payme24, time, ...asked })).toEqual({
    result: { create_time: monday + 1000, transaction: '1', state: 1 },
    id: 7,
  });
  expect(status('K7Q2M9XW4T')).toBe('created');
  expect(await twice('PerformTransaction', { id: payme24 })).toEqual({
    result: { transaction: '1', perform_time: monday + 2000, state: 2 },
    id: 7,
  });
  expect(await twice('CancelTransaction', { id: payme24, reason: 5 })).toMatchObject({
    error: { code: -31007 },
  });
  const facts = {
    create_time: monday + 1000,
    perform_time: monday + 2000,
    cancel_time: 0,
    transaction: '1',
    state: 2,
    reason: null,
  };
  expect(await twice('CheckTransaction', { id: payme24 })).toEqual({ result: facts, id: 7 });
  expect(await twice('GetStatement', { from: time, to: time })).toEqual({
    result: { transactions: [{ id: payme24, time, ...asked, ...facts }] },
    id: 7,
  });
  expect(await payme('GetStatement', { from: time + 1, to: time + 9 })).toMatchObject({
    result: { transactions: [] },
  });
  expect(status('K7Q2M9XW4T')).toBe('paid');
  expect(coins()).toBe(300);
});

test.each([
  ['CheckPerformTransaction', { ...asked, amount: 9900 }, -31001],
  ['CheckPerformTransaction', { ...asked, account: {} }, -31050],
  ['CheckPerformTransaction', { ...asked, account: { order_id: 'other' } }, -31050],
  ['CheckPerformTransaction', { account: asked.account }, -32600],
  ['CreateTransaction', { id: payme24, time: monday, ...asked, amount: 989_999.5 }, -31001],
  ['CreateTransaction', { id: payme24, time: monday - 43_200_000, ...asked }, -31008],
  ['PerformTransaction', { id: payme24 }, -31003],
  ['SetFiscalData', {}, -32601],
  ['toString', {}, -32601],
])('Payme’s %s is refused: %o', async (method, params, code) => {
  const { order, payme } = shop();
  order('K7Q2M9XW4T', 'payme');
  order('other', 'click');
  const { error } = await payme(method, params);
  expect(error).toMatchObject({ code });
  expect(await payme(method, params, `Basic ${btoa('Paycom:guess')}`)).toMatchObject({
    error: { code: -32504 },
  });
});

test('with Payme one payment runs at a time, and ends by itself after 12 hours', async () => {
  const { clock, order, payme, coins, status } = shop();
  order('K7Q2M9XW4T', 'payme');
  const create = (id: string) => payme('CreateTransaction', { id, time: clock.now, ...asked });
  await create('late');
  expect(await create('second')).toMatchObject({ error: { code: -31052, data: 'order_id' } });
  clock.now += 43_200_000;
  expect(await payme('PerformTransaction', { id: 'late' })).toMatchObject({
    error: { code: -31008 },
  });
  expect(await payme('CheckTransaction', { id: 'late' })).toMatchObject({
    result: { state: -1, reason: 4, cancel_time: clock.now },
  });
  expect(status('K7Q2M9XW4T')).toBe('cancelled');

  await create('second');
  const cancelled = await payme('CancelTransaction', { id: 'second', reason: 3 });
  expect(cancelled).toMatchObject({ result: { state: -1 } });
  clock.now += 1000;
  expect(await payme('CancelTransaction', { id: 'second', reason: 5 })).toEqual(cancelled);
  expect(await payme('PerformTransaction', { id: 'second' })).toMatchObject({
    error: { code: -31008 },
  });
  expect(coins()).toBe(0);
  await create('third');
  await payme('PerformTransaction', { id: 'third' });
  expect(await create('fourth')).toMatchObject({ error: { code: -31051 } });
  expect(coins()).toBe(300);
});

test('the receipt names the product once it has its codes', async () => {
  const { order, payme } = shop({
    ikpuCode: '10899002001000000',
    ikpuPackage: '1',
    vatPercent: 12,
  });
  order('K7Q2M9XW4T', 'payme');
  expect(await payme('CheckPerformTransaction', asked)).toMatchObject({
    result: {
      detail: {
        receipt_type: 0,
        items: [
          {
            title: '300 монет',
            price: 990_000,
            count: 1,
            code: '10899002001000000',
            package_code: '1',
            vat_percent: 12,
          },
        ],
      },
    },
  });
});

test('money for an account that is gone is kept in the books', async () => {
  const { server, order, leave, payme, click, status } = shop();
  addPayment(server, order('K7Q2M9XW4T', 'payme'), payme24, monday);
  order('second', 'click');
  const prepared = await click({ merchant_trans_id: 'second' });
  leave();
  expect(await payme('PerformTransaction', { id: payme24 })).toMatchObject({
    result: { state: 2 },
  });
  const { merchant_prepare_id } = prepared;
  const paid = { merchant_trans_id: 'second', merchant_prepare_id, action: 1 };
  expect((await click(paid)).error).toBe(0);
  expect(['K7Q2M9XW4T', 'second'].map(status)).toEqual(['paid', 'paid']);
  expect((await click({ merchant_trans_id: 'second', click_trans_id: 1 })).error).toBe(-5);
});

test('what can’t be saved is asked for again, and then the coins come', async () => {
  const { server, order, click, payme, coins } = shop();
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  order('K7Q2M9XW4T', 'click');
  addPayment(server, order('second', 'payme'), payme24, monday);
  const { merchant_prepare_id } = await click();
  const { change } = server.db;
  server.db.change = () => {
    throw new Error('disk full');
  };
  const paid = { action: 1, merchant_prepare_id };
  expect((await click(paid)).error).toBe(-7);
  expect(await payme('PerformTransaction', { id: payme24 })).toMatchObject({
    error: { code: -32400 },
  });
  expect(JSON.stringify(complaints.mock.calls)).not.toContain(secrets.clickSecretKey);
  server.db.change = change;
  expect((await click(paid)).error).toBe(0);
  await payme('PerformTransaction', { id: payme24 });
  expect(coins()).toBe(600);
  complaints.mockRestore();
});

interface Checkout {
  orderId: string;
  url: string;
}

test('coins are sold to grown-up buyers, and only they hear of their order', async () => {
  const { app, call, register } = testServer({ ...secrets, paymeKey: '' });
  const { token } = await register();
  const other = await register({ phone: '+998901234568' });
  const child = await register({
    phone: '+998901234569',
    birthDate: '2018-01-01',
    guardian: true,
  });
  expect(await call('GET', '/api/config')).toMatchObject({
    payments: { click: true, payme: false },
    shop: { coinPacks: [{ id: 's', coins: 300, price: 9900 }, { id: 'm' }, { id: 'l' }] },
  });

  const ask = (changed: object, by = token) =>
    call<Checkout>(
      'POST',
      '/api/billing/checkout',
      { product: 'coins:s', provider: 'click', platform: 'desktop', ...changed },
      by,
    );
  expect(await ask({ provider: 'payme' })).toBe('403 paymentsDisabled');
  expect(await ask({ product: 'coins:x' })).toBe('409 notForSale');
  expect(await ask({}, child.token)).toBe('403 forbidden');
  const { orderId } = await ask({});
  const path = `/api/billing/order?id=${orderId}`;
  expect(await call('GET', path, undefined, token)).toMatchObject({
    status: 'created',
    kind: 'coins',
    profile: { name: 'Anna Karimova' },
  });
  expect(await call('GET', path, undefined, other.token)).toBe('404 notFound');

  const desktop = await app.inject(`/pay/back/${orderId}`);
  expect(desktop.headers.refresh).toBe('0;url=orvix://paid');
  const inBrowser = await app.inject('/pay/back/a&b');
  expect(inBrowser.headers.location).toBe('/#/paid?order=a%26b');
  expect((await app.inject(`/pay/trial/${orderId}`)).statusCode).toBe(404);
  const press = { method: 'POST', url: `/pay/trial/${orderId}`, payload: 'press=pay' } as const;
  expect((await app.inject(press)).statusCode).toBe(404);
});

test.each(['click', 'payme'])('a purchase on the trial page, by %s', async (provider) => {
  const { app, call, register } = testServer({ trialPayments: true });
  const { token } = await register();
  const body = { product: 'coins:m', provider, platform: 'web' };
  const { orderId, url } = await call<Checkout>('POST', '/api/billing/checkout', body, token);
  const page = await app.inject(url);
  expect(page.body).toContain('800 монет');
  expect(page.body).toContain('19\u00a0900 сум');
  const press = async (button: string) => {
    const answer = await app.inject({
      method: 'POST',
      url: `/pay/trial/${orderId}`,
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      payload: `press=${button}`,
    });
    expect(answer.headers.location).toBe(`/pay/back/${orderId}`);
    const order = await call<{ status: string }>(
      'GET',
      `/api/billing/order?id=${orderId}`,
      undefined,
      token,
    );
    const { state } = await call<SignedIn>('GET', '/api/me', undefined, token);
    return [order.status, state.coins - startCoins];
  };
  expect(await press('cancel')).toEqual(['cancelled', 0]);
  expect(await press('pay')).toEqual(['paid', 800]);
  expect(await press('pay')).toEqual(['paid', 800]);
});

test('messages sent all at once pay once, and nonsense is answered as the provider wants it', async () => {
  const { app, call, register } = testServer(secrets);
  const { token } = await register();
  const body = { product: 'coins:s', provider: 'payme', platform: 'web' };
  const { orderId } = await call<Checkout>('POST', '/api/billing/checkout', body, token);
  const send = (path: string, type: string, payload: string) =>
    app.inject({
      method: 'POST',
      url: `/api/billing/callback/${path}`,
      headers: { 'content-type': type, authorization: paymeLogin },
      payload,
    });
  const payme = (method: string, params: object) =>
    send('payme', 'text/json', JSON.stringify({ method, params }));
  const account = { order_id: orderId };
  await payme('CreateTransaction', { id: payme24, time: monday, amount: 990_000, account });
  const answers = await Promise.all(
    Array.from({ length: 20 }, () => payme('PerformTransaction', { id: payme24 })),
  );
  expect(new Set(answers.map((answer) => answer.body)).size).toBe(1);
  const { state } = await call<SignedIn>('GET', '/api/me', undefined, token);
  expect(state.coins - startCoins).toBe(300);

  const [form, json] = [
    await send('click', 'application/x-www-form-urlencoded', '%%%'),
    await send('payme', 'application/json', '{"method":'),
  ];
  expect([form.statusCode, form.json().error]).toEqual([200, -8]);
  expect([json.statusCode, json.json().error.code]).toEqual([200, -32700]);
});

test.each([
  ['half a sum', { coinPacks: [{ id: 's', coins: 300, price: 99.5 }] }],
  ['a pack for nothing', { coinPacks: [{ id: 's', coins: 300, price: 0 }] }],
  ['two packs by one name', { coinPacks: [1, 2].map((coins) => ({ id: 's', coins, price: 1 })) }],
  ['coins for nothing, from a panel', { trialPayments: true }],
])('the server takes no such setting: %s', (_, changes) => {
  const { server } = shop();
  expect(() => changeSettings(server, changes as object)).toThrow();
  expect(server.settings).toMatchObject({ coinPacks: { length: 3 }, trialPayments: false });
});

test('without a provider nothing is for sale', async () => {
  expect(await testServer().call('GET', '/api/config')).toMatchObject({
    payments: { click: false, payme: false },
    shop: { coinPacks: [] },
  });
});
