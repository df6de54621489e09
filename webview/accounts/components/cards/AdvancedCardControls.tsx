/*
 * Loads the customer's cards together with the metadata their rows need, and lists them with a
 * lock each. The retry button and useCardChanges get the same `reload`, so both fetch the pair
 * anew.
 */
import { cardControlsService, useCardChanges } from '@/self-service/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { CardControlItem } from './CardControlItem';
import { CardItemsList } from './CardItemsList';
import { cardActivationL10n } from './cardTexts';

const loadCards = async () => {
  // The requests run side by side, and if either fails the whole load fails, since a row can't be
  // drawn from one half. An answer without `cards` becomes an empty list, for which CardItemsList
  // shows its text about having none.
  const [metaData, { cards = [] }] = await Promise.all([
    cardControlsService.getCardControlsMetaData(),
    cardControlsService.getCardAccounts(),
  ]);
  return { metaData, cards };
};

/** All cards of the customer, to be locked at once when one is gone. */
export function AdvancedCardControls() {
  const [loaded, { error }, reload] = useAsync(loadCards);
  useCardChanges(reload);
  if (error) {
    return (
      <LoadFailure
        className="card-controls-widget-error"
        title="common.errorBoundary.title"
        text={cardActivationL10n.failed}
        error={error}
        onRetry={reload}
      />
    );
  }
  if (!loaded) return <ListPlaceholder className="card-item-placeholder" />;
  return (
    <CardItemsList
      cards={loaded.cards}
      renderCard={(card) => <CardControlItem key={card.id} card={card} metaData={loaded.metaData} />}
    />
  );
}
