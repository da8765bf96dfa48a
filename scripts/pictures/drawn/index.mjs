import { brand } from './brand.mjs';
import { flags } from './flags.mjs';
import { glyphs } from './glyphs.mjs';

export const drawn = { ...brand, ...glyphs, ...flags };
