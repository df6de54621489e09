/**
 * Stands in for the service that draws maps and finds places: a bare box with the regions on it, and three places.
 * Where they are stands in the box's `data-circles`, for whoever wants to know.
 */
(() => {
  // Roughly the length of one degree of latitude. It is used for longitude too, so a circle stays
  // round on this flat drawing.
  const METERS_PER_DEGREE = 111_320;
  const PLACES = [
    { place_id: 'portland', description: 'Portland, OR, USA', lat: 45.5152, lng: -122.6784 },
    { place_id: 'port-townsend', description: 'Port Townsend, WA, USA', lat: 48.117, lng: -122.7604 },
    { place_id: 'reno', description: 'Reno, NV, USA', lat: 39.5296, lng: -119.8138 },
  ];

  class LatLngBounds {
    /**
     * Starts inside out, so that the first `union` takes over the other box whole: the smaller of
     * Infinity and -122 is -122.
     */
    box = { west: Infinity, south: Infinity, east: -Infinity, north: -Infinity };

    /**
     * Changes this object and returns it, so calls can be chained.
     */
    union({ box: other }) {
      const { box } = this;
      box.west = Math.min(box.west, other.west);
      box.south = Math.min(box.south, other.south);
      box.east = Math.max(box.east, other.east);
      box.north = Math.max(box.north, other.north);
      return this;
    }
  }

  // Hides the built-in `Map` within this function; code here that needs a key-value map can't get
  // it by that name.
  class Map {
    circles = new Set();

    constructor(element, { center, zoom }) {
      // An element without height, such as a hidden one, is refused, so it must be laid out before
      // the map is made.
      if (!element.clientHeight) throw new Error('A map needs room.');
      this.element = element;
      // Zoom 0 shows 360 degrees across, and each step halves that: zoom 4 gives a half of 11.25
      // and a view 22.5 wide.
      const half = 180 / 2 ** zoom;
      this.view = [center.lng - half, -center.lat - half, 2 * half, 2 * half];
      this.draw();
    }

    fitBounds({ box: { west, south, east, north } }) {
      // SVG counts downwards and latitude upwards, so latitudes change sign and the north edge
      // becomes the top.
      this.view = [west, -north, east - west, north - south];
      this.draw();
    }

    /**
     * Draws everything anew from `circles` and `view`, so whatever changes either must call this
     * afterwards.
     */
    draw() {
      const circles = [...this.circles].map(({ center, radius }) => ({ ...center, radius }));
      this.element.dataset.circles = JSON.stringify(circles);
      this.element.dataset.view = this.view.join(' ');
      this.element.innerHTML =
        `<svg viewBox="${this.view.join(' ')}" width="100%" height="100%" role="img" aria-label="Map">` +
        '<rect x="-180" y="-90" width="360" height="180" fill="#dfe9df"/>' +
        circles
          .map(({ lat, lng, radius }) => `<circle cx="${lng}" cy="${-lat}" r="${radius / METERS_PER_DEGREE}" fill="#b3261e66"/>`)
          .join('') +
        '</svg>';
    }
  }

  class Circle {
    constructor({ map, center, radius }) {
      this.center = center;
      this.radius = radius;
      this.setMap(map);
    }

    getBounds() {
      const { lat, lng } = this.center;
      // A radius of 55,660 meters reaches half a degree each way.
      const reach = this.radius / METERS_PER_DEGREE;
      return { box: { west: lng - reach, south: lat - reach, east: lng + reach, north: lat + reach } };
    }

    setMap(map) {
      // Leaves the old map before joining the new one. With null the circle is only taken away.
      this.map?.circles.delete(this);
      this.map?.draw();
      this.map = map;
      map?.circles.add(this);
      map?.draw();
    }
  }

  class Geocoder {
    async geocode({ location: { lat, lng } }) {
      const distance = (place) => Math.hypot(place.lat - lat, place.lng - lng);
      // Sorts a copy, because `sort` would reorder the shared list. Distance is in plain degrees,
      // and more than one degree counts as nothing found.
      const [nearest] = [...PLACES].sort((a, b) => distance(a) - distance(b));
      // The real service, too, answers with a failure where there is nothing.
      if (distance(nearest) > 1) throw new Error('ZERO_RESULTS');
      return { results: [{ formatted_address: nearest.description }] };
    }
  }

  class AutocompleteService {
    async getPlacePredictions({ input }) {
      const typed = input.toLowerCase();
      // Matches anywhere in the description, whatever the case: "port" finds Portland and Port
      // Townsend, and empty input finds all three.
      return { predictions: PLACES.filter(({ description }) => description.toLowerCase().includes(typed)) };
    }
  }

  class PlacesService {
    getDetails({ placeId }, callback) {
      const place = PLACES.find(({ place_id: id }) => id === placeId);
      const location = place && { toJSON: () => ({ lat: place.lat, lng: place.lng }) };
      // Answers later, never during the call, and gives null for an unknown id.
      setTimeout(() => callback(place ? { geometry: { location } } : null), 50);
    }
  }

  window.google = { maps: { Map, LatLngBounds, Circle, Geocoder, places: { AutocompleteService, PlacesService } } };
})();
