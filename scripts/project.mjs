// Shared by the other scripts. Uses no packages, because it runs before they are installed.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { setPriority } from 'node:os';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
process.chdir(root);

/** Installs the packages if they are missing or older than the lock file. */
export function installPackages() {
  const installed = 'node_modules/.package-lock.json';
  const isCurrent =
    existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs;
  if (!isCurrent) runNow('npm', ['ci', '--no-audit', '--no-fund']);
}

/** Runs a command and shows its output. Ends this process when it fails. */
export function runNow(command, args, env = {}) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
  if (status !== 0) process.exit(status ?? 1);
}

/** When npm is killed, only npm and its shell end. So this process watches the shell. */
export function endWithNpm() {
  const shell = process.ppid;
  if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== shell && process.exit(), 500);
}

/** Runs a command and shows its output while others run beside it. */
export function runInSight(command, args, env = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
    child.on('close', (status) => resolve(status === 0));
  });
}

/** Runs a command in parallel with others. Its output is shown in one piece at the end. */
export function runBeside(title, command, args, { env = {}, priority } = {}) {
  return new Promise((resolve) => {
    const started = Date.now();
    const child = spawn(command, args, { env: { ...process.env, ...env } });
    if (priority) setPriority(child.pid, priority);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (text) => {
        output += text;
      });
    }
    child.on('close', (status) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(0);
      console.log(`${status === 0 ? 'ok' : 'FAILED'}  ${title} (${seconds} s)`);
      if (status !== 0) console.log(output);
      resolve(status === 0);
    });
  });
}

const APP = 'dist';
const STAMP = join(APP, '.built-from');

/** Settings for which the sandbox has something to show. Its wallet takes the voucher. */
export const demoSettings = { EXPO_PUBLIC_FALLBACK_VOUCHER_CODE: 'ZAVIT2027000000001' };

/** Ignores the settings of a developer's phone build: the browser app uses the sandbox on its own origin. */
const browserBuild = { ...demoSettings, EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Builds the browser app into `dist`, unless nothing has changed since the last build. */
export async function buildBrowserApp() {
  const source = fingerprint([
    'src',
    'app.config.ts',
    'babel.config.js',
    'metro.config.js',
    'package-lock.json',
  ]);
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === source) return true;
  rmSync(APP, { recursive: true, force: true });
  const built = await exportApp('web', APP);
  if (built) {
    fetchSharedCodeLater();
    writeFileSync(STAMP, source);
  }
  return built;
}

/**
 * Code that is shared by later screens only need not load with the page. The page just names it, and
 * `core/platform/sharedCode` loads it.
 */
function fetchSharedCodeLater() {
  const page = join(APP, 'index.html');
  const script = /<script src="([^"]*__common[^"]*)" defer><\/script>/;
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace(script, '<link rel="prefetch" as="script" href="$1" />'),
  );
}

export function exportApp(platform, folder, priority) {
  const args = ['expo', 'export', '--platform', platform, '--output-dir', folder];
  return runBeside(`build for ${platform}`, 'npx', args, { env: browserBuild, priority });
}

function fingerprint(paths) {
  const hash = createHash('sha256');
  const add = (path) => {
    if (statSync(path).isDirectory()) {
      for (const name of readdirSync(path).sort()) add(join(path, name));
    } else {
      hash.update(path).update(readFileSync(path));
    }
  };
  for (const path of paths) add(path);
  return hash.digest('hex');
}
