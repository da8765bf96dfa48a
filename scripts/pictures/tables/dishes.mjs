/**
 * Single dishes and drinks. Each row reads: tint, what is served, what stands behind it at the left and at the right.
 * The arrangements keep one margin and one height of the table, so that a menu looks laid by one hand.
 */
const size = [360];
/**
 * Gives no, one or two rows of name, x, ground and width. A side left undefined adds no row at
 * all, since a row without a name would make `objectNamed` reject. With ground 172 the left thing
 * runs from 28 to 120 and the right one, standing 4 lower at 176, from 242 to 334. A plate 344
 * wide reaches from 8 to 352 and so shares its width with both; callers spread these rows first,
 * so that the plate is painted over them and they seem to stand behind it.
 */
const behind = (left, right, ground) => [
  ...(left ? [[left, 74, ground, 92]] : []),
  ...(right ? [[right, 288, ground + 4, 92]] : []),
];

/** Dishes that are drawn with their own plate or leaf. */
const plated = (tint, dish, left, right) => ({
  size,
  backdrop: 'cloth',
  tint,
  objects: [...behind(left, right, 172), [dish, 180, 318, 344]],
});

/**
 * For dishes drawn in a deep bowl. Only a width is given and `put` derives the height, so a bowl
 * set as wide as a plate, 344 instead of 252, would also be about 1.37 times as tall and hide more
 * of what stands behind. At 252 it runs from 54 to 306. Its ground is 326, 8 lower than a plate's,
 * and the things behind it come down by 18, from 172 to 190. Like `plated`, this adds no vessel:
 * the drawing must bring its own.
 */
const bowled = (tint, dish, left, right) => ({
  size,
  backdrop: 'cloth',
  tint,
  objects: [...behind(left, right, 190), [dish, 180, 326, 252]],
});

/** Food of the soft 3D family, laid on a plate. */
const laid = (tint, plate, food, left, right, width = 182) => ({
  size,
  backdrop: 'cloth',
  tint,
  objects: [...behind(left, right, 172), [plate, 180, 320, 340], [food, 180, 272, width]],
});

/**
 * Here the sides come after the drink, so they are painted in front of it, and their grounds, 318
 * and 322, are lower than its 300. The drink stands 30 above the coaster's front edge, which makes
 * it seem to rest on the coaster. At the usual 150 it runs from 105 to 255 and barely meets the
 * sides, which end at 108 and begin at 254. At 172 it runs from 94 to 266, and a side covers up to
 * 14 of it. For a thing at the right alone, pass undefined as `left`, as `kopi-o` does.
 */
const poured = (tint, drink, left, right, width = 150) => ({
  size,
  backdrop: 'cloth',
  tint,
  objects: [
    ['coaster', 180, 330, 230],
    [drink, 180, 300, width],
    ...(left ? [[left, 66, 318, 84]] : []),
    ...(right ? [[right, 296, 322, 84]] : []),
  ],
});

/**
 * `laid` takes the plate before the food, while `plated` and `bowled` take the dish at once;
 * swapped names would still paint, with the plate on top of the food. Rows are written out where a
 * helper has no place for a third thing or a `turn`. The drumstick comes last there, so that it
 * lies on the rice. `put` scales before it turns, so a turned object can end up wider than its
 * number: 96 by 48, turned by 20 degrees, needs up to about 107. Its lowest point still rests on
 * the given ground.
 */
export const dishes = {
  // Rice
  'nasi-lemak': plated('mint', 'nasiLemak', 'peanuts', 'tehTarik'),
  'nasi-lemak-ayam': {
    size,
    backdrop: 'cloth',
    tint: 'amber',
    objects: [
      ...behind('cucumber', 'sirapBandung', 172),
      ['nasiLemak', 180, 318, 344],
      ['drumstick', 78, 262, 96, { turn: -20 }],
    ],
  },
  'nasi-goreng': plated('peach', 'nasiGoreng', 'chili', 'limeJuice'),
  'nasi-kerabu': plated('sky', 'nasiKerabu', 'herb', 'coconut'),
  'nasi-kandar': plated('amber', 'nasiKandar', 'onion', 'tehTarik'),
  'nasi-katok': {
    size,
    backdrop: 'cloth',
    tint: 'rose',
    objects: [
      ...behind('chili', 'icedMilo', 172),
      ['ayamPenyetRice', 180, 318, 344],
      ['drumstick', 206, 258, 112, { turn: 12 }],
    ],
  },
  'ayam-penyet': {
    size,
    backdrop: 'cloth',
    tint: 'mint',
    objects: [
      ...behind('tomato', 'limeJuice', 172),
      ['ayamPenyetRice', 180, 318, 344],
      ['drumstick', 200, 262, 124],
    ],
  },
  'banana-leaf-rice': plated('sand', 'bananaLeafRice', 'ginger', 'milk'),
  'chicken-rice': plated('lilac', 'chickenRice', 'ginger', 'orangeJuice'),
  'beef-rendang': plated('amber', 'beefRendang', 'coconut', 'chili'),
  'curry-rice': laid('peach', 'plateBlue', 'curry', 'carrot', 'potato', 200),
  // Noodles
  'sarawak-laksa': bowled('amber', 'laksa', 'shrimp', 'lemon'),
  'assam-laksa': bowled('rose', 'assamLaksa', 'pineapple', 'fish'),
  'curry-mee': bowled('mint', 'curryMee', 'coconut', 'chili'),
  'prawn-mee': bowled('sky', 'prawnMee', 'shrimp', 'garlic'),
  'fish-ball-soup': bowled('peach', 'fishBallSoup', 'fish', 'leafyGreen'),
  'beef-noodles': bowled('sand', 'beefNoodles', 'onion', 'chili'),
  'char-kway-teow': plated('amber', 'charKwayTeow', 'shrimp', 'kopiO'),
  'mee-goreng-mamak': plated('rose', 'meeGoreng', 'tomato', 'tehTarik'),
  'wantan-mee': plated('mint', 'wantanMee', 'leafyGreen', 'tea'),
  ramen: laid('sky', 'board', 'noodles', 'egg', 'mushroom', 210),
  spaghetti: laid('mint', 'plate', 'spaghetti', 'tomato', 'cheese', 200),
  lontong: bowled('lilac', 'lontong', 'coconut', 'chili'),
  // From the griddle and the grill
  'roti-canai': plated('peach', 'rotiCanai', 'onion', 'tehTarik'),
  murtabak: plated('mint', 'murtabak', 'egg', 'onion'),
  thosai: plated('sky', 'thosai', 'coconut', 'kopiO'),
  satay: plated('amber', 'satay', 'peanuts', 'onion'),
  'grilled-fish': plated('sky', 'grilledFish', 'lemon', 'garlic'),
  'fried-chicken': laid('rose', 'plateYellow', 'drumstick', 'fries', 'cupWithStraw'),
  steak: laid('sand', 'plateGreen', 'steak', 'broccoli', 'carrot'),
  'roast-lamb': laid('lilac', 'plateYellow', 'meatOnBone', 'potato', 'herb'),
  'chilli-crab': laid('amber', 'plateBlue', 'crab', 'chili', 'garlic', 196),
  'butter-prawns': laid('mint', 'plate', 'tempura', 'butter', 'lemon'),
  // Brunei's table
  ambuyat: bowled('mint', 'ambuyat', 'shrimp', 'chili'),
  soto: bowled('peach', 'soto', 'lemon', 'herb'),
  porridge: bowled('sky', 'porridge', 'ginger', 'egg'),
  'mushroom-soup': bowled('sand', 'mushroomSoup', 'mushroom', 'herb'),
  // Korea's table
  bibimbap: bowled('rose', 'bibimbap', 'carrot', 'mushroom'),
  'glazed-chicken': plated('amber', 'glazedChicken', 'garlic', 'cupWithStraw'),
  'hot-pot': laid('rose', 'board', 'pot', 'leafyGreen', 'mushroom', 200),
  // Small plates
  'steamed-rice': laid('mint', 'plateBlue', 'rice', 'herb', 'tea', 160),
  'fried-tofu': plated('sand', 'friedTofu', 'cucumber', 'chili'),
  'garlic-greens': plated('mint', 'garlicGreens', 'garlic', 'chili'),
  keropok: plated('sky', 'keropok', 'fish', 'sirapBandung'),
  'soft-boiled-eggs': bowled('amber', 'softBoiledEggs', 'egg', 'kopiO'),
  'dim-sum': plated('rose', 'dimSum', 'teapot', 'tea'),
  'curry-puffs': laid('amber', 'plateGreen', 'dumpling', 'potato', 'tehTarik', 180),
  popiah: plated('sky', 'popiah', 'carrot', 'leafyGreen'),
  rojak: plated('peach', 'rojak', 'pineapple', 'mango'),
  'pisang-goreng': plated('amber', 'pisangGoreng', 'banana', 'kopiO'),
  salad: laid('mint', 'board', 'salad', 'avocado', 'tomato', 210),
  // From elsewhere
  burger: laid('amber', 'board', 'burger', 'fries', 'cupWithStraw', 176),
  fries: laid('rose', 'plateBlue', 'fries', 'tomato', 'potato', 140),
  'hot-dog': laid('sky', 'plateYellow', 'hotDog', 'fries', 'cupWithStraw'),
  'fish-and-chips': plated('sky', 'fishAndChips', 'lemon', 'cupWithStraw'),
  pizza: laid('mint', 'board', 'pizza', 'tomato', 'cheese', 178),
  sandwich: laid('peach', 'plateGreen', 'sandwich', 'leafyGreen', 'orangeJuice', 176),
  taco: laid('lilac', 'plateYellow', 'taco', 'avocado', 'chili', 190),
  kebab: laid('amber', 'plateBlue', 'pita', 'onion', 'tomato', 170),
  sushi: laid('sky', 'board', 'sushi', 'fish', 'tea', 176),
  onigiri: laid('mint', 'plateBlue', 'onigiri', 'fish', 'tea', 156),
  bento: laid('rose', 'board', 'bento', 'chopsticks', 'tea', 220),
  // Sweet things
  'kek-lapis': plated('lilac', 'kekLapis', 'milk', 'butter'),
  'kuih-talam': plated('mint', 'kuihTalam', 'coconut', 'tea'),
  'kuih-lapis': plated('rose', 'kuihLapis', 'hibiscus', 'tea'),
  'onde-onde': plated('amber', 'ondeOnde', 'coconut', 'kopiO'),
  'kaya-toast': plated('peach', 'kayaToast', 'friedEgg', 'kopiO'),
  'ais-kacang': bowled('rose', 'aisKacang', 'corn', 'strawberry'),
  'cake-slice': laid('rose', 'plateLilac', 'cake', 'strawberry', 'coffee', 176),
  'celebration-cake': {
    size,
    backdrop: 'cloth',
    tint: 'lilac',
    objects: [
      ['balloon', 66, 190, 70],
      ['gift', 292, 200, 90],
      ['roundCake', 180, 318, 288],
    ],
  },
  brownies: plated('peach', 'brownies', 'chocolate', 'milk'),
  cookies: laid('sand', 'plateBlue', 'cookie', 'milk', 'butter', 150),
  cupcake: laid('sky', 'plate', 'cupcake', 'strawberry', 'candy', 140),
  doughnut: laid('peach', 'plateBlue', 'doughnut', 'coffee', 'milk', 160),
  'ice-cream': laid('rose', 'plateYellow', 'iceCream', 'strawberry', 'chocolate', 176),
  pancakes: laid('amber', 'plateBlue', 'pancakes', 'honey', 'butter', 180),
  custard: laid('mint', 'plateYellow', 'custard', 'egg', 'milk', 180),
  croissant: laid('sand', 'plateGreen', 'croissant', 'butter', 'coffee', 172),
  // Drinks
  'teh-tarik': poured('amber', 'tehTarik', 'cookie', undefined, 172),
  'kopi-o': poured('sand', 'kopiO', undefined, 'cookie', 172),
  'iced-milo': poured('peach', 'icedMilo', 'chocolate'),
  'iced-coffee': poured('sand', 'icedCoffee', undefined, 'cookie'),
  'sirap-bandung': poured('rose', 'sirapBandung', 'hibiscus'),
  'lime-juice': poured('mint', 'limeJuice', 'lemon'),
  'orange-juice': poured('amber', 'orangeJuice', 'orange'),
  'watermelon-juice': poured('rose', 'watermelonJuice', 'watermelon'),
  'strawberry-shake': poured('lilac', 'strawberryShake', 'strawberry'),
  'mango-smoothie': poured('amber', 'mangoSmoothie', 'mango'),
  'barley-water': poured('sky', 'barleyWater', undefined, 'lemon'),
  coffee: laid('sand', 'board', 'coffee', 'cookie', 'milk', 170),
  'coconut-shake': poured('sky', 'coconutShake', 'coconut', 'ice'),
  cendol: poured('mint', 'cendol', 'coconut'),
  'bubble-tea': poured('lilac', 'bubbleTea', undefined, 'strawberry', 138),
  'brown-sugar-milk': poured('sand', 'brownSugarMilk', 'cookie'),
  'matcha-latte': poured('mint', 'matchaLatte', undefined, 'cookie'),
  'chinese-tea': {
    size,
    backdrop: 'cloth',
    tint: 'rose',
    objects: [
      ['board', 180, 326, 290],
      ['teapot', 142, 284, 150],
      ['tea', 252, 300, 96],
    ],
  },
};

/** Photos that guests take at their own table. */
const snapshot = (tint, objects) => ({ size: [600, 400], backdrop: 'room', tint, horizon: 0.4, objects });

/**
 * Each photo sets its own places, from the back to the front. In `nasi-lemak-for-two` the first
 * plate runs from 70 to 370 and the second from 236 to 556, so they share 134 of the width; the
 * second has the lower ground, 374 against 280, and must stay last to cover the first. It is also
 * a little wider, 320 against 300, as the nearer one. Using one object twice is fine, because
 * `put` names its filters by the position in the list and not by the object. Where things don't
 * overlap, as the fries and the cup in `late-night-burger`, their order changes nothing.
 */
export const reviewPhotos = {
  'nasi-lemak-for-two': snapshot('sand', [
    ['tehTarik', 480, 226, 100],
    ['nasiLemak', 220, 280, 300],
    ['nasiLemak', 396, 374, 320],
  ]),
  'satay-evening': snapshot('amber', [
    ['sirapBandung', 110, 236, 92],
    ['satay', 330, 330, 400],
  ]),
  'laksa-lunch': snapshot('peach', [
    ['limeJuice', 480, 240, 96],
    ['chopsticks', 110, 300, 110],
    ['laksa', 300, 372, 280],
  ]),
  'roti-breakfast': snapshot('mint', [
    ['tehTarik', 110, 240, 108],
    ['curry', 480, 270, 150],
    ['rotiCanai', 300, 366, 330],
  ]),
  'dim-sum-family': snapshot('rose', [
    ['teapot', 110, 236, 130],
    ['tea', 500, 250, 110],
    ['dimSum', 310, 370, 330],
  ]),
  'kek-lapis-box': snapshot('lilac', [
    ['paperBag', 490, 270, 124],
    ['kekLapis', 270, 360, 370],
  ]),
  'late-night-burger': snapshot('plum', [
    ['fries', 440, 300, 130],
    ['cupWithStraw', 130, 280, 88],
    ['burger', 286, 366, 200],
  ]),
  'rainy-day-soup': snapshot('sky', [
    ['tea', 480, 260, 120],
    ['fishBallSoup', 280, 370, 280],
  ]),
};
