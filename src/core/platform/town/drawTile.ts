import { mapColors } from '@/core/config/theme';
import { drawHouses } from './drawHouses';
import { drawParks, drawQuarters, drawRivers } from './drawLand';
import { drawNames } from './drawNames';
import { drawStreets, type Streets, streetsOf } from './drawStreets';
import { viewOf } from './view';

export const TILE_SIZE = 256;

/** What is smaller than this many pixels is left out. */
const LEAST_BLOCK = 9;
const LEAST_BLOCK_WITH_HOUSES = 40;
const RANKS = [1, 2, 3, 4, 5, 6];

/** Draws one tile of the town. What reaches into the next tile is drawn there again, so no seam shows. */
export function drawTile(canvas: HTMLCanvasElement, coords: { x: number; y: number; z: number }): void {
  const density = Math.min(Math.max(window.devicePixelRatio, 1), 2);
  // Tiles overlap a little. Otherwise the background shines through between them while they are scaled.
  canvas.width = canvas.height = (TILE_SIZE + 1) * density;
  canvas.style.minWidth = canvas.style.minHeight = `${TILE_SIZE + 1}px`;
  const pixels = canvas.getContext('2d', { alpha: false });
  if (!pixels) return;
  pixels.scale(density, density);
  pixels.lineCap = pixels.lineJoin = 'round';
  pixels.fillStyle = mapColors.land;
  pixels.fillRect(0, 0, canvas.width, canvas.height);

  const view = viewOf(pixels, TILE_SIZE, coords);
  const lanes: Streets[] = view.block < LEAST_BLOCK ? [] : [streetsOf(view, 0)];
  drawQuarters(view);
  if (view.block >= LEAST_BLOCK_WITH_HOUSES) drawHouses(view);
  drawStreets(view, lanes);
  drawParks(view, lanes);
  drawRivers(view);
  // Only avenues cross parks and rivers.
  const avenues = RANKS.filter((rank) => 4 ** rank * view.block >= LEAST_BLOCK).slice(0, 3);
  drawStreets(
    view,
    avenues.map((rank) => streetsOf(view, rank, rank === avenues.at(-1))),
  );
  drawNames(view);
}
