import {
  beancurd,
  boxSize,
  butter,
  cakeSize,
  candles,
  cupSize,
  curry,
  dip,
  eggs,
  espresso,
  friedEgg,
  grassJelly,
  iceCream,
  iceLevel,
  milk,
  mushrooms,
  noodlesExtra,
  palmSugar,
  pearls,
  portion,
  spiciness,
  sweetness,
  temperature,
  topping,
} from './choices';
import type { Menus } from './dishes';

// biome-ignore format: a menu reads best with a dish in two lines
export const sweetMenus: Menus = {
  // Kek Lapis Puteri
  46: {
    'Kek lapis': [
      [1, 'Kek Lapis Sarawak', 9.5, 'kek-lapis', [cakeSize], [], 'Cut to show its pattern: eighteen layers, each baked by itself.', { isPopular: true }],
      [2, 'Kek Lapis Cheese', 11, 'kek-lapis', [cakeSize], [], 'The same geometry with cream cheese.', { isPopular: true }],
      [3, 'Kuih Lapis', 6, 'kuih-lapis', [boxSize], [], 'The soft steamed cousin.'],
    ],
    Cakes: [
      [4, 'Strawberry Cake', 12, 'cake-slice', [cakeSize], [candles], 'Sponge, cream, berries.'],
      [5, 'Birthday Cake', 88, 'celebration-cake', [sweetness], [candles], 'For ten people. Tell us the name in the note.'],
      [6, 'Cupcakes', 18, 'cupcake', [boxSize], [candles], 'Vanilla, with swirls in the colour of the day.'],
    ],
  },
  // Mutiara Bubble Tea
  62: {
    'Milk tea': [
      [1, 'Classic Bubble Tea', 8.9, 'bubble-tea', [cupSize, sweetness], [pearls, grassJelly],
        'Black tea, milk and pearls that we cook every three hours.', { isPopular: true }],
      [2, 'Brown Sugar Pearl Milk', 11.9, 'brown-sugar-milk', [cupSize], [pearls], 'Warm pearls, cold milk, tiger stripes.', { isPopular: true }],
      [3, 'Matcha Latte', 12.9, 'matcha-latte', [cupSize, milk], [pearls], 'Stone-ground tea from Uji.'],
      [4, 'Rose Bandung Tea', 9.9, 'sirap-bandung', [cupSize, sweetness], [grassJelly], 'What our grandmothers drank, with pearls.'],
    ],
    Fruit: [
      [5, 'Mango Smoothie', 11.5, 'mango-smoothie', [cupSize, iceLevel], [pearls], 'Two ripe mangoes and very little else.'],
      [6, 'Watermelon Crush', 9.5, 'watermelon-juice', [cupSize, iceLevel], [], 'With a pinch of salt.'],
      [7, 'Orange Green Tea', 9.5, 'orange-juice', [cupSize, sweetness], [grassJelly], 'Half juice, half jasmine tea.'],
      [8, 'Calamansi Cooler', 8.5, 'lime-juice', [cupSize, sweetness], [], 'Sour enough to wake you up.'],
    ],
    Bites: [[9, 'Mochi Doughnut', 6.5, 'doughnut', [boxSize], [], 'Chewy, glazed and gone in four bites.']],
  },
  // Padi Hijau
  63: {
    'Rice and noodles': [
      [1, 'Nasi Lemak without Anchovies', 9.9, 'nasi-lemak', [spiciness], [beancurd],
        'Coconut rice, mushroom sambal, peanuts and tempeh.', { isPopular: true }],
      [2, 'Mushroom Rendang', 13.9, 'beef-rendang', [portion], [mushrooms], 'Lion’s mane mushrooms, cooked as slowly as beef.', { isPopular: true }],
      [3, 'Vegetable Curry Mee', 11.9, 'curry-mee', [spiciness], [beancurd, noodlesExtra], 'With aubergine, long beans and beancurd puffs.'],
      [4, 'Banana Leaf Thali', 14.9, 'banana-leaf-rice', [curry], [], 'Rice, dhal and four vegetables.'],
    ],
    'Light things': [
      [5, 'Green Bowl', 15.9, 'salad', [dip], [beancurd, friedEgg], 'Avocado, edamame, greens and brown rice.'],
      [6, 'Popiah', 7.5, 'popiah', [dip], [], 'Two fresh rolls.'],
      [7, 'Rojak Buah', 8.5, 'rojak', [spiciness], [], 'Fruit and cucumber in a tamarind dressing.'],
      [8, 'Orange Juice', 7, 'orange-juice', [sweetness], [], 'Four oranges and nothing else.'],
    ],
  },
  // Cendol Pak Long
  64: {
    'Over ice': [
      [1, 'Cendol', 4.5, 'cendol', [topping], [palmSugar, iceCream],
        'Pandan jelly, coconut milk and smoky palm sugar over shaved ice.', { isPopular: true }],
      [2, 'Cendol Pulut', 6, 'cendol', [topping], [palmSugar], 'With a spoon of sticky rice.', { isPopular: true }],
      [3, 'Ais Kacang', 7, 'ais-kacang', [topping], [iceCream], 'A mountain of ice over beans, corn and jelly.'],
      [4, 'Ice Cream Cup', 6.5, 'ice-cream', [topping], [], 'Coconut, sweet corn and chocolate.'],
    ],
    'Salty first': [
      [5, 'Rojak Pasembur', 9.5, 'rojak', [spiciness], [friedEgg], 'Fritters, cucumber and beancurd in a sweet potato sauce.'],
      [6, 'Assam Laksa', 9, 'assam-laksa', [spiciness], [noodlesExtra], 'Sour, fishy, minty: the classic before a cendol.'],
      [7, 'Pisang Goreng', 5, 'pisang-goreng', [boxSize], [iceCream], 'Fried until they sing.'],
    ],
  },
  // Lorong Kopi
  66: {
    'All day': [
      [1, 'Pancakes', 18, 'pancakes', [portion], [iceCream, butter], 'Three thick ones with honey and butter.', { isPopular: true }],
      [2, 'Egg Sandwich', 15, 'sandwich', [eggs], [mushrooms], 'Milk bread, soft eggs and chives.'],
      [3, 'Butter Croissant', 9, 'croissant', [temperature], [butter], 'Laminated downstairs, three days in the making.', { isPopular: true }],
      [4, 'Avocado Salad', 19, 'salad', [dip], [friedEgg], 'With toasted seeds and lime.'],
    ],
    Cakes: [
      [5, 'Strawberry Shortcake', 14, 'cake-slice', [cakeSize], [candles], 'Light enough for a second slice.'],
      [6, 'Brownies', 11, 'brownies', [boxSize], [iceCream], 'Crisp on top, soft in the middle.'],
      [7, 'Butter Cookies', 8, 'cookies', [boxSize], [], 'With dark chocolate, baked at ten and at three.'],
      [8, 'Chocolate Doughnut', 7, 'doughnut', [boxSize], [], 'Dark glaze, sea salt.'],
      [9, 'Burnt Custard', 12, 'custard', [sweetness], [], 'With a caramel lid.'],
    ],
    Coffee: [
      [10, 'Iced Latte', 12, 'iced-coffee', [milk, sweetness], [espresso], 'Beans from Sabah, roasted light.'],
      [11, 'Long Black', 9, 'coffee', [temperature], [espresso], 'Clean and bright.'],
      [12, 'Matcha Latte', 14, 'matcha-latte', [milk, temperature], [], 'Not too sweet.'],
    ],
  },
};
