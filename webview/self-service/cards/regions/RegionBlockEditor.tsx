/*
 * Edits one region in the form and keeps its circle on the shared map in step with the fields.
 * Typed values go into the form state, come back through the `region` prop and from there reach
 * the map. The circle belongs to an effect whose cleanup takes it away, so changing or removing a
 * region needs no further call to the map.
 */
import { useEffect, useState } from 'react';
import type { TripLocation } from '@/api/card-accounts';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useFormState } from '@/ui-kit/forms/formState';
import { NumberField } from '@/ui-kit/forms/NumberField';
import { TextField } from '@/ui-kit/forms/TextField';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { milesToMeters } from '../cardControlsService';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { AddressSearchField } from './AddressSearchField';
import type { RegionMap } from './createRegionMap';

interface RegionBlockEditorProps {
  /** Its place in the form. */
  index: number;
  region: TripLocation;
  map: RegionMap;
}

const TYPING_PAUSE = 300;

/** The value once the typing has paused. */
function useSettled<Value>(value: Value): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), TYPING_PAUSE);
    // Each new value cancels the timer of the one before: typing 1, 12 and 125 without a pause
    // passes on only 125.
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}

/** Shows the region on the map while it has a place and a size. */
function useMapCircle({ index, region, map }: RegionBlockEditorProps) {
  const { latitude: lat, longitude: lng } = region;
  // Typed miles are text.
  const radius = milesToMeters(useSettled(Number(region.radius)));
  useEffect(() => {
    // Coordinates are compared with undefined because 0 is a real latitude and longitude, while a
    // radius of 0 or NaN draws nothing.
    if (lat === undefined || lng === undefined || !radius) return undefined;
    // The function that `draw` returns serves as the cleanup, so the old circle is gone before its
    // successor is drawn under the same index.
    return map.draw(index, { lat, lng }, radius);
  }, [map, index, lat, lng, radius]);
}

export function RegionBlockEditor({ index, region, map }: RegionBlockEditorProps) {
  const { setFieldValue } = useFormState();
  // The index counts switched-off regions too, since it has to match the position in the form's
  // whole list.
  const name = `regionControls.regions[${index}]`;
  const { latitude: lat, longitude: lng } = region;
  useMapCircle({ index, region, map });

  return (
    <div className="region-blocks-region" onFocus={() => map.lookAt(index)} onBlur={() => map.lookAt()}>
      <SectionHeading title={region.name} tag="h2">
        <TextButton color="primary" onClick={() => void setFieldValue(`${name}.enabled`, false)}>
          {texts.cardBlockRemoveRegionButton}
        </TextButton>
      </SectionHeading>
      <div className="row">
        <div className="col-12 col-md-4">
          <TextField name={`${name}.name`} required label={texts.cardBlockRegionNameLabel} />
        </div>
        <div className="col-12 col-md-5">
          <AddressSearchField
            name={name}
            places={map.places}
            location={lat === undefined || lng === undefined ? undefined : { lat, lng }}
            onChange={(location) => {
              // Without a location both coordinates become undefined, which also takes the circle
              // off the map.
              void setFieldValue(`${name}.latitude`, location?.lat);
              void setFieldValue(`${name}.longitude`, location?.lng);
            }}
          />
        </div>
        <div className="col-12 col-md-3">
          <NumberField name={`${name}.radius`} required maxLength={4} label={texts.cardBlockRegionMilesLabel} />
        </div>
      </div>
    </div>
  );
}
