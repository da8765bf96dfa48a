/*
 * Builds SVG drawings of rice dishes, each as a function that returns finished markup when called.
 * A dish joins fragments into one string and hands it to `plate` or `bananaLeaf`, which moves and
 * enlarges it and wraps it in a `sheet`. The order of joining is the order of painting, so a later
 * piece covers an earlier one. Coordinates here are those before that enlargement, not those of
 * the sheet.
 */
import {
  anchovy,
  chilli,
  cucumber,
  friedEgg,
  halfEgg,
  leaf,
  meat,
  peanut,
  prawn,
  rice,
  sambal,
  slice,
} from './pieces.mjs';
import { bananaLeaf, plate, sauce } from './tableware.mjs';

/**
 * Puts the rice first, so the sides lie on top of it. Without arguments `sides` is an empty array
 * that joins to nothing, which gives the bare rice that `nasiKandar` starts from.
 */
const riceWith = (...sides) => rice(120, 62, 96) + sides.join('');

/** Rice with what belongs to it. */
export const ricePlates = {
  // The index varies the last argument from piece to piece: 0, 40, 80, 120 and 160 for the
  // peanuts, -40, -5, 30 and 65 for the anchovies.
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
  // Five slices step right and down from 138, 36 to 178, 64, each over the one before. `sauce`
  // returns a bare group and not a sheet, so it can sit among the pieces.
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
};
