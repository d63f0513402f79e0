import { createHash } from 'node:crypto';
import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { accepts } from '../http/answer';
import { Refusal } from '../http/refusal';
import { securityPolicy } from './security-policy';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.wasm': 'application/wasm',
};
// The other types are compressed already.
const compressible = /^(text|application)\/|svg/;

const encoders = {
  br: promisify<Buffer, object, Buffer>(brotliCompress),
  gzip: promisify<Buffer, object, Buffer>(gzip),
};
type Encoding = keyof typeof encoders;

const startPage = 'index.html';

interface PageFile {
  body: Buffer;
  headers: Record<string, string>;
  /** Compressed bodies, each made when it is first asked for. */
  encoded: Partial<Record<Encoding, Promise<Buffer>>>;
}

/** A file as it was when somebody first asked for it. */
interface KeptFile {
  changedAt: number;
  size: number;
  file: Promise<PageFile>;
}

/** Serves the built page. Its files stay in memory. */
export class PageFiles {
  readonly #folder: string;
  readonly #files = new Map<string, KeptFile>();

  constructor(folder: string) {
    this.#folder = resolve(folder);
  }

  async send(request: FastifyRequest, reply: FastifyReply) {
    const file = await this.#find(request.url);
    if (!file) {
      // A browser with a mistyped address goes to the start page; programs get `notFound`.
      const isPerson = request.headers.accept?.includes('text/html');
      if (isPerson && pathOf(request.url) !== startPage) return reply.redirect('/');
      throw new Refusal('notFound');
    }
    reply.code(200).headers(file.headers);
    if (request.headers['if-none-match'] === file.headers.ETag) return reply.code(304).send();
    const encoding = encodingFor(request, file);
    if (!encoding) return reply.send(file.body);
    const options =
      encoding === 'br'
        ? { params: { [constants.BROTLI_PARAM_SIZE_HINT]: file.body.length } }
        : { level: 9 };
    file.encoded[encoding] ??= encoders[encoding](file.body, options);
    return reply.header('Content-Encoding', encoding).send(await file.encoded[encoding]);
  }

  async #find(url: string): Promise<PageFile | undefined> {
    const path = join(this.#folder, pathOf(url));
    if (!path.startsWith(this.#folder + sep)) return undefined;
    const facts = await stat(path).catch(() => undefined);
    if (!facts?.isFile()) return undefined;
    const { mtimeMs: changedAt, size } = facts;
    const known = this.#files.get(path);
    // A new build may have replaced the file while the server runs. The size is compared too: the
    // file may have been read while it was still being written.
    if (known?.changedAt === changedAt && known.size === size) return known.file;
    // Stored before it is read: if hundreds ask at once, it is read and compressed only once.
    const file = readPageFile(path);
    this.#files.set(path, { changedAt, size, file });
    file.catch(() => this.#files.delete(path));
    return file;
  }
}

async function readPageFile(path: string): Promise<PageFile> {
  const body = await readFile(path);
  return { body, headers: headersOf(path, body), encoded: {} };
}

function pathOf(url: string): string {
  const [path = '/'] = url.split('?', 1);
  try {
    return path === '/' ? startPage : decodeURIComponent(path);
  } catch {
    return '';
  }
}

function headersOf(path: string, body: Buffer): Record<string, string> {
  const isSandbox = path.endsWith(`${sep}sandbox.html`);
  const type = types[extname(path).toLowerCase()] ?? 'application/octet-stream';
  const headers: Record<string, string> = {
    'Content-Type': type,
    ETag: `"${createHash('sha256').update(body).digest('base64url').slice(0, 20)}"`,
    Vary: 'Accept-Encoding',
    // Cached for ever: the addresses of assets and of the sandbox hold a hash of their content.
    'Cache-Control':
      isSandbox || path.includes(`${sep}assets${sep}`)
        ? 'public, max-age=31536000, immutable'
        : 'no-cache',
  };
  // The sandbox runs learners' code in an origin of its own, and has its own policy in the file.
  if (type.startsWith('text/html') && !isSandbox) {
    headers['Content-Security-Policy'] = securityPolicy(body.toString());
  }
  return headers;
}

function encodingFor(request: FastifyRequest, file: PageFile): Encoding | undefined {
  if (file.body.length < 1000 || !compressible.test(file.headers['Content-Type'] ?? '')) {
    return undefined;
  }
  return (['br', 'gzip'] as const).find((encoding) => accepts(request, encoding));
}
