/**
 * What providers offer. Cards crop these pictures to wide or to tall shapes, so what matters stands in the
 * middle: between 140 and 500 from the top, and not at the sides.
 */
const scene = (tint, ...objects) => ({ size: [640], backdrop: 'room', tint, horizon: 0.6, objects });

/** Somebody in front of what they take care of. Cards have a badge at the upper left, so the face is right. */
const atWork = (tint, person, ...things) =>
  scene(tint, ...things, [person, 410, 650, 430, { shadow: false, flip: true }]);

/**
 * For things that hang or float and do not stand on the floor: taps, lamps, air conditioners,
 * mirrors, clouds of rain. It has the same content as the constant in screens.mjs but is a
 * separate object, so a change here affects the services alone. The person in atWork does not use
 * it, because that entry also needs a flip and writes out both options.
 */
const air = { shadow: false };

/**
 * Takes a tint and then any number of objects, from back to front. For tap, atWork puts the tap
 * first, at 164 and 400 with a width of 210, and then adds the mechanic at 410 and 650 with a
 * width of 430. He therefore covers 195 to 625 of the 640 across, and his 650 lies 10 below the
 * lower edge, so he is cut off there. What a person takes care of is placed between 140 and 180
 * across, to the left; further right it would disappear behind the person.
 */
export const services = {
  // Plumbing
  tap: atWork('sky', 'manMechanic', ['tap', 164, 400, 210, air]),
  shower: scene('lagoon', ['bathtub', 330, 500, 350], ['shower', 330, 290, 150, air]),
  'water-heater': atWork('peach', 'womanMechanic', ['waterHeater', 150, 400, 150, air]),
  bathroom: scene(
    'mint',
    ['mirror', 180, 340, 130, air],
    ['toilet', 500, 470, 150],
    ['bathtub', 300, 505, 300],
  ),
  'garden-tap': scene(
    'leaf',
    ['sunflower', 150, 480, 150],
    ['tap', 330, 400, 220, air],
    ['bucket', 420, 505, 130],
    ['tulip', 530, 480, 110],
  ),
  drain: scene('sand', ['plunger', 220, 500, 220], ['bucket', 420, 500, 220]),
  toilet: atWork('lagoon', 'manMechanic', ['toilet', 150, 470, 190]),
  emergency: scene('ocean', ['stopwatch', 160, 330, 130, air], ['van', 350, 500, 370]),
  gutter: scene('lagoon', ['house', 320, 500, 330], ['rainCloud', 320, 220, 230, air]),
  'pipe-repair': scene(
    'sky',
    ['nutAndBolt', 190, 460, 170],
    ['bucket', 480, 480, 150],
    ['wrench', 340, 505, 280],
  ),
  leak: scene('lagoon', ['droplet', 440, 430, 160], ['magnifier', 260, 490, 280]),
  'water-tank': scene('amber', ['waterTank', 300, 490, 280], ['ladder', 480, 505, 170]),
  shop: atWork('peach', 'womanMechanic', ['storefront', 160, 460, 250]),
  kitchen: scene('mint', ['pot', 170, 470, 160], ['tap', 340, 350, 240, air], ['bucket', 440, 505, 180]),
  dishwasher: scene('sky', ['plateAndCutlery', 190, 400, 200], ['washingMachine', 420, 500, 250]),
  'washing-machine': scene('peach', ['washingMachine', 270, 500, 300], ['laundryBasket', 490, 505, 170]),
  cooker: scene('rose', ['fire', 470, 420, 130, air], ['pot', 270, 500, 280], ['wrench', 480, 505, 150]),
  plumber: atWork('amber', 'manMechanic', ['toolbox', 160, 480, 220]),

  // Electrical
  lights: atWork('honey', 'womanBuilder', ['bulb', 150, 380, 170, air]),
  fan: scene('sky', ['ceilingFan', 320, 330, 420, air], ['sofa', 320, 510, 300]),
  'light-and-sockets': scene('amber', ['plug', 430, 480, 180], ['bulb', 240, 500, 220]),
  'safety-check': atWork('lagoon', 'builder', ['lightning', 150, 400, 160, air]),
  'emergency-light': scene(
    'plum',
    ['moon', 180, 250, 120, air],
    ['house', 400, 480, 270],
    ['flashlight', 210, 500, 210],
  ),

  // Cleaning
  'home-cleaning': scene(
    'mint',
    ['soap', 480, 480, 150],
    ['broom', 370, 470, 230],
    ['bucket', 220, 505, 230],
  ),
  'deep-cleaning': scene(
    'lagoon',
    ['sparkles', 460, 280, 140, air],
    ['sponge', 460, 490, 160],
    ['lotion', 320, 490, 130],
    ['bucket', 180, 505, 180],
  ),
  windows: scene('sky', ['window', 350, 470, 300], ['sponge', 200, 500, 160]),
  office: scene('lilac', ['office', 390, 480, 280], ['broom', 210, 500, 230]),
  sofa: scene('peach', ['sofa', 320, 480, 400], ['soap', 480, 505, 110], ['sparkles', 470, 250, 110, air]),
  laundry: scene(
    'rose',
    ['washingMachine', 410, 480, 230],
    ['laundryBasket', 220, 505, 240],
    ['shirt', 230, 360, 180, air],
  ),

  // Air conditioning
  'air-conditioner-care': scene('sky', ['airConditioner', 320, 340, 360, air], ['sofa', 320, 510, 300]),
  'chemical-wash': scene(
    'lagoon',
    ['airConditioner', 330, 330, 320, air],
    ['soap', 230, 500, 140],
    ['bucket', 410, 505, 170],
  ),
  'cooler-repair': atWork('mint', 'manMechanic', ['airConditioner', 180, 330, 250, air]),
  'new-cooler': scene(
    'peach',
    ['airConditioner', 340, 330, 320, air],
    ['ladder', 200, 505, 190],
    ['parcel', 430, 500, 170],
  ),

  // Painting
  'wall-painting': scene('rose', ['ladder', 460, 500, 200], ['paintRoller', 280, 480, 260, air]),
  mural: scene('leaf', ['palm', 160, 460, 200], ['elephant', 340, 460, 220], ['paintbrush', 480, 505, 180]),
  'house-front': scene('amber', ['house', 360, 480, 340], ['paintRoller', 180, 500, 160, air]),

  // Moving
  'house-moving': scene('peach', ['sofa', 190, 420, 220], ['van', 380, 490, 350], ['parcel', 180, 510, 150]),
  'heavy-thing': scene('sky', ['fridge', 260, 490, 180], ['piano', 430, 505, 230]),
  packing: scene('sand', ['parcel', 420, 400, 210], ['parcel', 270, 500, 260], ['scissors', 480, 505, 130]),

  // Gardening
  'garden-care': atWork('leaf', 'gardener', ['pottedPlant', 150, 480, 190]),
  trees: scene('mint', ['tree', 260, 490, 260], ['ladder', 440, 505, 200]),
  balcony: scene(
    'sky',
    ['pottedPlant', 190, 490, 200],
    ['sunflower', 340, 480, 190],
    ['tulip', 480, 505, 170],
  ),

  // Beauty
  'haircut-at-home': atWork('lilac', 'womanHaircut', ['mirror', 140, 400, 170, air]),
  nails: scene('rose', ['lotion', 440, 480, 160], ['nailPolish', 270, 500, 270]),
  'make-up': scene(
    'berry',
    ['bouquet', 450, 480, 210],
    ['lipstick', 230, 500, 180],
    ['sparkles', 340, 250, 120, air],
  ),
  massage: atWork('mint', 'womanMassage', ['lotion', 140, 470, 140]),

  // Tutoring
  'maths-lessons': scene('amber', ['abacus', 410, 470, 230], ['books', 230, 505, 230]),
  science: scene('lagoon', ['microscope', 250, 490, 240], ['testTube', 450, 500, 170]),
  languages: atWork('peach', 'womanPointing', ['speech', 170, 260, 200, air]),
  piano: scene('plum', ['guitar', 460, 470, 200], ['piano', 270, 505, 300]),

  // Repairs
  'phone-repair': scene('lagoon', ['phoneWithSignal', 270, 500, 190], ['screwdriver', 440, 490, 200]),
  laptop: scene('sky', ['laptop', 290, 490, 320], ['screwdriver', 480, 505, 170]),
  appliances: scene(
    'sand',
    ['fridge', 210, 480, 170],
    ['washingMachine', 390, 500, 220],
    ['wrench', 510, 505, 120],
  ),
  carpentry: scene('amber', ['ladder', 190, 460, 170], ['chair', 330, 490, 180], ['saw', 430, 505, 220]),
  assembly: scene(
    'mint',
    ['parcel', 200, 470, 180],
    ['chair', 350, 500, 200],
    ['screwdriver', 490, 500, 130],
  ),
  handyman: atWork('honey', 'builder', ['hammer', 150, 440, 190]),
  bicycle: scene('leaf', ['bicycle', 320, 480, 380], ['wrench', 470, 510, 130]),
};

/**
 * The middle of the object lies at 80 and 80, the middle of the 160 by 160 tile, so a width of 96
 * leaves 32 free on either side. The function of the same name in services.mjs is another one: its
 * tiles measure 200, its objects lie slightly above the middle, and its width has a default. Here
 * a width has to be given for every tile.
 */
const tile = (tint, object, width) => ({
  size: [160],
  backdrop: 'tile',
  tint,
  objects: [[object, 80, 80, width, { middle: true }]],
});

/**
 * Several names also occur in services, such as lights, laundry, massage and cooler-repair. They
 * do not clash, because folders.mjs gives each table its own folder: services/lights.webp is the
 * scene with a builder, and service-subcategories/lights.webp is the tile with a bulb. Merging the
 * two tables would lose one of them. Widths run from 66 for the plug to 108 for the air
 * conditioner. They are chosen for each object, so a new object needs a width of its own and not a
 * copy of its neighbour's.
 */
export const serviceSubcategories = {
  taps: tile('sky', 'tap', 96),
  drains: tile('sand', 'plunger', 96),
  pipes: tile('lilac', 'nutAndBolt', 96),
  kitchens: tile('peach', 'pot', 104),
  lights: tile('amber', 'bulb', 78),
  wiring: tile('mint', 'plug', 66),
  homes: tile('mint', 'broom', 100),
  sofas: tile('peach', 'sofa', 104),
  laundry: tile('rose', 'laundryBasket', 98),
  cooling: tile('sky', 'snowflake', 100),
  'cooler-repair': tile('mint', 'airConditioner', 108),
  indoors: tile('rose', 'paintRoller', 92),
  outdoors: tile('amber', 'house', 106),
  hair: tile('lilac', 'scissors', 98),
  'make-up': tile('rose', 'lipstick', 74),
  massage: tile('mint', 'lotion', 68),
  school: tile('amber', 'books', 100),
  languages: tile('lagoon', 'speech', 100),
  music: tile('lilac', 'guitar', 100),
  computers: tile('sky', 'laptop', 104),
  appliances: tile('peach', 'washingMachine', 86),
  carpentry: tile('sand', 'saw', 104),
  handyman: tile('amber', 'hammer', 98),
};

/** What providers hang on the wall. */
const paper = (tint, object, width) => ({
  size: [320],
  backdrop: 'cloth',
  tint,
  objects: [[object, 160, 164, width, { middle: true }]],
});

/**
 * The object is placed by its middle, at 160 across and 164 down in a square of 320, so it hangs 4
 * below the centre. The scroll with its 210 leaves 55 free on either side, the medal with its 170
 * leaves 75. The keys become licence.webp and award.webp.
 */
export const certificates = {
  licence: paper('sand', 'scroll', 210),
  award: paper('amber', 'medal', 170),
};
