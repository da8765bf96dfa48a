import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { drawn } from './drawn/index.mjs';
import { products } from './drawn/products.mjs';
import { codePoints } from './tables/codePoints.mjs';

const family = dirname(createRequire(import.meta.url).resolve('@lobehub/fluent-emoji-3d/package.json'));
const DRAWN_SIZE = 640;
/** For pictures as wide as a page. */
const LARGE_SIZE = 1600;
const loaded = new Map();

async function load(name) {
  if (drawn[name]) {
    const svg = Buffer.from(drawn[name]());
    const size = products[name] ? LARGE_SIZE : DRAWN_SIZE;
    return sharp(svg, { density: 72 }).resize(size, size, { fit: 'inside' }).png().toBuffer();
  }
  if (!codePoints[name]) throw new Error(`No object is called "${name}"`);
  return readFile(join(family, 'assets', `${codePoints[name]}.webp`));
}

/** One object without the empty margin around it, so that it can be put down exactly where it stands. */
export function objectNamed(name) {
  if (!loaded.has(name))
    loaded.set(
      name,
      load(name).then((image) => sharp(image).trim({ threshold: 1 }).png().toBuffer()),
    );
  return loaded.get(name);
}
