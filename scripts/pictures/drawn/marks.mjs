import { readFileSync } from 'node:fs';
import { colors } from '../tints.mjs';

const logo = readFileSync(new URL('../../../src/assets/app/logo.svg', import.meta.url), 'utf8');
const line = logo.match(/ d="(.+)"/)[1];

/** The app's own mark: a Z in one stroke whose last line smiles. Eight wide, ten high. */
export const ownMark = (color) =>
  `<path d="${line}" fill="none" stroke="${color}" stroke-width="20" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A pin whose tip is at `x`, `y`. */
export const mapPin = (x, y, scale) =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><path d="M0 0C-6-14-26-26-26-48A26 26 0 0 1 26-48C26-26 6-14 0 0Z" fill="${colors.primary}" filter="url(#puff4)"/>
    <circle cy="-48" r="10.500" fill="#FFFDFB"/></g>`;

/** The marks of the two makers whose accounts and payments the app takes: on a grid of 48, and of 24. */
export const googleMark = `<g fill="none" stroke-width="8">
  <path d="M36.300 13A16 16 0 0 0 10.100 16" stroke="#EA4335"/><path d="M10.100 16A16 16 0 0 0 10.100 32" stroke="#FBBC05"/>
  <path d="M10.100 32A16 16 0 0 0 34.300 36.300" stroke="#34A853"/><path d="M34.300 36.300A16 16 0 0 0 40 24H24" stroke="#4285F4"/></g>`;

export const appleMark =
  '<path d="M12.200 6.900C11.200 6.900 9.700 5.800 8.200 5.900 6.200 5.900 4.300 7 3.200 8.900 1.100 12.600 2.700 18 4.700 21 5.800 22.500 7 24.100 8.500 24 10.100 24 10.600 23 12.500 23 14.300 23 14.800 24 16.400 24 18.100 23.900 19.100 22.500 20.100 21 21.300 19.300 21.800 17.700 21.800 17.600 21.700 17.600 18.600 16.400 18.600 12.800 18.500 9.700 21 8.300 21.200 8.200 19.700 6.100 17.500 5.900 16.800 5.800 14.800 5.700 13.100 6.900 12.200 6.900ZM15.500 3.800C16.400 2.800 16.900 1.400 16.800 0 15.600.100 14.100.800 13.300 1.800 12.500 2.700 11.800 4.200 12 5.500 13.300 5.600 14.700 4.800 15.500 3.800Z"/>';
