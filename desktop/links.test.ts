import { runInThisContext } from 'node:vm';
import { expect, test, vi } from 'vitest';
import { isPageAddress, linkAmong, openInPage, outsideLink, routeFromUrl } from './links';

test.each([
  ['orvix://go/learn', 'learn'],
  ['orvix://learn', 'learn'],
  ['orvix:///learn', 'learn'],
  ['orvix://course/python', 'course/python'],
  ['orvix://go/lesson/python/0?x=1', 'lesson/python/0'],
  ['orvix://go/', undefined],
  ['orvix://go', undefined],
  ['orvix://go/Learn', undefined],
  ['orvix://Go/learn', undefined],
  [`orvix://go/${'a'.repeat(40)}`, 'a'.repeat(40)],
  [`orvix://go/${'a'.repeat(41)}`, undefined],
  ['https://go/learn', undefined],
  ['orvix://go/"+alert(1)+"', undefined],
  ['orvix://[', undefined],
])('%s leads to %s', (link, route) => {
  expect(routeFromUrl(link)).toBe(route);
});

test('the program finds its link among what it was started with', () => {
  expect(linkAmong(['/opt/orvix', '--flag', 'orvix://learn', 'orvix://profile'])).toBe(
    'orvix://learn',
  );
});

test.each([
  ['https://t.me/orvix', 'https://t.me/orvix'],
  ['MAILTO:help@orvix.example', 'mailto:help@orvix.example'],
  ['tg://resolve?domain=orvix', 'tg://resolve?domain=orvix'],
  ['https:', undefined],
  ['/legal/terms', undefined],
  ['file:///etc/passwd', undefined],
  ['app://orvix/index.html', undefined],
  ['javascript:alert("https:")', undefined],
  [`https://a.example/${'a'.repeat(1982)}`, `https://a.example/${'a'.repeat(1982)}`],
  [`https://a.example/${'a'.repeat(1983)}`, undefined],
  [undefined, undefined],
])('of %s the system gets to open: %s', (link, opened) => {
  expect(outsideLink(link)?.href).toBe(opened);
});

test.each([
  ['app://orvix/index.html#/learn', true],
  ['app://orvix.example/', false],
  ['https://bad.example/?app://orvix/', false],
  ['https://orvix/', false],
])('that %s belongs to the page is %s', (address, inside) => {
  expect(isPageAddress(address)).toBe(inside);
});

test('the last link that arrives while the page starts is opened once the page can', () => {
  vi.useFakeTimers();
  runInThisContext(openInPage('settings'));
  vi.advanceTimersByTime(30);
  runInThisContext(openInPage('course/python'));
  vi.advanceTimersByTime(5000);
  const ovxOpen = vi.fn();
  vi.stubGlobal('ovxOpen', ovxOpen);
  vi.advanceTimersByTime(5000);
  expect(ovxOpen.mock.calls).toEqual([['course/python']]);
  vi.unstubAllGlobals();
  vi.useRealTimers();
});
