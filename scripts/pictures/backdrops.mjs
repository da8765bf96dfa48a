import { colors, tints } from './tints.mjs';

const lamp = ([light, soft, deep], x, y, reach) => `
  <radialGradient id="lamp" cx="${x}" cy="${y}" r="${reach}">
    <stop offset="0" stop-color="${light}"/><stop offset=".55" stop-color="${soft}"/><stop offset="1" stop-color="${deep}"/>
  </radialGradient>`;

/** Lights out of focus; where they hang follows from the picture's name, so that neighbours differ. */
function glimmer(seed, width, height) {
  let state = [...seed].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);
  const next = () => {
    state = (state * 137 + 71) % 9973;
    return state / 9973;
  };
  return Array.from({ length: 7 }, () => {
    const radius = height * (0.04 + next() * 0.09);
    const [x, y, strength] = [next() * width, next() * height * 0.5, 0.25 + next() * 0.35];
    return `<circle cx="${x}" cy="${y}" r="${radius}" fill="#fff" opacity="${strength}" filter="url(#haze)"/>`;
  }).join('');
}

export const backdrops = {
  none: () => '',

  /** The app's own orange, lit from the upper left. */
  brand: ({ width, height }) => `<defs><linearGradient id="brand" x1="0" y1="0" x2=".35" y2="1">
      <stop offset="0" stop-color="${colors.secondary}"/><stop offset=".75" stop-color="${colors.primary}"/></linearGradient>
      <radialGradient id="sun" cx=".2" cy=".1" r=".8"><stop offset="0" stop-color="#fff" stop-opacity=".38"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#brand)"/><rect width="${width}" height="${height}" fill="url(#sun)"/>`,

  /** A lit cloth without an edge: for a single dish or thing. */
  cloth({ width, height, tint }) {
    const [light, , deep] = tints[tint];
    return `<defs>${lamp(tints[tint], 0.36, 0.26, 0.95)}
        <radialGradient id="dusk" cx="1" cy="1" r=".7"><stop offset="0" stop-color="${deep}"/><stop offset="1" stop-color="${deep}" stop-opacity="0"/></radialGradient>
        <radialGradient id="dawn" cx=".1" cy="0" r=".6"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient>
      </defs>
      <rect width="${width}" height="${height}" fill="url(#lamp)"/><rect width="${width}" height="${height}" fill="url(#dusk)" opacity=".5"/>
      <rect width="${width}" height="${height}" fill="url(#dawn)" opacity=".8"/>`;
  },

  /** A table in a warm room: for restaurants and other scenes. */
  room({ name, width, height, tint, horizon = 0.62 }) {
    const [light, soft, deep] = tints[tint];
    const edge = height * horizon;
    return `<defs>${lamp(tints[tint], 0.5, 0.25, 0.8)}
        <linearGradient id="table" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${light}"/><stop offset=".25" stop-color="${soft}"/><stop offset="1" stop-color="${deep}"/></linearGradient>
        <filter id="haze"><feGaussianBlur stdDeviation="${height * 0.012}"/></filter>
      </defs>
      <rect width="${width}" height="${height}" fill="url(#lamp)"/>
      ${glimmer(name, width, height)}
      <path d="M0 ${edge + height * 0.03}Q${width / 2} ${edge - height * 0.03} ${width} ${edge + height * 0.03}V${height}H0Z" fill="url(#table)"/>`;
  },

  /** A round shop sign on a plain ground. */
  sign({ width, height, tint }) {
    const [light, soft, deep] = tints[tint];
    return `<defs>${lamp(tints[tint], 0.35, 0.28, 0.9)}<linearGradient id="ring" x1="0" y1="0" x2=".4" y2="1"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
      <rect width="${width}" height="${height}" fill="${soft}"/><rect width="${width}" height="${height}" fill="${deep}" opacity=".55"/>
      <circle cx="${width / 2}" cy="${height / 2}" r="${width * 0.46}" fill="url(#ring)"/><circle cx="${width / 2}" cy="${height / 2}" r="${width * 0.425}" fill="url(#lamp)"/>
      <ellipse cx="${width * 0.36}" cy="${height * 0.25}" rx="${width * 0.16}" ry="${height * 0.07}" fill="${light}" opacity=".8"/>`;
  },

  /** A soft square button. */
  tile({ width, height, tint }) {
    const [light, soft, deep] = tints[tint];
    return `<defs><linearGradient id="tile" x1="0" y1="0" x2=".4" y2="1"><stop offset="0" stop-color="${light}"/><stop offset=".45" stop-color="${soft}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
      <rect width="${width}" height="${height}" rx="${width * 0.24}" fill="url(#tile)"/>`;
  },

  /** A round island in the tint, free of any frame: for pictures that lie on the app's own pages. */
  island({ width, height, tint }) {
    const [light, soft, deep] = tints[tint];
    const [x, y, radius] = [width / 2, height * 0.47, Math.min(width, height) * 0.44];
    return `<defs>
        <radialGradient id="glow" cx=".38" cy=".28" r=".85"><stop offset="0" stop-color="${light}"/><stop offset=".6" stop-color="${soft}"/><stop offset="1" stop-color="${deep}"/></radialGradient>
      </defs>
      <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#glow)"/>`;
  },

  /** A tall page of light with a rising sun, behind the onboarding. */
  morning({ width, height, tint }) {
    const [light, soft, deep] = tints[tint];
    const sun = (radius, strength) =>
      `<circle cx="${width / 2}" cy="${height * 0.3}" r="${width * radius}" fill="${light}" opacity="${strength}"/>`;
    return `<defs><linearGradient id="sky" x1="0" y1="0" x2=".2" y2="1"><stop offset="0" stop-color="${deep}"/><stop offset=".45" stop-color="${soft}"/></linearGradient></defs>
      <rect width="${width}" height="${height}" fill="url(#sky)"/>${sun(0.62, 0.35)}${sun(0.47, 0.45)}${sun(0.32, 0.6)}`;
  },

  /** Four stops on a line, the `reached` ones in the app's orange: how far a parcel has come. */
  stops({ width, height, reached }) {
    const y = height / 2;
    const [first, step] = [y, (width - height) / 3];
    const line = (to, color) =>
      `<path d="M${first} ${y}H${first + step * to}" stroke="${color}" stroke-width="9" stroke-linecap="round"/>`;
    const stop = (index) =>
      `<circle cx="${first + step * index}" cy="${y}" r="${y - 5}" stroke-width="6" ${
        index < reached
          ? `fill="${tints.peach[1]}" stroke="${colors.primary}"`
          : `fill="${colors.card}" stroke="${colors.line}"`
      }/>`;
    return `${line(3, colors.line)}${line(reached - 1, colors.primary)}${[0, 1, 2, 3].map(stop).join('')}`;
  },
};
