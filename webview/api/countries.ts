/*
 * Declares one GET row, which `serviceClass` turns into a method resolving to an optional country
 * list.
 */
import { answer, get, serviceClass } from './frame';

export class CountriesApi extends serviceClass({
  getCountries: get('/v4/countries', answer<{ countries?: Country[] }>()),
}) {}

export interface Country {
  name: string;
  alphaTwoCode: string;
  internationalWireEnabled?: boolean;
  cardControlsEnabled?: boolean;
}
