/*
 * Draws parcel boxes in four sizes, a kitchen scale and two phone screenshots as SVG text. The
 * boxes come from `sizedBox`, which returns a function, so they are called like the other entries.
 * The screenshots share the phone page of `screenshot` and fill it with `lines`, `frame` and
 * `tick`; these return fragments that only work inside a `sheet`, where the `puff` filters are
 * defined.
 */
import { colors } from '../tints.mjs';
import { gradient, sheet } from './soft.mjs';

const { primary, success } = colors;

/**
 * Stroke paths, not filled shapes, each drawn from its own left edge and about 24 high. `sizedBox`
 * looks up every character here, so a new size may only use letters that have an entry.
 */
const LETTERS = {
  S: 'M17 5Q13 1 9 1 2 1 2 6 2 11 9 12 17 13 17 18 17 23 9 23 4 23 1 19',
  M: 'M1 23V1L10 14 19 1V23',
  L: 'M2 1V23H15',
  X: 'M1 1 16 23M16 1 1 23',
};

/** A box with its size on the front. */
const sizedBox = (letters) => () =>
  sheet(
    130,
    120,
    `<defs>${gradient('face', '#F0C592', '#D59A57')}${gradient('side', '#B97B3B', '#9C6229')}${gradient('top', '#FBE0BC', '#EAB97F')}</defs>
    <path d="M96 34 126 18V86Q126 92 121 95L96 114Z" fill="url(#side)" filter="url(#puff2)"/>
    <path d="M5 34 38 10Q41 8 45 8H118Q126 8 122 17L96 35Z" fill="url(#top)" filter="url(#puff2)"/>
    <rect x="4" y="33" width="93" height="82" rx="7" fill="url(#face)" filter="url(#puff4)"/><rect x="43" y="33" width="16" height="20" fill="#FFF3E0" opacity=".8"/>
    <g fill="none" stroke="#7A4A1C" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" transform="translate(${50 - letters.length * 11} 66) scale(1.150)">
      ${[...letters].map((letter, index) => `<path d="${LETTERS[letter]}" transform="translate(${index * 21} 0)"/>`).join('')}</g>`,
  );

/**
 * The colour may be left out of a row, which then gets the pale default. Rows are placed by their
 * upper left corner.
 */
const lines = (rows) =>
  rows
    .map(
      ([x, y, width, color = '#E7D9CE']) =>
        `<rect x="${x}" y="${y}" width="${width}" height="9" rx="4.500" fill="${color}"/>`,
    )
    .join('');

/** A screenshot; the part that matters has an orange frame. */
const screenshot = (content) =>
  sheet(
    240,
    360,
    `<rect x="4" y="4" width="232" height="352" rx="26" fill="#FFFFFF" stroke="#F0DDD2" stroke-width="2"/><rect x="4" y="4" width="232" height="46" rx="26" fill="${primary}"/><rect x="4" y="28" width="232" height="22" fill="${primary}"/>
    <path d="M28 21 20 29 28 37" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/><rect x="42" y="24" width="92" height="10" rx="5" fill="#fff"/>${content}`,
  );

/**
 * Left edge and width are fixed, so only the vertical place is chosen: `frame(64, 62)` reaches
 * from 64 to 126 and encloses the order's lines at 78 and 100.
 */
const frame = (y, height) =>
  `<rect x="13" y="${y}" width="214" height="${height}" rx="12" fill="${primary}" fill-opacity=".08" stroke="${primary}" stroke-width="4" stroke-dasharray="9 7"/>`;

/**
 * Sits at a fixed place in the lower right, from 297 to 339, so the content of both screenshots
 * has to end above that.
 */
const tick = `<circle cx="206" cy="318" r="21" fill="${success}" filter="url(#puff2)"/><path d="M196 318 203 325 217 311" fill="none" stroke="#fff" stroke-width="5.500" stroke-linecap="round" stroke-linejoin="round"/>`;

export const shopping = {
  // The pan is painted after the body and covers its upper edge. The digits are strokes, and the
  // small circle between the first two is the decimal point.
  kitchenScale: () =>
    sheet(
      220,
      130,
      `<defs>${gradient('body', '#FFFFFF', '#CFD9DF')}${gradient('pan', '#F7FAFB', '#AEBBC3')}</defs>
      <path d="M34 40H186L208 112Q211 124 198 124H22Q9 124 12 112Z" fill="url(#body)" filter="url(#puff4)"/>
      <ellipse cx="110" cy="30" rx="104" ry="20" fill="url(#pan)" filter="url(#puff4)"/>
      <rect x="70" y="72" width="80" height="34" rx="8" fill="#1F3A33"/><g fill="none" stroke="#7CF5B4" stroke-width="4.500" stroke-linecap="round"><path d="M84 81H94V89H84V97H94M106 81V89H116M116 81V97M128 81H138V97H128Z"/></g><circle cx="100" cy="98" r="2.500" fill="#7CF5B4"/>`,
    ),
  boxS: sizedBox('S'),
  boxM: sizedBox('M'),
  boxL: sizedBox('L'),
  boxXL: sizedBox('XL'),
  orderScreenshot: () =>
    screenshot(
      `${frame(64, 62)}${lines([
        [26, 78, 84, '#8A6A55'],
        [26, 100, 150, primary],
      ])}
      <rect x="20" y="142" width="64" height="64" rx="12" fill="#BFE3F2"/><rect x="20" y="220" width="64" height="64" rx="12" fill="#D9F0CF"/>
      ${lines([
        [98, 150, 120],
        [98, 168, 84],
        [98, 188, 54, '#8A6A55'],
        [98, 228, 112],
        [98, 246, 92],
        [98, 266, 54, '#8A6A55'],
      ])}${tick}`,
    ),
  // Amounts start at 176 and are 40 wide, so they end at 216 together with the dashed rule. The
  // frame comes before the lines it marks, which keeps its tint beneath them.
  receiptScreenshot: () =>
    screenshot(
      `${lines([
        [24, 70, 110, '#8A6A55'],
        [24, 96, 96],
        [176, 96, 40],
        [24, 120, 80],
        [176, 120, 40],
        [24, 144, 104],
        [176, 144, 40],
      ])}
      <path d="M24 172H216" stroke="#E7D9CE" stroke-width="3" stroke-dasharray="6 6"/>${frame(186, 54)}${lines(
        [
          [26, 208, 66, '#8A6A55'],
          [156, 208, 58, primary],
        ],
      )}${lines([
        [24, 262, 130],
        [24, 284, 90],
      ])}${tick}`,
    ),
};
