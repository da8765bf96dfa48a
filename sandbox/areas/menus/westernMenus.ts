import {
  bun,
  cheese,
  cooking,
  cupSize,
  dip,
  doneness,
  fries,
  mushrooms,
  pasta,
  patty,
  pizzaSize,
  portion,
  prawns,
  sauce,
  spiciness,
  sweetness,
} from './choices';
import type { Menus } from './dishes';

// biome-ignore format: a menu reads best with a dish in two lines
export const westernMenus: Menus = {
  // Rimba Grill
  45: {
    'From the charcoal': [
      [1, 'Sirloin', 59, 'steak', [doneness, sauce], [mushrooms, fries], 'Grass-fed beef, 250 grams, with grilled vegetables.', { isPopular: true }],
      [2, 'Lamb Shank', 48, 'roast-lamb', [sauce], [fries], 'Eight hours in a low oven, five minutes over fire.', { isPopular: true }],
      [3, 'Half Chicken', 29, 'fried-chicken', [sauce], [fries], 'Brined, smoked and grilled until the skin crackles.'],
      [4, 'Whole Sea Bass', 42, 'grilled-fish', [cooking], [], 'With lemon and garden herbs.'],
    ],
    Sides: [
      [5, 'Mushroom Soup', 12, 'mushroom-soup', [portion], [], 'Three kinds of mushrooms, a little cream.'],
      [6, 'Garden Salad', 14, 'salad', [portion], [cheese], 'Leaves, avocado, tomatoes and a sharp dressing.'],
      [7, 'Fries', 9, 'fries', [dip], [cheese], 'Twice fried, with sea salt.'],
      [8, 'Burnt Custard', 13, 'custard', [portion], [], 'A spoon goes through the caramel with a crack.'],
    ],
  },
  // Bakar Burger
  59: {
    Burgers: [
      [1, 'The Bakar', 17.9, 'burger', [bun, doneness], [patty, cheese, fries],
        'Beef over charcoal, caramelised onions and smoked mayonnaise.', { isPopular: true }],
      [2, 'Sambal Chicken Burger', 15.9, 'burger', [bun, spiciness], [cheese, fries],
        'Crisp thigh, sambal mayonnaise and pickled cucumber.', { isPopular: true }],
      [3, 'Rendang Burger', 19.9, 'burger', [bun], [cheese, fries], 'Pulled beef rendang with toasted coconut. It works.'],
      [4, 'Hot Dog', 12.9, 'hot-dog', [sauce], [cheese, fries], 'Chicken sausage, crisp shallots and mustard.'],
    ],
    'More to hold': [
      [5, 'Lamb Pita', 16.9, 'kebab', [spiciness], [cheese], 'Sliced from the spit, with garlic yoghurt.'],
      [6, 'Fish and Chips', 18.9, 'fish-and-chips', [portion], [], 'Dory in a thin, crisp batter with lime and tartar sauce.'],
      [7, 'Fish Tacos', 15.9, 'taco', [spiciness], [], 'Two soft tacos with slaw and lime.'],
      [8, 'Fries', 7.9, 'fries', [portion], [cheese], 'Skin on, with our red salt.'],
    ],
    'Shakes and drinks': [
      [9, 'Coconut Shake', 9.9, 'coconut-shake', [cupSize], [], 'Young coconut and vanilla ice cream.'],
      [10, 'Strawberry Shake', 10.9, 'strawberry-shake', [cupSize], [], 'Berries from the Cameron Highlands.'],
      [11, 'Iced Coffee', 7.9, 'iced-coffee', [sweetness], [], 'Cold-brewed overnight.'],
    ],
  },
  // Forno Tujuh
  60: {
    Pizza: [
      [1, 'Margherita', 24, 'pizza', [pizzaSize], [cheese, mushrooms], 'Tomatoes, mozzarella and basil, ninety seconds in the fire.', { isPopular: true }],
      [2, 'Beef Pepperoni', 31, 'pizza', [pizzaSize], [cheese, mushrooms], 'Curled at the edges and hot with honey.', { isPopular: true }],
      [3, 'Satay Pizza', 33, 'pizza', [pizzaSize, spiciness], [cheese], 'Peanut sauce, chicken satay, cucumber and red onions.'],
      [4, 'Four Cheeses', 34, 'pizza', [pizzaSize], [mushrooms], 'For people who skip the tomato.'],
    ],
    Pasta: [
      [5, 'Beef Ragù', 26, 'spaghetti', [pasta], [cheese], 'Simmered for six hours.'],
      [6, 'Aglio Olio with Prawns', 28, 'spaghetti', [pasta, spiciness], [prawns], 'Garlic, chilli, olive oil.'],
    ],
    'With it': [
      [7, 'Rocket Salad', 16, 'salad', [portion], [cheese], 'With cherry tomatoes and avocado.'],
      [8, 'Panna Cotta', 14, 'custard', [sweetness], [], 'With palm sugar instead of caramel.'],
      [9, 'Orange Juice', 9, 'orange-juice', [cupSize], [], 'Pressed when you order.'],
    ],
  },
};
