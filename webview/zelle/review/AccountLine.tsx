import { accountLabel } from '@/ui-kit/format';
import { Text } from '@/ui-kit/text/Text';
import type { ReviewedPayment } from '../payment/submitPayment';
import { isSend } from '../payment/worksheet';
import { amountTexts } from '../texts/amountTexts';
import { say } from '../texts/zelleText';

/** "From Bills (*1234)": the account that pays, or "To" the one that receives what is asked for. */
export function AccountLine({ worksheet, account }: Pick<ReviewedPayment, 'worksheet' | 'account'>) {
  if (!account) return null;
  return (
    <Text size="sm" textAlign="center">
      {say(isSend(worksheet) ? amountTexts.from : amountTexts.to)} {accountLabel(account, false)}
    </Text>
  );
}
