import {
  type Coords,
  DomUtil,
  GridLayer,
  type LatLngBoundsLiteral,
  type LatLngTuple,
  Map as LeafletMap,
  type Marker,
} from 'leaflet';
import { regionAround } from './regionAround';
import { drawTile, TILE_SIZE } from './town/drawTile';
import type { MapHandle, Point, Region } from './types';

const FIT_SECONDS = 0.5;
const KEPT_TILES = 40;

class Town extends GridLayer {
  /** The last tiles, newest last. Every step of a zoom removes all tiles and asks for most of them again. */
  private drawn = new Map<string, HTMLCanvasElement>();

  createTile(coords: Coords): HTMLElement {
    const key = `${coords.z}/${coords.x}/${coords.y}`;
    const known = this.drawn.get(key);
    this.drawn.delete(key);
    const tile = known ?? document.createElement('canvas');
    if (!known) drawTile(tile, coords);
    // The library would show it one frame later.
    tile.style.visibility = 'inherit';
    this.drawn.set(key, tile);
    for (const oldest of this.drawn.keys()) {
      if (this.drawn.size <= KEPT_TILES) break;
      this.drawn.delete(oldest);
    }
    return tile;
  }
}

export function createMap(node: HTMLElement, region: Region): LeafletMap {
  const map = new LeafletMap(node, {
    attributionControl: false,
    // Tiles are complete at once.
    fadeAnimation: false,
    maxZoom: 20,
    trackResize: false,
    // Without an animation, a zoom cannot overtake the next region.
    zoomAnimation: false,
    zoomControl: false,
    zoomSnap: 0,
  });
  showRegion(map, region);
  return map.addLayer(new Town({ tileSize: TILE_SIZE }));
}

export function toLatLng({ latitude, longitude }: Point): LatLngTuple {
  return [latitude, longitude];
}

export function regionOf(map: LeafletMap): Region {
  const { lat, lng } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

export function showRegion(map: LeafletMap, region: Region): void {
  // `reset` sets the centre exactly instead of on a whole pixel. The library's types lack it.
  const atOnce = { animate: false, reset: true };
  map.setView(toLatLng(region), zoomFor(map, region), atOnce);
}

export function moveTo(map: LeafletMap, region: Region, ms: number): void {
  if (ms > 0) map.flyTo(toLatLng(region), zoomFor(map, region), { duration: ms / 1000 });
  else showRegion(map, region);
}

type Padding = Parameters<MapHandle['fitTo']>[1];

export function fitTo(map: LeafletMap, points: Point[], padding: Padding): void {
  if (points.length === 1) moveTo(map, regionAround(points[0]), FIT_SECONDS * 1000);
  if (points.length < 2) return;
  map.flyToBounds(points.map(toLatLng), {
    duration: FIT_SECONDS,
    paddingTopLeft: [padding.left, padding.top],
    paddingBottomRight: [padding.right, padding.bottom],
  });
}

/** Moves the marker smoothly. Returns a function that stops it. */
export function glide(map: LeafletMap, marker: Marker, to: Point, ms: number): () => void {
  const from = marker.getLatLng();
  const start = performance.now();
  let frame = 0;
  const step = (now: number) => {
    const done = ms > 0 ? Math.min((now - start) / ms, 1) : 1;
    marker.setLatLng([
      from.lat + (to.latitude - from.lat) * done,
      from.lng + (to.longitude - from.lng) * done,
    ]);
    // The library rounds markers to whole pixels, which makes slow ones stutter.
    const icon = marker.getElement();
    if (icon) DomUtil.setPosition(icon, map.project(marker.getLatLng()).subtract(map.getPixelOrigin()));
    if (done < 1) frame = requestAnimationFrame(step);
  };
  step(start);
  return () => cancelAnimationFrame(frame);
}

function zoomFor(map: LeafletMap, region: Region): number {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const bounds: LatLngBoundsLiteral = [
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  ];
  return map.getBoundsZoom(bounds);
}
