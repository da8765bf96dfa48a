/*
 * Builds the markup of whole dishes by joining placed pieces, local shapes and sauces into one
 * string and handing it to `plate` or `bananaLeaf`. Nothing is drawn until an entry of `plates` is
 * called, and the entries take no arguments and share no changing state. The order of joining is
 * the order of painting, so what comes later covers what came before; swapping two terms can hide
 * a piece. Positions are fixed coordinates within one dish, and the noodle seeds are fixed too, so
 * a dish keeps its arrangement from call to call.
 */
import {
  chilli,
  cucumber,
  friedEgg,
  leaf,
  lime,
  meat,
  noodles,
  onionRing,
  peanut,
  prawn,
  sambal,
  slice,
  tofu,
} from './pieces.mjs';
import { bananaLeaf, plate, sauce } from './tableware.mjs';

/**
 * The order matters: `noodles` takes the strand colour first and the shade second, and also uses
 * the shade for the oval under the strands.
 */
const darkNoodle = ['#DB9350', '#97521F'];

/**
 * The four chunks are 22 wide and 22 apart, so they touch without a gap and cover -40 to 48. The
 * stick runs from -74 to 70, which leaves more of it bare on the left. Chunk positions are
 * relative to the skewer, so `turn` tilts meat and stick together.
 */
const skewer = (
  x,
  y,
  turn,
) => `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M-74 0H70" stroke="#DDB07A" stroke-width="4" stroke-linecap="round"/>
  ${[-28, -6, 16, 38].map((dx, index) => `<rect x="${dx - 12}" y="${index % 2 ? -9 : -10}" width="22" height="19" rx="8" fill="${index % 2 ? '#B5622A' : '#C9752F'}" filter="url(#puff2)"/><path d="M${dx - 6}-6 ${dx - 3} 6M${dx + 2}-6 ${dx + 5} 6" stroke="#6E3413" stroke-width="2" stroke-linecap="round" opacity=".6"/>`).join('')}</g>`;

const flatbread = (
  x,
  y,
  scale,
) => `<g transform="translate(${x} ${y}) scale(${scale})"><ellipse rx="58" ry="27" fill="#EDB763" filter="url(#puff4)"/>
  <g fill="none" stroke="#C98435" stroke-width="3" stroke-linecap="round" opacity=".7"><path d="M-44 2A44 19 0 0 1 30-15M-30 10A32 14 0 1 1 34 6M-16 4A17 8 0 1 1 12 8"/></g>
  <g fill="#B36B26" opacity=".55"><ellipse cx="-26" cy="-6" rx="7" ry="3"/><ellipse cx="16" cy="-13" rx="8" ry="3"/><ellipse cx="28" cy="9" rx="6" ry="3"/><ellipse cx="-6" cy="14" rx="8" ry="3"/></g></g>`;

/** Everything else that comes on a plate or a leaf. */
export const plates = {
  // Each skewer sits 4 units right of and 15 below the one before, from 122, 26 to 134, 71, and
  // overlaps it because it is painted later.
  satay: () =>
    bananaLeaf(
      [0, 1, 2, 3].map((index) => skewer(122 + index * 4, 26 + index * 15, -9)).join('') +
        sauce(46, 76, 0.95, '#C9802F', '#FFF6EE') +
        cucumber(196, 76, 1.1) +
        cucumber(182, 84, 1.1),
    ),
  // The breads are stacked from the bottom up: the first is the lowest and largest, and the next
  // two sit 12 units higher each and slightly smaller.
  rotiCanai: () =>
    plate(
      '#FFC7A6',
      flatbread(104, 52, 1.15) +
        flatbread(112, 40, 1.1) +
        flatbread(106, 28, 1.05) +
        sauce(184, 58, 0.95, '#E39A2D', '#FFFFFF'),
    ),
  // The two rear pieces are listed before the front two so that the front ones cover them. A piece
  // is a top face and two sides that meet on the edge from 2, 10 to 2, 22; moving that edge means
  // changing all three outlines.
  murtabak: () =>
    plate(
      '#C6E6BC',
      [
        [84, 40],
        [124, 32],
        [90, 62],
        [134, 54],
      ]
        .map(
          ([x, y]) =>
            `<g transform="translate(${x} ${y})"><path d="M-24-2 2-14 28-4 2 10Z" fill="#F0BE6C" filter="url(#puff2)"/><path d="M-24-2 2 10V22L-24 9Z" fill="#B5703A"/><path d="M28-4 2 10V22L28 8Z" fill="#D08A46"/><path d="M-20 5 0 15M6 16 24 7" stroke="#7FBE5C" stroke-width="2.500" stroke-dasharray="4 3"/></g>`,
        )
        .join('') + sauce(184, 56, 0.85, '#D96B28'),
    ),
  thosai: () =>
    plate(
      '#FFE09A',
      `<path d="M22 44 176 8Q192 6 194 18 196 30 182 34L34 66Q20 66 18 56 16 48 22 44Z" fill="#EDB763" filter="url(#puff4)"/><path d="M44 48 168 18M54 54 178 26" stroke="#C98435" stroke-width="2.500" stroke-linecap="round" opacity=".6"/>
      ${sauce(96, 74, 0.75, '#F4E9D8')}${sauce(144, 70, 0.75, '#D8542B')}${sauce(190, 56, 0.75, '#7DB552')}`,
    ),
  // The noodles come first because they fill an area that the toppings lie on. Seed 7 fixes the
  // tangle; another seed rearranges the strands but leaves the toppings where they are.
  charKwayTeow: () =>
    plate(
      '#FFC7A6',
      noodles(120, 42, 84, 27, darkNoodle, 7, 5.5) +
        prawn(86, 26, 1.1) +
        prawn(146, 40, 1.1, 30) +
        friedEgg(112, 50, 0.5) +
        leaf(104, 18, 1.1, -20) +
        leaf(160, 22, 1.1) +
        chilli(74, 46, 1.2) +
        onionRing(126, 24) +
        lime(184, 62, 1.2),
    ),
  meeGoreng: () =>
    plate(
      '#BFE0EE',
      noodles(118, 40, 84, 27, ['#F59A3C', '#C9641E'], 3, 5.5) +
        tofu(78, 34, 1.2, 14) +
        tofu(150, 46, 1.2, -10) +
        friedEgg(118, 20, 0.8) +
        leaf(92, 54, 1.1) +
        chilli(140, 24, 1.2) +
        chilli(102, 38, 1.2) +
        lime(186, 62, 1.2),
    ),
  // The slices are about 32 wide after scaling but only 14 apart, so each one covers much of the
  // slice before it and leaves a strip of it visible.
  wantanMee: () =>
    plate(
      '#C6E6BC',
      noodles(104, 42, 70, 25, ['#E8B65B', '#B57B2D'], 12, 4.5) +
        [0, 1, 2, 3]
          .map((index) => slice(88 + index * 14, 26 + index * 5, 0.95, -14, '#D96A50', '#9E2F22'))
          .join('') +
        leaf(70, 56, 1.4) +
        leaf(82, 62, 1.3, 14) +
        sauce(182, 54, 0.85, '#F3DDB0'),
    ),
  // The body is painted before the darker head, the eye and the cuts, all in the same coordinates,
  // so moving the fish means moving each of these paths. The sambal has to follow the cuts to lie
  // over them.
  grilledFish: () =>
    bananaLeaf(
      `<path d="M36 52C60 16 128 12 164 44L204 22Q208 46 206 76L166 58C130 88 62 88 36 52Z" fill="#C9752F" filter="url(#puff4)"/><path d="M36 52C52 28 70 22 78 22 70 44 72 66 80 80 60 76 46 66 36 52Z" fill="#A9581F"/>
      <circle cx="58" cy="46" r="4.500" fill="#fff"/><circle cx="58" cy="46" r="2.200" fill="#3A1B0A"/><path d="M96 28 88 74M116 26 108 78M136 30 128 74" stroke="#6E3413" stroke-width="5" stroke-linecap="round" opacity=".65"/>
      ${sambal(118, 50, 0.9)}${lime(196, 88, 1.1)}${cucumber(40, 82)}${cucumber(54, 88)}`,
    ),
  dimSum: () => {
    // The side is 24 high before it curves, and the darker band repeats the lower curve 10 units
    // higher.
    const ring = (y) =>
      `<path d="M20 ${y}V${y + 24}C20 ${y + 50} 180 ${y + 50} 180 ${y + 24}V${y}Z" fill="#D69A5B" filter="url(#puff4)"/><path d="M20 ${y + 14}C20 ${y + 40} 180 ${y + 40} 180 ${y + 14}" fill="none" stroke="#A66B37" stroke-width="3"/>`;
    // The bun is drawn around its own 0, 0 and reaches up to -20, so `y` marks a point near its
    // foot.
    const bun = (x, y, color = '#FFFBF4') =>
      `<g transform="translate(${x} ${y})"><path d="M-24 6C-25-13-10-20 0-20S25-13 24 6C20 15-20 15-24 6Z" fill="${color}" filter="url(#puff4)"/><path d="M0-18V-7M-8-16-4-6M8-16 4-6" stroke="#DCC4AC" stroke-width="2" stroke-linecap="round"/></g>`;
    // The lower ring is drawn first, at 46, exactly where the straight side of the upper ring ends
    // (22 + 24), and the upper ring's curved foot then covers the joint. The bun at 99, 30 comes
    // last to stand in front of the other two. The outer group shrinks it all: the basket's centre
    // at 100, 24 lands on 120, 13.2.
    return plate(
      '#FFC7A6',
      `<g transform="translate(40 -6) scale(.8)">${ring(46)}${ring(22)}<ellipse cx="100" cy="24" rx="80" ry="26" fill="#E8B27A" filter="url(#puff2)"/><ellipse cx="100" cy="25" rx="70" ry="21" fill="#C98A4B"/>${bun(70, 16)}${bun(128, 16, '#FFE9B8')}${bun(99, 30, '#FFFBF4')}</g>`,
    );
  },
  popiah: () =>
    plate(
      '#DCCBF2',
      [0, 1, 2]
        .map(
          (index) =>
            `<g transform="translate(${92 + index * 26} ${32 + index * 13}) rotate(-24)"><rect x="-46" y="-13" width="92" height="26" rx="13" fill="#F6E3C3" filter="url(#puff4)"/><ellipse cx="-40" rx="7" ry="11" fill="#E8A548"/><circle cx="-41" cy="-3" r="3" fill="#6DB74E"/><circle cx="-39" cy="4" r="2.600" fill="#E2573A"/></g>`,
        )
        .join('') + sauce(186, 40, 0.7, '#B3301F'),
    ),
  // The remainder scatters the peanuts between heights 26 and 65 without a random source: the
  // first four get 26, 43, 60 and 37. The list gives their x positions only, and its order decides
  // which height and turn each one gets.
  rojak: () =>
    plate(
      '#C6E6BC',
      `<ellipse cx="120" cy="50" rx="76" ry="27" fill="#7B3F1D" filter="url(#puff2)"/>${tofu(74, 44, 1.4, 10)}${cucumber(98, 30, 1.4)}<path d="M112 20 138 14 142 38 118 42Z" fill="#FFC93C" filter="url(#puff2)"/>
      <path d="M146 30 172 26 170 50 148 50Z" fill="#FF7A4D" filter="url(#puff2)"/>${tofu(126, 54, 1.4, -12)}${cucumber(90, 58, 1.4)}${cucumber(158, 58, 1.3)}${[66, 84, 108, 132, 146, 168, 116, 98].map((x, index) => peanut(x, 26 + ((index * 17) % 40), 1, index * 50)).join('')}`,
    ),
  // The turns run from -30 to 55 degrees in steps of 17, so no two pieces lie at the same angle.
  friedTofu: () =>
    plate(
      '#FFC7A6',
      [
        [78, 34],
        [108, 24],
        [140, 32],
        [92, 54],
        [124, 50],
        [156, 54],
      ]
        .map(([x, y], index) => tofu(x, y, 1.45, index * 17 - 30))
        .join('') +
        leaf(112, 38, 0.9) +
        sauce(186, 34, 0.62, '#B3301F'),
    ),
  // Steps of 47 degrees keep neighbours in the list from lining up; the last leaf, in the middle,
  // gets 423, which equals 63. Colour is the fifth argument, so the turn has to be given before
  // it.
  garlicGreens: () =>
    plate(
      '#FFE09A',
      [
        [70, 40],
        [92, 28],
        [118, 22],
        [146, 30],
        [168, 42],
        [80, 56],
        [106, 50],
        [132, 56],
        [154, 54],
        [120, 38],
      ]
        .map(([x, y], index) => leaf(x, y, 1.9, index * 47, index % 2 ? '#4FAE4B' : '#3A8F45'))
        .join('') +
        chilli(98, 42, 1.3) +
        chilli(138, 44, 1.3) +
        peanut(118, 58, 0.9),
    ),
  // The pale glints are listed separately in plate coordinates and do not follow the meat. After
  // moving a piece, its glint has to be moved by hand.
  glazedChicken: () =>
    plate(
      '#BFE0EE',
      [
        [76, 36],
        [106, 24],
        [138, 28],
        [164, 42],
        [90, 54],
        [122, 46],
        [146, 58],
      ]
        .map(([x, y], index) => meat(x, y, 1.35, index * 23, index % 2 ? '#D9482B' : '#C23A20'))
        .join('') +
        [
          [84, 30],
          [112, 40],
          [142, 36],
          [128, 52],
          [100, 52],
          [158, 48],
        ]
          .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="2.400" ry="1.500" fill="#FFF0C2"/>`)
          .join('') +
        onionRing(120, 30) +
        onionRing(98, 42),
    ),
  // Chips fan out from -30 to 24 degrees. Each turns around the middle of its own width at height
  // 44: chip 2 starts at x 68 and pivots on 72, 44. The remainder staggers their tops between 28
  // and 42. The fish follows and covers part of them.
  fishAndChips: () =>
    plate(
      '#C6E6BC',
      [0, 1, 2, 3, 4, 5, 6]
        .map(
          (index) =>
            `<rect x="${52 + index * 8}" y="${28 + ((index * 7) % 16)}" width="8" height="34" rx="3" fill="${index % 2 ? '#FFD35C' : '#F7BE3B'}" transform="rotate(${index * 9 - 30} ${56 + index * 8} 44)" filter="url(#puff1)"/>`,
        )
        .join('') +
        `<path d="M98 48C110 18 164 14 190 34 186 62 122 74 98 48Z" fill="#E0A04A" filter="url(#puff4)"/><path d="M116 42Q144 26 172 34M124 54Q148 44 170 48" stroke="#B9762B" stroke-width="2.600" stroke-linecap="round" fill="none" opacity=".6"/>${lime(178, 64, 1.1)}`,
    ),
  // Each stick turns around its own centre, which is why the pivot, 23 + index × 10, must change
  // along with `y` or the height. At 14 high and 10 apart, neighbouring sticks overlap.
  keropok: () =>
    plate(
      '#FFE09A',
      [0, 1, 2, 3, 4]
        .map(
          (index) =>
            `<rect x="60" y="${16 + index * 10}" width="104" height="14" rx="7" fill="${index % 2 ? '#B98058' : '#C99268'}" transform="rotate(${index % 2 ? -7 : 6} 112 ${23 + index * 10})" filter="url(#puff2)"/>`,
        )
        .join('') + sauce(184, 56, 0.8, '#D8432B'),
    ),
};
