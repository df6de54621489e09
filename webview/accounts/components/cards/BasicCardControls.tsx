/*
 * Loads the card accounts and draws their cards as one list, each with a switch; `reload` serves
 * both the retry and useCardChanges.
 */
import { useCardChanges } from '@/self-service/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { loadCardAccounts } from '../../state/cardRequests';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { CardActivationRow } from './CardActivationRow';
import { CardItemsList } from './CardItemsList';
import { cardActivationL10n as texts } from './cardTexts';

/** The cards of all accounts, to be switched on and off. */
export function BasicCardControls() {
  const [accounts, { error }, reload] = useAsync(loadCardAccounts);
  useCardChanges(reload);
  if (error) return <LoadFailure text={texts.failed} className="card-controls-widget-error" onRetry={reload} />;
  if (!accounts) return <ListPlaceholder className="card-item-placeholder" />;
  // Each card takes its account's id along, since a change is saved under both. Accounts with two,
  // none and one card give three entries. The list has to be flat because CardItemsList limits how
  // many cards are visible, not how many accounts.
  return (
    <CardItemsList
      cards={accounts.flatMap(({ userAccountId, cards }) => cards.map((card) => ({ userAccountId, card })))}
      renderCard={({ userAccountId, card }) => (
        <CardActivationRow key={card.id} userAccountId={userAccountId} card={card} />
      )}
    />
  );
}
