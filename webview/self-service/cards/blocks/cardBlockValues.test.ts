/*
 * Checks that miles survive the way to meters and back, and, through the service and a sandbox
 * bank, which regions a save really sends.
 */
import { expect, test } from 'vitest';
import { useBank } from '../../../../sandbox/useBank';
import { cardControlsService, milesToMeters } from '../cardControlsService';
import { toCardBlocks, toWholeMiles } from './cardBlockValues';

const bank = useBank('customer');

test('a region keeps its miles, whether the bank stores whole meters or not', () => {
  // Every whole radius that the region schema accepts, from 1 to 2500.
  const miles = Array.from({ length: 2500 }, (_, index) => index + 1);
  expect(miles.map((one) => toWholeMiles(milesToMeters(one)))).toEqual(miles);
  expect(miles.map((one) => toWholeMiles(Math.round(milesToMeters(one))))).toEqual(miles);
  // 8047 meters are about 5.0002 miles, and the tolerance of 0.001 keeps them at 5; 8100 are about
  // 5.033 and go up to 6.
  expect([undefined, 0, 8046, 8047, 8100].map(toWholeMiles)).toEqual([0, 0, 5, 5, 6]);
});

test('a new region that was removed before a save is not sent, a stored one is sent switched off', async () => {
  const place = { latitude: 45.5, longitude: -122.7, radius: 5 };
  const save = (regions: object[]) =>
    cardControlsService.setCardAccountSettings('card-1-1', { regionControls: { enabled: true, regions }, id: 7 } as object);
  await save([{ ...place, name: 'Work', enabled: true }, { ...place, name: 'Typo', enabled: false }]);
  // Read back first, because only a stored region has the `referenceId` that lets it be sent while
  // switched off.
  const { regionControls } = toCardBlocks(await cardControlsService.getCardAccountSettings('card-1-1'));
  const [work] = regionControls!.regions!;
  expect(work).toMatchObject({ name: 'Work', radius: 5 });
  // The radius is text here, to show that the service makes a number of it before converting.
  await save([{ ...work, enabled: false, radius: '12' }]);
  const sent = bank.requests('PUT /v4/card-controls/card/card-1-1/settings').map(({ body }) => body);
  expect(sent).toEqual([
    { regionControls: { enabled: true, regions: [expect.objectContaining({ name: 'Work' })] } },
    { regionControls: { enabled: true, regions: [expect.objectContaining({ enabled: false, radius: milesToMeters(12) })] } },
  ]);
});
