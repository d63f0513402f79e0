import { createHash, createHmac } from 'node:crypto';

export const telegramBot = '7654321:AAE-the-bot-of-the-test';

/** What Telegram tells of a person, signed as its documentation describes. */
export function signedByTelegram(changed: { auth_date: number | string }) {
  const data = {
    id: 99887766,
    first_name: 'Дильноза',
    last_name: 'Рахимова',
    username: 'dilnoza',
    photo_url: 'https://t.me/i/userpic/320/x.jpg',
    ...changed,
  };
  const text = Object.entries(data)
    .map(([name, value]) => `${name}=${value}`)
    .sort()
    .join('\n');
  const key = createHash('sha256').update(telegramBot).digest();
  return { ...data, hash: createHmac('sha256', key).update(text).digest('hex') };
}
