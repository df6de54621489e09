/*
 * Loads the overdraft questions of an account and shows them as a form in a card. Until they
 * arrive there is a placeholder, and a failed load offers to try again. The back button and the
 * finished form both lead to the account's manage page.
 */
import type { Account } from '@/api/accounts';
import { useHistory } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { loadOverdraftPreferences } from '../../state/overdraftRequests';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ServicePage } from '../ServicePage';
import { overdraftL10n as texts } from './overdraftL10n';
import { OverdraftProtectionForm } from './OverdraftProtectionForm';

interface OverdraftProtectionPageProps {
  account: Account;
  updateAccount(account: Account): void;
}

/** Whether the bank pays what the account can't cover, decided for each kind of payment. */
export default function OverdraftProtectionPage({ account, updateAccount }: OverdraftProtectionPageProps) {
  const history = useHistory();
  const goBack = () => history.goUpTo(`/accounts/${account.id}/manage`);
  // Depends on the id, not on the account object: when the form passes a fresh account with the
  // same id to updateAccount, the questions are not loaded again and the form stays in place.
  const [preferences, { error }, reload] = useAsync(() => loadOverdraftPreferences(account.id), [account.id]);
  // Without a question there is nothing to answer.
  const hasFailed = Boolean(error) || preferences?.length === 0;
  // The three conditions in the card exclude each other. A failure comes first, even if
  // preferences are there as well, because an empty list is truthy and would otherwise open a form
  // without questions.
  return (
    <ServicePage className="overdraft-protection-container" title="overdraft.page" onBack={goBack}>
      <Text as="h2" size="h3" mb={3} className="overdraft-title">
        {texts.title}
      </Text>
      <Card className="overdraft-protection">
        {hasFailed && <LoadFailure text={texts.failed} onRetry={reload} />}
        {!hasFailed && !preferences && <ListPlaceholder />}
        {!hasFailed && preferences && (
          <OverdraftProtectionForm {...{ preferences, account, updateAccount }} onDone={goBack} />
        )}
      </Card>
    </ServicePage>
  );
}
