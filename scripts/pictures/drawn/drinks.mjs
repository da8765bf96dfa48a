/*
 * Draws each drink by passing options to one shared glass. The liquid's colours become evenly
 * spaced stops, so three land at 0, .5 and 1, and at least two are needed because the offset
 * divides by the count less one. Ice and bits are clipped to the inside of the glass, while straw,
 * foam and topping are painted after them without the clip and may rise above the rim. The foam is
 * positioned from level, so it follows the surface. An option left out adds nothing, except level,
 * which falls back to 34.
 */
import { scatter } from './pieces.mjs';
import { gradient, sheet } from './soft.mjs';

/**
 * The cubes are placed by their centres, which also serve as pivots, hence the 11 taken off each
 * side of a 22 square. The string is built once and shared by the iced drinks.
 */
const iceCubes = [
  [40, 62, 12],
  [74, 52, -18],
  [58, 78, 34],
  [82, 84, 8],
  [36, 92, -24],
]
  .map(
    ([x, y, turn]) =>
      `<rect x="${x - 11}" y="${y - 11}" width="22" height="22" rx="6" transform="rotate(${turn} ${x} ${y})" fill="#fff" opacity=".5" filter="url(#puff1)"/>`,
  )
  .join('');

/**
 * The straw ends at y -26, above the glass; the glass is moved down by 40, so that end still lands
 * inside the sheet, at 14.
 */
const straw = (color) =>
  `<path d="M66 60 82-22Q84-30 92-29L108-26" fill="none" stroke="${color}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round" filter="url(#puff1)"/>`;

/** A glass of 118 by 160; `liquid` goes from top to bottom. */
const glass = ({ liquid, foam, ice, straw: strawColor, handle, bits = '', level = 34, topping = '' }) =>
  sheet(
    170,
    210,
    `<defs><linearGradient id="liquid" x1="0" y1="0" x2="0" y2="1">${liquid.map((color, index) => `<stop offset="${index / (liquid.length - 1)}" stop-color="${color}"/>`).join('')}</linearGradient>
      ${gradient('wall', '#FFFFFF', '#CFE4EE')}<clipPath id="inner"><path d="M14 ${level}H104L96 146Q95 154 86 154H32Q23 154 22 146Z"/></clipPath></defs>
    <g transform="translate(14 40)">${handle ? `<path d="M100 50C140 40 142 112 96 110" fill="none" stroke="#DDEBF2" stroke-width="12" stroke-linecap="round" filter="url(#puff2)"/>` : ''}
    <path d="M5 10H113L104 150Q103 162 91 162H27Q15 162 14 150Z" fill="url(#wall)" opacity=".55"/>
    <g clip-path="url(#inner)"><rect width="120" height="160" fill="url(#liquid)"/>${ice ? iceCubes : ''}${bits}</g>
    ${strawColor ? straw(strawColor) : ''}
    ${foam ? `<path d="M11 ${level + 6}C6 ${level - 14} 24 ${level - 22} 38 ${level - 16} 52 ${level - 26} 72 ${level - 24} 82 ${level - 16} 100 ${level - 22} 112 ${level - 12} 107 ${level + 6} 92 ${level + 16} 26 ${level + 16} 11 ${level + 6}Z" fill="${foam}" filter="url(#puff4)"/>` : ''}${topping}
    <path d="M20 24 27 140" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".65"/><path d="M100 30 95 120" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".5"/>
    <path d="M5 10H113L104 150Q103 162 91 162H27Q15 162 14 150Z" fill="none" stroke="#fff" stroke-width="3" opacity=".8"/></g>`,
  );

/**
 * Each pearl takes two values from next, first for x and then for y, so an extra call in between
 * would change which values the later pearls get. A value of 0 gives 26, 116 and a value of 1
 * gives 94, 150.
 */
const pearls = (color, seed) => {
  const next = scatter(seed);
  return Array.from(
    { length: 22 },
    () =>
      `<circle cx="${26 + next() * 68}" cy="${116 + next() * 34}" r="5.500" fill="${color}" filter="url(#puff1)"/>`,
  ).join('');
};

/**
 * Twelve strands fill four columns and three rows: index 6 falls in column 2, row 1, at 64, 117.
 * With four columns, odd and even indexes also split by column, so the bend alternates from left
 * to right.
 */
const greenJelly = Array.from(
  { length: 12 },
  (_, index) =>
    `<path d="M${30 + (index % 4) * 17} ${100 + Math.floor(index / 4) * 17}q8 ${index % 2 ? 9 : -9} 15 2" fill="none" stroke="#4CAF50" stroke-width="6" stroke-linecap="round" filter="url(#puff1)"/>`,
).join('');

/**
 * This is a fruit slice for the rim, unrelated to the slice that the dishes import. Radii of 19
 * and 15 leave a peel 4 wide, and three crossing lines make six segments.
 */
const slice = (peel, flesh) =>
  `<g transform="translate(106 12)"><circle r="19" fill="${peel}" filter="url(#puff2)"/><circle r="15" fill="${flesh}"/><path d="M0-14V14M-12-7 12 7M-12 7 12-7" stroke="#fff" stroke-width="2" opacity=".8"/></g>`;

/**
 * The liquid's gradient spans a rectangle 160 high that starts above the surface, so at the
 * default level of 34 the drink already begins about a fifth of the way through its colours.
 */
export const drinks = {
  tehTarik: () => glass({ liquid: ['#DC9A5E', '#C47B3F'], foam: '#FFE9CF', handle: true, level: 32 }),
  kopiO: () => glass({ liquid: ['#5B2E17', '#33170A'], foam: '#C08A5C', handle: true, level: 40 }),
  icedMilo: () => glass({ liquid: ['#B57A4C', '#80492A'], ice: true, straw: '#FF6622', foam: '#8E5430' }),
  icedCoffee: () => glass({ liquid: ['#F7E6D2', '#C08A5C', '#5B2E17'], ice: true, straw: '#33170A' }),
  sirapBandung: () => glass({ liquid: ['#FFC4D2', '#FF9AB5', '#F46A92'], ice: true, straw: '#FFFFFF' }),
  limeJuice: () =>
    glass({
      liquid: ['#F0F7B8', '#CFE37A'],
      ice: true,
      straw: '#4CAF50',
      topping: slice('#5DB04A', '#DDF2A5'),
    }),
  orangeJuice: () =>
    glass({
      liquid: ['#FFC24A', '#FF9420'],
      ice: true,
      straw: '#E3581C',
      topping: slice('#FF9420', '#FFD27A'),
    }),
  watermelonJuice: () =>
    glass({
      liquid: ['#FF8B7E', '#F0524B'],
      ice: true,
      straw: '#4CAF50',
      topping: slice('#5DB04A', '#FF6F66'),
    }),
  coconutShake: () =>
    glass({
      liquid: ['#FFFFFF', '#F4ECE1'],
      straw: '#4CAF50',
      foam: '#FFFFFF',
      topping: `<g transform="translate(58 6)"><circle r="17" fill="#FFF7EA" filter="url(#puff4)"/></g>`,
    }),
  cendol: () =>
    glass({
      liquid: ['#FFFDF6', '#F2DDBE', '#9A5A2C'],
      bits: greenJelly,
      foam: '#FFFFFF',
      topping: `<path d="M34 16C48 6 70 8 84 18 74 30 44 30 34 16Z" fill="#8A4A20" filter="url(#puff2)"/><g fill="#B03A3A"><circle cx="50" cy="12" r="5" filter="url(#puff1)"/><circle cx="68" cy="11" r="5" filter="url(#puff1)"/></g>`,
    }),
  brownSugarMilk: () =>
    glass({ liquid: ['#FFF8EE', '#F0D9BC', '#A8683A'], straw: '#7D4725', bits: pearls('#3A1B0A', 4) }),
  matchaLatte: () => glass({ liquid: ['#9BCB6B', '#B9DA93', '#FFFBF2'], ice: true, straw: '#3F8F56' }),
  strawberryShake: () => glass({ liquid: ['#FFD3DC', '#FF9FB4'], straw: '#DB4368', foam: '#FFFFFF' }),
  mangoSmoothie: () => glass({ liquid: ['#FFD35C', '#FFB02E'], straw: '#E3581C', foam: '#FFF0C2' }),
  barleyWater: () =>
    glass({
      liquid: ['#FBF6E6', '#EFE4C4'],
      ice: true,
      straw: '#FFB02E',
      topping: slice('#F2C230', '#FFF0A8'),
    }),
};
