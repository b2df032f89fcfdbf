/*
 * Serves a folder of exported files for GET requests and compresses those of known text types. A
 * path without an extension gets the start page, so addresses inside the app can be opened
 * directly. Compressed files go out from memory or are packed on request, while the rest are left
 * to the static plugin. Both ways set the same cache header, which depends on whether the file
 * name holds a hash.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import files from '@fastify/static';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

/**
 * This list also decides what is compressed: a file with another extension, such as .png, is sent
 * as it is.
 */
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.ttf': 'font/ttf',
};
/**
 * Matches at least 20 hex digits between a dot or hyphen and a dot, as in
 * "index-0123456789abcdef0123.js".
 */
const HASHED = /[.-][0-9a-f]{20,}\./;
const FOREVER = 'public, max-age=31536000, immutable';

const pack = {
  br: (file: Buffer) =>
    promisify(brotliCompress)(file, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (file: Buffer) => promisify(gzip)(file),
};

/**
 * Brotli comes first in the list, so it wins whenever the client names both. Without the header,
 * nothing is compressed.
 */
const encodingFor = (request: FastifyRequest) =>
  (['br', 'gzip'] as const).find((name) => request.headers['accept-encoding']?.includes(name));

/**
 * With 'no-cache', a browser may keep the file but has to ask again before using it.
 */
const cacheHeader = (path: string) => (HASHED.test(path) ? FOREVER : 'no-cache');

/** Serves the exported app. Text files are compressed once and cached. */
export async function addWebApp(app: FastifyInstance, folder: string | undefined) {
  if (!folder) return;
  const root = resolve(folder);
  const packed = new Map<string, Buffer>();
  // With `serve: false` the plugin adds no routes, only `reply.sendFile`.
  await app.register(files, {
    root,
    serve: false,
    cacheControl: false,
    setHeaders: (reply, path) => {
      reply.header('cache-control', cacheHeader(path));
    },
  });

  async function sendPacked(request: FastifyRequest, reply: FastifyReply, path: string) {
    const encoding = encodingFor(request);
    const type = TYPES[extname(path)];
    if (!encoding || !type) return reply.sendFile(path);
    const file = join(root, path);
    if (!file.startsWith(root)) throw new Error('Outside the app');
    const key = `${encoding} ${file}`;
    const body = packed.get(key) ?? (await pack[encoding](await readFile(file)));
    // Cache only hashed files: a new export may replace the others while this server runs.
    if (HASHED.test(path)) packed.set(key, body);
    return reply
      .type(type)
      .header('content-encoding', encoding)
      .header('vary', 'accept-encoding')
      .header('cache-control', cacheHeader(path))
      .send(body);
  }

  app.get('/*', async (request, reply) => {
    const path = decodeURIComponent(new URL(request.url, 'http://app').pathname);
    // Serve the start page for every path that isn't a file.
    if (!extname(path)) return sendPacked(request, reply, '/index.html');
    try {
      // The `await` matters: without it, a failed read of a missing file would skip this catch and
      // not end as 404.
      return await sendPacked(request, reply, path);
    } catch {
      return reply.code(404).send();
    }
  });
}
