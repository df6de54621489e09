/*
 * Holds the rules for the size of a trade: the range allowed for an amount, whether a balance
 * covers it, when a sale takes nearly everything, and the limit per period. They draw on company
 * settings with usual values as a fallback, and on attributes of the user for the limit. Products
 * of fractions are cut to eight decimals or rounded to cents before they are compared, so that
 * floating-point remainders don't tip a result at the boundary.
 */
import { CryptoOrderType, type CryptoFundingAccount } from '@/api/crypto';
import { getParsedUserAttribute } from '@/core/session';
import { getCompanyAttribute } from '@/core/settings';
import { formatCurrency, readAmount, roundToCents, sumAmounts, truncateDecimals } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { cryptoText } from '../cryptoText';

/**
 * Number makes the later sums work even if a setting arrives as text.
 */
const setting = (name: string, usual: number) => Number(getCompanyAttribute<number>(name, usual));

/**
 * A function, so the settings are read at each call and not once when the module loads.
 */
export const tradeSettings = () => ({
  minimum: setting('moneyMovement.crypto.minimumAmount', 1),
  maximum: setting('moneyMovement.crypto.maximumAmount', 100_000),
  /** A fraction, as the next. */
  feeRate: setting('moneyMovement.crypto.limitRate', 0.02),
  sellAllThreshold: setting('crypto.currency.sell.all.threshold.percentage', 0.95),
});

/** 0.07 as "7", without what the product of two fractions adds. */
export const asPercent = (fraction: number): string => String(truncateDecimals(fraction * 100, 8));

/** Cut, since 7 × 1.02 is 7.140000000000001. */
const withFee = (amount: number, feeRate: number): number => truncateDecimals(amount * (1 + feeRate), 8);

export function createCryptoTradeSchema(type: CryptoOrderType) {
  const { minimum, maximum, feeRate } = tradeSettings();
  const isPurchase = type === CryptoOrderType.Buy;
  const message = cryptoText(isPurchase ? 'drawerTradeAmountValidationBuy' : 'drawerTradeAmountValidationSell', {
    min: formatCurrency(minimum),
    max: formatCurrency(maximum),
    fee: asPercent(feeRate),
  });
  return schema.object({
    userAccountId: schema.mixed().required(cryptoText('drawerTradeAccountValidation')),
    // An emptied field counts as no dollars.
    amount: schema.number().test('range', message, (value) => {
      const amount = Number(value ?? 0);
      // The range applies to a purchase with its fee. By the usual settings $0.98 comes to 0.9996
      // and is too little, $0.99 to 1.0098 and passes; at the top $98,039.21 passes and $98,039.22
      // doesn't.
      const total = isPurchase ? withFee(amount, feeRate) : amount;
      return total >= minimum && total <= maximum;
    }),
  });
}

/** What moves: the fee comes in whole cents. */
const totalOf = (amount: number): number => sumAmounts([amount, roundToCents(amount * tradeSettings().feeRate)]);

/**
 * A missing balance becomes NaN, for which the comparison is false: an unknown balance covers
 * nothing.
 */
export const coversPurchase = ({ balance }: Pick<CryptoFundingAccount, 'balance'>, amount: number): boolean =>
  Number(balance?.preferredBalance) >= totalOf(amount);

/**
 * The threshold itself counts: with 0.95 and $200 held, $190 is nearly all and $189.99 isn't.
 */
export const isNearlyAll = (amount: number, held: number): boolean =>
  amount >= truncateDecimals(held * tradeSettings().sellAllThreshold, 8);

/** Why the customer may not trade that much in one period; nothing when it is all right. */
export function findLimitProblem(type: CryptoOrderType, amount: number): string | undefined {
  const limit = readAmount(String(getParsedUserAttribute('veltoMoneyMovement.cryptoCurrency.amount')));
  const duration = getParsedUserAttribute<string>('veltoMoneyMovement.cryptoCurrency.duration');
  // Without a limit or a duration nothing is refused. Reaching the limit exactly is allowed: at
  // $1,000 and a rate of 0.02, $980.39 plus $19.61 passes, while $980.40 comes to $1,000.01 and
  // doesn't.
  if (!limit || !duration || totalOf(amount) <= limit) return undefined;
  return cryptoText(
    type === CryptoOrderType.Buy ? 'drawerTradeTransferLimitValidationBuy' : 'drawerTradeTransferLimitValidationSell',
    { duration: String(duration).toLowerCase(), transferLimit: formatCurrency(limit) },
  );
}
