import type { Map as MapEngine } from 'maplibre-gl';
import type { Coordinate } from './mapTypes';
import { toWorld, worldSize } from './mercator';

/**
 * Views that stay on their spots of the map. They lie on one sheet: dragging the map moves the sheet, and only
 * zooming moves every view.
 */
export function markerLayer(map: MapEngine) {
  const element = document.createElement('div');
  Object.assign(element.style, { position: 'absolute', left: '0', top: '0', willChange: 'transform' });
  map.getCanvasContainer().appendChild(element);

  const spots = new Map<HTMLElement, { x: number; y: number }>();
  let placed = { zoom: Number.NaN, x: 0, y: 0 };

  const putDown = (view: HTMLElement, { x, y }: { x: number; y: number }) => {
    const scale = worldSize(placed.zoom);
    view.style.left = `${(x - placed.x) * scale}px`;
    view.style.top = `${(y - placed.y) * scale}px`;
  };

  function follow() {
    const { lat: latitude, lng: longitude } = map.getCenter();
    const center = toWorld({ latitude, longitude });
    const zoom = map.getZoom();
    if (zoom !== placed.zoom) {
      placed = { zoom, ...center };
      spots.forEach((spot, view) => {
        putDown(view, spot);
      });
    }
    const { width, height } = map.transform;
    const x = Math.round((placed.x - center.x) * worldSize(zoom) + width / 2);
    const y = Math.round((placed.y - center.y) * worldSize(zoom) + height / 2);
    element.style.transform = `translate(${x}px, ${y}px)`;
  }
  map.on('move', follow);
  map.on('resize', follow);
  follow();

  return {
    element,
    /** Keeps a view on its spot until the returned function takes it off. */
    place(view: HTMLElement, coordinate: Coordinate) {
      const spot = toWorld(coordinate);
      spots.set(view, spot);
      putDown(view, spot);
      return () => {
        spots.delete(view);
      };
    },
  };
}

export type MarkerLayer = ReturnType<typeof markerLayer>;
