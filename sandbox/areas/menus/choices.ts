/*
 * Builds the option groups and add-ons that the menus share, and sets the rule by which a
 * customer's price becomes the restaurant's. The menu files list these constants in their rows,
 * and newDish applies the same price rule to the dish itself. Many dishes point to one and the
 * same group object, so an edit here reaches all of them. Nothing here imports a menu, so the
 * constants exist before the menus are built from them.
 */
import { roundToSen } from '@/core/utils/money';
import type { MenuAddon, MenuOptionGroup } from '@/features/restaurant/types';

/** Nine tenths of the customer's price, in steps of ten sen. */
export function restaurantPrice(customerPrice: number): number {
  // Multiplying by 9 before rounding makes the whole number a count of ten-sen steps, and halves
  // go up: 2.5 gives 22.5, then 23, then 2.3. Small prices can therefore stay whole, as 0.5 gives
  // 4.5, then 5, then 0.5 again.
  return roundToSen(Math.round(customerPrice * 9) / 10);
}

/** The options of group 20 have the ids 201, 202 and so on. Prices are the customer's. */
function group(
  id: number,
  title: string,
  choices: Record<string, number>,
  quantity: MenuOptionGroup['requiredQuantity'] = 1,
): MenuOptionGroup {
  // The id comes from the position, so a new option belongs at the end, or the later ones are
  // renumbered. Names that look like whole numbers would be moved to the front by Object.entries.
  // An eleventh option of group 20 would get 211, which is the first of group 21.
  const optionDetails = Object.entries(choices).map(([name, commissionedPrice], index) => ({
    id: id * 10 + index + 1,
    name,
    price: restaurantPrice(commissionedPrice),
    commissionedPrice,
  }));
  // Only the number 0 makes a group optional. A text such as '2' is truthy and passes through
  // unchanged, but '0' would be truthy too.
  return { id, title, isRequired: quantity ? 1 : 0, requiredQuantity: quantity, optionDetails };
}

/**
 * Unlike an option, an add-on carries the customer's price alone.
 */
function addon(id: number, name: string, commissionedPrice: number): MenuAddon {
  return { id, name, commissionedPrice };
}

export const rice = group(20, 'Rice', { 'Coconut rice': 0, 'Steamed rice': 0 });
/** The quantity is a text, as the backend sometimes sends it. */
export const twoSides = group(
  7,
  'Sides',
  { 'Prawn sambal': 0, 'Stir-fried kangkung': 0, 'Squid sambal': 2.5 },
  '2',
);
export const spiciness = group(1, 'How spicy?', { Mild: 0, Medium: 0, 'Extra spicy': 0 });
export const portion = group(2, 'Portion', { Regular: 0, Large: 3.5 });
/**
 * Iced costs the restaurant's side 0.7: 0.8 times 9 is 7.2, rounded to 7.
 */
export const temperature = group(3, 'Hot or iced?', { Hot: 0, Iced: 0.8 });
export const sweetness = group(4, 'Sweetness', { Normal: 0, 'Less sweet': 0, 'No sugar': 0 });
export const cupSize = group(5, 'Size', { Regular: 0, Large: 2 });
export const noodles = group(6, 'Noodles', { 'Yellow noodles': 0, 'Rice vermicelli': 0, 'Flat noodles': 0 });
export const sticks = group(8, 'How many sticks?', {
  'Ten sticks': 0,
  'Twenty sticks': 14,
  'Fifty sticks': 52,
});
export const chickenPart = group(9, 'Piece of chicken', { Thigh: 0, Breast: 0, Drumstick: 0 });
export const curry = group(10, 'Curry', { 'Fish curry': 0, 'Chicken curry': 0, Dhal: 0 });
export const doneness = group(11, 'How shall we cook it?', { 'Medium rare': 0, Medium: 0, 'Well done': 0 });
export const sauce = group(12, 'Sauce', { 'Black pepper': 0, Mushroom: 0, 'Garlic butter': 1.5 });
export const bun = group(13, 'Bun', { Brioche: 0, Sesame: 0, 'Charcoal bun': 1 });
export const pizzaSize = group(14, 'Size', { 'Ten inches': 0, 'Twelve inches': 9, 'Fourteen inches': 16 });
export const pieces = group(15, 'Pieces', { 'Six pieces': 0, 'Twelve pieces': 15 });
export const glaze = group(16, 'Glaze', { 'Soy and garlic': 0, 'Sweet chilli': 0, 'Honey butter': 1 });
export const cakeSize = group(17, 'Size', { 'One slice': 0, 'Whole cake': 58 });
/**
 * Same choices as pieces, but twelve cost 7 more here instead of 15.
 */
export const boxSize = group(18, 'Box', { 'Six pieces': 0, 'Twelve pieces': 7 });
export const milk = group(19, 'Milk', { 'Fresh milk': 0, 'Oat milk': 2, 'Soy milk': 1 });
/**
 * Number 20 already belongs to rice.
 */
export const broth = group(21, 'Broth', { 'Clear chicken': 0, 'Tom yam': 0, 'Herbal mushroom': 2 });
export const people = group(22, 'For how many?', { 'Two people': 0, 'Four people': 38 });
export const cooking = group(23, 'Style', {
  'Grilled in banana leaf': 0,
  'Steamed with ginger': 0,
  'Sweet and sour': 0,
});
/**
 * A required choice, unlike extraDip, so its chilli sauce is option 241 and the other one 301.
 */
export const dip = group(24, 'Dip', { 'Chilli sauce': 0, 'Peanut sauce': 0 });
export const eggs = group(25, 'Eggs', { 'Soft-boiled': 0, Fried: 0, Scrambled: 1 });
export const topping = group(26, 'Topping', { 'Sweet corn': 0, 'Red beans': 0, Durian: 4.5 });
export const iceLevel = group(27, 'Ice', { 'Normal ice': 0, 'Less ice': 0, 'No ice': 0 });
export const wasabi = group(28, 'Wasabi', { 'With wasabi': 0, 'Without wasabi': 0 });
export const pasta = group(29, 'Pasta', { Spaghetti: 0, Penne: 0 });

/** The only optional group. */
export const extraDip = group(30, 'Dip on the side', { 'Chilli sauce': 0, Mayonnaise: 0.5 }, 0);

/**
 * Add-on ids are a series of their own and may equal a group's id. They are written out, so
 * reordering these lines changes none.
 */
export const friedEgg = addon(3, 'Fried egg', 1.5);
export const extraCucumber = addon(9, 'Extra cucumber', 0);
export const extraRice = addon(1, 'Extra rice', 2);
export const extraSambal = addon(2, 'Extra sambal', 1);
export const friedChicken = addon(4, 'Fried chicken', 5.5);
export const saltedEgg = addon(5, 'Salted egg', 2);
export const papadam = addon(6, 'Papadam', 1);
export const cheese = addon(7, 'Cheese', 2.5);
export const prawns = addon(8, 'More prawns', 6);
export const fishBalls = addon(10, 'Fish balls', 3);
export const peanutSauce = addon(11, 'Peanut sauce', 1);
export const pressedRice = addon(12, 'Pressed rice', 1.5);
export const fries = addon(13, 'Fries', 5);
export const patty = addon(14, 'Second patty', 8);
export const mushrooms = addon(15, 'Mushrooms', 3);
export const pearls = addon(16, 'Pearls', 1.5);
export const grassJelly = addon(17, 'Grass jelly', 1.5);
export const iceCream = addon(18, 'Scoop of ice cream', 4);
export const salmon = addon(19, 'Salmon', 7);
export const beancurd = addon(20, 'Fried beancurd', 2);
export const noodlesExtra = addon(21, 'More noodles', 2.5);
export const butter = addon(22, 'Cold butter', 1);
export const candles = addon(23, 'Candles and a card', 3);
export const espresso = addon(24, 'Extra shot of coffee', 3);
export const palmSugar = addon(25, 'More palm sugar', 0.5);
