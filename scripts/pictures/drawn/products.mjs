/*
 * Draws shop goods as layered SVG markup, from the back of the object to its front, and passes
 * each drawing with a width and a height to `sheet`. A picture first puts its gradients and clip
 * paths into `defs`, and the shapes after that refer to them by id. The same id can mean different
 * things in different pictures, such as `cloth` in the dress and the shirt, so ids have to be
 * resolved within one picture. The `puff` and `melt` filters are referred to in the same way but
 * are not defined in these drawings.
 */
import { gradient, sheet } from './soft.mjs';

/**
 * The petals sit above the centre and turn around it in steps of 72 degrees, which closes the
 * circle after five. A petal reaches from 0.2 to 9 units out, and the heart, painted last, hides
 * the inner ends. At size 1.35 the flower is therefore about 12 units in radius.
 */
const flower = (x, y, size, petals, heart) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${[0, 72, 144, 216, 288]
    .map(
      (turn) => `<ellipse cy="-4.600" rx="3.400" ry="4.400" fill="${petals}" transform="rotate(${turn})"/>`,
    )
    .join('')}<circle r="2.600" fill="${heart}"/></g>`;

/**
 * A `flip` of -1 mirrors the bud. The mirroring applies before the turn, so `turn` keeps its
 * direction on the page for both buds. The fill `bud` has to be defined by the picture that uses
 * this shape.
 */
const earbud = (x, turn, flip = 1) => `<g transform="translate(${x} 52) rotate(${turn}) scale(${flip} 1)">
  <rect x="-9" y="4" width="18" height="52" rx="9" fill="url(#bud)" filter="url(#puff2)"/>
  <ellipse cx="13" cy="-1" rx="11" ry="9" fill="#44516B" transform="rotate(24 13 -1)" filter="url(#puff2)"/>
  <circle r="21" fill="url(#bud)" filter="url(#puff4)"/><rect x="-4" y="-15" width="8" height="14" rx="4" fill="#7C8BA8"/></g>`;

/** What the marketplace sells. Each picture fills the width of a page, so these are drawn in more detail. */
export const products = {
  // The order makes the buds stand inside the case: lid, dark well, buds, then the front. The
  // stems reach down to about 108 while the front begins at 88, so the front has to come after
  // them to hide their ends. The second bud is mirrored, which makes the two dark tips face each
  // other. Lid, well and front are centred on 110, half the width.
  earbuds: () =>
    sheet(
      220,
      210,
      `<defs>${gradient('case', '#5AA9F2', '#1565C0')}${gradient('lid', '#8CC6FA', '#2F80D6')}${gradient('bud', '#FFFFFF', '#DCE5F2')}${gradient('well', '#0D4488', '#0A3468')}</defs>
      <path d="M34 92V52Q34 10 76 10H144Q186 10 186 52V92Z" fill="url(#lid)" filter="url(#puff4)"/>
      <path d="M48 92V56Q48 24 80 24H140Q172 24 172 56V92Z" fill="url(#well)"/>
      ${earbud(82, -7)}${earbud(138, 7, -1)}
      <path d="M24 96Q24 88 34 88H186Q196 88 196 96V142Q196 202 136 202H84Q24 202 24 142Z" fill="url(#case)" filter="url(#puff8)"/>
      <rect x="96" y="104" width="28" height="6" rx="3" fill="#0D4488" opacity=".6"/><circle cx="110" cy="132" r="4.500" fill="#8CF5B0"/>
      <path d="M42 116Q40 172 84 186" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".35"/>`,
    ),
  // Both strap halves run 18 units under the body, which spans 48 to 182, and the button on the
  // right starts 4 units inside its edge. They must be painted before the body so that no gap
  // shows. The glass is inset by 11 on all sides, so resizing the body means resizing the glass as
  // well. The white line crosses the heart because it follows it. The bar at the bottom is two
  // separate pieces, 44 and 22 wide with a gap of 4, so changing one does not adjust the other.
  fitnessWatch: () =>
    sheet(
      170,
      230,
      `<defs>${gradient('strap', '#4C5B66', '#1E272C')}${gradient('body', '#8A98A3', '#37444C')}${gradient('glass', '#1B2530', '#05080B')}</defs>
      <path d="M46 66 54 12Q56 4 64 4H106Q114 4 116 12L124 66Z" fill="url(#strap)" filter="url(#puff4)"/>
      <path d="M46 164 54 218Q56 226 64 226H106Q114 226 116 218L124 164Z" fill="url(#strap)" filter="url(#puff4)"/>
      <g fill="#0E1417" opacity=".7"><rect x="80" y="182" width="10" height="5" rx="2.500"/><rect x="80" y="194" width="10" height="5" rx="2.500"/><rect x="80" y="206" width="10" height="5" rx="2.500"/></g>
      <rect x="146" y="96" width="13" height="28" rx="6" fill="#5B6972" filter="url(#puff2)"/>
      <rect x="20" y="48" width="130" height="134" rx="38" fill="url(#body)" filter="url(#puff4)"/>
      <rect x="31" y="59" width="108" height="112" rx="29" fill="url(#glass)"/>
      <path d="M85 98C78 84 56 88 58 106 60 120 76 130 85 138 94 130 110 120 112 106 114 88 92 84 85 98Z" fill="#FF6B5E" filter="url(#puff2)"/>
      <path d="M40 112H66L74 98 86 126 96 106 101 112H130" fill="none" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
      <g fill="#7BE495"><rect x="50" y="150" width="44" height="6" rx="3"/></g><rect x="98" y="150" width="22" height="6" rx="3" fill="#36454F"/>
      <path d="M40 128V88Q40 68 60 68H104Q66 74 52 142 40 140 40 128Z" fill="#fff" opacity=".1"/>`,
    ),
  // The screen is inset by 8 within its frame. No clip path holds the hills and the pale glare in;
  // instead, their outlines repeat the screen's 6-unit corner curves, as in `Q200 116 194 116`. If
  // the screen's size or radius changes, these paths have to change too, or they will stick out
  // over the frame. The stand is painted first so that the screen and the keyboard slab cover its
  // upper part, and the front lip at 150 comes last to cover the slab's lower edge.
  laptopStand: () =>
    sheet(
      250,
      210,
      `<defs>${gradient('metal', '#F4F7F8', '#A9B4BA')}${gradient('dark', '#C4CDD2', '#7E8A91')}${gradient('screen', '#7ED6A5', '#1F7A4D')}${gradient('frame', '#4A545B', '#23292D')}</defs>
      <path d="M62 204Q56 204 58 198L92 142H158L192 198Q194 204 188 204H168L144 164H106L82 204Z" fill="url(#dark)" filter="url(#puff4)"/>
      <rect x="50" y="190" width="150" height="14" rx="7" fill="url(#metal)" filter="url(#puff2)"/>
      <rect x="42" y="6" width="166" height="118" rx="12" fill="url(#frame)" filter="url(#puff2)"/>
      <rect x="50" y="14" width="150" height="102" rx="6" fill="url(#screen)"/>
      <path d="M50 96Q86 62 118 88T200 70V110Q200 116 194 116H56Q50 116 50 110Z" fill="#145C38" opacity=".55"/><path d="M50 106Q96 84 134 102T200 96V110Q200 116 194 116H56Q50 116 50 110Z" fill="#0E472B" opacity=".6"/>
      <circle cx="164" cy="42" r="13" fill="#FFE9A8"/><path d="M50 20Q50 14 56 14H128L74 116H56Q50 116 50 110Z" fill="#fff" opacity=".13"/>
      <path d="M30 124H220L238 146Q240 154 230 154H20Q10 154 12 146Z" fill="url(#metal)" filter="url(#puff2)"/>
      <path d="M48 129H202L211 141H39Z" fill="#59646B"/><g stroke="#8B979E" stroke-width="1.600"><path d="M45 133H205M42 137H208M72 129 66 141M96 129 93 141M120 129V141M148 129 150 141M176 129 182 141"/></g>
      <rect x="20" y="150" width="210" height="10" rx="5" fill="url(#dark)" filter="url(#puff2)"/>`,
    ),
  wrapDress: () => {
    // This outline is used twice, as the visible dress and as the clip for what is printed on it.
    // Keeping it in one place means that a change to the cut also trims the pattern correctly.
    const cut =
      'M74 36 84 32Q100 54 116 32L126 36 152 52Q160 58 156 68L144 94 131 86 128 108Q152 156 166 214 134 234 100 230 66 234 34 214 48 156 72 108L69 86 56 94 44 68Q40 58 48 52Z';
    // These are flower centres in picture coordinates. They may lie close to the edge of the
    // dress, since the clip cuts off what hangs over. The order counts as well: the index decides
    // size and petal colour, so inserting a flower changes those after it.
    const blossoms = [
      [64, 62],
      [88, 74],
      [120, 60],
      [140, 72],
      [104, 96],
      [82, 118],
      [120, 128],
      [68, 150],
      [98, 152],
      [136, 162],
      [58, 184],
      [86, 186],
      [116, 190],
      [148, 198],
      [72, 214],
      [104, 216],
      [132, 216],
    ];
    // The hanger comes first, so the dress covers it except above the shoulders and in the
    // neckline. Flowers, seams and belt share one clipped group; the tied ends of the belt come
    // after it, unclipped, so that they can hang past the waist. Every third flower is larger and
    // the petal colours alternate, so the combination repeats after six: flower 0 is large with
    // darker petals, flower 3 is large with paler ones.
    return sheet(
      200,
      240,
      `<defs>${gradient('cloth', '#F06AA0', '#AD1457')}<clipPath id="cut"><path d="${cut}"/></clipPath></defs>
      <path d="M100 24V17Q100 13 104 11 110 8 106 4 101 0 95 6M60 44Q100 14 140 44" fill="none" stroke="#B98A5E" stroke-width="5" stroke-linecap="round" filter="url(#puff1)"/>
      <g filter="url(#puff4)"><path d="${cut}" fill="url(#cloth)"/></g>
      <g clip-path="url(#cut)">${blossoms.map(([x, y], index) => flower(x, y, index % 3 ? 1 : 1.35, index % 2 ? '#FFE3EE' : '#FFC2D8', '#FFC94D')).join('')}
        <path d="M116 32Q108 74 71 104" fill="none" stroke="#7F0D3F" stroke-width="3" opacity=".6"/><path d="M72 108Q98 116 128 108M128 110Q104 150 112 232" fill="none" stroke="#7F0D3F" stroke-width="3" opacity=".5"/>
        <path d="M66 98 134 94 133 110 67 112Z" fill="#8E1048"/></g>
      <path d="M74 102Q56 98 54 110 58 118 72 110M74 106Q60 124 58 142M76 108Q74 128 80 140" fill="none" stroke="#C62768" stroke-width="6" stroke-linecap="round" filter="url(#puff1)"/>`,
    );
  },
  // The shirt is mirrored around x 115, half the width, so a point at x has its partner at 230 -
  // x: the sleeve corners at 8 and 222, or the hem at 50 and 180. Moving one side alone makes the
  // shirt lopsided. The dark inside of the neck comes before the button strip and the collar,
  // because the collar has to cover the edges of both. The buttons follow last of these. The small
  // badge and the faint creases are not mirrored.
  poloShirt: () =>
    sheet(
      230,
      210,
      `<defs>${gradient('cloth', '#8FA6B2', '#4C626D')}${gradient('inside', '#3C4E57', '#2C3A41')}</defs>
      <path d="M82 18Q115 40 148 18L196 38Q206 43 210 54L222 96 186 108 178 84 180 190Q180 202 168 202H62Q50 202 50 190L52 84 44 108 8 96 20 54Q24 43 34 38Z" fill="url(#cloth)" filter="url(#puff8)"/>
      <g fill="none" stroke="#DCE6EB" stroke-width="3.500" opacity=".8"><path d="M15 80 50 92M215 80 180 92"/></g>
      <path d="M86 16Q115 34 144 16L138 42 115 56 92 42Z" fill="url(#inside)"/>
      <path d="M104 50H126V104Q115 110 104 104Z" fill="#5D7480" filter="url(#puff1)"/>
      <path d="M84 12Q76 18 74 28L92 62 115 50Q92 36 92 14 88 10 84 12ZM146 12Q154 18 156 28L138 62 115 50Q138 36 138 14 142 10 146 12Z" fill="#A9BDC7" filter="url(#puff2)"/>
      <g fill="#F3F7F9" filter="url(#puff1)"><circle cx="115" cy="68" r="3.600"/><circle cx="115" cy="84" r="3.600"/><circle cx="115" cy="98" r="3.600"/></g>
      <circle cx="152" cy="86" r="7" fill="#FF8A4C"/><path d="M66 96Q60 150 64 186M164 100Q172 150 166 188M90 132Q84 164 88 192" fill="none" stroke="#33444C" stroke-width="4" stroke-linecap="round" opacity=".22"/>`,
    ),
  // The upper ends in a straight line at 132, and the sole, painted later and starting around 122,
  // hides that line. Several patches reuse stretches of the upper's outline: the pale lining
  // repeats the curve from 46, 42 to 128, 28, and the toe cap the one from 226, 94 to 246, 132.
  // Reshaping the upper means editing those as well. In the sole, `T250 118` mirrors the previous
  // control point, 60, 132 around 120, 124, to 180, 116, so moving that one point bends both
  // halves of the curve.
  runningShoe: () =>
    sheet(
      260,
      170,
      `<defs>${gradient('mesh', '#FF6B5E', '#C62828')}${gradient('foam', '#FFFFFF', '#E4E7EC')}${gradient('heel', '#A31515', '#7A0C0C')}</defs>
      <path d="M20 44Q18 30 30 30 40 31 46 42 70 68 104 32 116 20 128 28L176 76Q196 88 226 94 248 98 248 120L246 132H18Q10 92 20 44Z" fill="url(#mesh)" filter="url(#puff8)"/>
      <path d="M16 84Q50 80 66 132H18Q12 106 16 84Z" fill="url(#heel)" filter="url(#puff2)"/>
      <path d="M204 88Q216 92 226 94 248 98 248 120L246 132H190Q186 106 204 88Z" fill="#E64A3C" filter="url(#puff2)"/>
      <path d="M34 34Q40 32 46 42 70 68 104 32 116 20 128 28L138 38Q104 84 58 66 40 58 34 34Z" fill="#FFD9CF" filter="url(#puff2)"/>
      <g fill="none" stroke="#FFFFFF" stroke-width="6.500" stroke-linecap="round" filter="url(#puff1)"><path d="M122 54 142 42M134 66 154 54M146 78 167 66M160 88 180 78"/></g>
      <path d="M76 126Q96 92 148 104L108 112Q90 116 76 126Z" fill="#fff" opacity=".92"/>
      <path d="M10 122Q60 132 120 124T250 118Q258 132 244 144 232 154 204 154H38Q14 154 10 122Z" fill="url(#foam)" filter="url(#puff4)"/>
      <path d="M20 148Q32 158 52 158H204Q228 158 242 146L236 158Q228 164 212 164H44Q26 164 20 148Z" fill="#FF7A4D"/>
      <path d="M36 138Q80 146 128 138T236 134" fill="none" stroke="#C9CFD8" stroke-width="3" stroke-linecap="round"/>`,
    ),
  // The roll carries its own shift of 36 downwards, so its coordinates do not match the others
  // directly: its lower left corner is written as 62, 98 but appears at 62, 134. The oval end face
  // is centred at 56, 100 without a shift and covers the roll's left edge, and the spiral is drawn
  // on top of it. The flat part of the mat comes first, so it seems to come out from under the
  // roll. The carrying loop starts and ends near the tops of the two bands, and its own stroke
  // width of 7 replaces the group's 9.
  yogaMat: () =>
    sheet(
      240,
      190,
      `<defs>${gradient('mat', '#B57BE0', '#6A1B9A')}${gradient('roll', '#C99AEC', '#7B2BAE')}</defs>
      <path d="M58 124 196 96 236 150Q238 156 230 158L86 186Q78 187 74 180Z" fill="url(#mat)" filter="url(#puff2)"/>
      <g stroke="#fff" stroke-width="1.800" opacity=".28"><path d="M84 130 112 178M104 126 134 173M124 122 156 168M144 118 178 164M164 114 200 160M184 110 218 155"/></g>
      <path d="M44 56Q44 32 64 28L186 4Q208 2 214 30 218 60 198 68L62 98Z" fill="url(#roll)" transform="translate(0 36)" filter="url(#puff8)"/>
      <ellipse cx="56" cy="100" rx="30" ry="37" fill="#8E3FC0" filter="url(#puff2)"/>
      <path d="M56 102Q60 96 63 103 62 113 53 111 42 106 46 92 53 80 65 86 78 96 72 114 62 128 46 121 31 108 37 88 47 70 64 72" fill="none" stroke="#E3C6F7" stroke-width="4" stroke-linecap="round"/>
      <g fill="none" stroke="#FFB44D" stroke-width="9" stroke-linecap="round" filter="url(#puff1)"><path d="M100 62Q116 92 106 126M166 49Q182 78 172 110"/><path d="M102 62Q130 10 168 49" stroke-width="7"/></g>`,
    ),
  // Most parts are centred on x 75, half the width. The layers overlap downwards: the cap covers
  // the last 10 units of the bulb, and the bottle the last 2 of the cap. The pale tube reaches to
  // 184 but the label, painted after it, begins at 140 and hides the rest. The white arc on the
  // round mark leaves its opening on the right: its ends are 14 apart on a radius of 11, and the
  // large-arc flag takes the long way round, which puts its centre at about 75.5, 172, almost
  // exactly that of the disc.
  serum: () =>
    sheet(
      150,
      250,
      `<defs>${gradient('glass', '#FFC766', '#D9690B')}${gradient('bulb', '#5B4A42', '#2B211D')}${gradient('label', '#FFFFFF', '#FFF1DC')}</defs>
      <rect x="60" y="4" width="30" height="52" rx="15" fill="url(#bulb)" filter="url(#puff4)"/>
      <rect x="48" y="46" width="54" height="38" rx="8" fill="#F3C56B" filter="url(#puff4)"/><g stroke="#B9822B" stroke-width="2" opacity=".5"><path d="M58 52V78M68 52V78M78 52V78M88 52V78"/></g>
      <path d="M52 82H98V94Q98 100 106 104 138 114 138 144V220Q138 244 114 244H36Q12 244 12 220V144Q12 114 44 104 52 100 52 94Z" fill="url(#glass)" filter="url(#puff8)"/>
      <rect x="71" y="86" width="8" height="98" rx="4" fill="#fff" opacity=".4"/>
      <rect x="26" y="140" width="98" height="80" rx="12" fill="url(#label)" filter="url(#puff1)"/>
      <circle cx="75" cy="172" r="20" fill="#F57F17" filter="url(#puff2)"/><path d="M84 165A11 11 0 1 0 84 179" fill="none" stroke="#fff" stroke-width="5.500" stroke-linecap="round"/>
      <rect x="46" y="200" width="58" height="5" rx="2.500" fill="#F2B26B"/><rect x="56" y="209" width="38" height="4" rx="2" fill="#F7D2A2"/>
      <path d="M22 148Q24 126 46 116" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".6"/>`,
    ),
  // The shell is painted after the grip and the nozzle to cover where they join it; the nozzle
  // runs only 4 units under it, so moving either one can open a gap. The rear grille is a disc of
  // radius 26 on one of radius 33, which leaves a rim of 7. Its slats are cut to fit without a
  // clip: the middle one is 50 long and the outer two, 12 units off centre, are 40, where the disc
  // is about 46 wide.
  hairDryer: () =>
    sheet(
      240,
      220,
      `<defs>${gradient('shell', '#FF8A5B', '#BF360C')}${gradient('grip', '#E8622F', '#96280A')}${gradient('nozzle', '#5D5350', '#2E2725')}</defs>
      <path d="M112 100H162L148 194Q146 208 132 208H116Q102 208 102 194Z" fill="url(#grip)" filter="url(#puff4)"/>
      <rect x="117" y="146" width="17" height="34" rx="8" fill="#5A1703" opacity=".55"/><rect x="119" y="148" width="13" height="15" rx="6.500" fill="#FFD9C7"/>
      <path d="M122 206Q124 218 140 216T168 214" fill="none" stroke="#2E2725" stroke-width="7" stroke-linecap="round"/>
      <path d="M66 38 18 28Q8 26 8 36V104Q8 114 18 112L66 102Z" fill="url(#nozzle)" filter="url(#puff4)"/>
      <path d="M62 28Q62 20 74 18 150 4 196 24 232 42 232 71T196 118Q150 136 74 122 62 120 62 112Z" fill="url(#shell)" filter="url(#puff8)"/>
      <circle cx="186" cy="71" r="33" fill="#8E2508" filter="url(#puff1)"/><circle cx="186" cy="71" r="26" fill="#3A2A26"/>
      <g stroke="#9C7F77" stroke-width="3" stroke-linecap="round"><path d="M166 59H206M161 71H211M166 83H206"/></g>
      <path d="M78 34Q130 20 168 30" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" opacity=".45"/>`,
    ),
  // The layers run from back to front: pens and phone, the dark inner walls, then the wooden
  // fronts that hide the lower ends. The sticky note breaks this order. It is painted after the
  // fronts, and a last strip in the same `front` fill, from 112 to 124, is laid over its foot so
  // that it seems to stand behind the edge. A note placed lower would show on the wood below the
  // strip. The first pen's body turns around its own centre, but its tip is already drawn slanted,
  // so changing the angle means redrawing the tip.
  deskOrganiser: () =>
    sheet(
      240,
      210,
      `<defs>${gradient('wood', '#F2CE97', '#C08A4A')}${gradient('front', '#E9BC7C', '#B27A3B')}${gradient('deep', '#8B5A28', '#6B421A')}</defs>
      <g filter="url(#puff2)"><rect x="44" y="14" width="14" height="92" rx="3" fill="#FF8A4C" transform="rotate(-9 51 60)"/><path d="M35 17 41 2 49 15Z" fill="#FFE2C4"/>
        <rect x="66" y="6" width="13" height="98" rx="3" fill="#3E9BD6"/><path d="M66 8 72 -5 79 8Z" fill="#FFE2C4"/><rect x="88" y="18" width="12" height="90" rx="6" fill="#4BAE6A" transform="rotate(9 94 60)"/></g>
      <rect x="134" y="26" width="60" height="92" rx="10" fill="#3C4A54" filter="url(#puff2)"/><rect x="140" y="33" width="48" height="78" rx="5" fill="#8FD3F4"/><path d="M140 92Q160 74 188 90V106Q188 111 183 111H145Q140 111 140 106Z" fill="#3E9BD6"/>
      <path d="M18 78H114V132H18Z" fill="url(#deep)"/><path d="M122 96H222V132H122Z" fill="url(#deep)"/>
      <path d="M12 84Q12 76 20 76H24V92H108V76H112Q120 76 120 84V200Q120 206 114 206H18Q12 206 12 200Z" fill="url(#wood)" filter="url(#puff4)"/>
      <path d="M116 112H222Q230 112 230 120V196Q230 206 220 206H116Z" fill="url(#front)" filter="url(#puff4)"/>
      <path d="M128 160H218" stroke="#8B5A28" stroke-width="4" stroke-linecap="round" opacity=".7"/><g fill="#8B5A28"><rect x="160" y="134" width="26" height="7" rx="3.500"/><rect x="160" y="178" width="26" height="7" rx="3.500"/></g>
      <g fill="none" stroke="#A87437" stroke-width="2.500" stroke-linecap="round" opacity=".5"><path d="M26 116Q60 108 106 118M26 144Q70 152 106 142M26 176Q64 168 106 178"/></g>
      <g transform="translate(196 96) rotate(8)"><rect x="-24" y="-10" width="42" height="36" rx="3" fill="#FFE27A" filter="url(#puff1)"/></g><path d="M170 112H222V124H166Z" fill="url(#front)"/>`,
    ),
  // The steam is painted before the shell, which hides its lower ends, and the base likewise
  // covers the lower part of the glow. The glow's gradient is written out here because it is
  // radial and fades to nothing. The bottles are made from a position and a label colour. A
  // bottle's body starts at `y` - 8 and is 228 - `y` high, so it ends at 220 whatever `y` is: 168
  // gives a height of 60, and 180 gives 48. A larger `y` therefore makes a shorter bottle that
  // stands on the same line.
  diffuser: () =>
    sheet(
      240,
      230,
      `<defs>${gradient('shell', '#FFFFFF', '#CFE6E8')}${gradient('base', '#E3B27A', '#A86B33')}${gradient('oil', '#B98A5E', '#6E4420')}<radialGradient id="glow" cx=".5" cy=".7" r=".6"><stop offset="0" stop-color="#7FF0E4" stop-opacity=".9"/><stop offset="1" stop-color="#7FF0E4" stop-opacity="0"/></radialGradient></defs>
      <g fill="none" stroke="#FFFFFF" stroke-linecap="round" filter="url(#melt)"><path d="M96 66Q78 50 94 36T92 6" stroke-width="13" opacity=".95"/><path d="M110 62Q130 42 116 26" stroke-width="10" opacity=".8"/></g>
      <path d="M92 62H112Q120 62 126 74 176 108 176 158 176 196 150 206H54Q28 196 28 158 28 108 78 74 84 62 92 62Z" fill="url(#shell)" filter="url(#puff8)"/>
      <path d="M30 150Q28 196 54 206H150Q176 196 174 150Q102 176 30 150Z" fill="url(#glow)"/>
      <path d="M30 176Q102 196 174 176 172 218 146 222H58Q32 218 30 176Z" fill="url(#base)" filter="url(#puff4)"/>
      <ellipse cx="102" cy="68" rx="13" ry="4" fill="#5D8084"/><circle cx="102" cy="205" r="5" fill="#FFE9D0"/>
      <path d="M50 152Q50 116 82 94" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round"/>
      ${[
        [176, 168, '#00838F'],
        [206, 180, '#7A5BC7'],
      ]
        .map(
          ([x, y, color]) =>
            `<g transform="translate(${x} ${y})"><rect x="-7" y="-22" width="14" height="16" rx="3" fill="#3A2A20" filter="url(#puff1)"/><rect x="-14" y="-8" width="28" height="${230 - y - 2}" rx="7" fill="url(#oil)" filter="url(#puff2)"/><rect x="-12" y="8" width="24" height="18" rx="2" fill="#FFF6E8"/><circle cy="17" r="5" fill="${color}"/></g>`,
        )
        .join('')}`,
    ),
  // The pages come first and the cover overlaps them from 150 to 158. The clip follows the cover
  // from x 22 rather than 10, which keeps the artwork off the spine. The four orange blocks climb
  // in steps of 20 and deliberately run too far, down to 240 and right to 174; the clip trims them
  // to the slanted lower edge. Their pale caps repeat the same tops, so both paths have to change
  // together. The title bars are turned by -6 degrees, close to the slope of the cover's top edge,
  // which rises 14 over 128.
  paperback: () =>
    sheet(
      190,
      240,
      `<defs>${gradient('cover', '#5C6BC0', '#1F2C7A')}${gradient('pages', '#FFFFFF', '#E6DCCB')}<clipPath id="front"><path d="M22 18 150 4Q158 3 158 12V214Q158 222 150 223L22 234Z"/></clipPath></defs>
      <path d="M150 8 178 22Q182 24 182 30V222Q182 228 176 229L150 222Z" fill="url(#pages)" filter="url(#puff2)"/><g stroke="#C9BBA4" stroke-width="1.600"><path d="M164 20V222M170 24V224M176 28V226"/></g>
      <path d="M22 18 150 4Q158 3 158 12V214Q158 222 150 223L22 234Q10 235 10 222V30Q10 19 22 18Z" fill="url(#cover)" filter="url(#puff4)"/>
      <g clip-path="url(#front)"><circle cx="92" cy="112" r="37" fill="#FFC94D"/><g fill="#FF8A4C"><path d="M22 196H60V240H22ZM60 176H98V240H60ZM98 156H136V240H98ZM136 136H174V240H136Z"/></g>
      <g fill="#FFB07D"><path d="M22 196H60V202H22ZM60 176H98V182H60ZM98 156H136V162H98ZM136 136H174V142H136Z"/></g></g>
      <g fill="#FFFFFF"><rect x="38" y="34" width="102" height="11" rx="5.500" transform="rotate(-6 89 40)"/><rect x="40" y="54" width="74" height="11" rx="5.500" transform="rotate(-6 77 60)"/></g>
      <path d="M26 24V228" stroke="#0F1A57" stroke-width="4" opacity=".4"/>`,
    ),
};
