/*
 * Builds the validation rules of the details form from its current values and from what the bank
 * has sent so far. getTransferDetailsSchema asks derive for the method, which sets the amount
 * limits and the rules for a series, and adds the description and split rules to them. A schema is
 * valid for the values it was made with, so a kept one goes stale when an account changes.
 */
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { schema } from '@/ui-kit/validation';
import { TransferType } from '../../../model/enumerations';
import { findById } from '../../../model/recipient';
import type { TransferFormValues } from '../../../model/transferValues';
import { getAmountLimits, readProviderProps } from '../../../state/providerProps';
import { transferDetailL10n } from '../../../texts/transferDetailTexts';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import { derive, type TransferKnowledge } from './derive';
import { getRecurringTransferSchema } from './scheduleSchemas';
import { getSeriesAmounts } from './seriesAmounts';

/** A company says what it pays people and other companies for. */
export function needsDescription(
  { source, destination }: Pick<TransferFormValues, 'source' | 'destination'>,
  { type, sourceAccounts, destinationAccounts }: TransferKnowledge,
): boolean {
  const payer = findById(sourceAccounts, source);
  const payee = findById(destinationAccounts, destination);
  // While a list is still to come, payer or payee is undefined and the answer is false.
  return (
    type === TransferType.Payment &&
    payer?.profileType === 'BUSINESS' &&
    payee?.provider?.transferMethod === TransferMethod.Ach &&
    (payee.type === EndpointType.Person || payee.type === EndpointType.Company)
  );
}

export const getSplitAllocationSchema = () => {
  const { splitPercentRange, splitAmountMax } = transferCreateL10n.validation;
  // Without an amount the split amount has no bounds; with an amount of 100 it must lie between 0
  // and 100. The percentage is checked on its own.
  return {
    splitPercent: schema.number().min(0, splitPercentRange).max(100, splitPercentRange),
    splitAmount: schema
      .number()
      .when('amount', ([amount], rule) =>
        amount === undefined || amount === null ? rule : rule.min(0, splitAmountMax).max(Number(amount), splitAmountMax),
      ),
  };
};

/** The rules hang on the choices made so far, so they are made anew for each check. */
export function getTransferDetailsSchema(values: TransferFormValues, known: TransferKnowledge) {
  const { validation } = transferCreateL10n;
  const { method } = derive(values, known);
  // Until a method is known, these wide limits let the missing account be the complaint, not the
  // amount.
  const limits = method ? getAmountLimits(method) : { minimumAmount: 0.01, maximumAmount: 999_999_999.99 };
  const minimumAmount = limits.minimumAmount;
  // A wire template's own maximum replaces that of the method, even where it is higher.
  const maximumAmount = values.wireTemplateMaxAmount ?? limits.maximumAmount;
  const range = validation.amountRange({ minimumAmount, maximumAmount });
  const { descriptionRequired, descriptionValidation } = transferDetailL10n;
  // Where no description is needed, spreading false adds no rule for it. The provider's properties
  // go to the series rules for new transfers with a known method; a stored one, which has an id,
  // passes undefined.
  return schema.object({
    source: schema.string().required(validation.sourceRequired),
    destination: schema.string().required(validation.destinationRequired),
    amount: schema
      .number()
      .typeError(validation.amountRequired)
      .required(validation.amountRequired)
      .min(minimumAmount, range)
      .max(maximumAmount, range),
    ...(needsDescription(values, known) && {
      description: schema.string().textFieldPattern({}, descriptionValidation).required(descriptionRequired),
    }),
    ...getRecurringTransferSchema(getSeriesAmounts(values, known), method && !values.id ? (readProviderProps(method) ?? {}) : undefined),
    ...getSplitAllocationSchema(),
  });
}

