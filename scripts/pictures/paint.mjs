import sharp from 'sharp';
import { backdrops } from './backdrops.mjs';
import { lettering } from './lettering.mjs';
import { objectNamed } from './objects.mjs';
import { groups } from './tables/groups.mjs';

const SHADE = '#7A2E0A';

/**
 * Puts one object down: `x` is its middle, `y` the ground that it stands on, `size` its width.
 * With `middle`, `y` is its middle instead. `lift` lets it float above the ground; `blur` moves it out of focus, behind the scene or in front of it.
 */
async function put([name, x, at, size, options = {}], index) {
  const {
    turn = 0,
    flip = false,
    lift = 0,
    middle = false,
    blur = 0,
    fade = 1,
    hue,
    bright,
    shadow = true,
  } = options;
  let image = sharp(await objectNamed(name)).resize({ width: Math.round(size * 2) });
  if (flip) image = image.flop();
  if (hue || bright) image = image.modulate({ hue: hue ?? 0, brightness: bright ?? 1 });
  if (turn) {
    const turned = await image.rotate(turn, { background: '#0000' }).png().toBuffer();
    image = sharp(turned).trim({ threshold: 1 });
  }
  const { data, info } = await image.png().toBuffer({ resolveWithObject: true });
  const [width, height] = [info.width / 2, info.height / 2];
  const y = middle ? at + height / 2 : at;
  const [left, top] = [x - width / 2, y - lift - height];

  const ground = shadow
    ? `<filter id="ground${index}" x="-50%" y="-150%" width="200%" height="400%"><feGaussianBlur stdDeviation="${size * 0.05 + lift * 0.12}"/></filter>
      <ellipse cx="${x + size * 0.03}" cy="${y - size * 0.025}" rx="${width * 0.43}" ry="${size * 0.075}" fill="${SHADE}"
        opacity="${(lift ? 0.2 : 0.34) * fade}" filter="url(#ground${index})"/>`
    : '';
  const focus = blur
    ? `<feGaussianBlur stdDeviation="${blur}"/>`
    : `<feDropShadow dx="${size * 0.012}" dy="${size * 0.03}" stdDeviation="${size * 0.035}" flood-color="${SHADE}" flood-opacity="${shadow ? 0.2 : 0}"/>`;
  return `${ground}
    <filter id="focus${index}" x="-20%" y="-20%" width="140%" height="150%">${focus}</filter>
    <image x="${left}" y="${top}" width="${width}" height="${height}" opacity="${fade}" filter="url(#focus${index})"
      href="data:image/png;base64,${data.toString('base64')}"/>`;
}

/** A group is given on a ground 100 wide whose middle is 0, 0. */
function parts([name, x, y, size, options]) {
  if (!groups[name]) return [[name, x, y, size, options]];
  const scale = size / 100;
  return groups[name].map(([part, dx, dy, width, own]) => [
    part,
    x + dx * scale,
    y + dy * scale,
    width * scale,
    { ...own, ...options },
  ]);
}

/** Draws one picture, from the backdrop to the object nearest to the eye. */
export async function paint(picture) {
  const { size, whole, backdrop = 'none', objects = [] } = picture;
  const [width, height = width] = size;
  if (whole) {
    return sharp(await objectNamed(whole)).resize(width, height, { fit: 'contain', background: '#0000' });
  }
  const layers = await Promise.all(objects.flatMap(parts).map(put));
  const words = picture.words ? await lettering({ ...picture, width, height }) : '';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    ${backdrops[backdrop]({ ...picture, width, height })}${words}${layers.join('')}</svg>`;
  return sharp(Buffer.from(svg), { density: 72, unlimited: true });
}
