/*
 * Shows whose card it is and, where locking is enabled and the card is not read-only, a switch for
 * its lock. The switch keeps no state: it shows what the lock reports and is disabled while a
 * change runs.
 */
import { CardAccessLevel, type CardControlsMeta, type PaymentCard } from '@/api/card-accounts';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from './cardControlsTexts';
import { CardRow } from './CardRow';
import type { CardLock } from './useCardLock';

interface LockRowProps {
  card: PaymentCard;
  metaData: CardControlsMeta;
  lock: CardLock;
}

/** Whose card it is, and its lock. */
export function LockRow({ card, metaData, lock }: LockRowProps) {
  // The id links the switch to its texts for screen readers: for a card with id 7,
  // lockCardToggle-7 is labelled by lockCard-7 and described by card-7.
  const { id, signerName, cardType, maskedCardNumber, cardAccessLevel } = card;
  return (
    <CardRow id={`card-${id}`} signerName={signerName} details={[cardType, maskedCardNumber].filter(Boolean).join(' ')}>
      {metaData.lockCardEnabled && cardAccessLevel !== CardAccessLevel.ReadOnly && (
        <>
          <Text as="label" htmlFor={`lockCardToggle-${id}`} weight="bold" id={`lockCard-${id}`} className="m-0">
            {texts.lockCard}
          </Text>
          <Toggle
            id={`lockCardToggle-${id}`}
            className="lock-card-toggle"
            aria-labelledby={`lockCard-${id}`}
            aria-describedby={`card-${id}`}
            checked={lock.isOn}
            disabled={lock.isRunning}
            onChange={lock.change}
          />
        </>
      )}
    </CardRow>
  );
}
