import { formatCurrency, toCents } from '@/ui-kit/format';
import { say } from '../texts/zelleText';
import { validationTexts } from '../texts/amountTexts';
import { ZelleWorksheetType, type ZelleWorksheet } from '../state/records';
import { getSourceOption } from './worksheet';

function checkRange(amount: number, minimum: number, maximum: number): string | undefined {
  // Where nothing fits, a range would read "from $5.00 to $3.00".
  if (toCents(maximum) < toCents(minimum)) return say(validationTexts.negativeBalance);
  if (toCents(amount) >= toCents(minimum) && toCents(amount) <= toCents(maximum)) return undefined;
  return say(validationTexts.range, { minimum: formatCurrency(minimum), maximum: formatCurrency(maximum) });
}

/** Why this amount can't be sent or asked for; undefined when it can. */
export function validateZelleAmount(amount: number, worksheet: ZelleWorksheet): string | undefined {
  const { type, recipients, limits } = worksheet;
  const { minimum, maximum } = limits;
  // The customer has a share as well, and each is an amount of its own.
  if (type === ZelleWorksheetType.Split) return checkRange(amount, minimum * (recipients.length + 1), maximum);
  if (type === ZelleWorksheetType.Request) return checkRange(amount, minimum, maximum);
  if (type !== ZelleWorksheetType.Send) return undefined;

  const option = getSourceOption(worksheet);
  if (!option) return worksheet.sourceOptions ? say(validationTexts.excluded) : checkRange(amount, minimum, maximum);
  const { balance = 0 } = option.source;
  if (!(balance > 0)) return say(validationTexts.negativeBalance);
  // A limit on the number of payments alone has the amount 0.
  const limited = (option.allSourceLimits?.P2P ?? []).map((limit) => limit.amount).filter((limit) => limit > 0);
  return checkRange(amount, minimum, Math.min(...limited, balance, maximum));
}
