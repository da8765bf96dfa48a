import {
  cheese,
  curry,
  extraRice,
  friedChicken,
  friedEgg,
  papadam,
  portion,
  prawns,
  saltedEgg,
  spiciness,
  sweetness,
  temperature,
} from './choices';
import type { Menus } from './dishes';

// biome-ignore format: a menu reads best with a dish in two lines
export const indianMenus: Menus = {
  // Restoran Bistari Maju
  50: {
    Roti: [
      [1, 'Roti Canai', 2.5, 'roti-canai', [curry], [friedEgg],
        'Slapped, stretched and folded on the hot plate, with curry to tear it into.', { isPopular: true }],
      [2, 'Roti Telur', 3.8, 'roti-canai', [curry], [cheese], 'With an egg and onions inside.'],
      [3, 'Roti Sardin', 6, 'murtabak', [curry], [], 'Sardines, onions and chilli in crisp pastry.'],
      [4, 'Murtabak Ayam', 9.5, 'murtabak', [curry], [cheese],
        'A square parcel of chicken, egg and onions, cut into nine.', { isPopular: true }],
      [5, 'Thosai', 3.5, 'thosai', [curry], [friedEgg], 'Sour and thin, with coconut and tomato chutneys.'],
    ],
    'Rice and noodles': [
      [6, 'Mee Goreng Mamak', 8.5, 'mee-goreng-mamak', [spiciness], [friedEgg, prawns],
        'Yellow noodles, beancurd and potato from a smoking wok.', { isPopular: true }],
      [7, 'Nasi Goreng Ayam', 10, 'nasi-goreng', [spiciness], [friedEgg, friedChicken], 'Fried rice with a piece of chicken on top.'],
      [8, 'Nasi Lemak Panas', 5, 'nasi-lemak', [spiciness], [friedEgg, friedChicken], 'At any hour, from the pot by the door.'],
    ],
    Drinks: [
      [9, 'Teh Tarik', 2.6, 'teh-tarik', [temperature], [], 'Pulled a metre long. Four thousand glasses can’t be wrong.', { isPopular: true }],
      [10, 'Iced Chocolate Malt', 3.8, 'iced-milo', [sweetness], [], 'Cold, thick and malty.'],
      [11, 'Limau Ais', 3, 'lime-juice', [sweetness], [], 'Lime, sugar, ice.'],
      [12, 'Watermelon Juice', 5, 'watermelon-juice', [sweetness], [], 'Nothing but watermelon, if you like.'],
    ],
  },
  // Nasi Kandar Seri Mutiara
  52: {
    'Nasi kandar': [
      [1, 'Nasi Kandar Ayam Madu', 13.5, 'nasi-kandar', [curry, spiciness], [extraRice, saltedEgg],
        'Honey chicken and cabbage on rice, flooded with a mixture of curries.', { isPopular: true }],
      [2, 'Nasi Kandar Daging Hitam', 15, 'nasi-kandar', [curry, spiciness], [extraRice, saltedEgg],
        'Beef in a black gravy of soy and spices.', { isPopular: true }],
      [3, 'Nasi Kandar Udang', 22, 'nasi-kandar', [curry, spiciness], [extraRice, saltedEgg], 'Two giant prawns and a lot of sauce.'],
      [4, 'Biryani Kambing', 19, 'curry-rice', [portion], [papadam], 'Long rice with lamb, saffron and fried onions.'],
    ],
    'From the hot plate': [
      [5, 'Murtabak Kambing', 12.5, 'murtabak', [curry], [cheese], 'Filled with minced lamb and onions.'],
      [6, 'Roti Canai', 2.8, 'roti-canai', [curry], [friedEgg], 'Crisp outside, soft within.'],
      [7, 'Ayam Goreng Berempah', 7.5, 'fried-chicken', [spiciness], [], 'Chicken fried with curry leaves and a crust of spices.'],
    ],
    Drinks: [
      [8, 'Teh Tarik Halia', 3.5, 'teh-tarik', [temperature], [], 'With fresh ginger.'],
      [9, 'Sirap Limau', 3.5, 'sirap-bandung', [sweetness], [], 'Rose syrup and lime.'],
    ],
  },
  // Kamala Banana Leaf
  58: {
    'On the leaf': [
      [1, 'Banana Leaf Rice', 12, 'banana-leaf-rice', [curry], [papadam, extraRice],
        'Rice, three vegetables, papadam, pickles and rasam. Fold the leaf towards you when you liked it.', { isPopular: true }],
      [2, 'Banana Leaf with Mutton Varuval', 21, 'banana-leaf-rice', [curry, spiciness], [papadam, extraRice],
        'Dry-fried mutton with pepper and curry leaves.', { isPopular: true }],
      [3, 'Fish Head Curry', 38, 'curry-rice', [spiciness], [extraRice], 'Sour with tamarind, full of okra and aubergine. Feeds three.'],
    ],
    Tiffin: [
      [4, 'Masala Thosai', 6.5, 'thosai', [spiciness], [], 'A long crisp roll round spiced potatoes, with three chutneys.'],
      [5, 'Ghee Thosai', 5.5, 'thosai', [curry], [friedEgg], 'A cone as thin as paper.'],
      [6, 'Vegetable Cutlets', 5, 'curry-puffs', [spiciness], [], 'Potatoes, peas and mustard seeds.'],
    ],
    'Sweet things and drinks': [
      [7, 'Payasam', 5, 'porridge', [temperature], [], 'Vermicelli in sweet milk with cashews and raisins.'],
      [8, 'Mango Lassi', 7, 'mango-smoothie', [sweetness], [], 'Yoghurt and ripe mango.'],
      [9, 'Masala Tea', 3.5, 'teh-tarik', [sweetness], [], 'Cardamom, ginger, cloves and milk.'],
    ],
  },
};
