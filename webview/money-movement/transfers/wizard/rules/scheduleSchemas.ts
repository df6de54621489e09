/*
 * Builds the validation of a date and of a repeating series, for the transfer form and for records
 * that hold a series under other field names. Both sets of fields start from a rule that accepts
 * anything and switch to a strict one when `recurring`, and where needed the kind of end, calls
 * for it. The transfer form adds what a record lacks: offered choices, an end that is not before
 * the start, and amounts.
 */
import type { MethodProps } from '@/api/money-movement';
import { RecurringEndType } from '@/api/money-movement-values';
import { schema } from '@/ui-kit/validation';
import { recurringTransferL10n, transferCreateL10n } from '../../../texts/transferFormTexts';
import type { SeriesAmount } from './seriesAmounts';

const LEAST_TIMES = 2;
const MOST_TIMES = 9999;
const LARGEST = 999_999_999.99;

/**
 * An empty string passes the pattern and is left to `required`. The year-first shape also lets two
 * dates be compared as plain text further down.
 */
const dateText = (message: string) =>
  schema.string().nullable().matches(/^\d{4}-\d{2}-\d{2}$/, { message, excludeEmptyString: true });

const { validation } = recurringTransferL10n;

export const getScheduleDateFields = () => dateText(validation.scheduleDateRequired).required(validation.scheduleDateRequired);

const frequency = () => schema.string().nullable().required(validation.frequencyRequired);
const end = () => schema.string().nullable().required(validation.endRequired);

/**
 * An empty field can't be read as a number, so `typeError` answers it with the same text as a
 * missing one. Typed digits such as '12' are converted before the range is checked.
 */
const occurrences = () =>
  schema
    .number()
    .typeError(validation.occurrencesRequired)
    .required(validation.occurrencesRequired)
    .min(LEAST_TIMES, validation.occurrencesRange({ min: LEAST_TIMES, max: MOST_TIMES }))
    .max(MOST_TIMES, validation.occurrencesRange({ min: LEAST_TIMES, max: MOST_TIMES }));

const endDate = () => dateText(validation.endDateRequired).required(validation.endDateRequired);

/**
 * Without `required`, a field left undefined passes, but 0 is refused.
 */
const optionalAmount = (message: string) => schema.number().typeError(message).min(0.01, message).max(LARGEST, message);

/**
 * Lets values left over in fields that don't apply go through, so they can't block the form.
 */
const anything = schema.mixed().nullable();

/**
 * The inner function takes its arguments in the order of the keys given to `when`; both lists must
 * start with `recurring` and the end.
 */
const isRepeatedUntil = (type: RecurringEndType) => (recurring: boolean, end: string) => recurring && end === type;

/** A record that holds a series itself, such as a worksheet. */
export const getRecurringModelSchema = () => ({
  frequency: anything.when('recurring', { is: true, then: frequency }),
  endOption: anything.when('recurring', { is: true, then: end }),
  maxOccurrences: anything.when(['recurring', 'endOption'], { is: isRepeatedUntil(RecurringEndType.Occurrences), then: occurrences }),
  endDate: anything.when(['recurring', 'endOption'], { is: isRepeatedUntil(RecurringEndType.EndDate), then: endDate }),
});

type SeriesOffers = Pick<MethodProps, 'recurringFrequencies' | 'recurringEndOptions'>;

/**
 * The dates of a transfer, and how it repeats itself; `amounts` are those that the form asks for. A new series keeps to
 * what is offered: the form shows nothing else.
 */
export function getRecurringTransferSchema(amounts: readonly SeriesAmount[], offers?: SeriesOffers) {
  // Feeds the message texts; the minimum has to match the 0.01 in `optionalAmount`.
  const range = { minimumAmount: 0.01, maximumAmount: LARGEST };
  const amount = optionalAmount(transferCreateL10n.validation.amountRange(range));
  const threshold = optionalAmount(validation.thresholdRange(range));
  return {
    scheduleDate: getScheduleDateFields(),
    frequency: anything.when('recurring', {
      is: true,
      // Without `offers` any frequency will do. With `offers` but no list in it, the empty list
      // refuses each one.
      then: () => (offers ? frequency().oneOf(offers.recurringFrequencies ?? [], validation.frequencyRequired) : frequency()),
    }),
    end: anything.when('recurring', {
      is: true,
      then: () => (offers ? end().oneOf(offers.recurringEndOptions ?? [], validation.endRequired) : end()),
    }),
    numOfOccurrences: anything.when(['recurring', 'end'], { is: isRepeatedUntil(RecurringEndType.Occurrences), then: occurrences }),
    endDate: anything.when(['recurring', 'end', 'scheduleDate'], ([recurring, ending, start], current) =>
      isRepeatedUntil(RecurringEndType.EndDate)(recurring, ending)
        ? endDate().test('range', validation.endRangeError, (date) => !date || !start || date >= start)
        : current,
    ),
    ...Object.fromEntries(amounts.map((name) => [name, name === 'thresholdAmount' ? threshold : amount])),
  };
}
