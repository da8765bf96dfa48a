// npm test: all checks of the project, quick ones first. `npm test -- food` runs the static checks and only
// those tests that have "food" in their paths.
import { readdirSync, readFileSync } from 'node:fs';
import { constants } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { findChromium } from './chromium.mjs';
import { buildBrowserApp, exportApp, installPackages, runBeside, runInSight } from './project.mjs';

/** The bundles for phones take only the time that the tests leave to them. */
const LOW = constants.priority.PRIORITY_LOW;

const words = process.argv.slice(2).map((word) => word.toLowerCase());
const unitTests = testsIn(['src', 'sandbox', 'phones'], /\.test\.tsx?$/);
const browserTests = testsIn(['e2e'], /\.spec\.ts$/);

installPackages();
const chromium = browserTests.length > 0 ? findChromium() : '';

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

const phones = words.length === 0 ? ['android', 'ios'] : [];
await allOf(runTests(), ...phones.map((phone) => exportApp(phone, `.cache/${phone}`, LOW)));

async function runTests() {
  const runUnitTests = ['jest', '--silent', '--runTestsByPath', ...unitTests];
  const runBrowserTests = ['playwright', 'test', ...browserTests];
  return (
    (unitTests.length === 0 || (await runInSight('npx', runUnitTests))) &&
    (browserTests.length === 0 || (await runInSight('npx', runBrowserTests, { CHROMIUM_PATH: chromium })))
  );
}

/** All tests of these folders, or those with one of the words in their paths. */
function testsIn(folders, ending) {
  return folders
    .flatMap((folder) => readdirSync(folder, { recursive: true }).map((name) => join(folder, name)))
    .filter((path) => ending.test(path))
    .filter((path) => words.length === 0 || words.some((word) => path.toLowerCase().includes(word)));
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
