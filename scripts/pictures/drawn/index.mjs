import { brand } from './brand.mjs';
import { dishes } from './dishes.mjs';
import { drinks } from './drinks.mjs';
import { flags } from './flags.mjs';
import { glyphs } from './glyphs.mjs';
import { sweets } from './sweets.mjs';
import { tableware } from './tableware.mjs';
import { things } from './things.mjs';

export const drawn = {
  ...brand,
  ...glyphs,
  ...flags,
  ...things,
  ...tableware,
  ...dishes,
  ...drinks,
  ...sweets,
};
