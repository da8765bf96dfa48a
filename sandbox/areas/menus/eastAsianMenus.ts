import {
  beancurd,
  broth,
  butter,
  cheese,
  dip,
  eggs,
  extraRice,
  fishBalls,
  friedEgg,
  fries,
  glaze,
  mushrooms,
  noodles,
  noodlesExtra,
  people,
  pieces,
  portion,
  prawns,
  salmon,
  saltedEgg,
  spiciness,
  sweetness,
  temperature,
  wasabi,
} from './choices';
import type { Menus } from './dishes';

// biome-ignore format: a menu reads best with a dish in two lines
export const eastAsianMenus: Menus = {
  // Uncle Seng Char Kway Teow
  43: {
    'From the wok': [
      [1, 'Char Kway Teow', 11, 'char-kway-teow', [spiciness, portion], [prawns, friedEgg],
        'Flat noodles, prawns and chives, one plate at a time over charcoal. That is why it takes a while.', { isPopular: true }],
      [2, 'Char Kway Teow with Duck Egg', 13, 'char-kway-teow', [spiciness, portion], [prawns],
        'Richer, silkier, and the reason for the queue.', { isPopular: true }],
      [3, 'Fried Prawn Noodles', 12.5, 'mee-goreng-mamak', [noodles], [prawns], 'Braised in prawn stock until the wok is dry.'],
      [4, 'Golden Fried Rice', 10, 'nasi-goreng', [portion], [friedEgg, saltedEgg], 'Every grain in its own coat of egg.'],
    ],
    Soups: [
      [5, 'Prawn Mee', 11.5, 'prawn-mee', [noodles], [prawns, noodlesExtra], 'Two days of prawn shells in one red broth.'],
      [6, 'Fish Ball Soup', 8.5, 'fish-ball-soup', [noodles], [fishBalls], 'Hand-made fish balls that bounce.'],
    ],
    Drinks: [
      [7, 'Lime and Sour Plum', 4, 'lime-juice', [sweetness], [], 'Cuts through anything that comes from a wok.'],
      [8, 'Barley Water', 3.5, 'barley-water', [sweetness], [], 'Cooked with pandan and rock sugar.'],
    ],
  },
  // Three Aunties Noodle House
  44: {
    'In soup': [
      [1, 'Prawn Mee', 12, 'prawn-mee', [noodles], [prawns, noodlesExtra],
        'First aunty’s broth: prawns, rock sugar and patience.', { isPopular: true }],
      [2, 'Beef Noodles', 13.5, 'beef-noodles', [noodles], [noodlesExtra], 'Second aunty’s brisket, braised with star anise.'],
      [3, 'Fish Ball Noodles', 9.5, 'fish-ball-soup', [noodles], [fishBalls], 'Light and peppery.'],
      [4, 'Curry Mee', 11, 'curry-mee', [spiciness], [beancurd, prawns], 'Coconut curry with beancurd puffs that soak it all up.'],
    ],
    'Without soup': [
      [5, 'Wantan Mee', 9.9, 'wantan-mee', [portion], [noodlesExtra],
        'Third aunty’s springy noodles in dark soy, with dumplings on the side.', { isPopular: true }],
      [6, 'Popiah', 7, 'popiah', [spiciness], [], 'Fresh spring rolls, wrapped when you order.'],
      [7, 'Chinese Tea', 3, 'chinese-tea', [temperature], [], 'A pot of tieguanyin.'],
    ],
  },
  // Kopitiam Fajar
  47: {
    Breakfast: [
      [1, 'Kaya Toast', 5.5, 'kaya-toast', [eggs], [butter],
        'Charcoal-toasted bread with coconut jam and a slab of cold butter.', { isPopular: true }],
      [2, 'Soft-boiled Eggs', 3.5, 'soft-boiled-eggs', [temperature], [butter], 'Two, with dark soy and white pepper. Stir and sip.'],
      [3, 'Nasi Lemak Bungkus', 4.5, 'nasi-lemak', [spiciness], [friedEgg], 'Wrapped in a banana leaf at six in the morning.'],
      [4, 'French Toast', 8, 'pancakes', [sweetness], [butter], 'Dipped in egg, fried golden, with honey.'],
      [5, 'Curry Puffs', 4.5, 'curry-puffs', [spiciness], [], 'Two of them, baked twice a day.'],
    ],
    Noodles: [
      [6, 'Chicken Rice', 10.5, 'chicken-rice', [portion], [extraRice],
        'Poached chicken on rice cooked in its broth, with ginger and chilli.', { isPopular: true }],
      [7, 'Dry Wantan Mee', 9, 'wantan-mee', [portion], [noodlesExtra], 'With roast chicken and pickled green chillies.'],
      [8, 'Curry Mee', 10, 'curry-mee', [spiciness], [beancurd], 'Only until it is gone.'],
    ],
    Drinks: [
      [9, 'Kopi', 2.8, 'iced-coffee', [temperature], [], 'Coffee with condensed milk, as thick as gossip.'],
      [10, 'Kopi O', 2.5, 'kopi-o', [temperature], [], 'The same without milk.'],
      [11, 'Teh Tarik', 3, 'teh-tarik', [temperature], [], 'Pulled high, served foaming.'],
      [12, 'Iced Chocolate Malt', 4, 'iced-milo', [sweetness], [], 'With a spoonful of dry malt on top.'],
    ],
  },
  // Golden Lantern Dim Sum
  56: {
    Steamed: [
      [1, 'Prawn Dumplings', 9.8, 'dim-sum', [pieces], [], 'Clear skins, pleated twelve times, and a whole prawn in each.', { isPopular: true }],
      [2, 'Chicken Siu Mai', 8.8, 'dim-sum', [pieces], [], 'Open dumplings with chicken, mushrooms and a dot of roe.', { isPopular: true }],
      [3, 'Custard Buns', 7.8, 'dim-sum', [pieces], [], 'Salted egg yolk that runs. Wait a minute before you bite.'],
      [4, 'Century Egg Porridge', 8.5, 'porridge', [portion], [saltedEgg], 'Smooth congee with chicken, ginger and spring onions.'],
    ],
    'Fried and baked': [
      [5, 'Fried Prawn Rolls', 9.5, 'butter-prawns', [dip], [], 'In crackling beancurd skin.'],
      [6, 'Yam Puffs', 7.5, 'curry-puffs', [pieces], [], 'A lace of yam round minced chicken.'],
      [7, 'Egg Custard', 6.5, 'custard', [portion], [], 'Barely set, straight from the steamer.'],
    ],
    'Tea and noodles': [
      [8, 'Wantan Noodles', 10.5, 'wantan-mee', [portion], [noodlesExtra], 'In a clear soup of dried flounder.'],
      [9, 'Chinese Tea', 3, 'chinese-tea', [temperature], [], 'Chrysanthemum, pu-erh or jasmine. We choose what suits the day.'],
    ],
  },
  // Red Pot Steamboat
  65: {
    'Steamboat sets': [
      [1, 'Family Steamboat', 49, 'hot-pot', [broth, people], [prawns, fishBalls, noodlesExtra],
        'Everything to cook at your table: chicken, fish, prawns, greens and eggs, with a pot of broth.', { isPopular: true }],
      [2, 'Seafood Steamboat', 68, 'prawn-mee', [broth, people], [fishBalls, noodlesExtra],
        'Prawns, squid, clams and fish, with two dips.', { isPopular: true }],
      [3, 'Mushroom Steamboat', 42, 'mushroom-soup', [broth, people], [beancurd, noodlesExtra], 'Six kinds of mushrooms and a basket of greens.'],
    ],
    'For one': [
      [4, 'Fish Porridge', 11, 'porridge', [portion], [saltedEgg], 'Cooked in the broth of the big pots.'],
      [5, 'Beef Noodle Pot', 15.5, 'beef-noodles', [noodles], [mushrooms], 'Sliced beef that finishes cooking on the way to you.'],
      [6, 'Cheese Fish Balls', 9, 'fish-ball-soup', [spiciness], [cheese], 'Molten in the middle.'],
      [7, 'Barley Water', 5, 'barley-water', [sweetness], [], 'For the steam.'],
    ],
  },
  // Sakura Lane Sushi
  49: {
    Sushi: [
      [1, 'Salmon Nigiri', 16, 'sushi', [pieces, wasabi], [salmon], 'Norwegian salmon on warm rice.', { isPopular: true }],
      [2, 'Mixed Sushi Plate', 26, 'sushi', [wasabi], [salmon], 'What the chef likes today.', { isPopular: true }],
      [3, 'Onigiri', 6.5, 'onigiri', [wasabi], [], 'A rice triangle with tuna, wrapped in crisp seaweed.'],
    ],
    'Warm dishes': [
      [4, 'Chicken Katsu Bento', 23, 'bento', [portion], [friedEgg, salmon], 'Cutlet, rice, salad, pickles and miso soup in one box.'],
      [5, 'Chicken Ramen', 21, 'ramen', [spiciness], [friedEgg, noodlesExtra], 'Creamy chicken broth, thin noodles and a marinated egg.'],
      [6, 'Prawn Tempura', 19, 'butter-prawns', [pieces], [], 'In the lightest batter we can make.'],
      [7, 'Katsu Curry', 20, 'curry-rice', [spiciness], [friedEgg, extraRice], 'Mild, brown and comforting.'],
    ],
    Drinks: [
      [8, 'Green Tea', 3, 'chinese-tea', [temperature], [], 'Roasted, refilled in our hearts.'],
      [9, 'Matcha Latte', 11, 'matcha-latte', [temperature], [], 'Whisked by hand.'],
    ],
  },
  // Seoul Crispy Chicken
  61: {
    'Fried chicken': [
      [1, 'Crispy Chicken', 22, 'glazed-chicken', [pieces, glaze], [fries], 'Fried twice, so that it still cracks when it reaches you.', { isPopular: true }],
      [2, 'Fire Chicken', 24, 'fried-chicken', [pieces, spiciness], [cheese, fries], 'Red pepper paste and no mercy.', { isPopular: true }],
      [3, 'Chicken Burger', 17, 'burger', [glaze], [cheese, fries], 'With pickled radish and crisp cabbage.'],
    ],
    'Rice and noodles': [
      [4, 'Bibimbap', 19, 'bibimbap', [spiciness], [friedEgg, extraRice], 'Rice, beef and five vegetables in a hot stone bowl. Mix well.'],
      [5, 'Kimchi Fried Rice', 16, 'nasi-goreng', [spiciness], [friedEgg, cheese], 'Sour, hot and topped with an egg.'],
      [6, 'Spicy Ramyeon', 15, 'ramen', [spiciness], [friedEgg, cheese], 'The kind one eats from the lid of the pot.'],
    ],
    'Small things': [
      [7, 'Kimbap', 12, 'popiah', [portion], [], 'Seaweed rolls with beef, egg and vegetables.'],
      [8, 'Fries', 8, 'fries', [dip], [cheese], 'With seaweed salt.'],
      [9, 'Yuja Lime Soda', 8, 'lime-juice', [sweetness], [], 'Citrus and bubbles.'],
    ],
  },
};
