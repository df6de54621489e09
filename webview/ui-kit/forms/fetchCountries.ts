import { CountriesApi, type Country } from '@/api/countries';
import { createApiClient } from '@/core/rest';
import type { CountryFilter } from './CountryFilter';

const api = createApiClient(CountriesApi);

const lists = new Map<CountryFilter, Country[]>();

/** The countries for a purpose, asked for once per page unless `force` is set. */
export async function fetchCountries(filterBy: CountryFilter, force = false): Promise<Country[]> {
  const known = lists.get(filterBy);
  if (known && !force) return known;
  const { data } = await api.getCountries();
  const countries = (data.countries ?? []).filter((country) => country[filterBy]);
  lists.set(filterBy, countries);
  return countries;
}
