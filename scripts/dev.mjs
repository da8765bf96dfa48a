// npm run dev: Metro, which reloads the app on every change, beside the sandbox backend.
import { spawn } from 'node:child_process';
import { demoSettings, endWithNpm, installPackages } from './project.mjs';

installPackages();
const backend = `http://localhost:${process.env.PORT ?? '4100'}`;
// It finds its areas by itself, so the watcher only learns of a new one from the folder.
const sandbox = run('tsx', ['watch', '--include', 'sandbox/areas', 'sandbox/server.ts'], {
  APP_ADDRESS: 'http://localhost:8081',
});
const metro = run('expo', ['start', '--web'], {
  ...demoSettings,
  EXPO_PUBLIC_PROD_URL: backend,
  EXPO_PUBLIC_IP_LOCATION_URL: backend,
  EXPO_PUBLIC_NOMINATIM_URL: backend,
  EXPO_PUBLIC_GOOGLE_MAPS_URL: backend,
});

metro.on('exit', (status) => process.exit(status ?? 1));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
process.on('exit', () => {
  for (const child of [sandbox, metro]) child.kill();
});
endWithNpm();

/** Without npx, which would not pass on the signal to end. */
function run(program, args, env) {
  return spawn(`node_modules/.bin/${program}`, args, { stdio: 'inherit', env: { ...process.env, ...env } });
}
