import { translate, translateTextTable } from '@/core/l10n';

interface CardName {
  signerName: string;
  maskedCardNumber: string;
}

export const cardControlsTexts = translateTextTable({
  lockCard: 'card-controls.lock',
  lockCardSuccess: (card: CardName) => translate('card-controls.lock.success', { ...card }),
  unlockCardSuccess: (card: CardName) => translate('card-controls.unlock.success', { ...card }),
  /** Where the customer can see whether a change has been made. */
  place: 'card-controls.place',
});
