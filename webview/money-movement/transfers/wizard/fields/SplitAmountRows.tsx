/*
 * Shows how a payment is divided between two accounts. The first part is derived from the amount
 * and the split amount, and the customer enters just the second, as money or in percent. Switching
 * the type writes `splitType` to the form; the value then comes back through the transfer details
 * and swaps the input. A destination without a split renders nothing.
 */
import { SplitType } from '@/api/money-movement-values';
import { formatCurrency } from '@/ui-kit/format';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { PercentField } from '@/ui-kit/forms/PercentField';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { getPrimarySplitAmount } from '../../../model/transferDisplay';
import { allocationL10n } from '../../../texts/transferWizardTexts';
import { useTransferTexts } from '../host/useTransferTexts';
import { hasSplit } from '../rules/splitAllocation';
import { SplitTypeSwitch } from './SplitTypeSwitch';
import { useTransferDetails } from './TransferDetailsContext';

const useStyles = makeStyles({
  // Beside each other while there is room for an amount.
  parts: { 'display': 'flex', 'flexWrap': 'wrap', 'gap': '0 1.5rem', '& > *': { flex: '1 1 13rem', minWidth: 0 } },
  row: { 'display': 'flex', 'alignItems': 'flex-start', 'gap': '0.5rem', '& > :first-child': { flex: '1 1 0', minWidth: 0 } },
  // In line with the field, whose label stands above it.
  type: { marginTop: '1.5625rem' },
});

/**
 * The type is controlled from outside: the field reports a switch through `onSplitTypeChange` and
 * changes its input when the new `splitType` comes in.
 */
interface AmountAllocationFieldProps {
  label: string;
  splitType: SplitType;
  onSplitTypeChange: (type: SplitType) => void;
  /** What a percentage comes to. */
  formattedSplitAmount: string;
}

/** The second account's part, as an amount or in percent. */
export function AmountAllocationField(props: AmountAllocationFieldProps) {
  const { label, splitType, onSplitTypeChange, formattedSplitAmount } = props;
  const classes = useStyles();
  // Both inputs carry the id `allocationValue` but fill different form values, `splitPercent` and
  // `splitAmount`. They can share the id because one replaces the other.
  return (
    <div className="amount-allocation">
      <div className={classes.row}>
        {splitType === SplitType.Percent ? (
          <PercentField name="splitPercent" id="allocationValue" label={label} helperText={allocationL10n.calculated(formattedSplitAmount)} />
        ) : (
          <MoneyField name="splitAmount" id="allocationValue" label={label} />
        )}
        <SplitTypeSwitch className={classes.type} splitType={splitType} onChange={onSplitTypeChange} />
      </div>
    </div>
  );
}

/** How a payment is shared between the recipient's two accounts. */
export function SplitAmountRows() {
  const classes = useStyles();
  const { setFieldValue } = useFormState();
  const { values, destination } = useTransferDetails();
  const texts = useTransferTexts();
  const provider = destination?.provider;
  if (!hasSplit(provider)) return null;
  // The type is looked up in order: the form's own value, then the provider's for a new payment,
  // then an amount. A payment with an id but no `splitType` therefore starts as an amount, even
  // where the provider says percent.
  const { id, amount, splitAmount } = values;
  // A saved payment holds what it sends to the second account, in dollars.
  const splitType = values.splitType ?? (id ? undefined : provider?.splitType) ?? SplitType.Amount;
  // `splitAmount` feeds both figures, also in percent mode; nothing here calculates it from
  // `splitPercent`. An empty one counts as 0 for the first account's part, and the formatted
  // figure also falls back to 0 where the value is not a number.
  return (
    <div className={classes.parts}>
      <div className="mb-3">
        <Text>{texts.splitAmountPrimary}</Text>
        <Text tag="p" size="lg" weight="bold">
          {getPrimarySplitAmount(amount, splitAmount || 0)}
        </Text>
      </div>
      <div>
        <AmountAllocationField
          label={texts.splitAmountSecondary}
          splitType={splitType}
          onSplitTypeChange={(next) => void setFieldValue('splitType', next)}
          formattedSplitAmount={formatCurrency(Number(splitAmount) || 0)}
        />
      </div>
    </div>
  );
}
