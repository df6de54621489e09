import type { CardControlSettings } from '@/api/card-accounts';
import { metersToMiles } from '../cardControlsService';

/** The bank keeps whole meters: a region that comes back a little larger than it was sent is still the same. */
export const toWholeMiles = (meters = 0) => Math.max(0, Math.ceil(metersToMiles(meters) - 0.001));

/** As the customer sees them: regions in miles. */
export function toCardBlocks({ regionControls, ...settings }: CardControlSettings): CardControlSettings {
  const regions = regionControls?.regions?.map((region) => ({ ...region, radius: toWholeMiles(region.radius) }));
  return { ...settings, regionControls: { ...regionControls, regions: regions ?? [] } };
}
