/*
 * Draws one card with a toggle that switches it on or off. The toggle calls `change` from
 * useCardSwitch, which is given the save below and supplies the state shown and the flag that
 * disables the toggle meanwhile.
 */
import type { Card, CardAccount } from '@/api/card-accounts';
import { eventService } from '@/core/events';
import { CardRow, useCardSwitch } from '@/self-service/public';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { Text } from '@/ui-kit/text/Text';
import { changeCardState } from '../../state/cardRequests';
import { cardActivationL10n as texts } from './cardTexts';

interface CardActivationRowProps {
  userAccountId: CardAccount['userAccountId'];
  card: Card;
}

/**
 * One word serves as the request's action and as the key of the texts: true gives "activate" and
 * so texts.activate.saveSuccess.
 */
const actionOf = (isOn: boolean) => (isOn ? 'activate' : 'deactivate');

export function CardActivationRow({ userAccountId, card }: CardActivationRowProps) {
  const saveCardActivation = async (isWanted: boolean) => {
    const action = actionOf(isWanted);
    const { activated } = await changeCardState(userAccountId, card.id, action);
    // The answer decides the new state, not the wish; an answer without `activated` counts as off.
    const isOn = Boolean(activated);
    // Announced only when the wanted state was reached: asking for on and getting false sends no
    // event and returns false.
    if (isOn === isWanted) eventService.dispatchEvent('cardControls:toggled', action);
    return isOn;
  };
  const { isOn, isRunning, change } = useCardSwitch({
    isOn: Boolean(card.activated),
    record: card,
    save: saveCardActivation,
    successText: (isWanted) => texts[actionOf(isWanted)].saveSuccess,
    errorTitle: (isWanted) => texts[actionOf(isWanted)].saveError,
  });
  // Ties the toggle to its row, so that a screen reader can add signer and number to a label that
  // is the same for each card.
  const rowId = `card-container-${card.id}`;
  return (
    <CardRow id={rowId} signerName={card.signerName} details={card.maskedCardNumber}>
      <Text>{isOn ? texts.status.active : texts.status.inactive}</Text>
      <Toggle
        id={`card-${card.id}`}
        aria-label={texts.status.toggleText}
        aria-describedby={rowId}
        checked={isOn}
        disabled={isRunning}
        onChange={change}
      />
    </CardRow>
  );
}
