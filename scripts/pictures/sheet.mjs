/*
 * Scales the `.png` and `.webp` files below a folder to one height and sets them in rows, by
 * sorted path, on a white sheet. Scaling comes first because the layout needs each width. The
 * sheet's own height is known only once the last picture has its place.
 */
import { readdir } from 'node:fs/promises';
import { extname, join } from 'node:path';
import sharp from 'sharp';

/** Lays a folder's pictures side by side, to judge them as a family: `npm run sheet -- folder target.png [height]`. */
const [folder, target, height = '180'] = process.argv.slice(2);
const ROW = Number(height);
const GAP = 12;
const WIDTH = 1400;

const files = (await readdir(folder, { recursive: true }))
  .filter((file) => ['.png', '.webp'].includes(extname(file)))
  .sort();
const pictures = await Promise.all(
  files.map((file) =>
    sharp(join(folder, file)).resize({ height: ROW }).png().toBuffer({ resolveWithObject: true }),
  ),
);

let [left, top] = [GAP, GAP];
const placed = pictures.map(({ data, info }) => {
  // Wraps before placing: at `left` 1190 a picture 200 wide needs 1402, so it starts the next row.
  if (left + info.width + GAP > WIDTH) [left, top] = [GAP, top + ROW + GAP];
  const place = { input: data, left, top };
  left += info.width + GAP;
  return place;
});
await sharp({ create: { width: WIDTH, height: top + ROW + GAP, channels: 3, background: '#FFFFFF' } })
  .composite(placed)
  .png()
  .toFile(target);
