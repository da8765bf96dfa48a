/** The slides rise from behind the white panel below them. */
const size = [780, 835];
const stage = ['podium', 390, 868, 660, { shadow: false }];

export const welcome = {
  'background.webp': { size: [780, 1688], backdrop: 'morning', tint: 'peach' },
  'services.webp': {
    size,
    objects: [
      ['cloud', 120, 190, 140, { shadow: false }],
      ['cloud', 680, 250, 110, { shadow: false }],
      ['podium', 190, 620, 290, { shadow: false }],
      ['noodles', 190, 540, 215],
      ['podium', 610, 640, 280, { shadow: false }],
      ['toolbox', 612, 560, 190],
      stage,
      ['deliveryScooter', 385, 735, 410],
      ['parcel', 628, 752, 140],
      ['paperBag', 138, 748, 122],
    ],
  },
  'checkout.webp': {
    size,
    objects: [
      ['card', 205, 400, 260, { turn: -14, shadow: false }],
      ['coin', 640, 470, 116, { shadow: false }],
      ['coin', 700, 300, 78, { shadow: false, turn: 20 }],
      ['sparkles', 120, 200, 80, { shadow: false }],
      stage,
      ['phoneWithPayment', 400, 730, 320, { turn: 5 }],
      ['shoppingBags', 185, 742, 205],
      ['gift', 612, 740, 165],
    ],
  },
  'tracking.webp': {
    size,
    objects: [
      ['cloud', 110, 190, 140, { shadow: false }],
      ['town', 390, 825, 750, { shadow: false }],
      ['house', 262, 545, 215],
      ['pin', 262, 325, 112, { shadow: false }],
      ['tree', 420, 500, 84],
      ['tree', 500, 535, 66],
      ['fir', 318, 752, 66],
      ['fir', 376, 775, 50],
      ['deliveryScooter', 560, 690, 290],
      ['stopwatch', 640, 320, 140, { shadow: false, turn: 10 }],
    ],
  },
  'community.webp': {
    size,
    objects: [
      ['speechStars', 225, 255, 300, { shadow: false }],
      ['speechHeart', 590, 235, 165, { shadow: false }],
      ['womanInScarf', 240, 700, 320, { shadow: false }],
      ['manWaving', 545, 700, 345, { shadow: false }],
      stage,
      ['bubbleTea', 190, 735, 100],
      ['pizza', 385, 782, 185],
      ['burger', 590, 742, 130],
    ],
  },
  'location.webp': {
    size: [680, 600],
    backdrop: 'island',
    tint: 'peach',
    objects: [
      ['cloud', 110, 200, 120, { shadow: false }],
      ['cloud', 580, 160, 100, { shadow: false }],
      ['town', 340, 530, 570],
      ['house', 222, 350, 130],
      ['tree', 476, 378, 70],
      ['fir', 300, 472, 54],
      ['pin', 352, 396, 150],
    ],
  },
};
