/*
 * Draws cakes and other sweets as SVG text, each entry a function that returns a whole drawing.
 * Most repeat one shape, from `block`, `ball` or an inline group, at a few places and pass the
 * joined result to `plate`; `aisKacang` fills a `bowl` and `roundCake` has a sheet of its own.
 * There is no depth sorting: what stands further back must come first in the list, because later
 * shapes cover earlier ones.
 */
import { gradient, sheet } from './soft.mjs';
import { bowl, plate } from './tableware.mjs';

/** A cut of layered cake seen from its corner; `layers` go from top to bottom. */
const block = (x, y, scale, top, layers) => {
  // The sides are 34 high whatever the number of layers: seven layers get about 4.86 each, five
  // get 6.8. Repeating a colour in `layers` therefore makes that layer thicker.
  const height = 34 / layers.length;
  const sides = layers
    .map((color, index) => {
      // The extra 0.4 lets each layer reach under the next one, so no hairline shows between them.
      // With five layers the second runs from 6.8 to 14.
      const [from, to] = [index * height, (index + 1) * height + 0.4];
      // Two slanted strips, left and right, that meet at the front edge, where x is 0 and
      // everything lies 16 lower.
      return `<path d="M-34 ${from}L0 ${16 + from}V${16 + to}L-34 ${to}Z" fill="${color}"/><path d="M34 ${from}L0 ${16 + from}V${16 + to}L34 ${to}Z" fill="${color}"/>`;
    })
    .join('');
  // The top goes over the sides, and the last path darkens the right side by 14 percent so that
  // the two sides differ. `x` and `y` are the middle of the top; the block reaches 16 above and 50
  // below it, times `scale`.
  return `<g transform="translate(${x} ${y}) scale(${scale})"><g filter="url(#puff2)">${sides}<path d="M0-16 34 0 0 16-34 0Z" fill="${top}"/></g><path d="M34 0 0 16V50L34 34Z" fill="#5A1E00" opacity=".14"/></g>`;
};

/**
 * The circle has no centre of its own and relies on the default 0, 0, which the group moves to
 * `x`, `y`. The flakes stay outside the filter and keep their flat colour.
 */
const ball = (
  x,
  y,
  color,
  flakes,
) => `<g transform="translate(${x} ${y})"><circle r="17" fill="${color}" filter="url(#puff4)"/><g stroke="${flakes}" stroke-width="2.600" stroke-linecap="round">
  <path d="M-9-6-4-9M2-11 7-8M-11 3-7 7M-2 1 3-2M8 3 11 7M-1 10 4 12M-5-2-2-5"/></g></g>`;

export const sweets = {
  // The third block stands in front, between the others and lower, so it has to be last.
  kekLapis: () =>
    plate(
      '#DCCBF2',
      block(82, 12, 0.84, '#7A3B1C', [
        '#7A3B1C',
        '#FFD35C',
        '#3F8F56',
        '#FFD35C',
        '#E2573A',
        '#FFD35C',
        '#7A3B1C',
      ]) +
        block(156, 11, 0.84, '#E2573A', [
          '#E2573A',
          '#FFE9B8',
          '#7E57C2',
          '#FFE9B8',
          '#E2573A',
          '#FFE9B8',
          '#7E57C2',
        ]) +
        block(119, 26, 0.84, '#3F8F56', [
          '#3F8F56',
          '#FFF0C2',
          '#E2573A',
          '#FFF0C2',
          '#3F8F56',
          '#FFF0C2',
          '#E2573A',
        ]),
    ),
  // Five equal layers of 6.8 look like three: the white pair is 13.6 high, then one light green,
  // then a darker pair.
  kuihTalam: () =>
    plate(
      '#C6E6BC',
      [
        [84, 12],
        [154, 12],
        [119, 26],
      ]
        .map(([x, y]) =>
          block(x, y, 0.82, '#FFFDF6', ['#FFFDF6', '#FFFDF6', '#7CC46A', '#6DB74E', '#6DB74E']),
        )
        .join(''),
    ),
  kuihLapis: () =>
    plate(
      '#FFC7A6',
      [
        [84, 12],
        [154, 12],
        [119, 26],
      ]
        .map(([x, y]) =>
          block(x, y, 0.82, '#F2688C', ['#F2688C', '#FFF4F0', '#F2688C', '#FFF4F0', '#F2688C', '#FFF4F0']),
        )
        .join(''),
    ),
  // The upper three come first. Neighbours are closer than the 34 of a ball's width, so the lower
  // row overlaps them.
  ondeOnde: () =>
    plate(
      '#FFE09A',
      [
        [74, 34],
        [110, 26],
        [148, 32],
        [92, 54],
        [130, 56],
        [166, 54],
      ]
        .map(([x, y]) => ball(x, y, '#6DB74E', '#FFFFFF'))
        .join(''),
    ),
  // The index spreads four pieces: x goes 84, 108, 132, 156, y alternates between 50 and 32, and
  // the turn goes from -28 to 14 degrees.
  pisangGoreng: () =>
    plate(
      '#BFE0EE',
      [0, 1, 2, 3]
        .map(
          (index) =>
            `<g transform="translate(${84 + index * 24} ${50 - (index % 2) * 18}) rotate(${index * 14 - 28})"><path d="M-36 4C-30-16 24-20 38-4 34 16-28 20-36 4Z" fill="#E9A439" filter="url(#puff4)"/><path d="M-22 2Q0-8 22-2M-14 8Q4 2 24 5" stroke="#B9701C" stroke-width="2.400" fill="none" stroke-linecap="round" opacity=".6"/></g>`,
        )
        .join(''),
    ),
  // One outline is painted four times from the bottom up, lowered by 18, 11, 7 and 0. Each covers
  // all but the lower edge of the one before, which leaves the slices and fillings visible as
  // bands.
  kayaToast: () =>
    plate(
      '#FFE09A',
      [
        [92, 44],
        [146, 36],
      ]
        .map(
          ([x, y]) =>
            `<g transform="translate(${x} ${y})"><path d="M-38 0 2-20 40-4 0 18Z" fill="#D9924A" transform="translate(0 18)" filter="url(#puff2)"/><path d="M-38 0 2-20 40-4 0 18Z" fill="#8DB04A" transform="translate(0 11)"/><path d="M-38 0 2-20 40-4 0 18Z" fill="#FFE27A" transform="translate(0 7)"/><path d="M-38 0 2-20 40-4 0 18Z" fill="#E3A45C" filter="url(#puff2)"/><path d="M-20 0 4-12M-8 6 16-6" stroke="#A9682B" stroke-width="3" stroke-linecap="round" opacity=".6"/></g>`,
        )
        .join(''),
    ),
  aisKacang: () =>
    bowl(
      ['#BFE6F5', '#6FB4D8'],
      ['#FFFFFF', '#DCEFF7'],
      `<path d="M34 52C34 18 66-16 100-18 134-16 166 18 166 52 140 66 60 66 34 52Z" fill="#FFFFFF" filter="url(#puff8)"/>
      <path d="M66 8C78-10 90-18 100-18 112-18 120-10 130 4 120 16 110 2 100 14 90 4 78 22 66 8Z" fill="#F0527A" opacity=".9" filter="url(#puff2)"/>
      <path d="M130 4C148 16 158 30 162 44 146 40 144 26 132 24 126 16 126 10 130 4Z" fill="#6DB74E" opacity=".85" filter="url(#puff2)"/><path d="M66 8C50 18 42 32 40 46 54 44 58 28 70 26 74 18 70 14 66 8Z" fill="#FFC23C" opacity=".9" filter="url(#puff2)"/>`,
      `<g filter="url(#puff1)"><circle cx="58" cy="62" r="6" fill="#8E2A2A"/><circle cx="74" cy="70" r="6" fill="#8E2A2A"/><circle cx="92" cy="73" r="6" fill="#FFD35C"/><circle cx="110" cy="73" r="6" fill="#6DB74E"/><circle cx="128" cy="70" r="6" fill="#FFD35C"/><circle cx="144" cy="63" r="6" fill="#8E2A2A"/></g>`,
    ),
  // `index % 3` is 0 for the first and last strawberry, which puts these at 44 and the middle two
  // at 38, following the curve of the top.
  roundCake: () =>
    sheet(
      200,
      150,
      `<defs>${gradient('cake', '#FFE3C2', '#F2B988')}</defs><ellipse cx="100" cy="112" rx="98" ry="34" fill="#FFFFFF" filter="url(#puff4)"/>
      <path d="M20 48V104C20 126 180 126 180 104V48Z" fill="url(#cake)" filter="url(#puff4)"/><path d="M20 76C20 98 180 98 180 76V84C180 106 20 106 20 84Z" fill="#E2573A" opacity=".75"/>
      <path d="M20 46C20 24 180 24 180 46V62Q172 76 164 62 154 52 146 68 136 84 126 68 116 58 108 72 96 88 86 72 76 60 66 70 56 82 46 66 36 56 30 66 22 72 20 60Z" fill="#FFFDF8" filter="url(#puff4)"/><ellipse cx="100" cy="45" rx="78" ry="18" fill="#FFFDF8" filter="url(#puff1)"/>
      ${[50, 84, 118, 150].map((x, index) => `<g transform="translate(${x} ${index % 3 ? 38 : 44})"><path d="M0-14C10-14 12-2 0 8-12-2-10-14 0-14Z" fill="#E8343F" filter="url(#puff2)"/><path d="M-5-13 0-9 5-13" stroke="#4FAE4B" stroke-width="4" fill="none" stroke-linecap="round"/></g>`).join('')}`,
    ),
  brownies: () =>
    plate(
      '#FFC7A6',
      [
        [84, 12],
        [154, 12],
        [119, 26],
      ]
        .map(([x, y]) => block(x, y, 0.82, '#6B3A20', ['#7A4528', '#4E2814', '#4E2814']))
        .join(''),
    ),
};
