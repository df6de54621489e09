import { setIn } from '@/ui-kit/forms/formState';
import { schema } from '@/ui-kit/validation';
import { DEFAULT_LIMIT, type AccountAccessLimit, type SubUserAccountAccess } from '../users/accountRights';
import { accountAccessL10n } from './wizardTexts';

const texts = accountAccessL10n.validation;

export const LIMIT_AMOUNT_BOUNDS = { minAmount: 0, maxAmount: 999_999_999.99 };

const isTotal = ({ type }: AccountAccessLimit) => type === 'ALL_MM';

/** A way of paying that is switched off leaves no limit behind for the next time, but for how often it may be used: no screen shows that. */
const switchLimit = (limit: AccountAccessLimit, enabled: boolean): AccountAccessLimit =>
  enabled ? { ...limit, enabled } : { ...limit, enabled, limit: { ...DEFAULT_LIMIT, count: limit.limit.count } };

const movesMoneyBy = (limits: readonly AccountAccessLimit[]) => limits.some((limit) => !isTotal(limit) && limit.enabled);

/** The editor begins with what holds anyway: whoever moves money sees what became of it. */
export function startCustomAccess(account: SubUserAccountAccess): SubUserAccountAccess {
  const movesMoney = movesMoneyBy(account.limits);
  return {
    ...account,
    statementsAndTransactions: account.statementsAndTransactions || movesMoney,
    limits: account.limits.map((limit) => (isTotal(limit) && limit.enabled !== movesMoney ? switchLimit(limit, movesMoney) : limit)),
  };
}

/** One change of an account's rights, with all that follows from it. */
export function changeAccountAccess(account: SubUserAccountAccess, name: string, value: unknown): SubUserAccountAccess {
  const [, position] = /^limits\.(\d+)\.enabled$/.exec(name) ?? [];
  if (position === undefined) return setIn(account, name, value) as SubUserAccountAccess;
  return startCustomAccess({
    ...account,
    limits: account.limits.map((limit, index) => (index === Number(position) ? switchLimit(limit, value === true) : limit)),
  });
}

const amount = (required: string) =>
  schema
    .number()
    .required(required)
    .min(LIMIT_AMOUNT_BOUNDS.minAmount, texts.amountRange)
    .max(LIMIT_AMOUNT_BOUNDS.maxAmount, texts.amountRange);

/** Limits that are switched off may hold anything. */
export const accountAccessSchema = schema.object({
  limits: schema.array().of(
    schema.object({
      limit: schema.object().when(['enabled', 'type'], ([enabled, type], base) => {
        if (!enabled) return base;
        const periodAmount = amount(texts.periodAmountRequired);
        return schema.object(type === 'ALL_MM' ? { periodAmount } : { periodAmount, amount: amount(texts.amountRequired) });
      }),
    }),
  ),
});
