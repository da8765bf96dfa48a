// Checks that imports go one way: each folder may only use those listed before it. Also checks that colours
// come from the theme, except in drawings and in the marketplace's tables.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, sep } from 'node:path';

const ORDER = [
  'assets',
  'locales',
  'core/config',
  'core/platform',
  'core/utils',
  'core/i18n',
  'core/store',
  'core/api',
  'core/ui',
  'features/auth',
  'features/food',
  'features/restaurant',
  'features/profile',
  'features/payments',
  'features/wallet',
  'features/checkout',
  'features/chat',
  'features/tracking',
  'features/orders',
  'features/express',
  'features/services',
  'features/bookings',
  'features/operator-services',
  'features/assisted-shopping',
  'features/bills',
  'features/marketplace',
  'features/home',
  'shell',
];
const IMPORT = /(?:from|import|require\()\s*\(?'(@\/|\.\.?\/)([^']+)'/g;
const LAZY = /import\('(@\/|\.\.?\/)([^']+)'\)/g;
const STATIC = /^import (?!type )[^;]*? from '(@\/|\.\.?\/)([^']+)';/gm;

const areas = readdirSync('src/features', { withFileTypes: true }).filter((entry) => entry.isDirectory());
const unknown = areas.map(({ name }) => `features/${name}`).filter((area) => !ORDER.includes(area));
if (unknown.length > 0) {
  console.error(`Add ${unknown.join(' and ')} to ORDER in scripts/layers.mjs`);
  process.exit(1);
}

const faults = [];
/** Files by what they import, at once or when it is needed. */
const users = { lazy: new Map(), static: new Map() };
for (const file of readdirSync('src', { recursive: true })) {
  if (!/\.tsx?$/.test(file)) continue;
  const text = readFileSync(join('src', file), 'utf8');
  const colour = /#(?:[\dA-Fa-f]{8}|[\dA-Fa-f]{6}|[\dA-Fa-f]{3})\b|\b(?:rgb|hsl)a?\(.*?\)/.exec(text);
  const mayHaveOwn =
    /config.(theme|phoneWindow)|marketplace.tables|\.test\./.test(file) ||
    text.includes("'react-native-svg'");
  if (colour && !mayHaveOwn) {
    faults.push(`src/${file} has a colour of its own, ${colour[0]}: put it into the theme`);
  }
  for (const [, start, rest] of text.matchAll(IMPORT)) {
    const target = targetOf(file, start, rest);
    const fault = faultOf(file.split(sep).join('/'), target.split(sep).join('/'));
    if (fault) faults.push(`src/${file} imports ${target}: ${fault}`);
  }
  for (const [, start, rest] of text.matchAll(LAZY)) users.lazy.set(targetOf(file, start, rest), file);
  if (/\.test\./.test(file)) continue;
  for (const [, start, rest] of text.matchAll(STATIC)) users.static.set(targetOf(file, start, rest), file);
}
// The browser build puts such a screen only into the part of the other file, and cannot find it alone.
for (const [target, file] of users.static) {
  if (users.lazy.has(target)) faults.push(`src/${file} must load ${target} with lazyScreen, as others do`);
}
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}

function targetOf(file, start, rest) {
  return start === '@/' ? rest : join(dirname(file), start, rest);
}

function faultOf(file, target) {
  const [from, to] = [file, target].map((path) => ORDER.findIndex((layer) => path.startsWith(`${layer}/`)));
  if (to > from) return `${ORDER[from]} does not know ${ORDER[to]}`;
  const [, owner] = /^(features\/[^/]+\/)[^/]+\//.exec(target) ?? [];
  if (owner && !file.startsWith(owner)) return 'what lies in the folders of a feature is its own';
  return undefined;
}
