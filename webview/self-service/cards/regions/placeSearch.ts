import type { MapService, Place, Prediction, ServiceMap } from './mapService';

export interface PlaceSearch {
  /** Places whose address the typed text may mean. */
  suggest(input: string): Promise<Prediction[]>;
  locate(place: Prediction): Promise<Place | undefined>;
  /** The address at a place. */
  nameOf(place: Place): Promise<string | undefined>;
}

/** All that depends on how the map service looks for places. What it can't find, or doesn't answer, is absent. */
export const createPlaceSearch = (maps: MapService, map: ServiceMap): PlaceSearch => ({
  suggest: (input) =>
    new maps.places.AutocompleteService().getPlacePredictions({ input }).then(
      ({ predictions }) => predictions,
      () => [],
    ),
  locate: ({ place_id: placeId }) =>
    new Promise((resolve) => {
      new maps.places.PlacesService(map).getDetails({ placeId, fields: ['geometry'] }, (place) =>
        resolve(place?.geometry?.location?.toJSON()),
      );
    }),
  nameOf: (location) =>
    new maps.Geocoder().geocode({ location }).then(
      ({ results }) => results[0]?.formatted_address,
      () => undefined,
    ),
});
