/** What people browse by: kinds of restaurants, food tags, brands and banners. */
const tile = (tint, object, width = 148) => ({
  size: [200],
  backdrop: 'tile',
  tint,
  objects: [[object, 100, 98, width, { middle: true }]],
});

/**
 * The last value is the object's width on a square of 200; its height follows from its own
 * proportions, so tall things such as `tropicalDrink` get a small number. At 180, `nasiLemak` runs
 * from 10 to 190. `tile` sets `middle`, so a new width grows the object around its centre and
 * doesn't move it.
 */
export const restaurantTypes = {
  malay: tile('mint', 'nasiLemak', 180),
  chinese: tile('rose', 'dumpling', 136),
  indian: tile('amber', 'curry', 150),
  mamak: tile('peach', 'tehTarik', 112),
  western: tile('sky', 'steak', 132),
  'fast-food': tile('amber', 'burger', 136),
  thai: tile('mint', 'pot', 132),
  japanese: tile('lilac', 'sushi', 132),
  korean: tile('rose', 'fondue', 122),
  seafood: tile('sky', 'crab', 146),
  bakery: tile('sand', 'croissant', 140),
  cafe: tile('peach', 'coffee', 132),
  vegetarian: tile('mint', 'salad', 142),
  'home-chef': tile('amber', 'womanCook', 134),
  desserts: tile('lilac', 'iceCream', 134),
  drinks: tile('rose', 'tropicalDrink', 96),
};

/**
 * `seafood` and `drinks` are keys of `restaurantTypes` too, with other pictures, so spreading both
 * tables into one object would lose two of them.
 */
export const foodTags = {
  rice: tile('mint', 'rice', 140),
  noodles: tile('peach', 'noodles', 134),
  chicken: tile('amber', 'drumstick', 128),
  burgers: tile('rose', 'burger', 136),
  pizza: tile('mint', 'pizza', 136),
  satay: tile('amber', 'satay', 180),
  seafood: tile('sky', 'shrimp', 146),
  spicy: tile('rose', 'chili', 120),
  breakfast: tile('sand', 'friedEgg', 144),
  healthy: tile('mint', 'avocado', 130),
  sweets: tile('lilac', 'cupcake', 122),
  drinks: tile('sky', 'bubbleTea', 94),
};

/** Small signs for what people say about dishes, restaurants and riders. */
const remark = (object) => ({ size: [72], whole: object });

/**
 * Some objects, such as `chili` and `pot`, stand in other tables as well. `objectNamed` keeps each
 * one by its name, so another use in the same run costs a resize and not a second load.
 */
export const reviewTags = {
  tasty: remark('yum'),
  fresh: remark('herb'),
  'well-spiced': remark('chili'),
  'big-portion': remark('pot'),
  'good-value': remark('coin'),
  'well-packed': remark('paperBag'),
  fast: remark('lightning'),
  friendly: remark('smile'),
  careful: remark('thumbsUp'),
  'on-time': remark('stopwatch'),
  cold: remark('snowflake'),
  late: remark('hourglass'),
  spilled: remark('droplet'),
  salty: remark('salt'),
  'wrong-item': remark('questionBadge'),
  unfriendly: remark('pensive'),
};

/** Marks of chains, shops, couriers and other companies: an animal or a thing on a strong ground. */
const mark = (tint, object, width = 138) => ({
  size: [240],
  backdrop: 'sign',
  tint,
  objects: [[object, 120, 118, width, { middle: true }]],
});

/**
 * Tints repeat but objects don't, so a brand is told apart by its object. A row without a width
 * gets 138, which runs from 51 to 189 on the square of 240.
 */
export const brands = {
  tiger: mark('honey', 'tiger'),
  panda: mark('leaf', 'panda'),
  fox: mark('lagoon', 'fox'),
  owl: mark('plum', 'owl', 116),
  rabbit: mark('ember', 'rabbit', 104),
  penguin: mark('ocean', 'penguin', 116),
  koala: mark('berry', 'koala'),
  bee: mark('ocean', 'bee'),
  whale: mark('honey', 'whale'),
  turtle: mark('berry', 'turtle'),
  butterfly: mark('leaf', 'butterfly'),
  parrot: mark('plum', 'parrot', 116),
  elephant: mark('ember', 'elephant'),
  lion: mark('leaf', 'lion'),
  crown: mark('berry', 'crown'),
  rocket: mark('ocean', 'rocket'),
  diamond: mark('ember', 'diamond'),
  compass: mark('lagoon', 'compass'),
  kite: mark('plum', 'kite', 130),
  sun: mark('ocean', 'sun'),
};

/** Banners are 2.4 to 1. */
const banner = (tint, objects, words, ink) => ({
  size: [860, 358],
  backdrop: 'room',
  tint,
  horizon: 0.62,
  objects,
  words,
  ink,
});
/**
 * For things with no floor below them. `put` then leaves out the ellipse on the ground and gives
 * the drop shadow no opacity; otherwise a cloud would have an oval shadow at its lower edge, in
 * the middle of the sky.
 */
const air = { shadow: false };

/** Services have two small banners side by side, 16 to 9. */
const advert = (...content) => ({ ...banner(...content), size: [640, 360] });

/**
 * Rows are painted in order, later ones in front, and all of them over the words. The words start
 * at x 44, so where there are words the objects have their middles at 460 or further right;
 * `assisted-shopping` has none and uses the whole width. An `ink` left out arrives as undefined
 * and becomes white in `lettering`. The ground of `manMechanic` is 390 in a picture 360 high, so
 * his lowest 30 are cut off by the edge.
 */
export const banners = {
  'food-free-delivery': banner(
    'ember',
    [
      ['cloud', 780, 92, 110, air],
      ['deliveryScooter', 580, 318, 290],
      ['sushiBoard', 752, 334, 190],
    ],
    ['Free delivery', 'Sakura Lane Sushi'],
  ),
  'food-feast': banner(
    'honey',
    [
      ['lantern', 800, 170, 76, air],
      ['tehTarik', 520, 262, 104],
      ['satay', 744, 282, 210],
      ['nasiLemak', 630, 336, 300],
    ],
    ['10% off\nyour meal', 'Warung Mak Timah'],
    '#7A2E0A',
  ),
  'food-sweet-hours': banner(
    'berry',
    [
      ['sparkles', 800, 120, 76, air],
      ['cendol', 540, 300, 120],
      ['kuihLapis', 766, 304, 150],
      ['aisKacang', 650, 334, 220],
    ],
    ['20% off\nanything cold', 'Cendol Pak Long'],
  ),
  'service-home': advert(
    'lagoon',
    [['manMechanic', 490, 390, 270, air]],
    ['Home\nrepairs', 'Today, near you'],
  ),
  'service-cleaning': advert(
    'ocean',
    [
      ['broom', 560, 310, 180],
      ['bucket', 460, 330, 170],
    ],
    ['A home\nthat shines', 'Cleaners near you'],
  ),
  'assisted-shopping': banner('plum', [
    ['storefront', 250, 296, 230],
    ['shoppingBags', 470, 316, 180],
    ['deliveryBox', 650, 320, 170],
    ['parcel', 780, 326, 96],
  ]),
};

/**
 * Without `words`, `paint` skips `lettering`, so objects can stand at the left as well.
 */
const notice = (tint, objects) => ({ size: [780, 400], backdrop: 'room', tint, horizon: 0.6, objects });

/**
 * The order of the rows decides what is in front, not `y`. `lift` raises the rocket's lower edge
 * from 310 to 290 while its ellipse stays on the ground, fainter and softer: the blur is 140 *
 * 0.05 + 20 * 0.12 = 9.4 instead of 7.
 */
export const announcements = {
  'new-services': notice('lagoon', [
    ['confetti', 110, 250, 120],
    ['toolbox', 580, 320, 180],
    ['megaphone', 350, 340, 250],
  ]),
  'free-delivery': notice('honey', [
    ['cloud', 120, 130, 120, air],
    ['cloud', 680, 110, 100, air],
    ['noodles', 628, 300, 140],
    ['gift', 136, 330, 120],
    ['deliveryScooter', 370, 344, 300],
  ]),
  'festive-season': notice('plum', [
    ['moon', 640, 150, 100, air],
    ['glowingStar', 120, 150, 80, air],
    ['mosque', 390, 300, 250],
    ['lantern', 130, 330, 90],
    ['ondeOnde', 610, 350, 230],
  ]),
  'app-update': notice('ember', [
    ['cloud', 130, 170, 130, air],
    ['gear', 560, 320, 140],
    ['phoneWithMap', 390, 370, 160],
    ['rocket', 220, 310, 140, { lift: 20 }],
  ]),
};
