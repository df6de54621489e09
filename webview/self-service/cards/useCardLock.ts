/*
 * Ties the lock of a card to `useCardSwitch`, which holds the state, runs the change and tells the
 * customer about it.
 */
import type { PaymentCard } from '@/api/card-accounts';
import { cardControlsService } from './cardControlsService';
import { cardControlsTexts as texts } from './cardControlsTexts';
import { useCardSwitch } from './useCardSwitch';

/** Whether a card is locked, and the way to change it. */
export function useCardLock({ id, cardControlSettings, ...name }: PaymentCard) {
  // `record` is compared by identity: a new settings object sets the switch back to what the bank
  // says. Without settings a card counts as unlocked.
  return useCardSwitch({
    isOn: Boolean(cardControlSettings?.cardControlsEnabled),
    record: cardControlSettings,
    save: async (isWanted) => {
      await (isWanted ? cardControlsService.lockCard(id) : cardControlsService.unlockCard(id));
      // Once the call resolves, the wanted state is taken as the new one. If it fails, this line
      // is not reached and the switch stays where it was.
      return isWanted;
    },
    successText: (isWanted) => (isWanted ? texts.lockCardSuccess(name) : texts.unlockCardSuccess(name)),
  });
}

export type CardLock = ReturnType<typeof useCardLock>;
