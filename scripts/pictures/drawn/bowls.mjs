import {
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
  slice,
  tofu,
} from './pieces.mjs';
import { bowl } from './tableware.mjs';

const red = ['#F2574A', '#B92A28'];
const white = ['#FFFFFF', '#E3D6D0'];
const blue = ['#6FB4E8', '#3374B8'];
const orange = ['#FFA25C', '#E3581C'];
const green = ['#8ACB88', '#3F8F56'];
const brown = ['#C98A5A', '#7D4725'];
const yellowNoodle = ['#FFD35C', '#EDAF35'];
const whiteNoodle = ['#FFFAEF', '#EADCC8'];

/** Soups, noodles and porridge in their bowls. */
export const bowls = {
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
  ambuyat: () =>
    bowl(
      brown,
      ['#F4F0EA', '#D9D0C6'],
      `<path d="M40 50C40 26 70 22 98 22S162 28 160 50 128 66 98 66 42 66 40 50Z" fill="#F7F4F0" filter="url(#puff4)"/><path d="M64 44Q86 32 108 42T142 40" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8"/>`,
      `<g stroke-linecap="round" fill="none" filter="url(#puff1)"><path d="M112 60 176 4" stroke="#C98A4B" stroke-width="7"/><path d="M124 66 182 10" stroke="#E0A966" stroke-width="7"/></g>`,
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
  mushroomSoup: () =>
    bowl(
      orange,
      ['#F5E3C8', '#D9BD94'],
      meat(74, 42, 0.9, 10, '#C7A27A') +
        meat(122, 50, 0.9, -8, '#B98F66') +
        leaf(100, 36, 0.9) +
        `<path d="M52 54Q80 66 108 54T150 44" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".8"/>`,
    ),
};
