/*
 * Draws dishes that other drawings are served in, and some kitchen things that stand alone.
 * `bowl`, `plate` and `bananaLeaf` take markup as content, paint it after their own shapes and
 * return a whole `sheet`, so they can't be nested; `sauce` returns a bare group and needs a
 * surrounding sheet for its filters. Content is moved and enlarged: on a plate, by 1.25, the point
 * 120, 50 lands at 120, 104.5 of the sheet. Content must not reuse the ids of its dish, such as
 * `rim`, `leaf` or `ware`.
 */
import { gradient, sheet } from './soft.mjs';

/** A deep bowl, its opening 200 wide; `content` lies on the filling around 100, 46 and may rise above the rim. */
export const bowl = ([light, deep], filling, content, above = '') =>
  sheet(
    200,
    200,
    `<defs>${gradient('ware', light, deep)}<radialGradient id="filling"><stop offset=".5" stop-color="${filling[0]}"/><stop offset="1" stop-color="${filling[1]}"/></radialGradient>
      <clipPath id="within"><path d="M0-70H200V102C188 130 130 139 100 139S12 130 0 102Z"/></clipPath></defs>
    <path d="M66 172H134L129 192Q100 198 71 192Z" fill="${deep}" filter="url(#puff2)"/>
    <path d="M3 98C6 150 52 182 100 182S194 150 197 98Z" fill="url(#ware)" filter="url(#puff8)"/>
    <ellipse cx="100" cy="98" rx="97" ry="45" fill="${light}" filter="url(#puff2)"/><ellipse cx="100" cy="101" rx="88" ry="38.500" fill="url(#filling)"/>
    <g clip-path="url(#within)" transform="translate(-9 42) scale(1.09 1.22)">${content}</g><g transform="translate(0 36)">${above}</g>`,
  );

/** A small open bowl of sauce, placed inside other drawings. */
export const sauce = (
  x,
  y,
  scale,
  color,
  ware = '#FFFFFF',
) => `<g transform="translate(${x} ${y}) scale(${scale})">
    <path d="M-30-4C-28 16-14 24 0 24S28 16 30-4Z" fill="${ware}" filter="url(#puff4)"/><ellipse cy="-4" rx="30" ry="12" fill="${ware}" filter="url(#puff1)"/>
    <ellipse cy="-3" rx="25" ry="9" fill="${color}" filter="url(#puff1)"/></g>`;

/** A flat plate of 240 by 110, its rim in one colour and its middle around 120, 50. */
export const plate = (rim, content = '', middle = '#FFFFFF') =>
  sheet(
    240,
    170,
    `<defs>${gradient('rim', '#FFFFFF', rim)}</defs><g transform="translate(0 40)">
    <ellipse cx="120" cy="74" rx="112" ry="49" fill="${rim}" filter="url(#puff4)"/><ellipse cx="120" cy="68" rx="117" ry="50" fill="url(#rim)" filter="url(#puff2)"/>
    <ellipse cx="120" cy="68" rx="88" ry="35" fill="${middle}" filter="url(#puff2)"/><g transform="translate(-30 2) scale(1.25)">${content}</g></g>`,
  );

/** A banana leaf that carries a dish. */
export const bananaLeaf = (content) =>
  sheet(
    240,
    150,
    `<defs>${gradient('leaf', '#8CD26C', '#3E9A47')}</defs><g transform="translate(0 20)">
    <path d="M4 74C20 30 92 18 150 22 196 24 226 40 236 62 226 98 170 122 112 120 56 118 16 104 4 74Z" fill="url(#leaf)" filter="url(#puff4)"/>
    <path d="M6 75Q120 56 234 62" fill="none" stroke="#C9EDA6" stroke-width="3"/>
    <path d="M40 70 56 40M74 66 92 30M112 63 130 25M150 61 168 28M188 61 204 38M40 73 60 104M76 70 98 116M114 67 136 117M152 65 174 109M190 63 208 92" stroke="#79C35F" stroke-width="1.600"/>
    <g transform="translate(-20 4) scale(1.16)">${content}</g></g>`,
  );

/**
 * Pictures without a dish on them, each a function without arguments that returns a whole sheet.
 */
export const tableware = {
  // Inside the arrow, `plate` is the function above and not this property, so nothing calls
  // itself. Content is left out and defaults to an empty string, which gives an empty plate.
  plate: () => plate('#FFD9C2'),
  plateBlue: () => plate('#BFE0EE'),
  plateGreen: () => plate('#C6E6BC'),
  plateYellow: () => plate('#FFE09A'),
  plateLilac: () => plate('#DCCBF2'),
  // The same outline is painted twice: first dark and 10 lower, as the thickness of the wood, then
  // the lighter surface over it. A change to one path has to be made in the other too.
  board: () =>
    sheet(
      240,
      120,
      `<defs>${gradient('wood', '#E8B27A', '#B97840')}</defs><path d="M22 24H218Q226 24 228 32L238 86Q240 98 226 98H14Q0 98 2 86L12 32Q14 24 22 24Z" fill="#9C6030" transform="translate(0 10)"/>
      <path d="M22 24H218Q226 24 228 32L238 86Q240 98 226 98H14Q0 98 2 86L12 32Q14 24 22 24Z" fill="url(#wood)" filter="url(#puff4)"/>
      <path d="M16 44Q80 38 120 46T224 42M10 66Q90 74 130 64T232 70M8 84Q60 78 110 86T230 84" fill="none" stroke="#A66B37" stroke-opacity=".4" stroke-width="2"/>`,
    ),
  // The darker ellipse lies 8 lower and shows only as an edge below the lighter one, so it must
  // stay first.
  coaster: () =>
    sheet(
      200,
      90,
      `<ellipse cx="100" cy="50" rx="97" ry="37" fill="#B97840" filter="url(#puff4)"/><ellipse cx="100" cy="42" rx="97" ry="37" fill="#E8B27A" filter="url(#puff4)"/>`,
    ),
  // Painted from the inside out: pale glass, filling, flecks, lid and at last the half transparent
  // streak of light. The filling is inset by 7 on the left and right, which leaves the glass
  // visible as a rim around it.
  sambalJar: () =>
    sheet(
      110,
      130,
      `<defs>${gradient('chilli', '#EE4B35', '#A81D16')}</defs><rect x="6" y="26" width="98" height="100" rx="24" fill="#EAF5F9" opacity=".75" filter="url(#puff4)"/>
      <rect x="13" y="42" width="84" height="78" rx="18" fill="url(#chilli)" filter="url(#puff4)"/><g fill="#FFC24A">${[
        [30, 62],
        [52, 78],
        [74, 58],
        [80, 92],
        [38, 98],
        [60, 106],
      ]
        .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="3.400" ry="2.400"/>`)
        .join('')}</g>
      <rect x="14" y="5" width="82" height="26" rx="9" fill="#FFB27A" filter="url(#puff4)"/><path d="M20 44V104" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>`,
    ),
  // The stem starts at 54, above the lower edge of the cap. The cap is painted afterwards and
  // hides that end, so the two join without a gap.
  mushroom: () =>
    sheet(
      110,
      110,
      `<path d="M40 54H70C68 78 74 92 78 100 66 108 44 108 32 100 36 92 42 78 40 54Z" fill="#FFF6EA" filter="url(#puff4)"/>
      <path d="M4 58C4 22 30 5 55 5S106 22 106 58C96 70 14 70 4 58Z" fill="#C99268" filter="url(#puff8)"/><path d="M14 61Q55 72 96 61" fill="none" stroke="#8F5F3C" stroke-width="3" stroke-linecap="round" opacity=".5"/>`,
    ),
};
