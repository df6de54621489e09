import { RecurringEndType, RecurringFrequency } from '@/api/money-movement-values';
import { schema } from '@/ui-kit/validation';
import { getRecurringModelSchema } from '../../transfers/wizard/rules/scheduleSchemas';
import type { WorksheetView } from '../model/worksheetView';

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
