import { RecurringEndType, RecurringFrequency } from '@/api/money-movement-values';
import { schema } from '@/ui-kit/validation';
import { getRecurringModelSchema } from '../../transfers/wizard/rules/scheduleSchemas';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';

type Model = WorksheetView['recurringModel'];

/** How often a batch goes out, as it is being chosen. */
export interface RecurrenceValues {
  recurring: boolean;
  frequency?: string | null;
  endOption?: string | null;
  maxOccurrences?: number | '' | null;
  endDate?: string | null;
}

export const recurrenceSchema = schema.object(getRecurringModelSchema());

export const modelToForm = (model: Model, recurring = false): RecurrenceValues => ({
  frequency: model?.frequency ?? RecurringFrequency.EveryMonth,
  endOption: model?.endOption ?? RecurringEndType.Indefinite,
  maxOccurrences: model?.maxOccurrences ?? '',
  endDate: model?.endDate ?? '',
  recurring,
});

/** The rhythm as the bank keeps it, with what it has noted of it before; nothing while something is missing. */
export function formToModel(values: RecurrenceValues, noted: Model): Model {
  const { recurring, frequency, endOption, maxOccurrences, endDate } = values;
  if (!recurring || !recurrenceSchema.isValidSync(values)) return undefined;
  const { endDate: _end, maxOccurrences: _times, ...kept } = noted ?? {};
  return {
    ...kept,
    frequency,
    endOption,
    ...(endOption === RecurringEndType.EndDate && { endDate }),
    ...(endOption === RecurringEndType.Occurrences && { maxOccurrences: Number(maxOccurrences) }),
  };
}

const isWage = ({ source, destination }: WorksheetItemView): boolean =>
  source?.profileType === 'BUSINESS' && destination.type === 'PERSON' && destination.transferMethod === 'ACH';

/** Wages can repeat as soon as each has its account. Of what the bank keeps, only a template can still become a series. */
export const canRepeat = ({ id, template, recurring, items }: WorksheetView): boolean =>
  items.length > 0 && items.every(isWage) && (id === undefined || Boolean(template || recurring));

/** The last day comes before the first. */
export const endsTooEarly = ({ recurringModel, items }: WorksheetView): boolean =>
  Boolean(recurringModel?.endDate && recurringModel.endDate < (items.find(({ status }) => status !== 'SCHEDULED')?.date ?? ''));

export const isRecurrenceReady = (worksheet: WorksheetView): boolean =>
  !worksheet.recurring || (Boolean(worksheet.recurringModel) && !endsTooEarly(worksheet));
