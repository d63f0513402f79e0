import { basename, dirname } from 'node:path';
import { pipeline, type Readable } from 'node:stream';
import { promisify } from 'node:util';
import { createGzip, gzip, type ZlibOptions } from 'node:zlib';
import send from '@fastify/send';
import type { FastifyReply, FastifyRequest } from 'fastify';

const toGzip = promisify<string, ZlibOptions, Buffer>(gzip);
// For texts that differ each time: fast, with little memory, and still down to a fifth of the size.
const quickly: ZlibOptions = { level: 1, memLevel: 6, windowBits: 13 };
const longAnswer = 2000;

/** What a handler returns when it isn't plain data to be sent as JSON. */
export class Answer<Says = unknown> {
  /** Only for the type checker: what the page reads from the body. */
  declare readonly says?: Says;
  /** A stream when the text is too long to be built in one piece. */
  readonly body: string | Uint8Array | Readable;
  readonly type: string;
  readonly status: number;
  readonly headers: Record<string, string>;

  constructor(
    body: string | Uint8Array | Readable,
    type: string,
    status = 200,
    headers: Record<string, string> = {},
  ) {
    this.body = body;
    this.type = type;
    this.status = status;
    this.headers = headers;
  }
}

/** A file that may be too large for the memory, such as a film. Players ask for parts of it. */
export class FileAnswer {
  readonly path: string;
  readonly headers: Record<string, string>;

  constructor(path: string, headers: Record<string, string>) {
    this.path = path;
    this.headers = headers;
  }
}

async function sendFile({ raw }: FastifyRequest, reply: FastifyReply, answer: FileAnswer) {
  const { path, headers } = answer;
  const options = { root: dirname(path), contentType: false, cacheControl: false };
  const { statusCode, headers: found, stream } = await send(raw, basename(path), options);
  return reply
    .code(statusCode)
    .headers({ ...found, ...headers })
    .send(stream);
}

export async function sendAnswer(request: FastifyRequest, reply: FastifyReply, result: unknown) {
  reply.header('Cache-Control', 'no-store');
  if (result instanceof FileAnswer) return sendFile(request, reply, result);
  if (result === undefined) return reply.code(204).send();
  const answer =
    result instanceof Answer ? result : new Answer(JSON.stringify(result), 'application/json');
  const { body, type, status, headers } = answer;
  reply.code(status).headers(headers);
  // Bytes are pictures, which are compressed already.
  if (body instanceof Uint8Array) return reply.type(type).send(body);
  reply.type(`${type}; charset=utf-8`);
  if (typeof body !== 'string') {
    if (!accepts(request, 'gzip')) return reply.send(body);
    // If one stream breaks off, so does the other: the caller notices that the answer isn't whole.
    const packed = pipeline(body, createGzip(quickly), () => {});
    return reply.header('Content-Encoding', 'gzip').send(packed);
  }
  // Compressed, because phones sync often and pay for the traffic.
  const isPacked = body.length > longAnswer && accepts(request, 'gzip');
  if (!isPacked) return reply.send(body);
  return reply.header('Content-Encoding', 'gzip').send(await toGzip(body, quickly));
}

export function accepts({ headers }: FastifyRequest, encoding: 'br' | 'gzip'): boolean {
  return String(headers['accept-encoding'] ?? '').includes(encoding);
}
