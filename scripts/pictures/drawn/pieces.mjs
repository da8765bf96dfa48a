/** Pieces of food that dishes are put together from. Each is drawn around 0, 0 and placed by `at`. */
const at =
  (draw) =>
  (x, y, scale = 1, turn = 0, ...rest) =>
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${draw(...rest)}</g>`;

/** Numbers between 0 and 1 that are the same on every run. */
export function scatter(seed) {
  // Seed 1 starts the state at 7932. The start has to be a positive whole number that is not a
  // multiple of 2147483647, because a state of zero would stay zero.
  let state = seed * 7919 + 13;
  return () => {
    // From the second call on, the state is below 2147483647, so the product stays under about
    // 1.04e14, which a double holds exactly. For seed 1, 7932 × 48271 is 382885572, and the first
    // number returned is about 0.178.
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

/**
 * The `puff` filters are looked up by id, so the finished document has to define them.
 */
export const halfEgg = at(
  () =>
    `<ellipse rx="17" ry="12.500" fill="#FFFBF2" filter="url(#puff2)"/><ellipse cx="1" cy="-.5" rx="8.500" ry="6.500" fill="#FFA51F" filter="url(#puff1)"/>`,
);

export const friedEgg = at(
  () => `<path d="M-32 2C-34-10-18-15-6-14 8-19 30-12 32 0 36 9 20 15 6 13-8 18-30 14-32 2Z" fill="#FFFDF7" filter="url(#puff2)"/>
    <ellipse cx="1" cy="-3" rx="12" ry="8" fill="#FFB11B" filter="url(#puff2)"/>`,
);

export const cucumber = at(
  () => `<ellipse rx="12" ry="8.500" fill="#5DB04A"/><ellipse rx="10" ry="6.800" fill="#DDF2BE" filter="url(#puff1)"/>
    <g fill="#B4DC8A"><ellipse cx="-3.500" rx="1.200" ry="1.900"/><ellipse cx="3.500" rx="1.200" ry="1.900"/><ellipse cy="-2.800" rx="1.700" ry="1"/><ellipse cy="2.800" rx="1.700" ry="1"/></g>`,
);

export const sambal = at(
  () => `<path d="M-24 3C-25-7-12-13 1-12 15-13 26-6 24 4 21 13-20 14-24 3Z" fill="#C9281C" filter="url(#puff2)"/>
    <g fill="#F2603A"><circle cx="-9" cy="-3" r="2.600"/><circle cx="5" cy="-6" r="2.200"/><circle cx="11" cy="2" r="2.800"/><circle cx="-3" cy="4" r="2"/></g>`,
);

export const peanut = at(
  () =>
    `<path d="M-7-2C-7-6-1-6 0-3.500 1-6 8-6 8 0 8 5 2 5 0 3-2 5-7 3-7-2Z" fill="#D58B45" filter="url(#puff1)"/>`,
);

export const anchovy = at(
  () => `<path d="M-12 0Q0-5 10-1L14-4 13 4 9 1Q0 4-12 0Z" fill="#B98A5E" filter="url(#puff1)"/>`,
);

export const prawn = at(
  () => `<g fill="none" stroke-linecap="round" filter="url(#puff2)"><path d="M11 12C20-4 6-18-8-14-18-11-20 1-12 7" stroke="#FF8558" stroke-width="11"/></g>
    <path d="M7 13 20 10 18 20 9 22Z" fill="#F0592F"/><path d="M14-1 6-3M6-12 2-5M-8-15-7-7M-17-6-9-4" stroke="#FFD2BB" stroke-width="2.600" stroke-linecap="round"/>`,
);

export const tofu = at(
  () => `<rect x="-10" y="-9" width="20" height="17" rx="5" fill="#E8A548" filter="url(#puff2)"/>`,
);

export const fishBall = at(() => `<circle r="9" fill="#FFF6EA" filter="url(#puff2)"/>`);

/**
 * The colour is the fifth argument of the placed function, so a caller that sets it must also pass
 * scale and turn, as in `meat(76, 36, 1.35, 0, '#C23A20')`.
 */
export const meat = at(
  (color = '#8B4A2B') =>
    `<path d="M-13 2C-14-7-6-10 2-9 11-10 15-3 13 4 10 10-11 10-13 2Z" fill="${color}" filter="url(#puff2)"/>`,
);

/**
 * The rind is a larger rectangle under the face, so it shows as a rim: 2 units at the sides, 2.5
 * above and 1.5 below.
 */
export const slice = at(
  (
    color = '#F3D3A8',
    rind = '#C98445',
  ) => `<rect x="-17" y="-8" width="34" height="15" rx="6" fill="${rind}" filter="url(#puff1)"/>
    <rect x="-15" y="-5.500" width="30" height="11" rx="4.500" fill="${color}"/>`,
);

export const leaf = at(
  (color = '#4FAE4B') =>
    `<path d="M-12 4C-9-8 4-10 13-7 11 4 0 10-12 4Z" fill="${color}" filter="url(#puff1)"/>`,
);

/**
 * The arc's ends lie a full diameter apart and its sweep flag is 0, so it bulges downwards and
 * gives the lower half of an oval with a flat top.
 */
export const lime = at(
  () => `<path d="M-13-3A13 11 0 0 0 13-3Z" fill="#4E9F3D" filter="url(#puff1)"/><path d="M-10.500-3A10.500 8.500 0 0 0 10.500-3Z" fill="#D5EE9B"/>
    <path d="M0-3V5M-6 2 0-3 6 2" stroke="#9CCB5C" stroke-width="1.300" fill="none"/>`,
);

export const chilli = at(
  () =>
    `<ellipse rx="5" ry="3.800" fill="#E23A2C" filter="url(#puff1)"/><ellipse rx="2" ry="1.400" fill="#FFD9A0"/>`,
);

export const onionRing = at(
  () => `<ellipse rx="3.600" ry="2.700" fill="none" stroke="#5FB648" stroke-width="2"/>`,
);

/** Strands that wind over each other within an oval. */
export function noodles(x, y, rx, ry, [color, shade], seed = 1, thickness = 5) {
  const next = scatter(seed);
  // A strand takes four numbers in a fixed order: centre x, centre y, start and end. One more draw
  // in here would change the rest of the picture for the same seed.
  const strands = Array.from({ length: 26 }, (_, index) => {
    // The root makes the radii grow quickly at first and then slowly: 0.196 for the first strand,
    // 1 for the last. The arcs' half-widths therefore run from about 0.43 to 0.77 of `rx`.
    const reach = Math.sqrt((index + 1) / 26);
    const [cx, cy] = [x + (next() - 0.5) * rx * 0.5, y + (next() - 0.5) * ry * 0.5];
    const [w, h] = [rx * (0.35 + reach * 0.42), ry * (0.35 + reach * 0.42)];
    const start = next() * Math.PI * 2;
    const end = start + 1.7 + next() * 1.6;
    const point = (angle) =>
      `${(cx + w * Math.cos(angle)).toFixed(1)} ${(cy + h * Math.sin(angle)).toFixed(1)}`;
    return `<path d="M${point(start)}A${w.toFixed(1)} ${h.toFixed(1)} 0 0 1 ${point(end)}" stroke="${index % 3 ? color : shade}"/>`;
  });
  // The strands were made from small to large, so reversing them paints the wide ones first and
  // leaves the tight ones on top. The oval beneath fills the gaps with the shade colour.
  return `<ellipse cx="${x}" cy="${y}" rx="${rx * 0.92}" ry="${ry * 0.9}" fill="${shade}"/>
    <g fill="none" stroke-width="${thickness}" stroke-linecap="round" filter="url(#puff1)">${strands.reverse().join('')}</g>`;
}

/** A heap of rice with single grains on it; `y` is its foot. */
export function rice(x, y, width, [color, shade] = ['#FFFDF8', '#E9DDD0'], seed = 3) {
  const next = scatter(seed);
  const height = width * 0.62;
  const grains = Array.from({ length: 70 }, () => {
    const angle = next() * Math.PI;
    // The root spreads grains evenly by area; without it they would crowd around the middle of the
    // foot. The factor 0.9 keeps them away from the rim.
    const reach = Math.sqrt(next()) * 0.9;
    const [gx, gy] = [
      x + (Math.cos(angle) * reach * width) / 2,
      y - width * 0.06 - Math.sin(angle) * reach * height * 0.88,
    ];
    // The grain turns around its own centre, so the rotation does not move it.
    return `<ellipse cx="${gx.toFixed(1)}" cy="${gy.toFixed(1)}" rx="${width * 0.026}" ry="${width * 0.013}" fill="${next() > 0.45 ? color : shade}" transform="rotate(${Math.round(next() * 180)} ${gx.toFixed(1)} ${gy.toFixed(1)})"/>`;
  });
  const half = width / 2;
  // Only the control points lie 0.12 of the height below `y`; the curve itself dips about 0.05. A
  // heap 100 wide is 62 high and ends roughly 3 units under `y`.
  return `<path d="M${x - half} ${y - height * 0.16}C${x - half} ${y - height * 0.85} ${x - half * 0.5} ${y - height} ${x} ${y - height}S${x + half} ${y - height * 0.85} ${x + half} ${y - height * 0.16}C${x + half} ${y + height * 0.12} ${x - half} ${y + height * 0.12} ${x - half} ${y - height * 0.16}Z"
    fill="${color}" filter="url(#puff4)"/><g filter="url(#puff1)" opacity=".9">${grains.join('')}</g>`;
}
