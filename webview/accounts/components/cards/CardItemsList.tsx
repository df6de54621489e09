/*
 * Shows the first five cards and keeps the rest in a part that a button opens and closes. It knows
 * nothing of a card's shape: the type parameter ties the entries to the function that draws them,
 * which lets both the locks and the switches use it.
 */
import { useState, type ReactNode } from 'react';
import { Button } from '@/ui-kit/buttons/Button';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { Text } from '@/ui-kit/text/Text';
import { cardActivationL10n, cardControlsWidgetTexts as texts } from './cardTexts';

/** As many as a glance takes in. */
const CARD_LIST_VISIBLE_COUNT = 5;

interface CardItemsListProps<Card> {
  cards: readonly Card[];
  /**
   * Called from `map`, so the element it returns must carry its own key; none is added here.
   */
  renderCard(card: Card): ReactNode;
}

export function CardItemsList<Card>({ cards, renderCard }: CardItemsListProps<Card>) {
  // Stands before the early return because hooks must run in the same order at each render, also
  // when an empty list fills up later.
  const [isOpen, setOpen] = useState(false);
  if (cards.length === 0) {
    return (
      <Text as="p" my={3} className="no-profile-cards">
        {cardActivationL10n.noCards}
      </Text>
    );
  }
  // Five cards leave nothing over and no button appears; with seven, two wait behind it.
  const others = cards.slice(CARD_LIST_VISIBLE_COUNT);
  return (
    <div className="card-controls-widget-list">
      {cards.slice(0, CARD_LIST_VISIBLE_COUNT).map(renderCard)}
      {others.length > 0 && (
        <>
          <Collapse isOpen={isOpen} className="show-more-cards-collapsable">
            {others.map(renderCard)}
          </Collapse>
          <div className="text-center my-2">
            <Button
              text
              color="callToAction"
              className={isOpen ? 'show-less-cards-btn' : 'show-more-cards-btn'}
              aria-label={isOpen ? texts.showLessBtnDescription : texts.showMoreBtnDescription}
              aria-expanded={isOpen}
              onClick={() => setOpen(!isOpen)}
            >
              {isOpen ? texts.showLessBtn : texts.showMoreBtn}
            </Button>
          </div>
        </>
      )}
    </div>
  );
}
