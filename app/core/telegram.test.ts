import { afterEach, expect, test, vi } from 'vitest';
import { useAppStore } from './store';
import { decodeTelegramData, telegramAuthUrl, telegramLoginAvailable } from './telegram';

afterEach(() => {
  vi.unstubAllGlobals();
  useAppStore.setState({ serverConfig: null });
});

const encode = (data: object) => Buffer.from(JSON.stringify(data)).toString('base64url');

test('Cyrillic names survive the way back, and half an answer is none', () => {
  const data = { id: 5, first_name: 'Дильноза ÿ?>', hash: 'ab' };
  expect(decodeTelegramData(encode(data))).toEqual(data);
  for (const wrong of ['', 'false', '%%%', encode({ id: 5 }), encode([])]) {
    expect(decodeTelegramData(wrong)).toBeUndefined();
  }
});

test('Telegram is offered in the browser alone, and only with a bot', () => {
  vi.stubGlobal('OVX_CONFIG', { api: '', site: 'https://learn.example/', platform: 'web' });
  expect(telegramLoginAvailable()).toBe(false);
  expect(telegramAuthUrl()).toBeUndefined();
  useAppStore.setState({ serverConfig: { auth: { telegram: { botId: '765' } } } });
  expect(telegramLoginAvailable()).toBe(true);
  expect(telegramAuthUrl(true)).toBe(
    'https://oauth.telegram.org/auth?bot_id=765&origin=https%3A%2F%2Flearn.example&request_access=write&return_to=https%3A%2F%2Flearn.example%2Ftg%3Flink%3D1',
  );
  vi.stubGlobal('ovxDesktop', {});
  expect(telegramLoginAvailable()).toBe(false);
});
