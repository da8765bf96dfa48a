import { brand } from './brand.mjs';
import { flags } from './flags.mjs';
import { glyphs } from './glyphs.mjs';
import { things } from './things.mjs';

export const drawn = { ...brand, ...glyphs, ...flags, ...things };
