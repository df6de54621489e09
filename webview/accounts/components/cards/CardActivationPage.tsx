/*
 * Shows the cards of one account with a switch each and, if they could be fetched, the terms
 * below. The two load independently: the cards alone decide between failure, placeholder and
 * content, and the terms merely add a section. Going back leads up to the account's manage page.
 */
import type { Account } from '@/api/accounts';
import { DisclosureService, fetchDisclosure, LegalDisclosures } from '@/consent/public';
import { useHistory } from '@/core/router';
import { useCardChanges } from '@/self-service/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { loadCardAccount } from '../../state/cardRequests';
import { ServicePage } from '../ServicePage';
import { CardActivationRow } from './CardActivationRow';
import { cardActivationL10n as texts } from './cardTexts';

/** The cards of one account, each with a switch. */
export default function CardActivationPage({ account }: { account: Account }) {
  const history = useHistory();
  // With the id as dependency, a change of account loads that account's cards. The terms below are
  // the same for all accounts and depend on nothing.
  const [cardAccount, { error }, reload] = useAsync(() => loadCardAccount(account.id), [account.id]);
  useCardChanges(reload);
  // Without its terms the page works all the same.
  const [disclosure] = useAsync(() => fetchDisclosure(DisclosureService.CardControls));
  // Also empty while loading and after a failure, so its length alone doesn't mean that the
  // account has no cards; that text is drawn only once cardAccount is there.
  const cards = cardAccount?.cards ?? [];
  // The three states exclude each other, and the error is asked first: if a reload fails, the
  // failure takes the place of the cards even where earlier ones are still held.
  return (
    <ServicePage
      className="card-controls"
      title="cards.page"
      onBack={() => history.goUpTo(`/accounts/${account.id}/manage`)}
    >
      {error && <LoadFailure text={texts.failed} onRetry={reload} />}
      {!error && !cardAccount && <ListPlaceholder />}
      {!error && cardAccount && (
        <Card>
          <Text as="h2" size="h3" mb={3} wordBreak="break-word" className="text-center">
            {texts.accountHeader(cardAccount.accountName ?? '')}
          </Text>
          {cards.map((card) => (
            <CardActivationRow key={card.id} userAccountId={cardAccount.userAccountId} card={card} />
          ))}
          <Text as="p" my={3}>
            {cards.length > 0 ? texts.additionalCards : texts.noCards}
          </Text>
          {disclosure && (
            <>
              <Divider mb={3} />
              <LegalDisclosures
                services={[DisclosureService.CardControls]}
                fetchedDisclosures={[disclosure]}
                showDisclosureText={texts.viewDisclosures}
              />
            </>
          )}
        </Card>
      )}
    </ServicePage>
  );
}
