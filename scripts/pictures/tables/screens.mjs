/** Pictures of the screens: single things, tiles, and scenes for pages that have nothing else to show. */
const thing = (object, pixels = 144) => ({ size: [pixels], whole: object });
/**
 * For things that float, such as clouds, or that lie on something else, such as the padlock on the
 * shield in block.png. Entries that need nothing more share this one object, so a change to it
 * reaches them all. Entries that need more spread it into an object of their own: a cloud with a
 * fade of 0.9 gets both the missing shadow and the fade, and the shared object stays as it is.
 */
const air = { shadow: false };

/**
 * Keys carry their endings, because folders.mjs puts the screens into src/assets/visuals without
 * changing the names. Two numbers in size are the width and the height. An object entry holds a
 * name, two coordinates, a width and, where needed, options. In walletCard.webp the card comes
 * first, since what follows is drawn over it. It lies at 525, half of 1050, and is 1050 wide, so
 * it spans the picture from side to side, and its 400 is the full height. The wallet and the coins
 * then lie on its right half.
 */
const things = {
  'smartphone.png': thing('phoneWithCode'),
  'mail.png': thing('envelope'),
  'homeAddress.png': thing('house'),
  'workAddress.png': thing('office'),
  'saved.png': thing('pin'),
  'fire.png': thing('fire', 84),
  'walletFull.png': thing('walletFull'),
  'coins.png': thing('coins'),
  'bills.png': thing('bill'),
  'topUp.png': thing('phoneWithSignal'),
  'marketplace.png': thing('storefront'),
  'user.png': thing('person', 160),
  'rider.png': { size: [160], objects: [['deliveryScooter', 74, 148, 138]] },
  'newPin.png': thing('restaurantPin', 138),
  'userPin.png': thing('homePin', 138),
  'expressTruck.png': thing('van'),
  'expressCart.png': thing('shoppingBags'),
  'expressLocation.png': { size: [135, 423], whole: 'wayToPin' },
  'expressBoxMap.png': thing('parcelPin', 138),
  'riderPin.png': thing('courierPin', 138),
  'destination.png': { size: [600], whole: 'destinationArea' },
  'sealBag.png': thing('paperBag'),
  'boxImage.png': thing('parcel'),
  'partyPopper.png': thing('partyPopper'),
  'worriedFace.png': thing('worriedFace'),
  'walletCard.webp': {
    size: [1050, 400],
    objects: [
      ['walletCard', 525, 400, 1050, air],
      ['walletFull', 890, 236, 196],
      ['coins', 770, 244, 96],
    ],
  },
  'whiteCard.png': { size: [794, 269], whole: 'whiteCard' },
  'voucherCard.png': { size: [1089, 324], whole: 'voucherCard' },
};

/** The tiles of the home tab lie under a dark veil with white texts at the foot, so their colours are strong. */
const tiles = {
  'foodTile.webp': {
    size: [400, 680],
    backdrop: 'room',
    tint: 'ember',
    horizon: 0.52,
    objects: [
      ['paperBag', 292, 330, 170],
      ['tehTarik', 96, 350, 130],
      ['burger', 300, 420, 170],
      ['nasiLemak', 196, 520, 372],
    ],
  },
  'expressTile.webp': {
    size: [760, 600],
    backdrop: 'room',
    tint: 'honey',
    horizon: 0.48,
    objects: [
      ['cloud', 120, 130, 110, air],
      ['cloud', 660, 100, 90, air],
      ['pin', 600, 228, 84, air],
      ['parcel', 600, 356, 160],
      ['deliveryScooter', 340, 376, 350],
      ['parcel', 126, 384, 110],
    ],
  },
  // Its texts stand in the middle.
  'storageTile.webp': {
    size: [716, 520],
    backdrop: 'room',
    tint: 'honey',
    horizon: 0.66,
    objects: [
      ['cloud', 420, 120, 100, air],
      ['cloud', 640, 130, 120, air],
      ['parcel', 626, 330, 110],
      ['parcel', 604, 480, 170],
      ['parcel', 470, 490, 104],
      ['parcel', 300, 486, 90],
      ['deliveryScooter', 130, 486, 226],
    ],
  },
  'servicesTile.webp': {
    size: [480, 400],
    backdrop: 'room',
    tint: 'lagoon',
    horizon: 0.48,
    objects: [
      ['ladder', 92, 226, 96],
      ['bucket', 384, 220, 104],
      ['toolbox', 240, 240, 184],
      ['wrench', 118, 258, 80],
      ['bulb', 362, 262, 66],
    ],
  },
};

/** Where a top-up goes. White names lie over the middle. */
const destinations = {
  'malaysiaFlag.webp': { size: [1074, 492], whole: 'malaysianCloth' },
  'international.webp': {
    size: [1074, 492],
    backdrop: 'room',
    tint: 'ocean',
    horizon: 0.9,
    objects: [
      ['cloud', 150, 190, 200, { ...air, fade: 0.9 }],
      ['cloud', 930, 170, 240, { ...air, fade: 0.9 }],
      ['globe', 300, 420, 300],
      ['airplane', 790, 330, 290, { lift: 40 }],
    ],
  },
};

/** Behind the user's card, which lies over the lower half; the status bar lies over the top. */
const headers = {
  'profileHeader.webp': {
    size: [860, 320],
    backdrop: 'brand',
    objects: [
      ['cloud', 70, 150, 190, { ...air, fade: 0.35, blur: 2 }],
      ['cloud', 560, 104, 120, { ...air, fade: 0.35, blur: 2 }],
      ['cloud', 810, 190, 200, { ...air, fade: 0.35, blur: 2 }],
      ['sparkles', 400, 120, 54, { ...air, fade: 0.7 }],
      ['parcel', 196, 148, 76, { ...air, turn: -12 }],
      ['deliveryScooter', 690, 150, 118, air],
    ],
  },
};

/**
 * In restPlaceholder.webp the first coordinate is the middle of a thing, so the plant covers 110
 * to 190, the storefront 255 to 465 and the tree 529 to 621. They do not touch, and their order in
 * the list makes no difference. In serviceImage.webp it does: the toolbox covers 65 to 235 and the
 * wrench 206 to 286, so the wrench, listed later, lies in front. The picture for a menu has a
 * cloth behind it instead of a room, and so it gives no horizon.
 */
const placeholders = {
  'restPlaceholder.webp': {
    size: [720, 300],
    backdrop: 'room',
    tint: 'peach',
    horizon: 0.6,
    objects: [
      ['pottedPlant', 150, 210, 80],
      ['storefront', 360, 250, 210],
      ['tree', 575, 215, 92],
    ],
  },
  'serviceImage.webp': {
    size: [320],
    backdrop: 'room',
    tint: 'lagoon',
    horizon: 0.6,
    objects: [
      ['toolbox', 150, 240, 170],
      ['wrench', 246, 250, 80],
    ],
  },
  'menuPlaceholder.png': {
    size: [320],
    backdrop: 'cloth',
    tint: 'peach',
    objects: [['plateAndCutlery', 160, 236, 210]],
  },
};

/**
 * The order within a list matters most here, because many things overlap on purpose. In block.png
 * the shield comes first, the padlock lies on it at the same 350 across, and the badge comes last;
 * with the shield at the end, it would cover the padlock. The two tall pictures of 600 by 1461
 * have neither backdrop nor tint. Their objects are placed down to 640 and then again from 1064,
 * which leaves the space between for the texts, so anything added there should keep out of that
 * range.
 */
const scenes = {
  'update.png': {
    size: [720, 600],
    backdrop: 'island',
    tint: 'peach',
    objects: [
      ['cloud', 168, 230, 150, { ...air, fade: 0.95 }],
      ['cloud', 590, 180, 110, { ...air, fade: 0.9 }],
      ['gear', 500, 545, 170, { turn: 14 }],
      ['phoneWithUpdate', 360, 560, 248, { turn: -5 }],
      ['rocket', 222, 500, 190, { lift: 30 }],
      ['sparkles', 535, 320, 100, air],
    ],
  },
  'block.png': {
    size: [720, 600],
    backdrop: 'island',
    tint: 'rose',
    objects: [
      ['cloud', 590, 210, 130, { ...air, fade: 0.9 }],
      ['cloud', 130, 300, 110, { ...air, fade: 0.9 }],
      ['shield', 350, 540, 330],
      ['padlock', 350, 455, 165, air],
      ['crossBadge', 510, 555, 130],
    ],
  },
  'passwordReset.png': {
    size: [600],
    backdrop: 'island',
    tint: 'mint',
    objects: [
      ['sparkles', 110, 190, 90, air],
      ['padlock', 290, 500, 270],
      ['key', 130, 510, 130, { turn: -20 }],
      ['checkBadge', 440, 520, 150],
    ],
  },
  'emptyExplore.webp': {
    size: [600, 400],
    backdrop: 'island',
    tint: 'peach',
    objects: [
      ['cloud', 96, 120, 90, air],
      ['town', 300, 352, 400],
      ['pin', 300, 214, 84, air],
      ['fir', 204, 278, 40],
      ['deliveryScooter', 412, 308, 134],
      ['questionBadge', 490, 130, 70, air],
    ],
  },
  /** The texts lie over the middle of this one and the next. */
  'emptySearch.webp': {
    size: [600, 1461],
    objects: [
      ['cloud', 88, 320, 104, air],
      ['cloud', 520, 264, 88, air],
      ['plate', 300, 624, 384],
      ['magnifier', 312, 580, 200],
      ['tomato', 94, 634, 74],
      ['lemon', 512, 629, 74],
      ['noodles', 152, 1064, 120],
      ['burger', 304, 1080, 120],
      ['bubbleTea', 448, 1068, 77],
    ],
  },
  'emptyServiceSearch.webp': {
    size: [600, 1461],
    objects: [
      ['cloud', 88, 320, 104, air],
      ['cloud', 520, 264, 88, air],
      ['toolbox', 270, 640, 260],
      ['magnifier', 380, 600, 180, air],
      ['broom', 152, 1064, 120],
      ['bulb', 300, 1080, 96],
      ['wrench', 448, 1068, 120],
    ],
  },
  'searchIdle.webp': {
    size: [400],
    backdrop: 'island',
    tint: 'amber',
    objects: [
      ['nasiLemak', 196, 340, 290],
      ['magnifier', 262, 268, 170, air],
    ],
  },
  'loadError.webp': {
    size: [400],
    backdrop: 'island',
    tint: 'sky',
    objects: [
      ['cloud', 166, 236, 200, air],
      ['plug', 246, 346, 170, { turn: -14 }],
    ],
  },
  'searchServices.webp': {
    size: [400],
    backdrop: 'island',
    tint: 'sky',
    objects: [
      ['toolbox', 180, 340, 230],
      ['magnifier', 268, 268, 170, air],
    ],
  },
  'noServices.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'peach',
    objects: [
      ['ladder', 330, 340, 120],
      ['toolbox', 210, 372, 230],
      ['questionBadge', 350, 190, 80, air],
    ],
  },
  'noRestaurants.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'peach',
    objects: [
      ['cloud', 76, 130, 84, air],
      ['storefront', 226, 352, 236],
      ['magnifier', 362, 372, 130],
    ],
  },
  'noVouchers.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'amber',
    objects: [
      ['gift', 240, 330, 170],
      ['coupon', 150, 372, 150, { turn: -12 }],
      ['priceTag', 346, 372, 116],
    ],
  },
  'noReviews.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'sky',
    objects: [
      ['speechStars', 246, 190, 260, air],
      ['burger', 180, 362, 150],
      ['bubbleTea', 318, 366, 96],
    ],
  },
  'noFavourites.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'rose',
    objects: [
      ['storefront', 220, 350, 230],
      ['heart', 348, 372, 140],
      ['twoHearts', 120, 170, 84, air],
    ],
  },
  'noAddress.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'mint',
    objects: [
      ['town', 240, 370, 380],
      ['house', 196, 246, 110],
      ['pin', 300, 276, 80],
    ],
  },
  'noTransactions.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'peach',
    objects: [
      ['bill', 318, 330, 150, { turn: 8 }],
      ['walletFull', 206, 374, 220],
      ['coins', 362, 384, 96],
    ],
  },
  'noRewards.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'amber',
    objects: [
      ['gift', 180, 352, 160],
      ['coins', 316, 372, 150],
      ['sparkles', 120, 170, 70, air],
    ],
  },
  'noParcels.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'amber',
    objects: [
      ['cloud', 92, 150, 84, air],
      ['parcel', 348, 366, 130],
      ['deliveryScooter', 200, 372, 216],
    ],
  },
  'noOrders.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'amber',
    objects: [
      ['bill', 300, 334, 168, { turn: 6 }],
      ['nasiLemak', 212, 380, 260],
    ],
  },
  'noBookings.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'sky',
    objects: [
      ['house', 300, 344, 210],
      ['toolbox', 178, 384, 170],
      ['wrench', 112, 196, 80, air],
    ],
  },
  'noChats.webp': {
    size: [480, 420],
    backdrop: 'island',
    tint: 'mint',
    objects: [
      ['personWaving', 180, 372, 210],
      ['speech', 316, 210, 140, air],
      ['toolbox', 330, 386, 130],
    ],
  },
  'emptyBag.png': {
    size: [440],
    backdrop: 'island',
    tint: 'peach',
    objects: [
      ['paperBag', 220, 372, 210],
      ['leafyGreen', 104, 384, 80],
      ['tomato', 342, 386, 76],
    ],
  },
};

/** How far a parcel has come: ordered, taken by a courier, on the road, at the door. */
const progress = (reached) => ({
  size: [1005, 144],
  backdrop: 'stops',
  reached,
  objects: [
    ['parcel', 72, 117, 80],
    ['deliveryScooter', 357, 110, 88],
    ['van', 646, 108, 86],
    ['house', 933, 107, 86],
  ].map((object, index) => [...object, { ...air, fade: index < reached ? 1 : 0.35 }]),
});

/**
 * The number says how many of the four stops are reached, from 1 to 4. Since the index starts at
 * 0, progress(2) leaves the parcel and the scooter at a fade of 1 and sets the van and the house
 * to 0.35, while progress(4) fades nothing. The same number goes to the backdrop as well. The
 * stops lie at 72, 357, 646 and 933, roughly 287 apart, so another stop would need new positions
 * for all of them, not just one more entry.
 */
const parcelStates = {
  'pendingState.webp': progress(1),
  'courierAssignedState.webp': progress(2),
  'outForDeliveryState.webp': progress(3),
  'deliveredState.webp': progress(4),
};

/** What the pictures for an inspection should look like, and how large parcels are. */
const examples = {
  'orderDetailsInfo.webp': {
    size: [900, 1200],
    backdrop: 'cloth',
    tint: 'peach',
    objects: [['orderScreenshot', 450, 1130, 700]],
  },
  'productDescriptionInfo.webp': {
    size: [900, 1200],
    backdrop: 'cloth',
    tint: 'mint',
    objects: [['receiptScreenshot', 450, 1130, 700]],
  },
  'productItemInfo.webp': {
    size: [900, 1200],
    backdrop: 'room',
    tint: 'sky',
    objects: [['headphones', 450, 880, 600]],
  },
  'sizechart.webp': {
    size: [1200, 700],
    backdrop: 'room',
    tint: 'sand',
    horizon: 0.6,
    objects: [
      ['boxS', 130, 590, 130],
      ['boxM', 330, 590, 200],
      ['boxL', 600, 590, 270],
      ['boxXL', 960, 590, 370],
    ],
  },
};

/**
 * Merges the groups above into one flat table, so the groups serve only to keep this source in
 * order and leave no trace in the file names. If two groups held the same name, the later one
 * would replace the earlier without any error. The names are distinct now, and a new one has to be
 * compared with all the groups. It also has to differ from the names in signs, because folders.mjs
 * spreads this table over that one in the same folder.
 */
export const screens = {
  ...things,
  ...tiles,
  ...destinations,
  ...examples,
  ...headers,
  ...placeholders,
  ...scenes,
  ...parcelStates,
};
