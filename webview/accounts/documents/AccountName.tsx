import { accountDisplayName, shortMaskedNumber } from '@/ui-kit/format';
import type { LabelledAccount } from '@/ui-kit/format/accountLabels';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';

/** Whose documents they are. What the account holds is of no interest here. */
export const AccountName = ({ account }: { account: LabelledAccount }) => (
  <>
    <Text display="block" weight="bold">
      {accountDisplayName(account)}
    </Text>
    {account.accountNumber && <SecondaryText display="block">{shortMaskedNumber(account.accountNumber)}</SecondaryText>}
  </>
);
