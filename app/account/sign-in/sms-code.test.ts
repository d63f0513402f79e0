import { expect, test } from 'vitest';
import {
  changePhone,
  codeRequired,
  codeUnderway,
  forgetCode,
  nextStep,
  noCodeYet,
  rememberCode,
  secondsLeft,
} from './sms-code';
import { forgetTyped } from './typed-fields';

const phone = '+998901234567';
const other = '+998907654321';
const sentAt = 1_000_000;
const sent = rememberCode('register', phone, sentAt);

test('the first press asks for a code, the next one registers', () => {
  expect(nextStep(noCodeYet, phone, sentAt)).toBe('requestCode');
  expect(sent.step).toBe('code');
  expect(nextStep(sent, phone, sentAt + 1)).toBe('submit');
});

test.each([
  ['at once', 0, 60],
  ['a moment later', 1, 60],
  ['after a second', 1000, 59],
  ['in the last moment', 59_999, 1],
  ['after a minute', 60_000, 0],
  ['after an hour in the background', 3_600_000, 0],
])('another code may be sent in: %s', (_, later, seconds) => {
  expect(secondsLeft(sent, sentAt + later)).toBe(seconds);
});

test.each([
  ['the same number in the same minute still has its code', phone, 59_000, 'enterCode'],
  ['the same number gets a new one later', phone, 60_000, 'requestCode'],
  ['another number always gets one', other, 1000, 'requestCode'],
])('after going back to the form, %s', (_, typed, later, step) => {
  expect(nextStep(changePhone(sent), typed, sentAt + later)).toBe(step);
});

test('whoever has signed in leaves no code to the next person on the device', () => {
  rememberCode('register', phone, sentAt);
  forgetTyped();
  expect(codeUnderway('register', '', sentAt)).toEqual(noCodeYet);
});

test('a server that insists on a code is asked for one, even when its settings said otherwise', () => {
  const refused = codeRequired();
  expect(refused).toMatchObject({ step: 'form', required: true });
  expect(nextStep(refused, phone, sentAt + 1000)).toBe('requestCode');
  expect(rememberCode('register', phone, sentAt).required).toBe(true);
});

test.each([
  ['nothing is typed yet', '', 9, 'code'],
  ['the same number is', '90 123 45 67', 9, 'code'],
  ['another one is', '90 765 43 21', 9, 'form'],
  ['the code has run out', '', 11, 'form'],
  ['the clock was put back', '', -1, 'form'],
])('found again ten minutes later at most, where %s', (_, typed, minutes, step) => {
  rememberCode('register', phone, sentAt);
  const now = sentAt + minutes * 60_000;
  expect(codeUnderway('register', typed, now)).toMatchObject({ step });
  expect(codeUnderway('reset', typed, now)).toEqual(noCodeYet);
  forgetCode('register');
  expect(codeUnderway('register', typed, now)).toEqual(noCodeYet);
});
