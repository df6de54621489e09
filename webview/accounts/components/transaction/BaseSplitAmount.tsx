/*
 * Shows the amount of the base part of a split transaction as plain text with a label and a
 * required mark. It reads the form field of the given name and never writes to it.
 */
import { formatCurrency } from '@/ui-kit/format';
import { useFormField } from '@/ui-kit/forms/formState';
import { RequiredMark } from '@/ui-kit/forms/RequiredMark';
import { Text } from '@/ui-kit/text/Text';
import { addTransactionTexts } from '../../transactionTexts';

/** What the other parts leave; it follows from them and is not typed. */
export function BaseSplitAmount({ name }: { name: string }) {
  // The field may have no value yet, so the amount is read with care and can reach formatCurrency
  // as undefined.
  const { value } = useFormField<{ amount?: number } | undefined>(name);
  return (
    <div>
      <Text size="sm">
        {addTransactionTexts.amount}
        <RequiredMark />
      </Text>
      <Text tag="p" className="base-split-amount">
        {formatCurrency(value?.amount)}
      </Text>
    </div>
  );
}
