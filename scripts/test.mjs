// npm test: all checks of the project, quick ones first. `npm test -- food` runs the static checks and only
// those tests that have "food" in their file names.
import { readdirSync, readFileSync } from 'node:fs';
import { constants } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { findChromium } from './chromium.mjs';
import { buildBrowserApp, exportApp, installPackages, runBeside, runInSight } from './project.mjs';

/** The bundles for phones take only the time that the tests leave to them. */
const LOW = constants.priority.PRIORITY_LOW;

installPackages();
const chromium = findChromium();

const typeCheck = (title, ...args) => runBeside(`types: ${title}`, 'npx', ['tsc', '--noEmit', '-p', ...args]);
await allOf(
  runBeside('format and lint', 'npx', ['biome', 'check', '--error-on-warnings']),
  runBeside('layers', 'node', ['scripts/layers.mjs']),
  typeCheck('Android', 'tsconfig.json'),
  typeCheck('iOS', 'tsconfig.json', '--moduleSuffixes', '.ios,'),
  typeCheck('browser', 'tsconfig.web.json'),
  typeCheck('sandbox and tests', 'tsconfig.node.json'),
  buildBrowserApp(),
);
console.log(`First-load JavaScript: ${firstLoadKilobytes()} KB gzipped`);

const words = process.argv.slice(2);
const phones = words.length === 0 ? ['android', 'ios'] : [];
await allOf(runTests(), ...phones.map((phone) => exportApp(phone, `.cache/${phone}`, LOW)));

async function runTests() {
  const unitTests = ['jest', '--silent', '--passWithNoTests', ...words];
  const browserTests = ['playwright', 'test', '--pass-with-no-tests', ...words];
  return (
    (await runInSight('npx', unitTests)) &&
    (await runInSight('npx', browserTests, { CHROMIUM_PATH: chromium }))
  );
}

async function allOf(...checks) {
  const passed = await Promise.all(checks);
  if (passed.includes(false)) process.exit(1);
}

/** Size of the scripts that load with the page. */
function firstLoadKilobytes() {
  const page = readFileSync('dist/index.html', 'utf8');
  const folder = 'dist/_expo/static/js/web';
  const scripts = readdirSync(folder).filter((name) => page.includes(`${name}" defer`));
  const bytes = scripts.map((name) => gzipSync(readFileSync(join(folder, name))).length);
  return Math.round(bytes.reduce((sum, size) => sum + size, 0) / 1024);
}
