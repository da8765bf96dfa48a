/*
 * Draws phones by passing a string of screen content to one shared frame. The frame paints the
 * case first, then the glass, the content and a slanting streak of light, all three clipped to the
 * rounded screen. The dark bar at the top comes last, outside the clip, and covers y 6 to 14, so
 * content there is partly hidden. Screen coordinates start at the glass's own corner, because the
 * frame moves the group by 13 and 15.
 */
import { colors } from '../tints.mjs';
import { mapPin } from './marks.mjs';
import { gradient, sheet } from './soft.mjs';

const { primary, primaryDark, secondary } = colors;

/** A phone standing upright; `screen` is drawn on its glass of 104 by 206. */
const phone = (screen) =>
  sheet(
    130,
    236,
    `<defs>${gradient('case', '#57505F', '#2B2631')}${gradient('glass', '#FFFFFF', '#FFF1E8')}
      <clipPath id="inside"><rect width="104" height="206" rx="15"/></clipPath></defs>
    <rect x="3" y="4" width="124" height="228" rx="26" fill="url(#case)" filter="url(#puff2)"/>
    <g transform="translate(13 15)"><g clip-path="url(#inside)"><rect width="104" height="206" fill="url(#glass)"/>${screen}
      <path d="M0 0H62L14 206H0Z" fill="#fff" opacity=".14"/></g>
      <rect x="36" y="6" width="32" height="8" rx="4" fill="#2B2631"/></g>`,
  );

export const phones = {
  // The first rectangle replaces the glass tint with a map ground. Roads run past the screen's
  // edges, from -10 to 114, and rely on the clip to cut them. Dashes of .1 with round caps turn
  // the route into dots about 6.5 across. The route ends at 78, 70, close under the tip of the pin
  // at 78, 72, so both move together.
  phoneWithMap: () =>
    phone(
      `<rect width="104" height="206" fill="#EAF4E4"/>
      <path d="M-10 60Q40 46 114 74M-10 138Q50 118 114 150M26-10Q36 80 18 216M80-10Q70 100 88 216" fill="none" stroke="#fff" stroke-width="11"/>
      <path d="M40 74Q60 70 70 74L72 118Q52 116 38 124Z" fill="#CBE7BE"/><path d="M-4 156 14 152 10 216H-4Z" fill="#BFE3F2"/>
      <path d="M26 166Q26 130 52 131 80 133 76 100 74 84 78 70" fill="none" stroke="${primary}" stroke-width="6.500" stroke-linecap="round" stroke-dasharray=".1 11"/>
      <circle cx="26" cy="168" r="10" fill="#fff"/><circle cx="26" cy="168" r="6" fill="${colors.positive}"/>${mapPin(78, 72, 0.62)}`,
    ),
  // The tick is painted after its disc, and the darker stripe after the card, since each would
  // otherwise be hidden.
  phoneWithPayment: () =>
    phone(
      `<rect x="14" y="30" width="76" height="48" rx="9" fill="${primary}" filter="url(#puff2)"/><rect x="14" y="43" width="76" height="8" fill="${primaryDark}"/>
      <rect x="21" y="61" width="26" height="6" rx="3" fill="#fff" opacity=".85"/>
      <g fill="#FFD9C2"><rect x="14" y="90" width="48" height="8" rx="4"/><rect x="74" y="90" width="16" height="8" rx="4"/>
        <rect x="14" y="106" width="38" height="8" rx="4"/><rect x="74" y="106" width="16" height="8" rx="4"/></g>
      <circle cx="52" cy="148" r="22" fill="${colors.success}" filter="url(#puff2)"/>
      <path d="M42 149 49.500 156.500 63 141" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>
      <rect x="14" y="180" width="76" height="15" rx="7.500" fill="${secondary}"/>`,
    ),
  // The bar is a track 70 wide with a fill of 50 over it, so it reads as roughly 71 percent done.
  phoneWithUpdate: () =>
    phone(
      `<circle cx="52" cy="92" r="33" fill="${primary}" filter="url(#puff4)"/>
      <path d="M52 109V77M38 89 52 75 66 89" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>
      <rect x="17" y="146" width="70" height="10" rx="5" fill="#FFD9C2"/><rect x="17" y="146" width="50" height="10" rx="5" fill="${secondary}"/>
      <rect x="30" y="168" width="44" height="8" rx="4" fill="#FFE4D3"/>`,
    ),
  // Four boxes 18 wide stand 22 apart. The dots sit at their centres, 10 + 9 = 19, then 41 and 63,
  // and the fourth box stays empty, as if the code were still being typed.
  phoneWithCode: () =>
    phone(
      `<circle cx="52" cy="62" r="25" fill="${primary}" filter="url(#puff4)"/><path d="M44 60V54a8 8 0 0 1 16 0v6" fill="none" stroke="#fff" stroke-width="4.500"/>
      <rect x="40" y="59" width="24" height="18" rx="5" fill="#fff"/>
      <g fill="#fff" stroke="#FFC9A8" stroke-width="2"><rect x="10" y="108" width="18" height="24" rx="6"/><rect x="32" y="108" width="18" height="24" rx="6"/>
        <rect x="54" y="108" width="18" height="24" rx="6"/><rect x="76" y="108" width="18" height="24" rx="6"/></g>
      <g fill="${primary}"><circle cx="19" cy="120" r="4"/><circle cx="41" cy="120" r="4"/><circle cx="63" cy="120" r="4"/></g>
      <rect x="14" y="158" width="76" height="18" rx="9" fill="${secondary}"/>`,
    ),
  phoneWithSignal: () =>
    phone(
      `<circle cx="52" cy="80" r="30" fill="${primary}" filter="url(#puff4)"/>
      <path d="M57 60 42 83H52L47 100 63 76H53Z" fill="#fff"/><rect x="18" y="132" width="68" height="12" rx="6" fill="#FFD9C2"/>
      <rect x="18" y="132" width="46" height="12" rx="6" fill="${secondary}"/><rect x="28" y="156" width="48" height="9" rx="4.500" fill="#FFE4D3"/>`,
    ),
  // The roof has a stroke in its own fill colour, so the round joins soften its corners and widen
  // it by 2 on each side.
  bankOnPhone: () =>
    phone(
      `<path d="M52 42 88 66H16Z" fill="${primary}" stroke="${primary}" stroke-width="4" stroke-linejoin="round" filter="url(#puff2)"/>
      <g fill="${secondary}"><rect x="22" y="74" width="11" height="32" rx="3"/><rect x="46" y="74" width="11" height="32" rx="3"/><rect x="71" y="74" width="11" height="32" rx="3"/></g>
      <rect x="14" y="110" width="76" height="11" rx="4" fill="${primaryDark}"/><rect x="18" y="140" width="68" height="9" rx="4.500" fill="#FFD9C2"/><rect x="14" y="166" width="76" height="18" rx="9" fill="${colors.success}"/>`,
    ),
};
