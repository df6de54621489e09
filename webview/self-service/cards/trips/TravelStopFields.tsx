/*
 * Renders the fields for one stop of a trip: the kind of destination, then a country or a state
 * depending on it. The values live in the surrounding form, where `name` is the path to this stop;
 * the `stop` prop only serves to choose the second field. Whether the stop can be removed is up to
 * the parent, which passes `onRemove` or leaves it out.
 */
import { useSelector } from 'react-redux';
import { TripType } from '@/api/card-accounts';
import { getStates } from '@/core/store/selectors';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { ComboboxField } from '@/ui-kit/forms/ComboboxField';
import { CountryField } from '@/ui-kit/forms/CountryField';
import { CountryFilter } from '@/ui-kit/forms/CountryFilter';
import { cx } from '@/ui-kit/style';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import type { TripStop } from './travelNoticeValues';

const destinations = [
  { value: TripType.Domestic, label: texts.travelNoticeDomesticOption },
  { value: TripType.International, label: texts.travelNoticeInternationalOption },
];

/**
 * `name` and `stop` have to point to the same entry: the fields write through the path, while the
 * choice between country and state reads the prop.
 */
interface TravelStopFieldsProps {
  /** Its place in the form. */
  name: string;
  stop: TripStop;
  /** Tells one of several from the others, for those who hear them. */
  title?: string;
  /**
   * Absent when this is the only stop, and then no remove button is shown.
   */
  onRemove?(): void;
}

export function TravelStopFields({ name, stop: { destination }, title, onRemove }: TravelStopFieldsProps) {
  // The states come from the store, and the field saves the abbreviation while it shows the name.
  const states = useSelector(getStates);
  // An only stop has no title and so gets no group role either, as a group without a label would
  // tell a listener nothing. For the second of two stops the fields write to paths such as
  // `stops[1].destination` and `stops[1].state`. Until a destination is chosen, the state field
  // stands in as a disabled placeholder; an international one replaces it with the countries that
  // are enabled for card controls.
  return (
    <div role={title && 'group'} aria-label={title} className="row">
      <ComboboxField
        name={`${name}.destination`}
        required
        className="travel-stop col-12 col-md-6"
        label={texts.travelNoticeDestinationLabel}
        placeholder={texts.travelNoticeDestinationPlaceholder}
        options={destinations}
        optionLabel="label"
        fieldValue="value"
      />
      {destination === TripType.International ? (
        <CountryField
          name={`${name}.country`}
          required
          className="col-12 col-md-6"
          filterBy={CountryFilter.CardControlsEnabled}
          label={texts.travelNoticeLocationLabel}
          placeholder={texts.travelNoticeCountryPlaceholder}
        />
      ) : (
        <ComboboxField
          name={`${name}.state`}
          required
          className="col-12 col-md-6"
          label={texts.travelNoticeLocationLabel}
          placeholder={destination ? texts.travelNoticeStatePlaceholder : texts.travelNoticeLocationPlaceholder}
          disabled={!destination}
          options={states}
          optionLabel="name"
          fieldValue="abbreviation"
        />
      )}
      {onRemove && (
        <div className="col-12 mb-3">
          <DangerButton text className={cx('remove-stop', flushWords)} onClick={onRemove}>
            {texts.travelNoticeRemoveBtn}
          </DangerButton>
        </div>
      )}
    </div>
  );
}
