/*
 * Shows the app's mark in three ways, each a function that wraps ownMark in a sheet when called:
 * flat white, puffed off-white, or shrunk onto a gradient tile.
 */
import { colors } from '../tints.mjs';
import { ownMark } from './marks.mjs';
import { gradient, sheet } from './soft.mjs';

export const brand = {
  markGlyph: () => sheet(80, 100, ownMark('#fff')),
  markWhite: () => sheet(80, 100, `<g filter="url(#puff2)">${ownMark('#FFFDFB')}</g>`),
  /** The mark on its soft tile, as on the start screen. */
  tile: () =>
    sheet(
      100,
      100,
      `<defs>${gradient('t', colors.secondary, colors.primary)}</defs>
      <rect x="2" y="2" width="96" height="96" rx="28" fill="url(#t)" filter="url(#puff4)"/>
      <g transform="translate(25.600 19.500) scale(.61)" filter="url(#puff2)">${ownMark('#FFFDFB')}</g>`,
    ),
};
