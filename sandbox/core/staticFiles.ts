import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';

const PICTURES = join(__dirname, '..', 'pictures');
const PAGES = join(__dirname, '..', 'pages');

export async function servePictures(app: FastifyInstance): Promise<void> {
  await app.register(files, { root: PICTURES, prefix: '/pictures/', maxAge: '1h' });
  await app.register(files, { root: PICTURES, prefix: '/imagesData/others/', decorateReply: false });
  /** A picture that never loads, for tests. */
  app.get('/pictures/never.webp', () => new Promise(() => {}));
}

/** Outside pages that the app opens. */
export async function servePages(app: FastifyInstance): Promise<void> {
  await app.register(files, { root: PAGES, prefix: '/pages/', decorateReply: false });
  app.get('/terms', (_request, reply) => reply.sendFile('terms.html', PAGES));
  app.get('/faq', (_request, reply) => reply.sendFile('faq.html', PAGES));
}

/** The built app. Every address that is not a file gets its one page. */
export async function serveApp(app: FastifyInstance, folder: string): Promise<void> {
  const root = resolve(folder);
  compressFiles(root);
  await app.register(files, {
    root,
    prefix: '/',
    decorateReply: false,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, path) => reply.setHeader('cache-control', cachingOf(path)),
  });
  app.setNotFoundHandler((request, reply) => {
    if (request.method === 'GET' && request.headers.accept?.includes('text/html')) {
      return reply.header('cache-control', 'no-cache').sendFile('index.html', root, { cacheControl: false });
    }
    console.warn(`There is no ${request.method} ${request.url}`);
    return reply.code(404).send({ status: 'ERROR', message: 'This address does not exist.', data: null });
  });
}

/** The build puts a hash of the content into these names. */
function cachingOf(path: string): string {
  return /\/(_expo|assets)\//.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache';
}

/** Their names change with their content, so they are compressed only once. */
function compressFiles(root: string): void {
  if (!existsSync(root)) return;
  for (const name of readdirSync(root, { recursive: true, encoding: 'utf8' })) {
    const file = join(root, name);
    if (/\.(js|css|ttf)$/.test(name) && !existsSync(`${file}.gz`))
      writeFileSync(`${file}.gz`, gzipSync(readFileSync(file)));
  }
}
