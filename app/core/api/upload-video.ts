import { isRecord } from '../engine/read-data';
import { ApiError } from './api-client';
import { call } from './call';

const usualChunk = 4 * 1024 * 1024;
const mostFailures = 6;
const pause = 1500;

type OnProgress = (sent: number, size: number) => void;

/**
 * Uploads a film in chunks and resolves to its id. When `signal` aborts, this rejects at once, and
 * the server is told to delete what it has received.
 */
export function uploadVideo(
  courseId: string,
  file: File,
  onProgress: OnProgress,
  signal: AbortSignal,
): Promise<string> {
  return new Promise((resolve, reject) => {
    signal.addEventListener('abort', () => reject(new Error('aborted')));
    send(courseId, file, onProgress, signal).then(resolve, reject);
  });
}

async function send(
  courseId: string,
  file: File,
  onProgress: OnProgress,
  signal: AbortSignal,
): Promise<string> {
  const { name, size, type } = file;
  const { id, chunk } = await call('POST /api/studio/media', {
    body: { courseId, name, size, mime: type || 'video/mp4' },
  });
  const params = { id };
  let offset = 0;
  let failures = 0;

  while (offset < size && !signal.aborted) {
    const end = Math.min(size, offset + (chunk || usualChunk));
    const body = new Uint8Array(await file.slice(offset, end).arrayBuffer());
    try {
      const query = { offset };
      ({ received: offset } = await call('PUT /api/studio/media/:id/chunk', {
        params,
        query,
        body,
      }));
      failures = 0;
      if (!signal.aborted) onProgress(offset, size);
      continue;
    } catch (error) {
      const wanted = wantedOffset(error);
      if (wanted === undefined && !isPassing(error)) throw error;
      if (wanted !== undefined && wanted !== offset) {
        offset = wanted;
        continue;
      }
    }
    failures += 1;
    if (failures > mostFailures) throw new ApiError('network');
    await new Promise((resolve) => setTimeout(resolve, pause * failures));
    // The chunk may have arrived, and only its answer got lost.
    const known = await call('GET /api/studio/media/:id', { params }).catch(() => undefined);
    offset = known?.received ?? offset;
  }

  // A cancelled film would take up the author's storage space.
  if (signal.aborted) await call('DELETE /api/studio/media/:id', { params }).catch(() => {});
  return id;
}

/** Where the server wants to continue, if it has received more or less than expected. */
function wantedOffset(error: unknown): number | undefined {
  const { status, data } = error instanceof ApiError ? error : {};
  if (status !== 409 || !isRecord(data)) return undefined;
  return typeof data.received === 'number' ? data.received : undefined;
}

/** Whether the error is temporary: no connection, too many requests or a restarting server. */
function isPassing(error: unknown): boolean {
  return (
    error instanceof ApiError &&
    (error.code === 'network' || [429, 502, 503, 504].includes(error.status))
  );
}
