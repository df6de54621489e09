/*
 * Builds the region editors around one shared map. The map's element has to be in the page first:
 * its ref starts the loading of the service, and the editors and the add button wait for the
 * finished map. The regions live in the form under `regionControls`. Adding appends to that list
 * and removing only clears `enabled`, so the positions that the editors and circles use don't
 * shift while the customer works.
 */
import { useState } from 'react';
import type { CardControlSettings, TripLocation } from '@/api/card-accounts';
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useFormState } from '@/ui-kit/forms/formState';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Divider } from '@/ui-kit/layout/Divider';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { SettingsSection } from '../SettingsSection';
import { createRegionMap } from './createRegionMap';
import { getMapStart, loadMapService } from './mapService';
import { RegionBlockEditor } from './RegionBlockEditor';

const mapClass = styleClass({ height: 300, marginBottom: '1rem' });

/** The map in the element given to `setArea`; none where the bank has no access to the service. */
function useGoogleMap() {
  // This is state rather than a plain ref because setting it renders again, and that runs the load
  // with the element in hand.
  const [area, setArea] = useState<HTMLElement | null>(null);
  const [map, { isLoading, error }, reload] = useAsync(async () => {
    const start = getMapStart();
    // Without a starting point or an element the script isn't even requested. Those cases, and a
    // service that is not available, give undefined rather than an error.
    const maps = start && area && (await loadMapService());
    return maps ? createRegionMap(maps, area, start) : undefined;
  }, [area]);
  return { map, isLoading, error, reload, setArea };
}

/** The next number that no region shown here has as its name: after a removal the others keep theirs. */
function nextName(regions: TripLocation[]): string | undefined {
  // Removed regions are still in the list, so they are filtered out to make their names free
  // again.
  const names = regions.filter(({ enabled }) => enabled).map(({ name }) => name);
  const next = names.length + 1;
  // With n names in use, n + 1 candidates are enough to find a free one. If the regions numbered 1
  // and 3 are shown, `next` is 3 and the candidates are 3, 4 and 5; 3 is taken, so the new one
  // gets 4.
  return Array.from({ length: next }, (_, index) => texts.cardBlockRegionLabel(next + index)).find((name) => !names.includes(name));
}

function Regions() {
  const { values, setFieldValue } = useFormState<CardControlSettings>();
  const { map, isLoading, error, reload, setArea } = useGoogleMap();
  const regions = values.regionControls?.regions ?? [];
  // The new region goes behind the removed ones as well, so it can't overwrite any of them. A
  // default radius that isn't a number becomes 0.
  const add = () =>
    void setFieldValue(`regionControls.regions[${regions.length}]`, {
      name: nextName(regions),
      radius: Number(texts.cardBlockRegionMilesDefault) || 0,
      enabled: true,
    });

  // An error brings a retry, while its absence means there is no map to be had. The map's element
  // is hidden but stays in the page, because a retry needs it to build the map in.
  const isMissing = !map && !isLoading;
  return (
    <>
      {isLoading && <CircularProgress />}
      {isMissing && error === undefined && <Text as="p">{texts.cardBlockRegionNoMap}</Text>}
      {isMissing && error !== undefined && <FieldLoadFailure text={texts.cardBlockRegionNoMap} onRetry={reload} />}
      <div id="map" ref={setArea} className={mapClass} hidden={isMissing} />
      {map && (
        <>
          {regions.map(
            (region, index) =>
              region.enabled && (
                // A save takes the removed ones out of the list.
                <RegionBlockEditor key={region.referenceId ?? `new ${index}`} {...{ index, region, map }} />
              ),
          )}
          <Divider my={2} />
          <TextButton color="callToAction" className={flushWords} onClick={add}>
            {texts.cardBlockAddRegionButton}
          </TextButton>
        </>
      )}
    </>
  );
}

/** Where on the map payments are declined. */
export const RegionBlocksTab = () => (
  <div className="region-blocks-tab-content">
    <SettingsSection
      name="regionControls"
      part="region-controls"
      label={texts.cardBlockRegionControlsToggle}
      list="regions"
      // A map that is made while nothing shows has no size.
      unmountOnClose
    >
      <Regions />
    </SettingsSection>
  </div>
);
