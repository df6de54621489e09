/*
 * Lays out the fields of a travel notice: its name, its stops and its dates. The parts share the
 * surrounding form's state and take their limits from the bank's travel notice settings. Stops are
 * added and removed by writing a whole new list to the form. The dates depend on two things, the
 * notice as it was before and the departure that is chosen at the moment.
 */
import type { PaymentCard, TripNotification } from '@/api/card-accounts';
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { useFormState } from '@/ui-kit/forms/formState';
import { TextField } from '@/ui-kit/forms/TextField';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { CardName } from '../CardName';
import { emptyStop, type TravelNoticeValues } from './travelNoticeValues';
import { getTravelNoticeSettings } from './travelNoticeSettings';
import { TravelStopFields } from './TravelStopFields';
import { getDepartureRange, getReturnRange, hasStarted } from './tripDates';

function TravelNoticeStops() {
  const { values, setFieldValue } = useFormState<TravelNoticeValues>();
  // Without the setting the limit is 0, and the button for adding a stop never shows.
  const { numOfStops = 0 } = getTravelNoticeSettings();
  const { stops } = values;
  // The stops behind the removed one move up: taking index 0 from A, B and C leaves B at
  // `stops[0]` and C at `stops[1]`.
  const remove = (index: number) => void setFieldValue('stops', stops.filter((_stop, at) => at !== index));
  // A single stop has neither a number nor a remove button, so the customer can't empty the list.
  // With a limit of 3, two stops still offer the add button and three don't.
  return (
    <>
      {stops.map((stop, index) => (
        <TravelStopFields
          key={index}
          name={`stops[${index}]`}
          stop={stop}
          title={stops.length > 1 ? `${texts.travelNoticeDestinationLabel} ${index + 1}` : undefined}
          onRemove={stops.length > 1 ? () => remove(index) : undefined}
        />
      ))}
      {stops.length < numOfStops && (
        <div className="travel-stop-actions d-flex align-items-center">
          <TextButton
            color="callToAction"
            className={`flex-shrink-0 ${flushWords}`}
            onClick={() => void setFieldValue('stops', [...stops, emptyStop])}
          >
            {texts.travelNoticeAddStopBtn}
          </TextButton>
          <Text size="sm">{texts.travelNoticeAddStopDesc(numOfStops)}</Text>
        </div>
      )}
    </>
  );
}

/**
 * `stored` has to be the notice before editing: going by the form's values instead would let a
 * freshly picked date change the rules for the departure field.
 */
function TravelNoticeDates({ stored }: { stored: TripNotification }) {
  const { values } = useFormState<TravelNoticeValues>();
  // Both limits are needed for the hint below the dates. They are compared with undefined there,
  // so a limit of 0 still shows.
  const { maxDaysOut, tripLengthMax } = getTravelNoticeSettings();
  // The range for the departure, and whether it is locked because the trip has started, come from
  // the stored notice and stay put while the customer types.
  const departure = getDepartureRange(stored);
  // The range for the return follows the form's current departure, so picking another departure
  // moves it at once.
  const homecoming = getReturnRange(values.departureDate);
  return (
    <>
      <div className="row">
        <div className="col-12 col-md-6">
          <DatePickerField
            name="departureDate"
            required
            label={texts.travelNoticeDepartureLabel}
            startDate={departure.earliest}
            endDate={departure.latest}
            disabled={hasStarted(stored)}
          />
        </div>
        <div className="col-12 col-md-6">
          <DatePickerField
            name="returnDate"
            required
            label={texts.travelNoticeReturnLabel}
            startDate={homecoming.earliest}
            endDate={homecoming.latest}
          />
        </div>
      </div>
      {maxDaysOut !== undefined && tripLengthMax !== undefined && (
        <Text as="p" size="sm">
          {texts.travelNoticeDateEntryInfo({ departureMax: maxDaysOut, tripDuration: tripLengthMax })}
        </Text>
      )}
    </>
  );
}

/** `stored` is the notice as it was before. */
export const TravelNoticeForm = ({ card, stored }: { card: PaymentCard; stored: TripNotification }) => (
  <>
    <CardName card={card} />
    <Text as="h2" size="h3" weight="bold" my={3}>
      {texts.travelNoticeSubTitle}
    </Text>
    <TextField
      name="name"
      required
      maxLength={50}
      label={texts.travelNoticeNameLabel}
      placeholder={texts.travelNoticeNamePlaceholder}
    />
    <TravelNoticeStops />
    <Divider my={3} />
    <TravelNoticeDates stored={stored} />
  </>
);
