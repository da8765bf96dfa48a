/** Round flags with a soft light over them; each is drawn on a field of 100 by 100. */
const flag = (content) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 100 100">
  <defs><clipPath id="round"><circle cx="50" cy="50" r="49"/></clipPath>
    <radialGradient id="light" cx=".32" cy=".24" r=".85"><stop offset="0" stop-color="#fff" stop-opacity=".3"/>
      <stop offset=".55" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#4A1600" stop-opacity=".24"/></radialGradient></defs>
  <g clip-path="url(#round)">${content}<rect width="100" height="100" fill="url(#light)"/></g>
  <circle cx="50" cy="50" r="48.500" fill="none" stroke="#4A1600" stroke-opacity=".12"/></svg>`;

/**
 * Returns a polygon with its tips on the outer radius and its notches on the inner one. The
 * default turn of -90 points the first tip up, as y grows downwards in SVG. For star(50, 52, 5,
 * 30, 11.5) the first tip is 50.00,22.00 and the next notch, 36 degrees on, is 56.76,42.70.
 */
function star(x, y, points, outer, inner, turn = -90) {
  const corners = Array.from({ length: points * 2 }, (_, corner) => {
    // Tips and notches together make points * 2 corners, so each step is 180 / points degrees,
    // converted here to radians.
    const angle = ((turn + (corner * 180) / points) * Math.PI) / 180;
    // Even corners are tips, so corner 0 is the one that turn aims.
    const radius = corner % 2 ? inner : outer;
    // Two decimals keep the markup short and round off the tiny errors of sine and cosine.
    return `${(x + radius * Math.cos(angle)).toFixed(2)},${(y + radius * Math.sin(angle)).toFixed(2)}`;
  });
  // The polygon sets no fill, so it takes the colour of the group around it; without such a group
  // it would be black.
  return `<polygon points="${corners.join(' ')}"/>`;
}

/**
 * Draws only the red stripes and leaves gaps of equal height for the ground to show through. With
 * 7 stripes of 100 / 14, the last starts at 85.71 and ends at 92.86, so the bottom band stays
 * white.
 */
const stripes = (count, height) =>
  Array.from(
    { length: count },
    (_, row) => `<rect y="${row * 2 * height}" width="100" height="${height}" fill="#CC0001"/>`,
  ).join('');

/**
 * This holds the function that flag returns, not markup, and two keys below share it. The blue
 * field is 57.14 high, eight of the fourteen bands, so its lower edge meets a stripe's edge.
 */
const malaysia = flag(`<rect width="100" height="100" fill="#fff"/>${stripes(7, 100 / 14)}
  <rect width="58" height="57.140" fill="#010066"/>
  <g fill="#FFCC00"><path d="M32 14A17 17 0 1 0 32 46 13.800 13.800 0 1 1 32 14Z"/>${star(39, 30, 14, 12, 5.5)}</g>`);

/**
 * The triangle stands outside the group because the group sets its fill to none and draws strokes
 * alone.
 */
const crest = `<g fill="none" stroke="#CF1126" stroke-linecap="round">
  <path d="M35 43A15.500 15.500 0 1 0 65 43" stroke-width="6"/><path d="M50 27V66" stroke-width="3"/>
  <path d="M41 36.500Q50 44 59 36.500M43.500 31Q50 36 56.500 31" stroke-width="3.200"/><path d="M33 71Q50 79 67 71" stroke-width="5"/>
  <path d="M29 66V42M71 66V42" stroke-width="4"/></g><path d="M50 19 56 26H44Z" fill="#CF1126"/>`;

/** Hangs in soft folds and fills the whole picture. */
const malaysianCloth =
  () => `<svg xmlns="http://www.w3.org/2000/svg" width="1074" height="492" viewBox="0 0 200 91.600">
  <defs><linearGradient id="folds">${[0, 0.14, 0.3, 0.46, 0.62, 0.8, 1]
    .map(
      (at, fold) =>
        `<stop offset="${at}" stop-color="${fold % 2 ? '#4A0A00' : '#fff'}" stop-opacity="${fold % 2 ? 0.26 : 0.2}"/>`,
    )
    .join('')}</linearGradient></defs>
  <rect width="200" height="92" fill="#fff"/><g transform="scale(2 .917)">${stripes(7, 100 / 14)}</g>
  <rect width="100" height="52.300" fill="#010066"/><g fill="#FFCC00" transform="translate(14 -4)">
  <path d="M32 14A17 17 0 1 0 32 46 13.800 13.800 0 1 1 32 14Z"/>${star(45, 30, 14, 15, 7)}</g>
  <rect width="200" height="92" fill="url(#folds)"/></svg>`;

/**
 * Each value is a function that returns a whole SVG document. All but malaysianCloth come from
 * flag, which clips the square content to a circle, so anything near the corners is lost.
 * Singapore's five stars sit on a circle of radius 9 around 50, 26, 72 degrees apart: the first at
 * 50, 17 and the second at about 58.56, 23.22.
 */
export const flags = {
  malaysia,
  malaysianCloth,
  indonesia: flag(
    '<rect width="100" height="50" fill="#E70011"/><rect y="50" width="100" height="50" fill="#fff"/>',
  ),
  thailand:
    flag(`<rect width="100" height="100" fill="#A51931"/><rect y="16.700" width="100" height="66.600" fill="#F4F5F8"/>
    <rect y="33.300" width="100" height="33.400" fill="#2D2A4A"/>`),
  vietnam: flag(
    `<rect width="100" height="100" fill="#DA251D"/><g fill="#FFFF00">${star(50, 52, 5, 30, 11.5)}</g>`,
  ),
  bangladesh: flag(
    '<rect width="100" height="100" fill="#006A4E"/><circle cx="47" cy="50" r="26" fill="#F42A41"/>',
  ),
  malay: malaysia,
  brunei: flag(`<rect width="100" height="100" fill="#F7E017"/><path d="M0 8 100 56V84L0 36Z" fill="#fff"/>
    <path d="M0 36 100 84V100L0 56Z" fill="#000"/>${crest}`),
  singapore:
    flag(`<rect width="100" height="50" fill="#EE2536"/><rect y="50" width="100" height="50" fill="#fff"/><g fill="#fff"><path d="M34 10A16 16 0 1 0 34 41 18 18 0 0 1 34 10Z"/>
    ${[0, 1, 2, 3, 4].map((point) => star(50 + 9 * Math.sin((point * 72 * Math.PI) / 180), 26 - 9 * Math.cos((point * 72 * Math.PI) / 180), 5, 3.4, 1.4)).join('')}</g>`),
  english: flag(`<rect width="100" height="100" fill="#012169"/>
    <path d="M0 0 100 100M100 0 0 100" stroke="#fff" stroke-width="17"/><path d="M0 0 100 100M100 0 0 100" stroke="#C8102E" stroke-width="6"/>
    <path d="M50 0V100M0 50H100" stroke="#fff" stroke-width="29"/><path d="M50 0V100M0 50H100" stroke="#C8102E" stroke-width="17"/>`),
  chinese: flag(`<rect width="100" height="100" fill="#EE1C25"/><g fill="#FFFF00">${star(35, 42, 5, 17, 6.5)}
    ${star(60, 22, 5, 5.5, 2.2, -60)}${star(69, 34, 5, 5.5, 2.2, -100)}${star(69, 49, 5, 5.5, 2.2, -80)}${star(60, 61, 5, 5.5, 2.2, -60)}</g>`),
  iban: flag(`<rect width="100" height="100" fill="#FFCC00"/><path d="M0 0H22L100 78V100H78L0 22Z" fill="#000"/>
    <path d="M0 0H22L100 78V100Z" fill="#E4002B"/><g fill="#FFCC00">${star(50, 50, 9, 21, 10)}</g>`),
};
