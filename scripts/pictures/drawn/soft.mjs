/**
 * Turns flat shapes into soft ones: `puff` lights their upper left edge and shades the lower right one.
 * The number is how deep the rounding goes.
 */
const puff = (depth, width, height) => `
  <filter id="puff${depth}" filterUnits="userSpaceOnUse" x="${-width}" y="${-height}" width="${width * 3}" height="${height * 3}" color-interpolation-filters="sRGB">
    <feComponentTransfer in="SourceAlpha" result="outside"><feFuncA type="linear" slope="-1" intercept="1"/></feComponentTransfer>
    <feGaussianBlur in="outside" stdDeviation="${depth}" result="rim"/>
    <feOffset in="rim" dx="${-depth * 0.8}" dy="${-depth}" result="low"/>
    <feFlood flood-color="#8A2B00" flood-opacity=".5"/><feComposite in2="low" operator="in"/>
    <feComposite in2="SourceAlpha" operator="in" result="shade"/>
    <feOffset in="rim" dx="${depth * 0.7}" dy="${depth * 0.8}" result="high"/>
    <feFlood flood-color="#fff" flood-opacity=".6"/><feComposite in2="high" operator="in"/>
    <feComposite in2="SourceAlpha" operator="in" result="light"/>
    <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="light"/></feMerge>
  </filter>`;

/** A drawing on its own sheet; shapes inside may use the filters `puff2`, `puff4`, `puff8` and `puff14`. */
export const sheet = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}">
    <defs>${[1, 2, 4, 8, 14].map((depth) => puff(depth, width, height)).join('')}
      <filter id="melt"><feGaussianBlur stdDeviation="3"/></filter></defs>${content}</svg>`;

export const gradient = (id, from, to, turned = false) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${turned ? 1 : 0.25}" y2="${turned ? 0 : 1}">
    <stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
