/*
 * Keeps the values, the visibility rules and the checks of an autopay form in one place. A stored
 * setting enters through modelToForm, which lays it over the defaults, and leaves through
 * formToModel. The same small predicates on amountType and trigger decide both what is validated
 * and what is sent, so a change to one of them moves both sides together.
 */
import type { AutoPaySettings } from '@/api/money-movement';
import { AutoPayAmountType, AutoPayTrigger, OneToFiveLevel } from '@/api/money-movement-values';
import { schema } from '@/ui-kit/validation';
import { ebillAutoPayValidationL10n as texts } from '../../texts/autoPayTexts';

/** The customer is told of the bill, and pays it alone. */
export const PAY_NOTHING = 'PAY_NOTHING';

export interface AutoPayValues extends Omit<AutoPaySettings, 'fixedAmount' | 'maxAuthorizedAmount'> {
  /** Emptied amounts hold null. */
  fixedAmount?: number | null;
  maxAuthorizedAmount?: number | null;
}

const isFixed = ({ amountType }: AutoPayValues) => amountType === AutoPayAmountType.FixedAmount;

/**
 * True as well while no amountType is chosen yet, since only PAY_NOTHING rules a pay day out.
 */
export const hasPayDay = ({ amountType }: AutoPayValues): boolean => amountType !== PAY_NOTHING;

export const hasLeadDays = (values: AutoPayValues): boolean => hasPayDay(values) && values.trigger === AutoPayTrigger.LeadDays;

export const AutoPayFormModel = {
  getDefaultValues: (): AutoPayValues => ({ sourceId: '', alertWhenScheduled: false, alertWhenSent: false }),
  // A key that is present in details but undefined still overrides its default.
  modelToForm: (details?: AutoPayValues): AutoPayValues => ({ ...AutoPayFormModel.getDefaultValues(), ...details }),
  /** Leaves out what a former choice has left behind. */
  formToModel(values: AutoPayValues): AutoPaySettings {
    const { trigger, amountType, sourceId, alertWhenScheduled, alertWhenSent, leadDays } = values;
    // Number turns null into 0 and undefined into NaN, and both end as undefined, so an emptied
    // amount is left out. With FixedAmount, a fixedAmount of 25 and a leftover maximum of 100,
    // only fixedAmount: 25 is sent.
    const amount = Number(isFixed(values) ? values.fixedAmount : values.maxAuthorizedAmount) || undefined;
    return {
      ...(hasPayDay(values) && { trigger }),
      amountType,
      sourceId,
      alertWhenScheduled,
      alertWhenSent,
      ...(hasLeadDays(values) && { leadDays }),
      ...(amount && { [isFixed(values) ? 'fixedAmount' : 'maxAuthorizedAmount']: amount }),
    };
  },
};

const amountSchema = (text: string) => schema.number().nullable().typeError(text).min(0.01, text).max(999_999_999.99, text);

/**
 * Compares with the values of the enumeration, not with its keys.
 */
const choiceSchema = (choices: Record<string, string>, text: string) =>
  schema.string().required(text).oneOf(Object.values(choices), text);

/** Only what shows is asked for: nobody could mend a hidden field. */
export const autoPaySchema = schema.lazy((values: AutoPayValues) =>
  schema.object({
    sourceId: schema.string().required(texts.sourceId),
    amountType: choiceSchema({ ...AutoPayAmountType, PAY_NOTHING }, texts.amountType),
    ...(isFixed(values)
      ? { fixedAmount: amountSchema(texts.fixedAmount).required(texts.fixedAmount) }
      : { maxAuthorizedAmount: amountSchema(texts.maxAmount) }),
    ...(hasPayDay(values) && { trigger: choiceSchema(AutoPayTrigger, texts.trigger) }),
    ...(hasLeadDays(values) && { leadDays: choiceSchema(OneToFiveLevel, texts.leadDays) }),
  }),
);
