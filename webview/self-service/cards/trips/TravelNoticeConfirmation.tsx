/*
 * Shows the customer what was just saved as a travel notice and offers the way on. It holds no
 * state: the drawer passes in the submitted values and decides through `onAdd` whether another
 * notice can follow. Focus handling is left to the surrounding element, and the title has the role
 * of a status so that screen readers can announce it.
 */
import type { PaymentCard } from '@/api/card-accounts';
import { Button } from '@/ui-kit/buttons/Button';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { formatDisplayDate } from '@/ui-kit/format';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Divider } from '@/ui-kit/layout/Divider';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import type { TravelNoticeValues } from './travelNoticeValues';
import { useStopNames } from './useStopNames';

interface TravelNoticeConfirmationProps {
  card: PaymentCard;
  /**
   * These are the values as they were submitted in the form, not a copy read back from the bank.
   */
  notice: TravelNoticeValues;
  /** Absent when the card takes no further notice. */
  onAdd?(): void;
  /**
   * The drawer closes here and reads the cards again, so the list behind it catches up with the
   * saved notice.
   */
  onDone(): void;
}

export function TravelNoticeConfirmation({ card, notice, onAdd, onDone }: TravelNoticeConfirmationProps) {
  // The first stop counts as the destination and the others as stops on the way: three stops A, B
  // and C show A as the destination and "B, C" below it. With a single stop the second fact stays
  // empty.
  const [destination, ...stops] = notice.stops.map(useStopNames());
  return (
    <AutoFocusElement className="travel-notices-success">
      <Text as="h2" weight="bold" my={3} role="status">
        {texts.travelNoticeSuccessTitle}
      </Text>
      <div className="travel-notice-details">
        <Facts lines>
          <Fact label={texts.travelNoticeSuccessNameLabel}>{notice.name}</Fact>
          <Fact label={texts.travelNoticeSuccessDatesLabel}>
            {[notice.departureDate, notice.returnDate].map((date) => formatDisplayDate(date)).join(' - ')}
          </Fact>
          <Fact label={texts.travelNoticeSuccessDestinationLabel}>{destination}</Fact>
          <Fact label={texts.travelNoticeSuccessStopLabel}>{stops.join(', ')}</Fact>
          <Fact label={texts.travelNoticeSuccessCardsLabel}>
            {[card.signerName, card.cardType, card.maskedCardNumber].filter(Boolean).join(' ')}
          </Fact>
        </Facts>
        <Text as="p" my={3}>
          {texts.travelNoticeSuccessHelp}
        </Text>
      </div>
      <Divider />
      <ButtonRow className="success-actions mt-3">
        {onAdd && (
          <OutlinedButton onClick={onAdd}>{texts.travelNoticeSuccessAddButton}</OutlinedButton>
        )}
        <Button color="callToAction" onClick={onDone}>
          {texts.travelNoticeSuccessDoneButton}
        </Button>
      </ButtonRow>
    </AutoFocusElement>
  );
}
