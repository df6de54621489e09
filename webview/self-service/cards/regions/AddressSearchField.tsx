import { useEffect, useRef, useState } from 'react';
import { Autocomplete } from '@/ui-kit/forms/Autocomplete';
import { FieldFrame } from '@/ui-kit/forms/FieldFrame';
import { useFormField } from '@/ui-kit/forms/formState';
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
  const timer = useRef(0);

  const confirm = (address: string) => {
    typed.current = address;
    setText(address);
    setConfirmed(address);
    setPredictions([]);
  };

  useEffect(() => {
    if (location) void places.nameOf(location).then((address) => address && !typed.current && confirm(address));
    // The address of the region as it was stored; later ones come from the list.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [places]);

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
    wanted.current = description;
    const found = chosen && (await places.locate(chosen));
    if (!found || !isShown() || wanted.current !== description) return;
    confirm(description);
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
