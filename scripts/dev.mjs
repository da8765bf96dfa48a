// npm run dev: Metro, which reloads the app on every change, beside the sandbox backend.
import { spawn } from 'node:child_process';
import { demoSettings, installPackages, runNow } from './project.mjs';

installPackages();
const port = process.env.PORT ?? '4100';
const backend = `http://localhost:${port}`;
const sandbox = spawn('npx', ['tsx', 'watch', 'sandbox/server.ts'], { stdio: 'inherit' });
process.on('exit', () => sandbox.kill());

runNow('npx', ['expo', 'start', '--web'], {
  ...demoSettings,
  EXPO_PUBLIC_PROD_URL: backend,
  EXPO_PUBLIC_IP_LOCATION_URL: backend,
  EXPO_PUBLIC_NOMINATIM_URL: backend,
  EXPO_PUBLIC_GOOGLE_MAPS_URL: backend,
});
