/*
 * Turns two strings into bitmaps and returns them as an SVG fragment, which `paint` sets above the
 * backdrop and below the objects. The letters travel inside the fragment as PNG data, so the SVG
 * itself names no font. Both blocks share one ink and one left edge.
 */
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { tints } from './tints.mjs';

const fonts = new URL('../../node_modules/@expo-google-fonts/nunito/', import.meta.url);

async function letter(text, size, ink) {
  const fontfile = fileURLToPath(new URL('800ExtraBold/Nunito_800ExtraBold.ttf', fonts));
  // Pango reads this as markup: a newline in the text starts a new line, and a literal `&` must
  // come as an entity.
  const markup = `<span foreground="${ink}" line_height="0.8">${text}</span>`;
  const font = `Nunito ExtraBold ${size}`;
  const image = sharp({ text: { text: markup, font, fontfile, rgba: true, dpi: 144 } });
  const { data, info } = await image.png().toBuffer({ resolveWithObject: true });
  // 144 dpi gives two pixels to each unit of the SVG: a bitmap 300 wide is placed 150 wide.
  const [width, height] = [info.width / 2, info.height / 2];
  return { width, height, href: `data:image/png;base64,${data.toString('base64')}` };
}

const GAP = 20;

/** What a banner says, at its left: an offer and, smaller, whose it is. The ground is deeper there. */
export async function lettering({ words: [offer, owner], ink = '#FFFFFF', tint, width, height }) {
  const deep = tints[tint][2];
  const large = await letter(offer, 58, ink);
  const small = await letter(owner, 30, ink);
  // Centres both blocks and the gap as one: heights 60 and 30 in 358 give (358 - 60 - 20 - 30) / 2
  // = 124.
  const top = (height - large.height - GAP - small.height) / 2;
  const place = ({ href, width, height }, y) =>
    `<image x="44" y="${y}" width="${width}" height="${height}" href="${href}"/>`;
  return `<linearGradient id="calm"><stop offset=".3" stop-color="${deep}"/><stop offset="1" stop-color="${deep}" stop-opacity="0"/></linearGradient>
    <rect width="${width * 0.6}" height="${height}" fill="url(#calm)" opacity=".8"/>
    ${place(large, top)}${place(small, top + large.height + GAP)}`;
}
