import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Autocomplete } from '@/ui-kit/forms/Autocomplete';
import { FieldFrame } from '@/ui-kit/forms/FieldFrame';
import { useFormField } from '@/ui-kit/forms/formState';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import type { Place, Prediction } from './mapService';
import type { PlaceSearch } from './placeSearch';

interface AddressSearchFieldProps {
  /** The region in the form. */
  name: string;
  places: PlaceSearch;
  location?: Place;
  /** Gets nothing once the address was emptied. */
  onChange(location?: Place): void;
}

const TYPING_PAUSE = 300;

/** Finds the middle of a region by its address. Only an address from the list counts. */
export function AddressSearchField({ name, places, location, onChange }: AddressSearchFieldProps) {
  const [text, setText] = useState('');
  const [confirmed, setConfirmed] = useState('');
  const [predictions, setPredictions] = useState<Prediction[]>([]);
  const field = useFormField(`${name}.latitude`);
  const isShown = useIsShown();
  const typed = useRef('');
  /** The address whose place is being looked up. */
  const wanted = useRef('');
  /** The place whose address shows. */
  const named = useRef<Place>(undefined);
  const timer = useRef(0);

  const confirm = (address: string) => {
    typed.current = address;
    setText(address);
    setConfirmed(address);
    setPredictions([]);
  };

  const { lat, lng } = location ?? {};
  const readName = useEffectEvent(async () => {
    if (sameValue(location, named.current)) return;
    named.current = location;
    confirm('');
    const address = location && (await places.nameOf(location));
    if (address && named.current === location && !typed.current) confirm(address);
  });
  // A region as it was stored, maybe by somebody else while another one was changed here.
  useEffect(() => void readName(), [places, lat, lng]);

  const suggest = async (input: string) => {
    const found = await places.suggest(input);
    if (typed.current === input) setPredictions(found);
  };

  const type = (input: string) => {
    typed.current = input;
    wanted.current = '';
    setText(input);
    clearTimeout(timer.current);
    if (!input) {
      confirm('');
      onChange();
      return;
    }
    timer.current = window.setTimeout(() => void suggest(input), TYPING_PAUSE);
  };

  const choose = async (description: string) => {
    const chosen = predictions.find((prediction) => prediction.description === description);
    if (!chosen) return;
    wanted.current = description;
    // The place before is no longer meant: a save must not take it along.
    named.current = undefined;
    confirm(description);
    onChange();
    const found = await places.locate(chosen);
    if (!isShown() || wanted.current !== description) return;
    if (!found) return confirm('');
    named.current = found;
    onChange(found);
  };

  const id = `${name}.address`;
  return (
    <FieldFrame
      name={id}
      field={field}
      controlId={id}
      required
      label={texts.cardBlockRegionAddressLabel}
      className="google-autocomplete-container"
    >
      <Autocomplete
        items={predictions.map(({ description }) => description)}
        value={text}
        label={texts.cardBlockRegionAddressLabel}
        onChange={(_event, input) => type(input)}
        onSelect={(_text, description) => void choose(description)}
        inputProps={{
          id,
          type: 'search',
          valid: field.valid,
          'aria-describedby': `${id}-field-message`,
          'aria-invalid': !field.valid,
          onBlur: () => {
            clearTimeout(timer.current);
            confirm(confirmed);
          },
        }}
      />
    </FieldFrame>
  );
}
