import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { uploadVideo } from './upload-video';

const chunk = 1000;
const film = new File([new Uint8Array(2500).map((_, i) => i % 251)], 'light.webm', {
  type: 'video/webm',
});

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('OVX_CONFIG', { api: '' });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Keeps the bytes that arrive; `meet` says what happens to the n-th chunk, counted from 1. */
function openServer(meet: (n: number) => 'lost' | 'stuck' | undefined = () => undefined) {
  const held: number[] = [];
  const calls: string[] = [];
  let chunks = 0;
  const answer = (body: object, status = 200) => new Response(JSON.stringify(body), { status });
  vi.stubGlobal('fetch', async (path: string, { method, headers, body }: RequestInit) => {
    calls.push(`${method} ${path}`);
    if (method === 'POST') return answer({ id: 'm-abc123', chunk });
    if (method !== 'PUT') return answer({ received: held.length });
    chunks += 1;
    expect(Object.keys(headers!)).toEqual(['Content-Type']);
    const event = meet(chunks);
    const isNext = Number(path.split('offset=')[1]) === held.length;
    if (event === 'stuck' || !isNext) return answer({ received: held.length }, 409);
    held.push(...(body as Uint8Array));
    if (event === 'lost') throw new TypeError('no answer');
    return answer({ received: held.length });
  });
  return { held, calls };
}

test('a chunk whose answer got lost is not sent twice', async () => {
  const { held, calls } = openServer((n) => (n === 1 || n === 3 ? 'lost' : undefined));
  const progress: number[] = [];
  const uploaded = uploadVideo(
    'x-abc123',
    film,
    (sent) => progress.push(sent),
    new AbortController().signal,
  );
  await vi.advanceTimersByTimeAsync(1500 * 2);
  expect(await uploaded).toBe('m-abc123');
  expect(held).toEqual([...new Uint8Array(await film.arrayBuffer())]);
  expect(progress).toEqual([2000]);
  expect(calls.filter((call) => call.startsWith('PUT'))).toHaveLength(3);
});

test('a server that takes nothing is given up after a while', async () => {
  const { calls } = openServer(() => 'stuck');
  const uploaded = uploadVideo('x-abc123', film, () => {}, new AbortController().signal);
  const failed = expect(uploaded).rejects.toMatchObject({ code: 'network' });
  await vi.advanceTimersByTimeAsync(1500 * (1 + 2 + 3 + 4 + 5 + 6));
  await failed;
  expect(calls.filter((call) => call.startsWith('PUT'))).toHaveLength(7);
});

test('cancelled during its last chunk, a film fails and is removed', async () => {
  const cancelled = new AbortController();
  const { calls } = openServer((n) => {
    if (n === 3) cancelled.abort();
    return undefined;
  });
  await expect(uploadVideo('x-abc123', film, () => {}, cancelled.signal)).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(1);
  expect(calls.at(-1)).toBe('DELETE /api/studio/media/m-abc123');
});
