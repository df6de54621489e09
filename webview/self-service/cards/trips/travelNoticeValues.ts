/*
 * Turns a trip into form values and back, and builds the schema that checks the form.
 * `toTravelNoticeValues` fills each gap with an empty text, and `toTripNotification` clears the
 * place that does not belong to a stop's destination. The schema takes its date ranges from
 * `tripDates` and its limits from the bank's settings; it needs the stored trip as well as the
 * form, because a trip under way may keep a departure in the past.
 */
import { TripType, type TripNotification } from '@/api/card-accounts';
import { getBankToday } from '@/core/session';
import { schema } from '@/ui-kit/validation';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { getTravelNoticeSettings } from './travelNoticeSettings';
import { getDepartureRange, getReturnRange } from './tripDates';

export type TripStop = NonNullable<TripNotification['stops']>[number];
/**
 * Each field is present in the form, if only as an empty text. The status stays optional, since a
 * new notice has none, and `tripRefId` is no part of the form.
 */
export type TravelNoticeValues = Required<Omit<TripNotification, 'tripRefId' | 'status'>> & Pick<TripNotification, 'status'>;

/**
 * Spread into new objects rather than handed out, so that no two stops share it.
 */
export const emptyStop: TripStop = { destination: '', state: '', country: '' };

/** The form of a new notice, or of one that is changed. */
export const toTravelNoticeValues = (trip: TripNotification = {}): TravelNoticeValues => ({
  status: trip.status,
  name: trip.name ?? '',
  departureDate: trip.departureDate ?? '',
  returnDate: trip.returnDate ?? '',
  stops: trip.stops?.length ? trip.stops : [{ ...emptyStop, destination: TripType.Domestic }],
});

/** Of each stop only the place that shows: one in another country is in none of our states. */
export const toTripNotification = (notice: TravelNoticeValues): TripNotification => ({
  ...notice,
  stops: notice.stops.map(({ destination, state, country }) => ({
    ...emptyStop,
    destination,
    ...(destination === TripType.International ? { country } : { state }),
  })),
});

/**
 * Lazy, because the fields that a stop needs depend on its own destination: a state at home, a
 * country abroad. Where the condition is false, the spread adds nothing. With no destination yet,
 * only the destination is asked for.
 */
const stop = schema.lazy(({ destination }: TripStop) =>
  schema.object({
    destination: schema.string().required(texts.travelNoticeDestinationRequired),
    ...(destination === TripType.Domestic && { state: schema.string().required(texts.travelNoticeStateRequired) }),
    ...(destination === TripType.International && { country: schema.string().required(texts.travelNoticeCountryRequired) }),
  }),
);

/** A calendar date as text, between two others. */
const dateBetween = (
  { earliest, latest }: { earliest: string; latest?: string },
  messages: { required: string; min: string; max: string },
) =>
  schema
    .string()
    .nullable()
    .required(messages.required)
    .test('earliest', messages.min, (date) => !date || date >= earliest)
    .test('latest', messages.max, (date) => !date || !latest || date <= latest);

/**
 * Lazy, so that the range of the return date follows the departure that stands in the form at that
 * moment. Dates are compared as text, which gives the right order only when the year comes first
 * and months and days have two digits. An empty date passes both range tests and is reported as
 * required alone.
 */
export const travelNoticeSchema = (stored: TripNotification) =>
  schema.lazy(({ departureDate }: TravelNoticeValues) => {
    // The zeros only fill the messages. Where a limit is absent, the range has no latest day, and
    // the message that names the limit does not come up.
    const { tripLengthMin, tripLengthMax = 0, maxDaysOut = 0 } = getTravelNoticeSettings();
    // The same division that `getReturnRange` makes, so message and range fit each other. An empty
    // departure is not ahead.
    const isAhead = departureDate >= getBankToday();
    return schema.object({
      name: schema
        .string()
        .required(texts.travelNoticeNameRequired)
        .min(1, texts.travelNoticeNameMin)
        .max(50, texts.travelNoticeNameMax),
      stops: schema.array().of(stop).min(1, texts.travelNoticeStopRequired),
      departureDate: dateBetween(getDepartureRange(stored), {
        required: texts.travelNoticeDepartureRequired,
        min: texts.travelNoticeDepartureDateMin,
        max: texts.travelNoticeDepartureDateMax(maxDaysOut),
      }),
      returnDate: dateBetween(getReturnRange(departureDate), {
        required: texts.travelNoticeReturnRequired,
        min: isAhead ? texts.travelNoticeReturnMinimum(tripLengthMin) : texts.travelNoticeReturnMinimumDefault,
        max: isAhead ? texts.travelNoticeReturnMaximum(tripLengthMax) : texts.travelNoticeReturnMaximumDefault,
      }),
    });
  });
