import {
  beancurd,
  boxSize,
  chickenPart,
  cooking,
  cupSize,
  dip,
  extraCucumber,
  extraDip,
  extraRice,
  extraSambal,
  friedChicken,
  friedEgg,
  iceLevel,
  noodles,
  noodlesExtra,
  palmSugar,
  peanutSauce,
  portion,
  prawns,
  pressedRice,
  rice,
  saltedEgg,
  spiciness,
  sticks,
  sweetness,
  temperature,
  twoSides,
} from './choices';
import type { Menus } from './dishes';

// biome-ignore format: a menu reads best with a dish in two lines
export const malayMenus: Menus = {
  // Warung Mak Timah
  42: {
    'Nasi lemak': [
      [1, 'Nasi Lemak Biasa', 6.5, 'nasi-lemak', [spiciness], [friedEgg, extraSambal],
        'Coconut rice with sambal, crisp anchovies, peanuts, cucumber and half an egg.', { isPopular: true }],
      [2, 'Nasi Lemak Ayam Goreng', 13.9, 'nasi-lemak-ayam', [rice, twoSides], [friedEgg, extraCucumber],
        'Our best-known plate: a whole leg fried with turmeric and lemongrass, and two sides of your choice.', { isPopular: true }],
      [3, 'Nasi Lemak Rendang Daging', 15.9, 'beef-rendang', [spiciness], [friedEgg, extraRice],
        'Beef that has simmered since dawn in coconut milk, galangal and toasted coconut. Gone by noon on most days.',
        { isPopular: true, remainingQuantity: 3 }],
    ],
    'Rice and noodles': [
      [4, 'Nasi Goreng Kampung', 10.9, 'nasi-goreng', [spiciness], [friedEgg, friedChicken],
        'Village fried rice with anchovies, kangkung and bird’s-eye chillies, under a fried egg.', { isPopular: true }],
      [5, 'Nasi Kerabu', 14.5, 'nasi-kerabu', [spiciness], [saltedEgg],
        'Blue rice from the east coast with fresh herbs, toasted coconut, grilled fish and salted egg.'],
      [6, 'Mee Goreng Basah', 9.9, 'mee-goreng-mamak', [noodles], [friedEgg, prawns],
        'Noodles in a thick, sweet and hot gravy with beancurd and potato.'],
      [7, 'Soto Ayam', 9.5, 'soto', [portion], [pressedRice],
        'Clear chicken soup with pressed rice, bean sprouts and a spoon of soy and chilli.'],
      [8, 'Bubur Ayam', 7.9, 'porridge', [portion], [saltedEgg],
        'Smooth rice porridge with shredded chicken, ginger, spring onions and fried shallots.'],
      [9, 'Mee Siam', 8.5, 'curry-mee', [spiciness], [friedEgg],
        'Rice vermicelli in a tangy gravy of tamarind and fermented beans.'],
    ],
    'From the grill': [
      [10, 'Satay Ayam', 12, 'satay', [sticks], [peanutSauce, pressedRice],
        'Chicken on bamboo sticks, turned over charcoal and brushed with lemongrass oil.'],
      [11, 'Ikan Bakar', 24.9, 'grilled-fish', [cooking], [extraRice, extraSambal],
        'A whole mackerel under a thick coat of sambal.'],
    ],
    'Small plates': [
      [12, 'Karipap', 5, 'curry-puffs', [extraDip], [],
        'Three curry puffs, filled with potato and chicken and folded by hand.'],
      [13, 'Ulam', 4, 'salad', [], [],
        'Raw herbs and leaves from the garden, as they come in today.'],
      [14, 'Popiah Basah', 7.5, 'popiah', [spiciness], [],
        'Soft rolls with braised turnip, beancurd, egg and a sweet and hot sauce.'],
    ],
    Kuih: [
      [15, 'Pisang Goreng', 5.5, 'pisang-goreng', [boxSize], [],
        'Ripe bananas in a thin, crackling batter.'],
      [16, 'Kuih Talam', 6, 'kuih-talam', [boxSize], [],
        'Green pandan below, salted coconut cream above, steamed in trays.'],
      [17, 'Onde-onde', 6.5, 'onde-onde', [boxSize], [],
        'Pandan balls in fresh coconut. The palm sugar inside is liquid, so eat them whole.', { isPopular: true }],
      [18, 'Kuih Lapis', 6, 'kuih-lapis', [boxSize], [],
        'Nine steamed layers in pink and white, to be peeled off one by one.'],
    ],
    Drinks: [
      [19, 'Teh Tarik', 3, 'teh-tarik', [temperature], [],
        'Strong tea with condensed milk, pulled until it foams.'],
      [20, 'Kopi O', 2.5, 'kopi-o', [temperature], [],
        'Black coffee from beans roasted with butter and sugar.'],
      [21, 'Sirap Bandung', 3.5, 'sirap-bandung', [iceLevel], [],
        'Rose syrup and milk over ice.'],
      [22, 'Limau Ais', 3.5, 'lime-juice', [sweetness], [],
        'Calamansi limes, squeezed when you order.'],
    ],
    Earlier: [
      [31, 'Nasi Lemak Kerang', 12.9, 'nasi-lemak', [spiciness], [],
        'Coconut rice with cockles in sambal.', { isActive: 0, soldCount: 72 }],
      [32, 'Nasi Ambeng', 18.9, 'nasi-kandar', [portion], [],
        'A tray of rice with everything on it.', { isActive: 0, soldCount: 68 }],
      [33, 'Lontong', 8.9, 'curry-mee', [spiciness], [],
        'Pressed rice and vegetables in coconut gravy.', { isActive: 0, soldCount: 61 }],
    ],
  },
  // Dapur Kak Yah
  48: {
    'Cooked today': [
      [1, 'Rendang Daging with Rice', 15.5, 'beef-rendang', [portion], [friedEgg],
        'My mother’s recipe: dry, dark and full of toasted coconut.'],
      [2, 'Soto Ayam', 9, 'soto', [spiciness], [pressedRice],
        'Chicken soup with potato patties, made with a whole kampung chicken.'],
      [3, 'Ayam Masak Merah', 13, 'ayam-penyet', [chickenPart], [extraRice],
        'Fried chicken in a sweet tomato and chilli sauce, with tomato rice.'],
      [4, 'Nasi Goreng Kak Yah', 9.5, 'nasi-goreng', [spiciness], [friedEgg],
        'What my children ask for on Sundays.'],
      [5, 'Bubur Lambuk', 7, 'porridge', [portion], [],
        'Spiced rice porridge with beef and herbs.'],
    ],
    'For tea': [
      [6, 'Onde-onde', 6, 'onde-onde', [boxSize], [], 'Rolled this afternoon, still warm when they leave.'],
      [7, 'Kuih Talam', 6, 'kuih-talam', [boxSize], [], 'Pandan and coconut in two soft layers.'],
      [8, 'Karipap', 6.5, 'curry-puffs', [boxSize], [], 'Spiral pastry with a filling of potato and curry leaves.'],
    ],
  },
  // Satay Pak Din
  51: {
    Satay: [
      [1, 'Satay Ayam', 12, 'satay', [sticks], [peanutSauce, pressedRice],
        'Chicken thigh in turmeric and lemongrass, a little sweet, a little burnt.'],
      [2, 'Satay Daging', 14, 'satay', [sticks], [peanutSauce, pressedRice],
        'Beef with coriander and palm sugar.'],
      [3, 'Satay Kambing', 17, 'satay', [sticks], [peanutSauce, pressedRice],
        'Lamb with cumin, for those who stay late.'],
      [4, 'Satay Feast', 38, 'satay', [spiciness], [peanutSauce, pressedRice],
        'Thirty mixed sticks with pressed rice, onions, cucumber and a big bowl of peanut sauce.', { isPopular: true }],
    ],
    'Beside the satay': [
      [5, 'Nasi Goreng Kampung', 10, 'nasi-goreng', [spiciness], [friedEgg], 'Fried over a high flame with anchovies.'],
      [6, 'Rojak Buah', 8.5, 'rojak', [spiciness], [], 'Fruit and cucumber in a dark, sticky prawn dressing.'],
      [7, 'Roast Lamb Rice', 21, 'roast-lamb', [portion], [extraRice], 'A shank from the pit with spiced rice.'],
    ],
    Drinks: [
      [8, 'Sirap Bandung', 4, 'sirap-bandung', [iceLevel], [], 'Rose syrup and milk, the best friend of peanut sauce.'],
      [9, 'Limau Ais', 3.5, 'lime-juice', [sweetness], [], 'Calamansi lime over ice.'],
    ],
  },
  // Kampong Ayer Kitchen
  54: {
    'From Brunei': [
      [1, 'Ambuyat Set', 24.9, 'ambuyat', [cooking], [extraSambal],
        'Sago to twirl round the chandas, with sour binjai dip, fish, greens and dried prawns. For two.', { isPopular: true }],
      [2, 'Nasi Katok', 4.5, 'nasi-katok', [chickenPart], [extraSambal, extraRice],
        'Rice, fried chicken and sambal in brown paper. In Bandar one knocks at the window for it, day and night.',
        { isPopular: true }],
      [3, 'Soto Brunei', 8.9, 'soto', [noodles], [pressedRice], 'Beef broth, yellow noodles and a squeeze of lime.'],
      [4, 'Daging Masak Lada Hitam', 15.9, 'beef-rendang', [spiciness], [extraRice], 'Beef with black pepper and rice.'],
      [5, 'Kolo Mee Ayam', 9.5, 'wantan-mee', [portion], [noodlesExtra], 'Springy noodles tossed in shallot oil, with chicken.'],
    ],
    'From the river': [
      [6, 'Udang Sambal', 23, 'butter-prawns', [spiciness], [extraRice], 'River prawns in their shells, with a sambal that bites.'],
      [7, 'Ikan Bakar Daun Pisang', 26, 'grilled-fish', [cooking], [extraRice, extraSambal],
        'The catch of the morning in a banana leaf.'],
    ],
    'Sweet things and drinks': [
      [8, 'Kuih Lapis', 6, 'kuih-lapis', [boxSize], [], 'Soft layers of rice flour and coconut milk.'],
      [9, 'Air Kelapa', 6.5, 'coconut-shake', [iceLevel], [palmSugar], 'Young coconut, shaken with a little ice cream.'],
    ],
  },
  // Laksa Sarawak Mak Dayang
  55: {
    Noodles: [
      [1, 'Laksa Sarawak', 11.9, 'sarawak-laksa', [portion], [prawns, friedEgg],
        'Rice vermicelli in a broth of prawns, coconut and some twenty spices, under omelette and coriander.',
        { isPopular: true }],
      [2, 'Laksa Sarawak Special', 18.9, 'sarawak-laksa', [portion], [noodlesExtra],
        'With river prawns as long as your hand.', { isPopular: true }],
      [3, 'Kolo Mee', 8.5, 'wantan-mee', [portion], [noodlesExtra, friedEgg], 'Thin noodles with minced chicken and shallot oil.'],
      [4, 'Assam Laksa', 10.5, 'assam-laksa', [spiciness], [noodlesExtra], 'Sour fish broth with torch ginger and pineapple.'],
      [5, 'Mee Jawa', 9, 'curry-mee', [spiciness], [beancurd], 'Yellow noodles in a thick sweet potato gravy.'],
    ],
    'With it': [
      [6, 'Belacan Kangkung', 9, 'salad', [spiciness], [], 'Water spinach, shrimp paste and a very hot pan.'],
      [7, 'Popiah', 7, 'popiah', [dip], [], 'Fresh rolls with turnip and egg.'],
      [8, 'Kek Lapis', 7.5, 'kek-lapis', [boxSize], [], 'A few bright slices from home.'],
      [9, 'Teh C Peng', 4.5, 'iced-coffee', [sweetness], [], 'Tea, evaporated milk and palm sugar in three layers. Stir, or don’t.'],
    ],
  },
  // Ayam Penyet Bu Sri
  53: {
    'Ayam penyet': [
      [1, 'Ayam Penyet Set', 13.9, 'ayam-penyet', [chickenPart, spiciness], [extraRice, extraSambal],
        'Fried, smashed with the pestle and served with sambal, beancurd, tempeh and rice.', { isPopular: true }],
      [2, 'Ayam Penyet Keju', 16.9, 'ayam-penyet', [chickenPart], [extraRice, beancurd],
        'The same bird under melted cheese. Bu Sri shook her head, then tried it.'],
      [3, 'Lele Penyet', 14.5, 'grilled-fish', [spiciness], [extraRice, extraSambal],
        'Crisp catfish with raw leaves and green sambal.'],
    ],
    'Rice and soup': [
      [4, 'Nasi Goreng Jawa', 10.5, 'nasi-goreng', [spiciness], [friedEgg, friedChicken],
        'Sweet soy, shallots and shrimp paste in every grain.'],
      [5, 'Soto Madura', 10, 'soto', [portion], [pressedRice], 'Turmeric broth with chicken, glass noodles and lime.'],
      [6, 'Tahu Telur', 9.5, 'rojak', [spiciness], [peanutSauce], 'Beancurd and egg in a tower under peanut and sweet soy.'],
      [7, 'Bakso', 9.9, 'fish-ball-soup', [noodles], [noodlesExtra], 'Bouncy beef balls in clear broth.'],
    ],
    Sweet: [
      [8, 'Es Campur', 7.5, 'ais-kacang', [iceLevel], [], 'Shaved ice, jellies, avocado and condensed milk.'],
      [9, 'Pisang Goreng Keju', 7.9, 'pisang-goreng', [boxSize], [], 'Fried bananas with grated cheese and chocolate.'],
    ],
  },
  // Pantai Timur Seafood
  57: {
    'By the piece': [
      [1, 'Chilli Crab', 78, 'chilli-crab', [spiciness], [extraRice], 'Two mud crabs in a sweet and hot sauce. Wear something old.', { isPopular: true }],
      [2, 'Butter Prawns', 36, 'butter-prawns', [portion], [extraRice], 'With curry leaves and threads of crisp egg.', { isPopular: true }],
      [3, 'Ikan Bakar', 32, 'grilled-fish', [cooking, spiciness], [extraRice], 'Stingray or sea bass, whichever the boat brought.'],
    ],
    'For the table': [
      [4, 'Seafood Fried Rice', 16, 'nasi-goreng', [portion], [prawns], 'Prawns and squid in every spoonful.'],
      [5, 'Seafood Tom Yam', 24, 'prawn-mee', [spiciness], [prawns, noodlesExtra], 'Lemongrass, lime and a slow burn.'],
      [6, 'Garlic Kangkung', 14, 'salad', [spiciness], [], 'In and out of the wok.'],
    ],
    Drinks: [
      [7, 'Watermelon Juice', 7, 'watermelon-juice', [sweetness], [], 'By the jug or by the glass.'],
      [8, 'Coconut Shake', 9, 'coconut-shake', [cupSize], [], 'From the shell to the blender.'],
    ],
  },
};
