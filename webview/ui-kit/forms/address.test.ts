/*
 * Tests which address fields the schema rejects, and how the list of countries is filtered, kept
 * and asked for again. The address cases run from one table; the country test replaces the request
 * method, so nothing goes over the network.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { httpClient } from '@/core/rest';
import { CountryFilter } from './CountryFilter';
import { createAddressSchema } from './createAddressSchema';
import { fetchCountries } from './fetchCountries';

afterEach(() => vi.restoreAllMocks());

const empty = { line1: '', line2: '', city: '', state: '', postalCode: '' };
const whole = { line1: '1 Main St', line2: '', city: 'Dayton', state: 'OH', postalCode: '45402' };

// `bad` is in alphabetical order, because the paths found are sorted before the comparison. An
// optional address may be missing as a whole, but a filled `line1` makes city, postal code and
// state necessary. A city alone does not.
it.each([
  { required: false, address: empty, bad: [] },
  { required: false, address: { line1: null, line2: null, city: null, state: null, postalCode: null }, bad: [] },
  { required: false, address: null, bad: [] },
  { required: true, address: null, bad: ['city', 'line1', 'postalCode', 'state'] },
  { required: false, address: { ...empty, line1: '1 Main St' }, bad: ['city', 'postalCode', 'state'] },
  { required: false, address: { ...empty, city: 'Dayton' }, bad: [] },
  { required: false, address: { ...whole, postalCode: '4540' }, bad: ['postalCode'] },
  { required: true, address: empty, bad: ['city', 'line1', 'postalCode', 'state'] },
  { required: true, address: whole, bad: [] },
  { required: true, address: { ...whole, postalCode: '45402-1234' }, bad: [] },
  { required: true, address: { ...whole, line2: 'a|b' }, bad: ['line2'] },
])('required $required: $address lacks $bad', async ({ required, address, bad }) => {
  // Without `abortEarly: false` the check would stop at the first error and the other paths would
  // be missing.
  const check = createAddressSchema(required).validate(address, { abortEarly: false });
  const found: string[] = await check.then(
    () => [],
    (error) => error.inner.map(({ path }: { path: string }) => path),
  );
  // One field can break several rules, so its path is counted once.
  expect([...new Set(found)].sort()).toEqual(bad);
});

it('asks for the countries of a purpose once, and again when forced', async () => {
  const countries = [
    { name: 'Canada', alphaTwoCode: 'CA', internationalWireEnabled: true },
    { name: 'Cuba', alphaTwoCode: 'CU', internationalWireEnabled: false },
  ];
  const request = vi
    .spyOn(httpClient, 'request')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ data: { countries } });
  // The failed answer must not be kept: this call is the first request, the next one the second,
  // and the third call is served without a request.
  await expect(fetchCountries(CountryFilter.IntlWireEnabled)).rejects.toThrow('offline');
  // Only Canada is left, as Cuba has `internationalWireEnabled: false`.
  expect(await fetchCountries(CountryFilter.IntlWireEnabled)).toEqual([countries[0]]);
  await fetchCountries(CountryFilter.IntlWireEnabled);
  expect(request).toHaveBeenCalledTimes(2);
  await fetchCountries(CountryFilter.IntlWireEnabled, true);
  expect(request).toHaveBeenCalledTimes(3);
});
