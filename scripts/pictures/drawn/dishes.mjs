/*
 * Builds the markup of a dish picture when its function is called. Each entry joins strings from
 * the piece helpers and inline paths, then hands them to a plate, a bowl or a banana leaf. SVG
 * paints in document order, so the order of joining decides what lies on top, and swapping two
 * pieces can hide one. Positions are absolute, so moving a base means moving its toppings too. The
 * puff filters are referenced by id and have to be defined in the surrounding document.
 */
import {
  anchovy,
  chilli,
  cucumber,
  fishBall,
  friedEgg,
  halfEgg,
  leaf,
  lime,
  meat,
  noodles,
  onionRing,
  peanut,
  prawn,
  rice,
  sambal,
  slice,
  tofu,
} from './pieces.mjs';
import { bananaLeaf, bowl, plate, sauce } from './tableware.mjs';

/**
 * The six pairs from here to brown run from light to dark and serve as the first argument of bowl.
 * Five dishes share white, so changing it recolours all five.
 */
const red = ['#F2574A', '#B92A28'];
const white = ['#FFFFFF', '#E3D6D0'];
const blue = ['#6FB4E8', '#3374B8'];
const orange = ['#FFA25C', '#E3581C'];
const green = ['#8ACB88', '#3F8F56'];
const brown = ['#C98A5A', '#7D4725'];
const yellowNoodle = ['#FFD35C', '#EDAF35'];
const whiteNoodle = ['#FFFAEF', '#EADCC8'];
const darkNoodle = ['#DB9350', '#97521F'];

/**
 * Everything is drawn around the origin, turned, then moved, so x and y stay the pivot at any
 * angle. The pieces are 22 wide and 22 apart, so they touch: offset -28 covers -40 to -18, and -6
 * covers -18 to 4. The stick comes first and shows at both ends.
 */
const skewer = (
  x,
  y,
  turn,
) => `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M-74 0H70" stroke="#DDB07A" stroke-width="4" stroke-linecap="round"/>
  ${[-28, -6, 16, 38].map((dx, index) => `<rect x="${dx - 12}" y="${index % 2 ? -9 : -10}" width="22" height="19" rx="8" fill="${index % 2 ? '#B5622A' : '#C9752F'}" filter="url(#puff2)"/><path d="M${dx - 6}-6 ${dx - 3} 6M${dx + 2}-6 ${dx + 5} 6" stroke="#6E3413" stroke-width="2" stroke-linecap="round" opacity=".6"/>`).join('')}</g>`;

/**
 * The scale covers the whole group, line widths included: at 1.15 the radii of 58 and 27 become
 * about 67 and 31.
 */
const flatbread = (
  x,
  y,
  scale,
) => `<g transform="translate(${x} ${y}) scale(${scale})"><ellipse rx="58" ry="27" fill="#EDB763" filter="url(#puff4)"/>
  <g fill="none" stroke="#C98435" stroke-width="3" stroke-linecap="round" opacity=".7"><path d="M-44 2A44 19 0 0 1 30-15M-30 10A32 14 0 1 1 34 6M-16 4A17 8 0 1 1 12 8"/></g>
  <g fill="#B36B26" opacity=".55"><ellipse cx="-26" cy="-6" rx="7" ry="3"/><ellipse cx="16" cy="-13" rx="8" ry="3"/><ellipse cx="28" cy="9" rx="6" ry="3"/><ellipse cx="-6" cy="14" rx="8" ry="3"/></g></g>`;

/**
 * Lays the sides over a fixed mound of rice in argument order. Without arguments only the rice
 * remains, which nasiKandar uses to put its sauce on next.
 */
const riceWith = (...sides) => rice(120, 62, 96) + sides.join('');

/**
 * Each key holds a function, so loading the module draws no dish. A plate takes one colour before
 * its content, a bowl takes two pairs, and a banana leaf takes the content alone.
 */
export const dishes = {
  // The index varies the last argument so that neighbours differ: 0 to 160 in steps of 40 for the
  // peanuts, and -40, -5, 30, 65 for the anchovies.
  nasiLemak: () =>
    bananaLeaf(
      cucumber(52, 34) +
        cucumber(64, 27) +
        cucumber(76, 22) +
        rice(122, 62, 100) +
        sambal(150, 66, 1.1) +
        halfEgg(186, 46, 1.25, -10) +
        [
          [70, 62],
          [84, 68],
          [62, 72],
          [78, 78],
          [94, 79],
        ]
          .map(([x, y], index) => peanut(x, y, 1.1, index * 40))
          .join('') +
        [
          [104, 78],
          [118, 84],
          [112, 74],
          [128, 78],
        ]
          .map(([x, y], index) => anchovy(x, y, 1, index * 35 - 40))
          .join(''),
    ),
  nasiKerabu: () =>
    plate(
      '#FFE09A',
      rice(112, 58, 94, ['#8FB6F5', '#5E86D6']) +
        leaf(66, 44, 1.2, -20) +
        leaf(76, 56, 1.2, 10, '#7CC46A') +
        halfEgg(168, 44, 1.15) +
        sambal(150, 62, 0.8) +
        prawn(92, 66, 0.8) +
        chilli(118, 66) +
        chilli(130, 70),
    ),
  nasiGoreng: () =>
    plate(
      '#FFC7A6',
      rice(118, 60, 112, ['#F0B264', '#C67F35'], 5) +
        friedEgg(120, 8, 1.05) +
        cucumber(54, 46, 1.1) +
        cucumber(62, 58, 1.1) +
        prawn(172, 52, 0.95) +
        chilli(98, 40) +
        leaf(150, 34, 0.8) +
        chilli(138, 50),
    ),
  // The five slices step 10 right and 7 down, from 138, 36 to 178, 64, each painted over the one
  // before.
  chickenRice: () =>
    plate(
      '#C6E6BC',
      rice(92, 56, 84, ['#FFF2D0', '#E8CF9B']) +
        [0, 1, 2, 3, 4].map((index) => slice(138 + index * 10, 36 + index * 7, 1.1, -18)).join('') +
        cucumber(66, 64) +
        cucumber(80, 68) +
        leaf(128, 30) +
        sauce(48, 36, 0.5, '#E0401F'),
    ),
  ayamPenyetRice: () =>
    plate(
      '#FFE09A',
      rice(86, 54, 78) +
        cucumber(56, 60, 1.1) +
        cucumber(70, 67, 1.1) +
        leaf(100, 66, 1.3) +
        leaf(112, 70, 1.2, 20, '#7CC46A') +
        sambal(186, 52, 0.95),
    ),
  beefRendang: () =>
    plate(
      '#C6E6BC',
      riceWith(
        meat(64, 48, 1.3, 10, '#7A3B1C'),
        meat(78, 60, 1.4, -8, '#8B4726'),
        meat(100, 68, 1.3, 0, '#6E3417'),
        meat(56, 62, 1.1, 0, '#93502B'),
        leaf(86, 46, 0.9),
        chilli(70, 72),
        cucumber(170, 58, 1.1),
        cucumber(184, 48, 1.1),
      ),
    ),
  // The sauce has to sit between rice and meat: at .93 opacity it lets a trace of the rice
  // through, and placed later it would cover the meat.
  nasiKandar: () =>
    plate(
      '#BFE0EE',
      `${riceWith()}<path d="M84 34C100 14 142 14 156 34 178 42 186 62 160 70 130 80 84 76 76 58 70 46 78 40 84 34Z" fill="#D9782B" opacity=".93" filter="url(#puff2)"/>${meat(98, 46, 1.4, 0, '#A2501F')}${meat(126, 36, 1.3, 10, '#8F4318')}${halfEgg(156, 54, 1.1)}${leaf(62, 52, 1.1)}${chilli(112, 62)}${chilli(132, 60)}`,
    ),
  bananaLeafRice: () =>
    bananaLeaf(
      `${rice(118, 56, 88)}${sambal(62, 46, 1.05)}<g fill="#E9A92F" filter="url(#puff2)"><ellipse cx="186" cy="40" rx="25" ry="11"/></g><g fill="#6DB74E" filter="url(#puff2)"><ellipse cx="176" cy="68" rx="23" ry="10"/></g>
      <ellipse cx="84" cy="78" rx="30" ry="13" fill="#F5CF7E" filter="url(#puff2)"/><g fill="#D79B3E"><circle cx="74" cy="76" r="2"/><circle cx="90" cy="82" r="2.200"/><circle cx="94" cy="74" r="1.800"/></g>`,
    ),
  // The skewers step 4 right and 15 down. A negative turn is anticlockwise in SVG, so -9 lifts the
  // right end: the first stick runs from about 49, 38 up to 191, 15.
  satay: () =>
    bananaLeaf(
      [0, 1, 2, 3].map((index) => skewer(122 + index * 4, 26 + index * 15, -9)).join('') +
        sauce(46, 76, 0.95, '#C9802F', '#FFF6EE') +
        cucumber(196, 76, 1.1) +
        cucumber(182, 84, 1.1),
    ),
  rotiCanai: () =>
    plate(
      '#FFC7A6',
      flatbread(104, 52, 1.15) +
        flatbread(112, 40, 1.1) +
        flatbread(106, 28, 1.05) +
        sauce(184, 58, 0.95, '#E39A2D', '#FFFFFF'),
    ),
  // Each piece is a top face with two side faces hanging from its lower edges. The back pair is
  // listed first because the rows overlap: a piece at y 40 reaches down to 62, while the one at y
  // 62 starts at 48.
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
  laksa: () =>
    bowl(
      red,
      ['#F58A3C', '#D95F1E'],
      noodles(92, 44, 62, 17, whiteNoodle, 2, 4.5) +
        tofu(44, 40, 1.15, 12) +
        tofu(60, 56, 1.1, -14) +
        halfEgg(146, 42, 1.15) +
        prawn(98, 36, 0.95) +
        leaf(122, 58, 0.9) +
        chilli(80, 34) +
        lime(158, 60, 0.8),
    ),
  assamLaksa: () =>
    bowl(
      blue,
      ['#C9603A', '#9D3F22'],
      noodles(96, 46, 62, 17, whiteNoodle, 5, 5.5) +
        cucumber(54, 42) +
        cucumber(66, 52) +
        leaf(118, 36, 1.3) +
        leaf(132, 44, 1.2, 30) +
        chilli(94, 42, 1.2) +
        chilli(84, 54, 1.2) +
        `<path d="M130 58q14-10 28-2" stroke="#F28BB0" stroke-width="6" stroke-linecap="round" fill="none" filter="url(#puff1)"/>`,
    ),
  curryMee: () =>
    bowl(
      orange,
      ['#F2A33B', '#CF7722'],
      noodles(100, 46, 66, 18, yellowNoodle, 4) +
        tofu(50, 44, 1.1, 8) +
        fishBall(70, 56) +
        fishBall(150, 46) +
        prawn(112, 34, 0.9) +
        leaf(132, 58, 0.9) +
        chilli(88, 36, 1.1),
    ),
  prawnMee: () =>
    bowl(
      white,
      ['#D5582F', '#A83A1C'],
      noodles(100, 46, 66, 18, yellowNoodle, 6) +
        prawn(66, 42, 1.1) +
        prawn(94, 32, 1.1, 20) +
        halfEgg(142, 42, 1.2) +
        leaf(118, 58, 1.1) +
        onionRing(84, 58) +
        onionRing(100, 60),
    ),
  // The arrow function is needed around onionRing: passed to map directly, it would receive the
  // pair as x and the index as y.
  fishBallSoup: () =>
    bowl(
      blue,
      ['#FBE9BC', '#E7C986'],
      noodles(104, 50, 58, 14, whiteNoodle, 9, 4) +
        fishBall(58, 44, 1.3) +
        fishBall(80, 36, 1.3) +
        fishBall(140, 42, 1.3) +
        leaf(112, 36, 1.3, 10) +
        leaf(124, 56, 1.1) +
        [
          [70, 60],
          [90, 58],
          [152, 56],
          [98, 40],
        ]
          .map(([x, y]) => onionRing(x, y))
          .join(''),
    ),
  beefNoodles: () =>
    bowl(
      green,
      ['#A85A2C', '#7A3A18'],
      noodles(98, 48, 64, 17, whiteNoodle, 8, 5) +
        meat(62, 42, 1.1) +
        meat(82, 34, 1.1, 14, '#7A3B1C') +
        meat(74, 54, 1.1, -10, '#96522E') +
        leaf(120, 38, 1.2) +
        halfEgg(146, 48, 1.05) +
        chilli(108, 56, 1.1),
    ),
  soto: () =>
    bowl(
      white,
      ['#F6CE62', '#E0A336'],
      rice(76, 54, 46) +
        meat(112, 40, 1.05, 0, '#E8B27A') +
        meat(130, 50, 1.05, 12, '#DDA163') +
        halfEgg(152, 40, 1) +
        leaf(102, 58, 1.1) +
        chilli(118, 60, 1.1) +
        onionRing(136, 34),
    ),
  // The second pair has the same values as whiteNoodle but is written out, so changing that
  // constant leaves the porridge as it is.
  porridge: () =>
    bowl(
      white,
      ['#FFFAEF', '#EADCC8'],
      halfEgg(70, 44, 1.15) +
        meat(108, 38, 0.9, 0, '#E8B27A') +
        meat(122, 46, 0.9, 0, '#DDA163') +
        leaf(142, 40, 0.9) +
        [
          [96, 56],
          [110, 58],
          [84, 60],
          [128, 58],
        ]
          .map(([x, y]) => onionRing(x, y))
          .join('') +
        peanut(60, 58) +
        peanut(148, 54),
    ),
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
  // This is the one bowl with a fourth argument, which keeps the two long strokes apart from the
  // content lying in it.
  ambuyat: () =>
    bowl(
      brown,
      ['#F4F0EA', '#D9D0C6'],
      `<path d="M40 50C40 26 70 22 98 22S162 28 160 50 128 66 98 66 42 66 40 50Z" fill="#F7F4F0" filter="url(#puff4)"/><path d="M64 44Q86 32 108 42T142 40" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8"/>`,
      `<g stroke-linecap="round" fill="none" filter="url(#puff1)"><path d="M112 60 176 4" stroke="#C98A4B" stroke-width="7"/><path d="M124 66 182 10" stroke="#E0A966" stroke-width="7"/></g>`,
    ),
  // The head starts at the same point as the body, 36, 52, and is painted over it. No group
  // transform holds the fish together, so its outline, eye and grill marks must be moved one by
  // one.
  grilledFish: () =>
    bananaLeaf(
      `<path d="M36 52C60 16 128 12 164 44L204 22Q208 46 206 76L166 58C130 88 62 88 36 52Z" fill="#C9752F" filter="url(#puff4)"/><path d="M36 52C52 28 70 22 78 22 70 44 72 66 80 80 60 76 46 66 36 52Z" fill="#A9581F"/>
      <circle cx="58" cy="46" r="4.500" fill="#fff"/><circle cx="58" cy="46" r="2.200" fill="#3A1B0A"/><path d="M96 28 88 74M116 26 108 78M136 30 128 74" stroke="#6E3413" stroke-width="5" stroke-linecap="round" opacity=".65"/>
      ${sambal(118, 50, 0.9)}${lime(196, 88, 1.1)}${cucumber(40, 82)}${cucumber(54, 88)}`,
    ),
  dimSum: () => {
    // The walls are 24 high and the calls pass 46, then 22, so the upper ring stands exactly on
    // the lower. The lower one goes first, because the front of each bulges to y + 43.5 in the
    // middle: the upper ring reaches 65.5 and overlaps the ring below, whose wall starts at 46.
    const ring = (y) =>
      `<path d="M20 ${y}V${y + 24}C20 ${y + 50} 180 ${y + 50} 180 ${y + 24}V${y}Z" fill="#D69A5B" filter="url(#puff4)"/><path d="M20 ${y + 14}C20 ${y + 40} 180 ${y + 40} 180 ${y + 14}" fill="none" stroke="#A66B37" stroke-width="3"/>`;
    const bun = (x, y, color = '#FFFBF4') =>
      `<g transform="translate(${x} ${y})"><path d="M-24 6C-25-13-10-20 0-20S25-13 24 6C20 15-20 15-24 6Z" fill="${color}" filter="url(#puff4)"/><path d="M0-18V-7M-8-16-4-6M8-16 4-6" stroke="#DCC4AC" stroke-width="2" stroke-linecap="round"/></g>`;
    // The group is scaled, then moved: x from 20 to 180 lands at 56 to 184, and the lowest edge at
    // 89.5 lands at 65.6. The bun at y 30 comes last, to stand before the two at y 16.
    return plate(
      '#FFC7A6',
      `<g transform="translate(40 -6) scale(.8)">${ring(46)}${ring(22)}<ellipse cx="100" cy="24" rx="80" ry="26" fill="#E8B27A" filter="url(#puff2)"/><ellipse cx="100" cy="25" rx="70" ry="21" fill="#C98A4B"/>${bun(70, 16)}${bun(128, 16, '#FFE9B8')}${bun(99, 30, '#FFFBF4')}</g>`,
    );
  },
  // The filling belongs to each turned group, so it stays on the roll's left end at any angle. Its
  // ellipse has no cy, which puts it on the centre line.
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
  // The peanuts take x from the list and y from the index: the remainder of index * 17 by 40
  // scatters them between 26 and 65, starting 26, 43, 60, 37. Inserting an x therefore changes the
  // height of those after it.
  rojak: () =>
    plate(
      '#C6E6BC',
      `<ellipse cx="120" cy="50" rx="76" ry="27" fill="#7B3F1D" filter="url(#puff2)"/>${tofu(74, 44, 1.4, 10)}${cucumber(98, 30, 1.4)}<path d="M112 20 138 14 142 38 118 42Z" fill="#FFC93C" filter="url(#puff2)"/>
      <path d="M146 30 172 26 170 50 148 50Z" fill="#FF7A4D" filter="url(#puff2)"/>${tofu(126, 54, 1.4, -12)}${cucumber(90, 58, 1.4)}${cucumber(158, 58, 1.3)}${[66, 84, 108, 132, 146, 168, 116, 98].map((x, index) => peanut(x, 26 + ((index * 17) % 40), 1, index * 50)).join('')}`,
    ),
  lontong: () =>
    bowl(
      white,
      ['#F5B44C', '#D98A2B'],
      slice(60, 44, 1, 10, '#F3F7E4', '#B9D48A') +
        slice(80, 34, 1, -12, '#F3F7E4', '#B9D48A') +
        slice(76, 56, 1, 4, '#F3F7E4', '#B9D48A') +
        tofu(112, 36, 1.1) +
        halfEgg(142, 44, 1.15) +
        leaf(112, 56, 1.1) +
        chilli(128, 60, 1.1),
    ),
  // The six wedges meet at 96, 46, and the egg is joined last to cover that point. The filter sits
  // on the group, so the wedges are puffed as one shape.
  bibimbap: () =>
    bowl(
      ['#6B6470', '#332E38'],
      ['#FFFDF8', '#E9DDD0'],
      `<g filter="url(#puff2)"><path d="M96 46 34 30Q18 46 34 62Z" fill="#6DB74E"/><path d="M96 46 40 26Q66 12 96 14Z" fill="#FF9420"/><path d="M96 46V14Q134 12 156 26Z" fill="#FFE27A"/><path d="M96 46 158 28Q176 46 158 62Z" fill="#8B4A2B"/><path d="M96 46 36 64Q70 76 96 76Z" fill="#F4ECE1"/><path d="M96 46V76Q130 76 156 64Z" fill="#E2573A"/></g>` +
        friedEgg(97, 45, 0.85),
    ),
  softBoiledEggs: () =>
    bowl(
      white,
      ['#FFF3D6', '#EBD2A4'],
      `<path d="M36 50C34 30 70 24 98 26S162 26 164 46 130 70 98 68 38 68 36 50Z" fill="#FFFDF7" filter="url(#puff4)"/><g fill="#FFA51F" filter="url(#puff4)"><circle cx="74" cy="42" r="14"/><ellipse cx="112" cy="54" rx="16" ry="12"/></g>
      <path d="M128 34Q144 34 148 44T136 56" fill="none" stroke="#5B2E17" stroke-width="4.500" stroke-linecap="round" opacity=".75"/>${leaf(96, 34, 0.6)}`,
    ),
  // The pale swirl is joined last to run over the pieces. Its T segment mirrors the control point
  // before it, which keeps the curve smooth at 108, 54.
  mushroomSoup: () =>
    bowl(
      orange,
      ['#F5E3C8', '#D9BD94'],
      meat(74, 42, 0.9, 10, '#C7A27A') +
        meat(122, 50, 0.9, -8, '#B98F66') +
        leaf(100, 36, 0.9) +
        `<path d="M52 54Q80 66 108 54T150 44" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".8"/>`,
    ),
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
  // Here the leaves are the dish itself, so they are drawn at 1.9, where the garnish leaves
  // elsewhere stay at 1.4 or below.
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
  // The pale ellipses are glints and must follow the meat. Their positions are not derived from
  // the pieces, so a moved piece leaves its glint behind.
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
  // Each chip turns about 56 + index * 8, its own x plus half its width of 8, at angles from -30
  // to 24, which fans them out. The remainder staggers their tops without a list: 28, 35, 42, 33,
  // 40, 31, 38. The fish comes later and covers the right-hand chips.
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
  // The pivot is the centre of each bar: 60 plus half of 104 gives 112, and y plus half of 14
  // gives 23 + index * 10. A new size therefore needs a new pivot. Bars 14 high stand 10 apart, so
  // they overlap.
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
