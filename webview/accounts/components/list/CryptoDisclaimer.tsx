import type { Account } from '@/api/accounts';
import { CryptoLinksProvider, useCryptoEnabled, useCryptoLinks } from '@/crypto/public';
import { styleClass } from '@/ui-kit/style';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { Text } from '@/ui-kit/text/Text';
import { isBitcoinAccount } from './AccountCard';

const place = styleClass({ marginTop: '1rem' });

function Terms() {
  const content = useCryptoLinks().cryptoDisclosureLinks?.termsAndConditions?.content;
  if (!content) return null;
  return (
    <Text as="div" size="sm" color="grey.dark" className={place}>
      <SafeHtml tag="div" html={content} />
    </Text>
  );
}

/** What the law wants said wherever a Bitcoin account is shown. */
export default function CryptoDisclaimer({ accounts }: { accounts: Account[] }) {
  const isEnabled = useCryptoEnabled();
  if (!isEnabled || !accounts.some(isBitcoinAccount)) return null;
  return (
    <CryptoLinksProvider>
      <Terms />
    </CryptoLinksProvider>
  );
}
