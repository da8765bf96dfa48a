import { gradient, sheet } from './soft.mjs';

/** Things in the house that get installed, cleaned and repaired. */
const shell = gradient('shell', '#FFFFFF', '#E3E8F2');
const steel = gradient('steel', '#F2F5FA', '#A9B4C8');
const water = gradient('water', '#9BE0FF', '#3AA5E8');

export const appliances = {
  airConditioner: () =>
    sheet(
      220,
      130,
      `<defs>${shell}${water}</defs>
      <rect x="4" y="4" width="212" height="74" rx="20" fill="url(#shell)" filter="url(#puff4)"/>
      <rect x="22" y="54" width="176" height="13" rx="6.500" fill="#5C6B84" filter="url(#puff1)"/>
      <circle cx="190" cy="26" r="5" fill="#57C27A" filter="url(#puff1)"/><rect x="24" y="22" width="46" height="7" rx="3.500" fill="#CCD4E2"/>
      <g fill="none" stroke="url(#water)" stroke-width="9" stroke-linecap="round" filter="url(#puff1)">
        <path d="M52 86Q42 100 54 112Q60 118 54 125"/><path d="M110 86Q100 100 112 112Q118 118 112 125"/><path d="M168 86Q158 100 170 112Q176 118 170 125"/></g>`,
    ),
  washingMachine: () =>
    sheet(
      150,
      170,
      `<defs>${shell}${water}${steel}</defs>
      <rect x="4" y="4" width="142" height="158" rx="18" fill="url(#shell)" filter="url(#puff4)"/>
      <rect x="16" y="17" width="48" height="17" rx="7" fill="#CCD4E2" filter="url(#puff1)"/><circle cx="102" cy="26" r="9" fill="#FF8A43" filter="url(#puff1)"/><circle cx="127" cy="26" r="6" fill="#8E9BB3" filter="url(#puff1)"/>
      <circle cx="75" cy="99" r="50" fill="url(#steel)" filter="url(#puff2)"/><circle cx="75" cy="99" r="38" fill="#33496B"/>
      <path d="M37 97Q56 84 75 97T113 97A38 38 0 0 1 37 97Z" fill="url(#water)"/>
      <g fill="#fff"><circle cx="60" cy="112" r="6" opacity=".85"/><circle cx="80" cy="119" r="4.500" opacity=".8"/><circle cx="91" cy="106" r="5" opacity=".8"/></g>
      <path d="M48 84Q54 70 69 67" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>`,
    ),
  fridge: () =>
    sheet(
      120,
      200,
      `<defs>${gradient('door', '#A8E4DF', '#4DB6B4')}${steel}</defs>
      <rect x="4" y="4" width="112" height="190" rx="20" fill="url(#door)" filter="url(#puff4)"/><path d="M6 72H114" stroke="#2E8B8A" stroke-width="4"/>
      <rect x="88" y="34" width="9" height="28" rx="4.500" fill="url(#steel)" filter="url(#puff1)"/><rect x="88" y="86" width="9" height="46" rx="4.500" fill="url(#steel)" filter="url(#puff1)"/>`,
    ),
  waterHeater: () =>
    sheet(
      110,
      190,
      `<defs>${shell}${steel}</defs>
      <path d="M34 158V184M76 158V184" stroke="url(#steel)" stroke-width="10" stroke-linecap="round"/>
      <rect x="6" y="4" width="98" height="160" rx="40" fill="url(#shell)" filter="url(#puff4)"/>
      <path d="M55 58C69 75 76 85 76 96A21 21 0 0 1 34 96C34 85 41 75 55 58Z" fill="#FF7A3D" filter="url(#puff2)"/><path d="M55 86C62 94 65 99 65 104A10 10 0 0 1 45 104C45 99 48 94 55 86Z" fill="#FFD35C"/>
      <circle cx="55" cy="139" r="7" fill="#8E9BB3" filter="url(#puff1)"/>`,
    ),
  waterTank: () =>
    sheet(
      160,
      170,
      `<defs>${gradient('tank', '#7CC6F2', '#2B80C2')}</defs>
      <path d="M8 48V142Q8 164 80 164T152 142V48Z" fill="url(#tank)" filter="url(#puff4)"/><path d="M9 78Q80 98 151 78M9 112Q80 132 151 112" fill="none" stroke="#226BA6" stroke-width="5" opacity=".6"/>
      <ellipse cx="80" cy="46" rx="72" ry="24" fill="#A5DDF8" filter="url(#puff2)"/><ellipse cx="80" cy="30" rx="27" ry="13" fill="#57B2E6" filter="url(#puff2)"/>`,
    ),
  tap: () =>
    sheet(
      170,
      170,
      `<defs>${steel}${water}</defs>
      <path d="M18 84H92Q134 84 134 120" fill="none" stroke="url(#steel)" stroke-width="34" stroke-linejoin="round" filter="url(#puff4)"/>
      <rect x="4" y="58" width="20" height="52" rx="8" fill="#8E9BB3" filter="url(#puff2)"/><rect x="112" y="114" width="44" height="14" rx="6" fill="#8E9BB3" filter="url(#puff2)"/>
      <rect x="66" y="36" width="16" height="36" rx="6" fill="#A9B4C8" filter="url(#puff2)"/><rect x="34" y="16" width="80" height="22" rx="11" fill="#FF7A3D" filter="url(#puff2)"/>
      <path d="M134 134C143 146 147 151 147 157A13 11 0 0 1 121 157C121 151 125 146 134 134Z" fill="url(#water)" filter="url(#puff1)"/>`,
    ),
  ceilingFan: () =>
    sheet(
      240,
      120,
      `<defs>${gradient('blade', '#D98E54', '#9A5526')}${shell}</defs>
      <rect x="112" y="2" width="16" height="52" rx="6" fill="#8E9BB3" filter="url(#puff2)"/>
      <path d="M106 66Q60 36 14 46Q-2 56 12 68Q60 78 106 74Z" fill="url(#blade)" filter="url(#puff2)"/><path d="M134 66Q180 36 226 46Q242 56 228 68Q180 78 134 74Z" fill="url(#blade)" filter="url(#puff2)"/>
      <path d="M110 76Q92 96 98 112Q120 122 142 112Q148 96 130 76Z" fill="url(#blade)" filter="url(#puff2)"/>
      <ellipse cx="120" cy="68" rx="30" ry="18" fill="url(#shell)" filter="url(#puff4)"/>`,
    ),
  paintRoller: () =>
    sheet(
      150,
      170,
      `<defs>${gradient('roll', '#FF9A4D', '#E3581C')}${gradient('grip', '#6E86AE', '#3F5680')}</defs>
      <path d="M118 28H136V72H75V104" fill="none" stroke="#A9B4C8" stroke-width="9" stroke-linejoin="round" filter="url(#puff1)"/>
      <rect x="8" y="6" width="112" height="46" rx="16" fill="url(#roll)" filter="url(#puff4)"/><rect x="62" y="98" width="26" height="66" rx="12" fill="url(#grip)" filter="url(#puff2)"/>`,
    ),
};
