/*
 * Loads the outside map script on demand and describes the part of it that the region editor uses.
 * The bank's settings decide whether there is a map at all: the key gates the script, and the
 * starting point is read separately. Callers have to tell undefined, which means not set up, from
 * a rejected promise, which means the loading failed.
 */
import { loadAssets } from '@/core/extensions/assets';
import { getCompanyAttribute } from '@/core/settings';

/** What is used of the outside map service. */
export interface MapService {
  Map: new (element: HTMLElement, options: { center: Place; zoom: number }) => ServiceMap;
  LatLngBounds: new () => Bounds;
  Circle: new (options: { map: ServiceMap; center: Place; radius: number }) => ServiceCircle;
  Geocoder: new () => {
    geocode(request: { location: Place }): Promise<{ results: { formatted_address: string }[] }>;
  };
  places: {
    AutocompleteService: new () => {
      getPlacePredictions(request: { input: string }): Promise<{ predictions: Prediction[] }>;
    };
    PlacesService: new (map: ServiceMap) => {
      /**
       * Unlike the other lookups here, this one answers through a callback, and the place may be
       * null.
       */
      getDetails(request: { placeId: string; fields: string[] }, callback: (place: Details | null) => void): void;
    };
  };
}

export interface Place {
  lat: number;
  lng: number;
}

interface Bounds {
  union(other: Bounds): Bounds;
}

export interface ServiceMap {
  fitBounds(bounds: Bounds): void;
}

export interface ServiceCircle {
  getBounds(): Bounds;
  setMap(map: ServiceMap | null): void;
}

export interface Prediction {
  description: string;
  place_id: string;
}

interface Details {
  /**
   * `toJSON` turns the service's own location object into a plain latitude and longitude.
   */
  geometry?: { location?: { toJSON(): Place } };
}

declare global {
  interface Window {
    google?: { maps?: MapService };
  }
}

/**
 * Calls that overlap share this promise, so the script is requested once for all of them.
 */
let loading: Promise<unknown> | undefined;

/** Nothing when the bank has no access to the service. Fails when its script doesn't come; the next call tries again. */
export async function loadMapService(): Promise<MapService | undefined> {
  const address = getCompanyAttribute('settings.google.maps.script.url', 'https://maps.googleapis.com/maps/api/js');
  const key = getCompanyAttribute('settings.google.maps.api.key');
  // A missing key is a matter of setup and not a failure, so it must not throw.
  if (!key) return undefined;
  if (!window.google?.maps) {
    loading ??= loadAssets([`${address}?${new URLSearchParams({ key, libraries: 'places' })}`], true);
    await loading;
    loading = undefined;
    // A script can arrive without leaving its global behind. Throwing keeps that apart from the
    // undefined of a bank without a key.
    if (!window.google?.maps) throw new Error('The map service is not there');
  }
  return window.google.maps;
}

/** Where the map begins; nothing when the bank has not said. */
export function getMapStart(): { center: Place; zoom: number } | undefined {
  const [lat, lng, zoom] = ['latitude', 'longitude', 'zoom'].map((name) =>
    Number(getCompanyAttribute(`settings.google.maps.${name}`, 0)),
  );
  // A setting that is absent counts as 0 and one that isn't a number as NaN. Either makes the
  // whole start undefined, so latitude 40 and longitude -75 without a zoom give no map.
  return lat && lng && zoom ? { center: { lat, lng }, zoom } : undefined;
}
