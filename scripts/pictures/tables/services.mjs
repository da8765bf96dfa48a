/** Parcels, services at home, bills and what lies around them. */
const tile = (tint, object, width = 140) => ({
  size: [200],
  backdrop: 'tile',
  tint,
  objects: [[object, 100, 98, width, { middle: true }]],
});
/**
 * Takes the objects as one array, unlike scene in serviceScenes.mjs, which takes them as separate
 * arguments. The list runs from back to front: the house at 256 comes before the parcel at 300.
 */
const work = (tint, objects) => ({ size: [480, 360], backdrop: 'room', tint, horizon: 0.58, objects });

/**
 * Without a backdrop or a tint. The car lies at 100, half of the 200, and its width of 172 leaves
 * 14 on either side.
 */
export const vehicles = {
  motorbike: { size: [200], objects: [['deliveryScooter', 94, 176, 168]] },
  car: { size: [200], objects: [['car', 100, 172, 172]] },
  van: { size: [200], objects: [['van', 100, 172, 172]] },
};

/**
 * The objects lie 2 above the middle of the tile, at 98 of 200. The keys become file names in the
 * folder service-categories, so renaming one renames its picture.
 */
export const serviceCategories = {
  plumbing: tile('sky', 'wrench', 126),
  electrical: tile('amber', 'bulb', 104),
  cleaning: tile('mint', 'broom', 130),
  'air-conditioning': tile('sky', 'snowflake', 132),
  painting: tile('rose', 'palette', 136),
  moving: tile('sand', 'van', 142),
  gardening: tile('mint', 'pottedPlant', 112),
  beauty: tile('rose', 'lotion', 92),
  tutoring: tile('lilac', 'books', 134),
  repairs: tile('peach', 'toolbox', 138),
};

/** Companies that take payments for bills and top-ups. */
export const billers = {
  electricity: tile('amber', 'lightning', 104),
  water: tile('sky', 'droplet', 92),
  internet: tile('lilac', 'globe', 136),
  television: tile('rose', 'television', 128),
  'mobile-sun': tile('honey', 'phoneWithSignal', 74),
  'mobile-ocean': tile('ocean', 'phoneWithSignal', 74),
  'mobile-leaf': tile('leaf', 'phoneWithSignal', 74),
  'mobile-berry': tile('berry', 'phoneWithSignal', 74),
  'game-arena': tile('plum', 'gamepad', 140),
  'game-quest': tile('lagoon', 'gamepad', 140),
};

/** What riders, customers and shops photograph. */
export const photos = {
  'parcel-at-the-door': work('sand', [
    ['house', 300, 256, 230],
    ['parcel', 176, 300, 120],
  ]),
  'food-at-the-door': work('peach', [
    ['house', 310, 256, 230],
    ['paperBag', 176, 306, 104],
  ]),
  'parcel-arrived': work('sand', [
    ['storefront', 320, 250, 200],
    ['parcel', 180, 304, 150],
  ]),
  'parcel-on-scale': work('sky', [
    ['kitchenScale', 240, 318, 230],
    ['parcel', 240, 214, 140, { shadow: false }],
  ]),
  'parcel-measured': work('mint', [
    ['parcel', 196, 300, 170],
    ['ruler', 352, 296, 150],
  ]),
  'collected-parcel': work('amber', [
    ['storefront', 290, 262, 220],
    ['deliveryBox', 160, 304, 120],
  ]),
  'order-page': work('sky', [
    ['shoppingBags', 340, 276, 140],
    ['phoneWithPayment', 196, 310, 124],
  ]),
  receipt: work('mint', [
    ['coins', 340, 284, 110],
    ['bill', 208, 306, 136],
  ]),
  shoes: work('lilac', [
    ['parcel', 340, 272, 130],
    ['shoe', 196, 290, 180],
  ]),
  handbag: work('rose', [
    ['parcel', 350, 272, 120],
    ['handbag', 204, 296, 170],
  ]),
  headphones: work('lagoon', [
    ['parcel', 350, 272, 120],
    ['headphones', 204, 292, 170],
  ]),
  'leaking-tap': work('sky', [
    ['droplet', 330, 280, 70],
    ['shower', 210, 270, 170],
  ]),
  'finished-wall': work('rose', [
    ['sofa', 240, 292, 280],
    ['pottedPlant', 404, 286, 84],
  ]),
};

/**
 * The flag is the whole picture, a square of 132 pixels, so no position or tint is given.
 */
const flag = (object) => ({ size: [132], whole: object });

/**
 * The key becomes the file name, as in malaysia.webp, while the argument names the object to draw.
 * The two are the same here, but changing one does not change the other.
 */
export const countries = {
  bangladesh: flag('bangladesh'),
  brunei: flag('brunei'),
  indonesia: flag('indonesia'),
  malaysia: flag('malaysia'),
  singapore: flag('singapore'),
  thailand: flag('thailand'),
  vietnam: flag('vietnam'),
};
