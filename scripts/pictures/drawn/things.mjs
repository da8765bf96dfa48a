import { colors } from '../tints.mjs';
import { gradient, sheet } from './soft.mjs';

const { primary, primaryDark, secondary } = colors;
const logo = (x, y, scale, color) =>
  `<path transform="translate(${x} ${y}) scale(${scale})" d="M17 17H60Q68 17 63.500 22.500L19 76Q15 80.500 20 82.500Q42 91 64 79.500"
    fill="none" stroke="${color}" stroke-width="20" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A phone standing upright; `screen` is drawn on its glass of 104 by 206. */
const phone = (screen, glow = ['#FFFFFF', '#FFF1E8']) =>
  sheet(
    130,
    236,
    `<defs>${gradient('case', '#57505F', '#2B2631')}${gradient('glass', ...glow)}
      <clipPath id="inside"><rect width="104" height="206" rx="15"/></clipPath></defs>
    <rect x="3" y="4" width="124" height="228" rx="26" fill="url(#case)" filter="url(#puff2)"/>
    <g transform="translate(13 15)"><g clip-path="url(#inside)"><rect width="104" height="206" fill="url(#glass)"/>${screen}
      <path d="M0 0H62L14 206H0Z" fill="#fff" opacity=".14"/></g>
      <rect x="36" y="6" width="32" height="8" rx="4" fill="#2B2631"/></g>`,
  );

const pin = (x, y, scale, color = primary) =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><path d="M0 0C-6-14-26-26-26-48A26 26 0 0 1 26-48C26-26 6-14 0 0Z" fill="${color}" filter="url(#puff4)"/>
    <circle cy="-48" r="10.500" fill="#FFFDFB"/></g>`;

const badge = (from, to, sign) =>
  sheet(
    100,
    100,
    `<defs>${gradient('b', from, to)}</defs><circle cx="50" cy="50" r="47" fill="url(#b)" filter="url(#puff4)"/>
    <path d="${sign}" fill="none" stroke="#FFFDFB" stroke-width="11" stroke-linecap="round" stroke-linejoin="round" filter="url(#puff1)"/>`,
  );

export const things = {
  phoneWithMap: () =>
    phone(
      `<rect width="104" height="206" fill="#EAF4E4"/>
      <path d="M-10 60Q40 46 114 74M-10 138Q50 118 114 150M26-10Q36 80 18 216M80-10Q70 100 88 216" fill="none" stroke="#fff" stroke-width="11"/>
      <path d="M40 74Q60 70 70 74L72 118Q52 116 38 124Z" fill="#CBE7BE"/><path d="M-4 156 14 152 10 216H-4Z" fill="#BFE3F2"/>
      <path d="M26 166Q26 130 52 131 80 133 76 100 74 84 78 70" fill="none" stroke="${primary}" stroke-width="6.500" stroke-linecap="round" stroke-dasharray=".1 11"/>
      <circle cx="26" cy="168" r="10" fill="#fff"/><circle cx="26" cy="168" r="6" fill="${colors.positive}"/>${pin(78, 72, 0.62)}`,
    ),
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
  phoneWithUpdate: () =>
    phone(
      `<circle cx="52" cy="92" r="33" fill="${primary}" filter="url(#puff4)"/>
      <path d="M52 109V77M38 89 52 75 66 89" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>
      <rect x="17" y="146" width="70" height="10" rx="5" fill="#FFD9C2"/><rect x="17" y="146" width="50" height="10" rx="5" fill="${secondary}"/>
      <rect x="30" y="168" width="44" height="8" rx="4" fill="#FFE4D3"/>`,
    ),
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
  pin: () => sheet(64, 84, pin(32, 81, 1.06)),
  pinGreen: () => sheet(64, 84, pin(32, 81, 1.06, colors.positive)),
  checkBadge: () => badge('#7ED481', colors.success, 'M29 52 44 67 72 36'),
  crossBadge: () => badge('#FF7A6B', colors.danger, 'M34 34 66 66M66 34 34 66'),
  questionBadge: () =>
    badge(secondary, primary, 'M37 38Q38 25 51 25 64 26 64 38 64 48 51 53V59M51 75V75.100'),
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
  wifiOff: () =>
    sheet(
      100,
      84,
      `<g fill="none" stroke="${colors.textMuted}" stroke-width="9" stroke-linecap="round">
        <path d="M9 33Q50-3 91 33M24 49Q50 26 76 49M38 63Q50 53 62 63"/></g><circle cx="50" cy="75" r="6.500" fill="${colors.textMuted}"/>
      <path d="M16 6 84 78" stroke="${colors.surface}" stroke-width="20" stroke-linecap="round"/><path d="M16 6 84 78" stroke="${colors.textMuted}" stroke-width="9" stroke-linecap="round"/>`,
    ),
  speechHeart: () =>
    sheet(
      120,
      104,
      `<defs>${gradient('s', '#FFFFFF', '#FFE6D8')}</defs>
      <path d="M30 4H92A26 26 0 0 1 118 30V52A26 26 0 0 1 92 78H52L30 99Q25 103 25 96V78A24 24 0 0 1 3 54V30A26 26 0 0 1 30 4Z" fill="url(#s)" filter="url(#puff2)"/>
      <path d="M60 64C42 52 36 44 36 34 36 24 50 19 60 30 70 19 84 24 84 34 84 44 78 52 60 64Z" fill="${primary}" filter="url(#puff2)"/>`,
    ),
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
};
