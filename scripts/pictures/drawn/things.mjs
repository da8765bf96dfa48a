/*
 * Draws the single pictures of an ordering app as SVG text: pins, badges, parcels, money, cards
 * and small scenes. Each entry of `things` is a function that builds its markup when called,
 * either through `sheet` or through `pinWith`, `badge` and `payCard`, which supply a shared ground
 * and add a sign on top. Brand colours come from `colors`, so a change there reaches the drawings,
 * while the hex values beside them stay as they are. Gradient ids are short and recur between
 * drawings, as they only need to be unique within one sheet.
 */
import { colors } from '../tints.mjs';
import { appleMark, googleMark, mapPin, ownMark } from './marks.mjs';
import { gradient, sheet } from './soft.mjs';

/**
 * `primaryDark` mostly serves as the shaded partner of `primary`, as on the side of the bag and
 * the box or at the lower end of the wallet's gradient.
 */
const { primary, primaryDark, secondary } = colors;

/**
 * Returns a group and not a sheet, so the mark can be laid on the bag and the box. The scale
 * applies to the mark alone: `x` and `y` are in the units of the drawing around it.
 */
const logo = (x, y, scale, color) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${ownMark(color)}</g>`;

/**
 * The tip is at 32, 81, close to the lower edge of the sheet. `sign` is markup in the sheet's own
 * coordinates and has to stay on the white disc, which has its centre at 32, 31 and a radius of
 * 19. The pins pass their own colour in the sign once more, so that it matches the pin around the
 * disc.
 */
const pinWith = (color, sign) =>
  sheet(
    64,
    84,
    `<path d="M32 81C26 67 4 55 4 31A28 28 0 0 1 60 31C60 55 38 67 32 81Z" fill="${color}" filter="url(#puff4)"/><circle cx="32" cy="31" r="19" fill="#FFFDFB" filter="url(#puff1)"/>${sign}`,
  );

/**
 * Here `sign` is only path data, unlike in `pinWith` and `payCard`, because all badges share one
 * stroke. That stroke is 11 wide with round ends, so a sign needs about 6 units of room on every
 * side.
 */
const badge = (from, to, sign) =>
  sheet(
    100,
    100,
    `<defs>${gradient('b', from, to)}</defs><circle cx="50" cy="50" r="47" fill="url(#b)" filter="url(#puff4)"/>
    <path d="${sign}" fill="none" stroke="#FFFDFB" stroke-width="11" stroke-linecap="round" stroke-linejoin="round" filter="url(#puff1)"/>`,
  );

/**
 * `sign` is markup that is put on the card unchanged, so the caller has to place and scale it
 * within 160 by 104.
 */
const payCard = (sign) =>
  sheet(
    160,
    104,
    `<rect x="4" y="4" width="152" height="96" rx="18" fill="#FFFFFF" stroke="#F0DDD2" stroke-width="2.500" filter="url(#puff1)"/>${sign}`,
  );

/**
 * Widths and heights given to `sheet` are drawing units; the resulting picture is three times as
 * large. An entry's shapes have to fit these units, as whatever lies outside the view box is cut
 * off.
 */
export const things = {
  // The same tip position as in `pinWith`, at 32, 81 on a sheet of 64 by 84, so this pin and those
  // with a sign can take each other's place.
  pin: () => sheet(64, 84, mapPin(32, 81, 1.06)),
  checkBadge: () => badge('#7ED481', colors.success, 'M29 52 44 67 72 36'),
  crossBadge: () => badge('#FF7A6B', colors.danger, 'M34 34 66 66M66 34 34 66'),
  // The last part of the path is only 0.1 long. Its round ends turn it into a dot as wide as the
  // stroke, the point of the question mark. The dotted lines in `town`, `voucherCard` and
  // `wayToPin` use the same effect with dashes of 0.1.
  questionBadge: () =>
    badge(secondary, primary, 'M37 38Q38 25 51 25 64 26 64 38 64 48 51 53V59M51 75V75.100'),
  // The order gives the bag its depth. The dark handle comes first, so its ends vanish behind the
  // bag; side and front follow, and the light handle is painted over the front, where its ends
  // stay visible. The logo gets its filter from a group around it, since `logo` adds none.
  paperBag: () =>
    sheet(
      130,
      160,
      `<defs>${gradient('front', '#FF9A4D', primary)}${gradient('side', primaryDark, '#C24410')}</defs>
      <path d="M40 44C40 6 82 6 82 44" fill="none" stroke="#B8430F" stroke-width="6.500" stroke-linecap="round"/>
      <path d="M100 38 122 46 118 146Q118 151 113 152L98 156Z" fill="url(#side)" filter="url(#puff2)"/>
      <path d="M15 38H102L100 156H22Q14 156 13.500 148L9 44Q9 38 15 38Z" fill="url(#front)" filter="url(#puff4)"/>
      <path d="M38 46C38 4 78 4 78 46" fill="none" stroke="#FFE9DC" stroke-width="6.500" stroke-linecap="round" filter="url(#puff1)"/>
      <g filter="url(#puff1)">${logo(36, 70, 0.5, '#FFFDFB')}</g>`,
    ),
  // Side and lid come before the front, which overlaps them by a little and so hides the seams:
  // the side starts at 94, while the front reaches to 96.
  deliveryBox: () =>
    sheet(
      130,
      120,
      `<defs>${gradient('face', '#FF8E45', primary)}${gradient('lid', '#FFB27A', '#FF8A43')}${gradient('dark', primaryDark, '#BB410E')}</defs>
      <path d="M94 28 124 14V84Q124 90 119 93L94 112Z" fill="url(#dark)" filter="url(#puff2)"/>
      <path d="M8 28 42 8Q45 6 49 6H119Q126 6 122 14L94 30Z" fill="url(#lid)" filter="url(#puff2)"/>
      <rect x="5" y="27" width="91" height="87" rx="10" fill="url(#face)" filter="url(#puff4)"/>
      <g filter="url(#puff1)">${logo(29, 43, 0.55, '#FFFDFB')}</g>`,
    ),
  // The slash is drawn twice. The first stroke, 20 wide in the surface colour, cuts a gap into the
  // arcs; the second, 9 wide, lies in its middle and leaves 5.5 free on each side. The gap is
  // paint and not a hole, so it blends in only on a background of `colors.surface`.
  wifiOff: () =>
    sheet(
      100,
      84,
      `<g fill="none" stroke="${colors.textMuted}" stroke-width="9" stroke-linecap="round">
        <path d="M9 33Q50-3 91 33M24 49Q50 26 76 49M38 63Q50 53 62 63"/></g><circle cx="50" cy="75" r="6.500" fill="${colors.textMuted}"/>
      <path d="M16 6 84 78" stroke="${colors.surface}" stroke-width="20" stroke-linecap="round"/><path d="M16 6 84 78" stroke="${colors.textMuted}" stroke-width="9" stroke-linecap="round"/>`,
    ),
  // The bubble and its tail at the lower left are one closed path, so the filter rounds them as a
  // single shape, with no edge where they meet.
  speechHeart: () =>
    sheet(
      120,
      104,
      `<defs>${gradient('s', '#FFFFFF', '#FFE6D8')}</defs>
      <path d="M30 4H92A26 26 0 0 1 118 30V52A26 26 0 0 1 92 78H52L30 99Q25 103 25 96V78A24 24 0 0 1 3 54V30A26 26 0 0 1 30 4Z" fill="url(#s)" filter="url(#puff2)"/>
      <path d="M60 64C42 52 36 44 36 34 36 24 50 19 60 30 70 19 84 24 84 34 84 44 78 52 60 64Z" fill="${primary}" filter="url(#puff2)"/>`,
    ),
  // The stars are 24 apart. Each is 20 wide, and its outline of 3 in the same colour rounds the
  // points and adds 3 more, which leaves a gap of 1. A larger star or a thicker outline would make
  // neighbours touch.
  speechStars: () =>
    sheet(
      140,
      90,
      `<defs>${gradient('s', '#FFFFFF', '#FFE6D8')}</defs>
      <path d="M26 4H114A23 23 0 0 1 137 27V43A23 23 0 0 1 114 66H110V81Q110 88 105 83L88 66H26A23 23 0 0 1 3 43V27A23 23 0 0 1 26 4Z" fill="url(#s)" filter="url(#puff2)"/>
      <g fill="${colors.ratingStar}" stroke="${colors.ratingStar}" stroke-width="3" stroke-linejoin="round" filter="url(#puff1)">${[
        22, 46, 70, 94, 118,
      ]
        .map(
          (x) =>
            `<path d="M${x} 25 ${x + 3} 32 ${x + 10} 32.600 ${x + 4.7} 37 ${x + 6.2} 44 ${x} 40.400 ${x - 6.2} 44 ${x - 4.7} 37 ${x - 10} 32.600 ${x - 3} 32Z"/>`,
        )
        .join('')}</g>`,
    ),
  // The body's gradient is written out because it runs from left to right over three stops,
  // whereas `gradient` makes two stops from top to bottom. The top ellipse comes last and covers
  // the straight upper edge of the body.
  podium: () =>
    sheet(
      200,
      90,
      `<defs><linearGradient id="body"><stop offset="0" stop-color="#FFE3D0"/><stop offset=".35" stop-color="#FFF6F0"/><stop offset="1" stop-color="#FFC49E"/></linearGradient>
        ${gradient('top', '#FFFFFF', '#FFEBDD')}</defs>
      <path d="M3 32V58C3 75 46 88 100 88S197 75 197 58V32Z" fill="url(#body)"/><ellipse cx="100" cy="32" rx="97" ry="30" fill="url(#top)" filter="url(#puff2)"/>`,
    ),
  /** A piece of town seen from above its corner, roads and park included. */
  town: () =>
    sheet(
      400,
      250,
      `<defs><clipPath id="land"><rect width="200" height="200" rx="26"/></clipPath></defs>
      ${[30, 27, 24, 21, 18, 15, 12, 9]
        .map(
          (y) =>
            `<rect width="200" height="200" rx="26" transform="matrix(.98 .49 -.98 .49 200 ${y})" fill="${y > 20 ? '#E99B6A' : '#F8C19C'}"/>`,
        )
        .join('')}
      <g transform="matrix(.98 .49 -.98 .49 200 6)"><g clip-path="url(#land)"><rect width="200" height="200" fill="#FFF4EA"/>
        <rect x="12" y="12" width="70" height="58" rx="10" fill="#CDEBC1"/><rect x="108" y="12" width="80" height="58" rx="10" fill="#FFE2CC"/>
        <rect x="12" y="98" width="70" height="90" rx="10" fill="#FFE2CC"/><rect x="108" y="98" width="80" height="36" rx="10" fill="#BFE5F3"/>
        <rect x="108" y="148" width="80" height="40" rx="10" fill="#CDEBC1"/>
        <path d="M95-10V210M-10 84H210" stroke="#fff" stroke-width="19"/>
        <path d="M52 84H160" fill="none" stroke="${primary}" stroke-width="7" stroke-linecap="round" stroke-dasharray=".1 13"/></g></g>`,
    ),
  // Two notes are painted first and the wallet over them, so only their upper parts stick out: the
  // yellow one starts at 14, the wallet at 28. The clasp ends in a half circle of radius 16,
  // matching its height from 62 to 94, and reaches 4 beyond the wallet's right edge.
  walletFull: () =>
    sheet(
      150,
      130,
      `<defs>${gradient('hide', '#FF9A4D', primaryDark)}</defs><rect x="24" y="6" width="96" height="60" rx="10" fill="#7FD08A" transform="rotate(-7 72 36)" filter="url(#puff2)"/>
      <rect x="30" y="14" width="96" height="60" rx="10" fill="#FFD35C" filter="url(#puff2)"/><rect x="5" y="28" width="136" height="98" rx="20" fill="url(#hide)" filter="url(#puff4)"/>
      <path d="M145 62H112A16 16 0 0 0 112 94H145Z" fill="#FFB27A" filter="url(#puff2)"/><circle cx="114" cy="78" r="6.500" fill="#FFFDFB" filter="url(#puff1)"/>`,
    ),
  // Within a stack the coins must go from the bottom up, that is from the larger y to the smaller,
  // so each covers the top of the one below. Steps of 16 keep an edge of every coin visible. The
  // left stack has four coins, the right one two, with the star above it.
  coins: () =>
    sheet(
      150,
      130,
      [
        [52, 112],
        [52, 96],
        [52, 80],
        [106, 116],
        [106, 100],
        [52, 64],
      ]
        .map(
          ([x, y]) =>
            `<g transform="translate(${x} ${y})"><path d="M-40-8V4C-40 16 40 16 40 4V-8Z" fill="#E08A14" filter="url(#puff2)"/><ellipse cy="-8" rx="40" ry="13" fill="#FFC93C" filter="url(#puff2)"/><ellipse cy="-8" rx="28" ry="8" fill="#F7AE1D"/></g>`,
        )
        .join('') +
        `<path d="M110 16 115 33 133 35 118 45 123 63 109 52 94 61 100 44 87 32 104 32Z" fill="${colors.ratingStar}" stroke="${colors.ratingStar}" stroke-width="4" stroke-linejoin="round" filter="url(#puff2)"/>`,
    ),
  // The awning has six stripes, `primary` for an even index and cream for an odd one. At the foot
  // each is 30 wide and ends in an arc, so stripe 1 spans 30 to 60; the tops are narrower, which
  // makes the awning flare. Its 180 units are scaled by .945 to about 170 to fit the sheet. The
  // dark bar is painted last, over the upper ends of the stripes.
  storefront: () =>
    sheet(
      180,
      160,
      `<defs>${gradient('house', '#FFF3E8', '#FFD9BC')}</defs><rect x="16" y="50" width="148" height="104" rx="8" fill="url(#house)" filter="url(#puff4)"/>
      <rect x="30" y="84" width="68" height="46" rx="7" fill="#9ADCF2" filter="url(#puff2)"/><path d="M40 122 66 88H80L54 122Z" fill="#fff" opacity=".5"/><rect x="110" y="82" width="38" height="72" rx="7" fill="#B5622A" filter="url(#puff2)"/><circle cx="119" cy="120" r="3.500" fill="#FFD35C"/>
      <g transform="translate(5 1) scale(.945 .98)" filter="url(#puff2)">${[0, 1, 2, 3, 4, 5].map((index) => `<path d="M${20 + index * 24} 12H${44 + index * 22.5}L${30 + index * 30 - 0} 62A15 13 0 0 1 ${index * 30} 62Z" fill="${index % 2 ? '#FFFDFB' : primary}"/>`).join('')}</g>
      <rect x="14" y="5" width="152" height="14" rx="7" fill="${primaryDark}" filter="url(#puff2)"/>`,
    ),
  // The torn lower edge belongs to the outline itself: the points alternate between 132 and about
  // 143 on the way from right to left. The paper's gradient and filter thus follow the teeth.
  bill: () =>
    sheet(
      120,
      150,
      `<defs>${gradient('paper', '#FFFFFF', '#FFE6D5')}</defs><path d="M10 14Q10 4 20 4H100Q110 4 110 14V142L97 132 85 144 72 132 60 144 48 132 35 144 23 132 10 142Z" fill="url(#paper)" filter="url(#puff2)"/>
      <circle cx="60" cy="40" r="22" fill="${secondary}" filter="url(#puff2)"/><path d="M63 24 49 43H58L55 56 71 37H62Z" fill="#fff"/><g fill="#FFC9A8"><rect x="24" y="74" width="46" height="8" rx="4"/><rect x="82" y="74" width="14" height="8" rx="4"/><rect x="24" y="92" width="36" height="8" rx="4"/><rect x="82" y="92" width="14" height="8" rx="4"/></g><rect x="24" y="110" width="72" height="9" rx="4.500" fill="${primary}"/>`,
    ),
  // The flap is an open line on the letter and not a shape of its own. The dot in the upper right
  // corner is painted last, so it covers the corner and the end of that line.
  envelope: () =>
    sheet(
      140,
      104,
      `<defs>${gradient('letter', '#FFFFFF', '#FFDCC6')}</defs><rect x="4" y="4" width="132" height="96" rx="16" fill="url(#letter)" filter="url(#puff4)"/>
      <path d="M12 18 62 58Q70 64 78 58L128 18" fill="none" stroke="${primary}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/><circle cx="122" cy="16" r="14" fill="${primary}" filter="url(#puff2)"/>`,
    ),
  // The shoulders run down to 104, below the sheet, and are cut off by the clip path, which has
  // the same centre and radius as the ground. The clip sits on the group around the filtered
  // shapes, so their shading ends at the circle as well.
  person: () =>
    sheet(
      100,
      100,
      `<defs>${gradient('ground', '#FFD9C2', '#FFAE80')}<clipPath id="disc"><circle cx="50" cy="50" r="48"/></clipPath></defs><circle cx="50" cy="50" r="48" fill="url(#ground)"/>
      <g clip-path="url(#disc)"><path d="M14 104C14 70 34 62 50 62S86 70 86 104Z" fill="${primary}" filter="url(#puff4)"/><circle cx="50" cy="39" r="18.500" fill="#FFF3EA" filter="url(#puff4)"/></g>`,
    ),
  /** The card of a voucher: a stub for its picture, a notch, room for its texts. */
  voucherCard: () =>
    sheet(
      363,
      108,
      `<defs>${gradient('stub', '#FFD9C2', '#FFB88F')}<clipPath id="cut"><path d="M16 3H76A9 9 0 0 0 94 3H347Q360 3 360 16V92Q360 105 347 105H94A9 9 0 0 0 76 105H16Q3 105 3 92V16Q3 3 16 3Z"/></clipPath></defs>
      <g filter="url(#puff1)"><g clip-path="url(#cut)"><rect width="363" height="108" fill="#FFFDFB"/><rect width="85" height="108" fill="url(#stub)"/>
      <circle cx="344" cy="98" r="46" fill="${primary}" opacity=".08"/><circle cx="352" cy="12" r="26" fill="${secondary}" opacity=".12"/></g></g><path d="M85 18V92" stroke="#FFA877" stroke-width="2.400" stroke-linecap="round" stroke-dasharray=".1 7"/>`,
    ),
  // The margin of 8 is the same on all four sides, as 8 + 778 + 8 makes 794 and 8 + 253 + 8 makes
  // 269. The outline extends 1.5 into it and is not cut off.
  whiteCard: () =>
    sheet(
      794,
      269,
      `<rect x="8" y="8" width="778" height="253" rx="44" fill="#FFFFFF" stroke="#FFE9DD" stroke-width="3"/>`,
    ),
  /** What the balance is written on. */
  walletCard: () =>
    sheet(
      1050,
      400,
      `<defs><linearGradient id="card" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#C9430B"/><stop offset=".55" stop-color="#EE5C1B"/><stop offset="1" stop-color="#FF8B3D"/></linearGradient><clipPath id="edge"><rect width="1050" height="400" rx="56"/></clipPath></defs>
      <g clip-path="url(#edge)"><rect width="1050" height="400" fill="url(#card)"/><g fill="#FFFFFF">
      <circle cx="900" cy="120" r="230" opacity=".09"/><circle cx="900" cy="120" r="150" opacity=".1"/><circle cx="420" cy="470" r="210" opacity=".05"/><circle cx="60" cy="-40" r="150" opacity=".05"/></g></g>`,
    ),
  restaurantPin: () =>
    pinWith(
      primary,
      `<g stroke="${primary}" stroke-width="3.600" stroke-linecap="round" fill="none"><path d="M26 21V42M22 21V27Q22 31 26 31 30 31 30 27V21M39 42V21Q35 24 35 32H39"/></g>`,
    ),
  // The box is made of lines alone: a closed outline with six corners, then the edges that meet at
  // 32, 31, the centre of the disc.
  parcelPin: () =>
    pinWith(
      colors.warningDark,
      `<g fill="none" stroke="${colors.warningDark}" stroke-width="3.200" stroke-linejoin="round" stroke-linecap="round"><path d="M32 19 43 25V37L32 43 21 37V25ZM21 25 32 31 43 25M32 31V43"/></g>`,
    ),
  // Filled shapes instead of strokes: the helmet in the pin's colour, then the pale visor over it,
  // which has to come second to be seen.
  courierPin: () =>
    pinWith(
      primary,
      `<path d="M20.500 33A11.500 11.500 0 0 1 43.500 33V38.500Q43.500 41 41 41H23Q20.500 41 20.500 38.500Z" fill="${primary}"/><path d="M27 31H44.500V36H29.500Q27 36 27 33.500Z" fill="#FFE3D0"/>`,
    ),
  /** The surroundings of a point, which is at the tip of the pin in the middle. */
  destinationArea: () =>
    sheet(
      200,
      200,
      `<circle cx="100" cy="100" r="99" fill="${primary}" opacity=".1"/><circle cx="100" cy="100" r="98" fill="none" stroke="${primary}" stroke-width="1.500" opacity=".35"/>
      <ellipse cx="100" cy="100" rx="9" ry="4" fill="#7A2E0A" opacity=".3"/>${mapPin(100, 100, 0.62)}`,
    ),
  /** From a dot at the top to a pin at the foot. */
  wayToPin: () =>
    sheet(
      45,
      141,
      `<path d="M22.500 42V96" stroke="#FFB48E" stroke-width="3.500" stroke-linecap="round" stroke-dasharray=".1 9"/>
      <circle cx="22.500" cy="24" r="11" fill="${colors.positive}" filter="url(#puff2)"/><circle cx="22.500" cy="24" r="4.500" fill="#FFFDFB"/>${mapPin(22.5, 137, 0.45)}`,
    ),
  // The outline has the same colour as the fill. It only rounds the corners of the house and makes
  // it 0.8 larger all around.
  homePin: () =>
    pinWith(
      colors.positive,
      `<path d="M32 19.500 43 29.500H40.500V39.500Q40.500 41 39 41H25Q23.500 41 23.500 39.500V29.500H21Z" fill="${colors.positive}" stroke="${colors.positive}" stroke-width="1.600" stroke-linejoin="round"/>`,
    ),
  // The notes are painted from the back to the front, at 13.4, 28, then 9.2, 21, then 5, 14. The
  // group with the printed details uses the same 5, 14, so it has to move along if the front note
  // does. The yellow band comes last and goes over the whole stack.
  banknotes: () =>
    sheet(
      170,
      120,
      `<defs>${gradient('note', '#7FD6A0', '#2F9E63')}</defs>${[14, 7, 0]
        .map(
          (step) =>
            `<g transform="translate(${5 + step * 0.6} ${14 + step})"><rect width="150" height="84" rx="12" fill="url(#note)" filter="url(#puff2)"/></g>`,
        )
        .join('')}
      <g transform="translate(5 14)"><rect x="9" y="9" width="132" height="66" rx="7" fill="none" stroke="#D9F5E3" stroke-width="3"/><circle cx="75" cy="42" r="22" fill="#D9F5E3" filter="url(#puff2)"/>
      ${`<path d="M75 28 79 37.500 89 38.300 81.400 45 83.800 55 75 49.500 66.200 55 68.600 45 61 38.300 71 37.500Z" fill="#2F9E63"/>`}<circle cx="24" cy="42" r="6" fill="#D9F5E3"/><circle cx="126" cy="42" r="6" fill="#D9F5E3"/></g>
      <rect x="104" y="8" width="22" height="102" rx="4" fill="#FFD35C" filter="url(#puff2)"/>`,
    ),
  /** A card for the phone's own way to pay, with its maker's mark. */
  googlePayCard: () => payCard(`<g transform="translate(51 23) scale(1.210)">${googleMark}</g>`),
  // The mark is inserted as ready markup and takes no colour, unlike `ownMark`. Its offset and
  // scale are set here, because `payCard` doesn't centre what it is given.
  applePayCard: () => payCard(`<g transform="translate(57 27) scale(2.100)">${appleMark}</g>`),
};
