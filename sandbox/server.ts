import { readdirSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { basename, dirname, join } from 'node:path';
import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import fastify, { type FastifyInstance } from 'fastify';
import { demoAccounts } from './areas/customers/demoAccounts';
import { answerError, openBackend } from './core/calls';
import { openControlDoor } from './core/controlDoor';
import { withFullAddresses } from './core/fullAddresses';
import { openRealtime } from './core/realtime';
import { serveApp, servePages, servePictures } from './core/staticFiles';
import { watchTraffic } from './core/traffic';

type Options = { port?: number; host?: string; appFolder?: string };

/** Only one sandbox can run per process, as its data is in the modules. */
export async function startSandbox({ port = 0, host = '127.0.0.1', appFolder = 'dist' }: Options = {}) {
  loadAreas();
  const app = fastify({ forceCloseConnections: true, rewriteUrl: ({ url = '/' }) => readableAddress(url) });
  await app.register(cors, {
    origin: /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/,
    methods: ['GET', 'POST', 'DELETE'],
  });
  await app.register(multipart, { attachFieldsToBody: true, limits: { fileSize: 50_000_000 } });
  acceptEmptyBodies(app);
  app.setErrorHandler(answerError);
  app.addHook('onSend', async ({ protocol, host }, _reply, payload) =>
    typeof payload === 'string' ? withFullAddresses(payload, `${protocol}://${host}`) : payload,
  );
  await app.register(async (backend) => {
    watchTraffic(backend);
    openBackend(backend);
  });
  openControlDoor(app);
  await servePictures(app);
  await servePages(app);
  await serveApp(app, appFolder);
  const realtime = openRealtime(app.server);
  await app.listen({ port, host });
  return {
    url: `http://localhost:${(app.server.address() as AddressInfo).port}`,
    async close() {
      realtime.disconnectSockets(true);
      await app.close();
    },
  };
}

/**
 * Loads the areas: every file in `areas/`, and `area.ts` in every folder there. The `demo….ts` files come
 * last, because they may use records of all areas.
 */
function loadAreas(): void {
  const areas = join(__dirname, 'areas');
  const files = readdirSync(areas, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .sort();
  for (const file of files)
    if (dirname(file) === '.' || basename(file) === 'area.ts') require(join(areas, file));
  for (const file of files) if (basename(file).startsWith('demo')) require(join(areas, file));
}

/** Addresses with a stray "%" are not found instead of causing an error. */
function readableAddress(url: string): string {
  try {
    decodeURIComponent(url);
    return url;
  } catch {
    return url.replaceAll('%', '%25');
  }
}

/** Some requests have the type JSON but no body. */
function acceptEmptyBodies(app: FastifyInstance): void {
  const parse = app.getDefaultJsonParser('error', 'error');
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) =>
    body ? parse(request, body as string, done) : done(null),
  );
}

if (require.main === module) {
  const { PORT, HOST, APP_FOLDER, APP_ADDRESS } = process.env;
  // Ends together with the process that started it.
  process.once('disconnect', () => process.exit());
  startSandbox({ port: Number(PORT || 4100), host: HOST, appFolder: APP_FOLDER }).then(({ url }) => {
    // While developing, another server has the app.
    const address = APP_ADDRESS ?? url;
    console.log(`The app runs on ${address}`);
    for (const { user, password, remark } of demoAccounts)
      console.log(`  ${user.email}, password "${password}": ${remark}`);
    console.log('Codes by SMS, WhatsApp and e-mail are printed here.');
    console.log(`No button opens the marketplace yet: ${address}/?open=MarketplaceBottom`);
  });
}
