/** Products, sharp across the width of a page on any phone, and the signs of their categories. */
const product = (tint, object, width, behind = []) => ({
  size: [1170, 1020],
  backdrop: 'cloth',
  tint,
  objects: [...behind, [object, 585, 850, width]],
});

/**
 * A single number in size makes a square, here 168 by 168. The object is the whole picture, so it
 * needs no position, backdrop or tint.
 */
const category = (object) => ({ size: [168], whole: object });

/**
 * Keys are full file names, because folders.mjs takes this table without adding endings. For
 * earbuds.webp the one object lies at 585, half of the width of 1170, and is 640 wide.
 */
export const marketplace = {
  'earbuds.webp': product('sky', 'earbuds', 640),
  'fitnessWatch.webp': product('sand', 'fitnessWatch', 440),
  'laptopStand.webp': product('mint', 'laptopStand', 740),
  'wrapDress.webp': product('rose', 'wrapDress', 450),
  'poloShirt.webp': product('sky', 'poloShirt', 690),
  'runningShoe.webp': product('rose', 'runningShoe', 800),
  'yogaMat.webp': product('lilac', 'yogaMat', 780),
  'serum.webp': product('amber', 'serum', 390),
  'hairDryer.webp': product('peach', 'hairDryer', 690),
  'deskOrganiser.webp': product('sand', 'deskOrganiser', 730),
  'diffuser.webp': product('mint', 'diffuser', 660),
  'paperback.webp': product('lilac', 'paperback', 500),
  'electronics.png': category('laptop'),
  'fashion.png': category('shirt'),
  'home.png': category('plainHouse'),
  'beauty.png': category('lipstick'),
  'sports.png': category('football'),
  'books.png': category('openBook'),
};
