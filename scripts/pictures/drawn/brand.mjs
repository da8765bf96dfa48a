import { readFileSync } from 'node:fs';
import { colors } from '../tints.mjs';
import { gradient, sheet } from './soft.mjs';

const logo = readFileSync(new URL('../../../src/assets/app/logo.svg', import.meta.url), 'utf8');

/** The mark: a Z in one stroke whose last line smiles. Eight wide, ten high. */
const stroke = (color) =>
  `<path d="${logo.match(/ d="(.+)"/)[1]}" fill="none" stroke="${color}"
    stroke-width="20" stroke-linecap="round" stroke-linejoin="round"/>`;

export const brand = {
  markGlyph: () => sheet(80, 100, stroke('#fff')),
  markWhite: () => sheet(80, 100, `<g filter="url(#puff2)">${stroke('#FFFDFB')}</g>`),
  markOrange: () =>
    sheet(
      80,
      100,
      `<defs><linearGradient id="z" gradientUnits="userSpaceOnUse" x1="10" y1="5" x2="60" y2="95">
        <stop offset="0" stop-color="${colors.secondary}"/><stop offset=".7" stop-color="${colors.primary}"/></linearGradient></defs>
      <g filter="url(#puff2)">${stroke('url(#z)')}</g>`,
    ),
  /** The mark on its soft tile, as on the start screen. */
  tile: () =>
    sheet(
      100,
      100,
      `<defs>${gradient('t', colors.secondary, colors.primary)}</defs>
      <rect x="2" y="2" width="96" height="96" rx="28" fill="url(#t)" filter="url(#puff4)"/>
      <g transform="translate(25.600 19.500) scale(.61)" filter="url(#puff2)">${stroke('#FFFDFB')}</g>`,
    ),
};
