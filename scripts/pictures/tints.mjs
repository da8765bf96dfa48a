import { readFileSync } from 'node:fs';

/** The app's own colours, read from the theme so that pictures follow it. */
const theme = readFileSync(new URL('../../src/core/config/theme.ts', import.meta.url), 'utf8');
export const colors = Object.fromEntries(
  [...theme.matchAll(/^ {2}(\w+): '(#[0-9A-F]{6})',$/gm)].map(([, name, value]) => [name, value]),
);

/** Each tint is light (where the lamp shines), soft (the room) and deep (its far corners). */
export const tints = {
  peach: ['#FFF9F5', '#FFE6D5', '#FFCDAE'],
  amber: ['#FFFAEB', '#FFECC2', '#FFD68F'],
  rose: ['#FFF8F7', '#FFE1DE', '#FFC0BC'],
  mint: ['#F8FDF4', '#E0F3D8', '#BCE0B3'],
  sky: ['#F6FCFE', '#DBF0F7', '#B1DAEA'],
  lilac: ['#FCF9FF', '#ECE2F9', '#D3BFEE'],
  sand: ['#FFFBF4', '#F8EBDA', '#EBD2B3'],
  ember: ['#FFB65C', '#FF8A2E', colors.primary],
  honey: ['#FFE08A', '#FFC043', '#F79A12'],
  leaf: ['#B5E89A', '#6CC66B', '#3A9C55'],
  berry: ['#FFB0BF', '#F8718F', '#DB4368'],
  plum: ['#CFB6F5', '#9A78DC', '#6C4BB5'],
  ocean: ['#A5DDF8', '#57B2E6', '#2B80C2'],
  lagoon: ['#9BE6E0', '#4FC0BE', colors.positive],
};
