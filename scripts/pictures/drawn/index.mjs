/*
 * Gathers the separate tables of pictures into one object, so that a drawing can be looked up by
 * its key alone.
 */
import { appliances } from './appliances.mjs';
import { bowls } from './bowls.mjs';
import { brand } from './brand.mjs';
import { drinks } from './drinks.mjs';
import { flags } from './flags.mjs';
import { glyphs } from './glyphs.mjs';
import { phones } from './phones.mjs';
import { plates } from './plates.mjs';
import { products } from './products.mjs';
import { ricePlates } from './ricePlates.mjs';
import { shopping } from './shopping.mjs';
import { sweets } from './sweets.mjs';
import { tableware } from './tableware.mjs';
import { things } from './things.mjs';

/**
 * All tables share one set of keys: if two use the same name, the one spread later replaces the
 * earlier without an error.
 */
export const drawn = {
  ...brand,
  ...glyphs,
  ...flags,
  ...things,
  ...appliances,
  ...tableware,
  ...phones,
  ...bowls,
  ...plates,
  ...ricePlates,
  ...drinks,
  ...sweets,
  ...shopping,
  ...products,
};
