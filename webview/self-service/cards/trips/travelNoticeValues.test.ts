/*
 * Checks the travel notice form against the limits of the sandbox bank: which dates the schema
 * refuses, and what is left of a stop when the form turns into a request. Days are written as
 * offsets from the bank's today, so the cases hold on whatever day they run.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import type { TripNotification } from '@/api/card-accounts';
import { bankDate } from '../../../../sandbox/dates';
import { useBank } from '../../../../sandbox/useBank';
import { toTravelNoticeValues, toTripNotification, travelNoticeSchema } from './travelNoticeValues';

useBank('customer');

const dayIn = (days: number) => dayjs(bankDate(new Date())).add(days, 'day').format('YYYY-MM-DD');

/**
 * Gives the paths of the fields that fail, or an empty list. Name and stop are valid throughout,
 * so only the dates can cause a problem; `abortEarly: false` collects all of them instead of
 * stopping at the first.
 */
const problemsOf = async (departure: number, homecoming: number, stored: TripNotification = {}) => {
  const stops = [{ destination: 'DOMESTIC', state: 'OR' }];
  const trip = { ...stored, name: 'Trip', departureDate: dayIn(departure), returnDate: dayIn(homecoming), stops };
  const check = travelNoticeSchema(stored).validate(toTravelNoticeValues(trip), { abortEarly: false });
  return check.then(
    () => [],
    ({ inner }: { inner: { path: string }[] }) => inner.map(({ path }) => path),
  );
};

/**
 * A status together with a departure in the past is what makes a trip count as started.
 */
const started: TripNotification = { status: 'PRESENT', departureDate: dayIn(-5) };

// The bank takes trips of 14 days that begin within 30.
test.each([
  [0, 0, {}, []],
  [-1, 3, {}, ['departureDate']],
  [30, 44, {}, []],
  [31, 40, {}, ['departureDate']],
  [5, 4, {}, ['returnDate']],
  [5, 20, {}, ['returnDate']],
  [-5, 0, started, []],
  [-5, -1, started, ['returnDate']],
  [-5, 31, started, ['returnDate']],
])('a trip from day %i to day %i, stored as %j, has the problems %j', async (departure, homecoming, stored, problems) => {
  expect(await problemsOf(departure, homecoming, stored)).toEqual(problems);
});

test('a stop in another country takes no state along', () => {
  const stops = [{ destination: 'INTERNATIONAL', state: 'ME', country: 'FR' }, { destination: 'DOMESTIC', state: 'ME', country: 'FR' }];
  expect(toTripNotification(toTravelNoticeValues({ stops })).stops).toEqual([
    { destination: 'INTERNATIONAL', state: '', country: 'FR' },
    { destination: 'DOMESTIC', state: 'ME', country: '' },
  ]);
});
