import { WorksheetStatus } from '@/api/money-movement-values';
import { sumAmounts, sumMoney } from '@/ui-kit/format';
import { getAmountLimits } from '../../state/providerProps';
import { transferCreateL10n } from '../../texts/transferFormTexts';
import { isRecurringModelValid } from '../recurrence/recurrence';
import { isGlobalDescriptionValid } from './worksheetGlobals';
import type { WorksheetItemView, WorksheetView } from './worksheetView';

interface AmountCheck {
  valid: boolean;
  errorText?: string;
}

/** Whether the line can be paid as it stands. A line without an amount is no mistake, it is just not paid. */
export function validateWorksheetItemAmount(item: WorksheetItemView): AmountCheck {
  const { amount, secondarySplitAmount, date, source, status, destination, ebill } = item;
  if (amount && destination.transferMethod) {
    const limits = getAmountLimits(destination.transferMethod, Boolean(ebill));
    if (amount < limits.minimumAmount || amount > limits.maximumAmount) {
      return { valid: false, errorText: transferCreateL10n.validation.amountRange(limits) };
    }
  }
  if (amount && secondarySplitAmount && amount < secondarySplitAmount) {
    return { valid: false, errorText: transferCreateL10n.validation.splitAmountMax };
  }
  return { valid: Boolean(amount && date && source && status !== WorksheetStatus.Scheduled) };
}

export const isValidWorksheetItem = (item: WorksheetItemView): boolean =>
  !item.excludeFromSubmit && validateWorksheetItemAmount(item).valid;

export const getValidWorksheetItems = ({ items }: WorksheetView): WorksheetItemView[] => items.filter(isValidWorksheetItem);

/** Phones let the customer pick payees first. */
export const getSelectedWorksheetItems = ({ items }: WorksheetView): WorksheetItemView[] =>
  items.filter(({ selected }) => selected);

/** A mistyped amount keeps the whole batch back. */
const hasInvalidWorksheetItems = ({ items }: WorksheetView): boolean =>
  items.some((item) => validateWorksheetItemAmount(item).errorText);

/** A resubmitted batch names them with nothing to pay, so that the bank drops them. */
export const getItemsToRemoveFromResubmission = (items: readonly WorksheetItemView[]): WorksheetItemView[] =>
  items
    .filter(({ status, amount }) => status === WorksheetStatus.Error && !amount)
    .map((item) => ({ ...item, amount: 0, secondarySplitAmount: undefined }));

/** The batch as it is reviewed and sent: the lines that can be paid, and those that the bank is to forget. */
export function getCurrentWorksheetWithValidItems(worksheet: WorksheetView): WorksheetView {
  const others = worksheet.items.filter((item) => !isValidWorksheetItem(item));
  return { ...worksheet, items: [...getValidWorksheetItems(worksheet), ...getItemsToRemoveFromResubmission(others)] };
}

/** There is an amount to pay, and no account or no day for it. */
export const isIncomplete = ({ amount, source, date, excludeFromSubmit, status }: WorksheetItemView): boolean =>
  Boolean(amount && !(source && date) && !excludeFromSubmit && status !== WorksheetStatus.Scheduled);

export const haveAnyWorksheetItemsChanged = ({ items }: WorksheetView): boolean => items.some(({ hasChanged }) => hasChanged);

/** It is to go faster once that is settled. */
export const isAwaitedFaster = ({ expediteAwaits, source }: WorksheetItemView): boolean =>
  Boolean(expediteAwaits && source?.expeditedOption);

/** Something can be paid, nothing is mistyped, left out unseen or still being asked, and what the bank has refused doesn't go out again unchanged. */
export function allowSubmit(worksheet: WorksheetView): boolean {
  const { items } = worksheet;
  const valid = getValidWorksheetItems(worksheet);
  if (!isRecurringModelValid(worksheet) || !isGlobalDescriptionValid(worksheet) || hasInvalidWorksheetItems(worksheet)) return false;
  if (items.some(isIncomplete) || items.some(isAwaitedFaster)) return false;
  const isHopeless = ({ status, isDuplicate }: WorksheetItemView) => status === WorksheetStatus.Error && !isDuplicate;
  return valid.length > 0 && (haveAnyWorksheetItemsChanged(worksheet) || !valid.some(isHopeless));
}

export const sumItemAmounts = (items: readonly { amount?: number }[]): number => sumMoney(items, ({ amount }) => amount);

/** What paying some of them faster costs. */
export const sumFees = (items: readonly WorksheetItemView[]): number =>
  sumAmounts(items.map(({ expedited, source }) => (expedited ? source?.expeditedOption?.feeAmount : undefined)));
