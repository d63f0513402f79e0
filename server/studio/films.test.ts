import { appendFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { dayMs } from '../../app/core/engine/days';
import type { StudioVideo } from '../../app/core/engine/studio/video-link';
import { openStudio, writtenDoc } from './test-studio';

const webm = Buffer.from('1a45dfa39f4286810142f7810142f2810442f381084282847765626d', 'hex');
const mp4 = (brand: string) => Buffer.from(`\0\0\0\x20ftyp${brand}\0\0\x02\0`, 'latin1');

/** A film of this length: a real start, and then bytes that differ everywhere. */
function film(length: number, start = webm): Buffer {
  const bytes = Buffer.alloc(length);
  for (let i = 0; i + 4 <= length; i += 4) bytes.writeUInt32LE((i * 2_654_435_761) % 2 ** 32, i);
  start.copy(bytes);
  return bytes;
}

async function openWithFilms(settings: Parameters<typeof openStudio>[0] = {}) {
  const studio = await openStudio(settings);
  const { as, server, tokens, data } = studio;
  const announce = (courseId: string, size: number) =>
    as('author')<{ id: string; chunk: number }>('POST', 'studio/media', {
      courseId,
      name: 'film.mp4',
      size,
      mime: 'video/mp4',
    });
  const send = async (id: string, offset: number, part: Buffer, who: 'author' | 'otherAuthor') => {
    const answer = await server().app.inject({
      method: 'PUT',
      url: `/api/studio/media/${id}/chunk?offset=${offset}`,
      payload: part,
      headers: {
        'content-type': 'application/octet-stream',
        authorization: `Bearer ${tokens[who]}`,
      },
    });
    return `${answer.statusCode} ${Object.values(answer.json())}`;
  };
  return {
    ...studio,
    announce,
    send: (id: string, offset: number, part: Buffer) => send(id, offset, part, 'author'),
    sendAsOther: (id: string, part: Buffer) => send(id, 0, part, 'otherAuthor'),
    /** Uploads a film in one part. */
    async upload(courseId: string, bytes: Buffer): Promise<string> {
      const { id } = await announce(courseId, bytes.length);
      expect(await send(id, 0, bytes, 'author')).toBe(`200 ${bytes.length}`);
      return id;
    },
    show: (courseId: string, ref: string) => {
      const doc = writtenDoc();
      const video: StudioVideo = { kind: 'file', ref };
      doc.units[0]!.lessons[0]!.video = video;
      return studio.save('author', courseId, { doc });
    },
    files: () => readdirSync(join(data, 'films')),
  };
}

test('a film arrives in parts, over lost answers and a restart, and is played from anywhere in it', async () => {
  const studio = await openWithFilms({ studioAutoApprove: true });
  const { announce, send, sendAsOther, as, create, restart, show, data, server } = studio;
  const course = await create('author');
  const bytes = film(2_500_000);
  const { id, chunk } = await announce(course, bytes.length);
  const part = (n: number) => bytes.subarray(n * chunk, (n + 1) * chunk);
  expect(await sendAsOther(id, part(0))).toBe('403 forbidden');
  expect(await send(id, chunk, part(1))).toBe('409 0');
  expect(await send(id, 0, part(0))).toBe(`200 ${chunk}`);
  // The page sends the same part twice at once: it counts once.
  const twice = await Promise.all([send(id, chunk, part(1)), send(id, chunk, part(1))]);
  expect(twice).toEqual([`200 ${2 * chunk}`, `409 ${2 * chunk}`]);
  // A crash can leave half a part in the file, which doesn't count.
  appendFileSync(join(data, 'films', id), 'half a part');
  await restart();
  // The author's laptop was asleep for the night.
  server().clock.now += dayMs / 2;
  await announce(course, 1);
  expect(await as('author')('GET', `studio/media/${id}`)).toEqual({
    id,
    received: 2 * chunk,
    size: bytes.length,
    status: 'uploading',
  });
  expect(await send(id, 2 * chunk, Buffer.concat([part(2), part(0)]).subarray(0, chunk))).toBe(
    '400 badRequest',
  );
  await show(course, id);
  expect(await studio.submit('author', course)).toBe('409 studioIssues');
  expect(await send(id, 2 * chunk, part(2))).toBe(`200 ${bytes.length}`);
  expect(await studio.submit('author', course)).toEqual({ state: 'approved' });

  const { doc } = await studio.play('learner', course);
  const { src } = doc.units[0]!.lessons[0]!.video!;
  expect(src).toMatch(/^\/films\/[\w-]{22,}$/);
  const whole = await server().app.inject(src!);
  expect(whole.rawPayload.equals(bytes)).toBe(true);
  expect(whole.headers).toMatchObject({
    'content-type': 'video/webm',
    'x-content-type-options': 'nosniff',
    'content-security-policy': expect.stringContaining('sandbox'),
  });
  const slice = await server().app.inject({ url: src!, headers: { range: 'bytes=1000000-' } });
  expect(slice.statusCode).toBe(206);
  expect(slice.rawPayload.equals(bytes.subarray(1_000_000))).toBe(true);
  expect((await server().app.inject('/films/..%2Forvix.db')).statusCode).toBe(404);
});

test('the first bytes say what a film is', async () => {
  const { announce, send, create } = await openWithFilms();
  const course = await create('author');
  const cases: [string, Buffer, boolean][] = [
    ['WebM', webm, true],
    [
      'another Matroska',
      Buffer.from(webm.toString('latin1').replace('webm', 'matr'), 'latin1'),
      false,
    ],
    ['MP4', mp4('isom'), true],
    ['QuickTime', mp4('qt  '), false],
    ['a picture', mp4('heic'), false],
    ['a web page', Buffer.from('<!doctype html><script>alert(1)</script>'), false],
    ['hardly anything', Buffer.from('\0'), false],
  ];
  for (const [name, bytes, isFilm] of cases) {
    const { id } = await announce(course, bytes.length);
    const answer = await send(id, 0, bytes);
    expect(answer, name).toBe(isFilm ? `200 ${bytes.length}` : '415 videoType');
    if (!isFilm) expect(await send(id, 0, webm), name).toBe('404 notFound');
  }
});

test('films that no lesson shows make room for new ones, and go after a day', async () => {
  const studio = await openWithFilms({ studioMaxVideoMb: 2, studioQuotaMb: 2 });
  const { announce, upload, create, show, files, server, read } = studio;
  const course = await create('author');
  const megabyte = 1_048_576;
  expect(await announce(course, 2 * megabyte + 1)).toBe('413 videoTooBig');
  const first = await upload(course, film(megabyte));
  const second = await upload(course, film(megabyte));
  await show(course, first);
  // The second film is new: its lesson may not be saved yet, so it isn't deleted to make room.
  expect(await announce(course, megabyte)).toBe('413 studioQuota');
  server().clock.now += 11 * 60_000;
  const third = await upload(course, film(megabyte));
  expect(files().sort()).toEqual([first, third].sort());
  await show(course, third);
  await show(course, first);
  expect((await read('author', course)).media.map(({ id }) => id)).not.toContain(second);

  server().clock.now += dayMs;
  expect(await announce(course, megabyte)).toHaveProperty('id');
  expect(files()).toEqual([first]);
  // A lesson can be saved though its film has been deleted.
  expect(await show(course, third)).toMatchObject({ state: 'draft' });
  expect((await read('author', course)).doc.units[0]!.lessons[0]).not.toHaveProperty('video');

  await studio.as('author')('DELETE', `studio/courses/${course}`);
  expect(files()).toEqual([]);
});

test('what only a rejected version showed can go once another one is published', async () => {
  const { create, upload, show, submit, read, restart, as } = await openWithFilms();
  const course = await create('author');
  const first = await upload(course, webm);
  await show(course, first);
  await submit('author', course);
  const { submittedAt } = (await read('author', course)).course;
  await as('admin')('POST', `admin/studio/${course}/reject`, { submittedAt, note: 'Too dark' });
  await show(course, await upload(course, webm));
  const remove = () => as('author')('DELETE', `studio/media/${first}`);
  // Administrators can still open the rejected version, so its film stays.
  expect(await remove()).toBe('400 badRequest');
  await restart({ studioAutoApprove: true });
  await submit('author', course);
  await remove();
  expect((await read('author', course)).media).toHaveLength(1);
});
