import type { MapService, Place, ServiceCircle } from './mapService';
import { createPlaceSearch, type PlaceSearch } from './placeSearch';

export interface RegionMap {
  places: PlaceSearch;
  /** Draws a region until the returned function is called. */
  draw(index: number, center: Place, radius: number): () => void;
  /** Shows one region from near, or all of them. */
  lookAt(index?: number): void;
}

/** A map that always shows the region being worked on, or else all. */
export function createRegionMap(
  maps: MapService,
  element: HTMLElement,
  start: { center: Place; zoom: number },
): RegionMap {
  const map = new maps.Map(element, start);
  const circles = new Map<number, ServiceCircle>();
  let near: number | undefined;

  const fit = () => {
    const one = near === undefined ? undefined : circles.get(near);
    const shown = one ? [one] : [...circles.values()];
    if (!shown.length) return;
    map.fitBounds(shown.reduce((bounds, circle) => bounds.union(circle.getBounds()), new maps.LatLngBounds()));
  };

  return {
    places: createPlaceSearch(maps, map),
    draw(index, center, radius) {
      const circle = new maps.Circle({ map, center, radius });
      circles.set(index, circle);
      fit();
      return () => {
        circle.setMap(null);
        circles.delete(index);
        fit();
      };
    },
    lookAt(index) {
      near = index;
      fit();
    },
  };
}
