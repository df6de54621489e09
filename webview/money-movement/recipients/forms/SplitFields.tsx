/*
 * Draws a radio choice between an amount and a percentage, with an input for each, of which just
 * the one that fits the choice is enabled and required. The choice is read from the surrounding
 * form's state, so the component holds no state of its own. Choosing one kind empties the input of
 * the other, so that a share typed earlier doesn't stay behind in a disabled field.
 */
import { SplitType } from '@/api/money-movement-values';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { PercentField } from '@/ui-kit/forms/PercentField';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { FieldCell } from './FieldGrid';

const texts = addRecipientL10n.split;

/** How much of each payment goes to the second account. Stands inside a `FieldGrid`. */
export function SplitFields() {
  const { values, setFieldValue } = useFormState<{ splitType?: SplitType }>();
  // Until something is chosen, splitType is undefined and this is false, so the amount is then the
  // open and required input.
  const isPercent = values.splitType === SplitType.Percent;
  return (
    <>
      <FieldCell>
        <RadioGroupField
          name="splitType"
          label={texts.label}
          required
          inline
          items={[
            { value: SplitType.Amount, label: texts.amountOption },
            { value: SplitType.Percent, label: texts.percentOption },
          ]}
          onChange={(chosen) => void setFieldValue(chosen === SplitType.Percent ? 'splitAmount' : 'splitPercent', '')}
        />
      </FieldCell>
      <FieldCell weight={2}>
        <MoneyField name="splitAmount" label={texts.amountLabel} required={!isPercent} disabled={isPercent} />
      </FieldCell>
      <FieldCell weight={2}>
        <PercentField name="splitPercent" label={texts.percentLabel} required={isPercent} disabled={!isPercent} />
      </FieldCell>
    </>
  );
}
