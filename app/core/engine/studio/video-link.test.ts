import { expect, test } from 'vitest';
import { isValidVideo, parseVideoLink, videoEmbedUrl } from './video-link';

// Made-up ids: nothing here is fetched.
const id = 'abc_DEF-123';

test.each([
  [`https://youtu.be/${id}?t=10`, 'youtube', id],
  [`youtu.be/${id}`, 'youtube', id],
  [`https://m.youtube.com/watch?v=${id}&list=x`, 'youtube', id],
  [`https://www.youtube.com/embed/${id}?v=short`, 'youtube', id],
  [`https://www.youtube-nocookie.com/shorts/${id}`, 'youtube', id],
  ['  https://vimeo.com/123456789  ', 'vimeo', '123456789'],
  ['https://player.vimeo.com/video/123456/abcdef', 'vimeo', '123456'],
  ['Files.Example.com/Lesson.MP4?a=1#t', 'url', 'https://files.example.com/Lesson.MP4?a=1#t'],
])('reads %s', (link, kind, ref) => {
  const video = parseVideoLink(link);
  expect(video).toEqual({ kind, ref });
  expect(isValidVideo(video)).toBe(true);
});

test.each([
  ['nothing', ''],
  ['a plain http link', `http://youtu.be/${id}`],
  ['another scheme', 'ftp://files.example.com/lesson.mp4'],
  ['an id that is too short', `https://youtu.be/${id.slice(1)}`],
  ['a file on a video service', 'https://youtube.com/lesson.mp4'],
  ['a Vimeo number that is too long', 'https://vimeo.com/1234567890123'],
  ['a folder named like a file', 'https://example.com/lesson.mp4/'],
  ['a page', 'https://example.com/lesson'],
  ['no address at all', 'https://'],
  ['more than 500 characters', `https://example.com/${'a'.repeat(477)}.mp4`],
])('refuses %s', (_, link) => {
  expect(parseVideoLink(link)).toBeUndefined();
});

test('an address that grows when it is written out stays valid', () => {
  const video = parseVideoLink(`https://example.com/${'ш'.repeat(400)}.mp4`);
  expect(video?.ref.length).toBeGreaterThan(500);
  expect(isValidVideo(video)).toBe(true);
});

test.each([
  ['an address in another spelling', { kind: 'url', ref: 'https://Example.com/a.mp4' }],
  ['an insecure address', { kind: 'url', ref: 'http://example.com/a.mp4' }],
  ['a short file id', { kind: 'file', ref: 'm-12345' }],
  ['a script in place of an id', { kind: 'youtube', ref: '"><script>' }],
  ['an unknown kind', { kind: 'toString', ref: id }],
  ['nothing', null],
])('a stored video is refused: %s', (_, video) => {
  expect(isValidVideo(video)).toBe(false);
});

test('only the services have a page to embed', () => {
  expect(videoEmbedUrl({ kind: 'youtube', ref: id })).toContain(`/embed/${id}?`);
  expect(videoEmbedUrl({ kind: 'vimeo', ref: '123456' })).toContain('/video/123456?');
  expect(videoEmbedUrl({ kind: 'file', ref: 'm-123456' })).toBeUndefined();
});
