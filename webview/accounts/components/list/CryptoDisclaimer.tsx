/*
 * Shows the crypto terms below a list of accounts, wrapped in the provider for their links.
 */
import type { Account } from '@/api/accounts';
import { CryptoDisclosure, CryptoDisclosureType, CryptoLinksProvider, useCryptoEnabled } from '@/crypto/public';
import { isBitcoinAccount } from './AccountCard';

/** What the law wants said wherever a Bitcoin account is shown. */
export default function CryptoDisclaimer({ accounts }: { accounts: Account[] }) {
  const isEnabled = useCryptoEnabled();
  // Both are needed: the customer's right to crypto and at least one Bitcoin account in the list.
  if (!isEnabled || !accounts.some(isBitcoinAccount)) return null;
  return (
    <CryptoLinksProvider>
      <CryptoDisclosure type={CryptoDisclosureType.TermsAndConditions} mt={3} color="grey.dark" />
    </CryptoLinksProvider>
  );
}
