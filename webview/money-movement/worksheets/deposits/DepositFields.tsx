/*
 * Draws the amount fields of one deposit line: the total and, if the payee has a second account
 * number, the share of each account. Nothing is kept in local state. Each edit is dispatched with
 * the item as a worksheet action, and the fields draw whatever the item prop holds. The primary
 * share is only shown, worked out from the total and the second share, while the second share can
 * be typed as money or as a percentage. Mistakes in the amounts come from
 * validateWorksheetItemAmount, and the split part adds its own check of the percentage.
 */
import { SplitType } from '@/api/money-movement-values';
import { dispatch } from '@/core/global';
import { formatCurrency } from '@/ui-kit/format';
import { FieldLabel } from '@/ui-kit/forms/FieldLabel';
import { MaskedInput } from '@/ui-kit/forms/MaskedInput';
import { PercentMask, readPercent } from '@/ui-kit/forms/masks';
import { MoneyInput } from '@/ui-kit/forms/MoneyInput';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { mediaQueries } from '@/core/theme';
import { getPrimarySplitAmount } from '../../model/transferDisplay';
import { allocationL10n } from '../../texts/transferWizardTexts';
import { transferCreateL10n } from '../../texts/transferFormTexts';
import { worksheetLineL10n as texts } from '../../texts/worksheetLineTexts';
import { SplitTypeSwitch } from '../../transfers/wizard/fields/SplitTypeSwitch';
import { validateWorksheetItemAmount } from '../model/worksheetItems';
import type { WorksheetItemView } from '../model/worksheetView';
import { FieldMistake, WorksheetAmountField } from '../page/worksheetFields';
import { WorksheetActions } from '../state/worksheetsSlice';

/**
 * SplitFields returns a fragment, so its two blocks become cells of this grid beside the total:
 * one column by default, three from the md breakpoint up. The zero minimum in minmax lets a column
 * shrink below the width of its content instead of overflowing.
 */
const useStyles = makeStyles((theme) => ({
  fields: {
    display: 'grid',
    gap: theme.spacing(2, 3),
    gridTemplateColumns: 'minmax(0, 1fr)',
    marginTop: theme.spacing(2),
    [mediaQueries.md.min]: { gridTemplateColumns: 'minmax(0, 1fr) minmax(0, 1fr) minmax(0, 1.5fr)' },
  },
  part: { display: 'flex', alignItems: 'flex-start', gap: theme.spacing(2) },
  entry: { flex: '1 1 0', minWidth: 0 },
}));

/** How much of the pay goes to each of the employee's two accounts. */
function SplitFields({ item, errorText }: { item: WorksheetItemView; errorText?: string }) {
  const classes = useStyles();
  // The default of 0 serves only the arithmetic below. The percent input reads item.splitPercent
  // itself, so an absent percentage reaches it as undefined and not as 0. A line without a split
  // type counts as split by amount.
  const { amount, secondarySplitAmount, splitPercent = 0, splitType = SplitType.Amount, destination } = item;
  const isPercent = splitType === SplitType.Percent;
  const id = `split_${destination.id}`;
  // Tests the percentage itself, so 120 is reported even while the second share does not exceed
  // the total and errorText is undefined. Exactly 100 is allowed.
  const mistake = isPercent && splitPercent > 100 ? transferCreateL10n.validation.splitPercentRange : errorText;
  // Without a second share, or with one of 0, the whole total belongs to the primary account; a
  // missing total is shown as a formatted 0.
  const first = secondarySplitAmount ? getPrimarySplitAmount(amount, secondarySplitAmount) : formatCurrency(amount ?? 0);
  // Both inputs take the same id and error link, so the label and the message stay attached when
  // the split type changes.
  const field = { id, 'valid': !mistake, 'aria-invalid': Boolean(mistake), 'aria-describedby': `${id}_error` };
  // The primary percentage is what remains of 100, but never below 0: 25 leaves 75, and 120 shows
  // 0 rather than -20.
  return (
    <>
      <div>
        <FieldLabel as="span">{texts.primaryAcctAmount}</FieldLabel>
        <Text as="p" weight="bold" className="m-0">
          {isPercent ? texts.primaryPercentAmount(first, Math.max(100 - splitPercent, 0)) : first}
        </Text>
      </div>
      <div>
        <FieldLabel htmlFor={id}>{texts.secondaryAcctAmount}</FieldLabel>
        <div className={classes.part}>
          <div className={classes.entry}>
            {isPercent ? (
              <MaskedInput<number | undefined>
                {...field}
                numeric
                mask={PercentMask}
                unmask={readPercent}
                value={item.splitPercent}
                onUpdate={(percent) => dispatch(WorksheetActions.updateItemSecondarySplitPercent(item, percent))}
              />
            ) : (
              <MoneyInput
                {...field}
                value={secondarySplitAmount ?? ''}
                onUpdate={(part) => dispatch(WorksheetActions.updateItemSecondarySplitAmount(item, part))}
              />
            )}
          </div>
          <SplitTypeSwitch
            splitType={splitType}
            onChange={(type) => dispatch(WorksheetActions.updateItemSecondarySplitType(item, type))}
          />
        </div>
        {isPercent && !mistake && (
          <Text as="p" size="sm" className="m-0">
            {allocationL10n.calculated(formatCurrency(secondarySplitAmount ?? 0))}
          </Text>
        )}
        <FieldMistake id={`${id}_error`} text={mistake} />
      </div>
    </>
  );
}

/** What an employee gets. Account and date are those of the whole batch. */
export function DepositFields({ item }: { item: WorksheetItemView }) {
  const classes = useStyles();
  const { amount = 0, secondarySplitAmount = 0, destination } = item;
  // Only the text matters here. A line can be invalid without one, for example when it has no
  // amount yet, and then no mistake is shown.
  const { errorText } = validateWorksheetItemAmount(item);
  // Equal amounts pass, since all of the pay may go to the second account. A share of 50 without a
  // total counts as too much here, yet shows no message, because the check returns no text while
  // the amount is missing.
  const isTooMuch = secondarySplitAmount > amount;
  return (
    <div className={classes.fields}>
      <WorksheetAmountField
        id={`amount_${destination.id}`}
        label={texts.totalAmountLabel}
        amount={item.amount}
        errorText={errorText}
        onChange={(next) => dispatch(WorksheetActions.updateItemAmount(item, next))}
      />
      {destination.secondaryAccountNumber && <SplitFields item={item} errorText={isTooMuch ? errorText : undefined} />}
    </div>
  );
}
