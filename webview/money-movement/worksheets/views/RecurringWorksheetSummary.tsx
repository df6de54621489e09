/*
 * Writes one sentence about a recurring batch, with the text chosen by how the recurrence ends.
 */
import type { WorksheetView } from '../model/worksheetView';
import { translate } from '@/core/l10n';
import { formatDisplayDate } from '@/ui-kit/format';
import { Text } from '@/ui-kit/text/Text';
import { displayFrequency } from '../../texts/transferDetailTexts';

interface RecurringWorksheetSummaryProps {
  recurringModel: NonNullable<WorksheetView['recurringModel']>;
  /** The formatted total of the batch. */
  amount: string;
  className?: string;
}

/**
 * End options that have a sentence. Partial makes a lookup possibly undefined, which forces the
 * caller to deal with an option that isn't listed.
 */
const keys: Partial<Record<string, string>> = {
  OCCURRENCES: 'pay-multiple.worksheet.recurring.summary.occurrences',
  INDEFINITE: 'pay-multiple.worksheet.recurring.summary.indefinite',
  END_DATE: 'pay-multiple.worksheet.recurring.summary.endDate',
};

/** How often a batch goes out, and until when. */
export function RecurringWorksheetSummary({ recurringModel, amount, className }: RecurringWorksheetSummaryProps) {
  const { frequency = '', endOption = '', maxOccurrences, endDate } = recurringModel;
  // A missing end option becomes an empty string, finds no key and renders nothing. For
  // OCCURRENCES the occurrences text is chosen; the count and end date are passed along whichever
  // text it is.
  const key = keys[endOption];
  if (!key) return null;
  return (
    <Text as="p" className={className}>
      {translate(key, {
        amount,
        frequency: displayFrequency(frequency),
        occurrences: maxOccurrences,
        endDate: formatDisplayDate(endDate),
      })}
    </Text>
  );
}
