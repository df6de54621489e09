/*
 * Defines the steps, the answers and the blank form of a card replacement, and builds the
 * validation for one step at a time. A single form object carries the answers through all steps,
 * so the schema is chosen by the step and not by what is filled in.
 */
import type { PaymentCard } from '@/api/card-accounts';
import { sameId } from '@/ui-kit/forms/sameId';
import { schema } from '@/ui-kit/validation';
import { cardControlsTexts as texts } from './cardControlsTexts';

export const CardReplacementReason = { Fraud: 'FRAUD', NotFraud: 'NOT_FRAUD' } as const;
export const CardReplacementDetail = { Lost: 'LOST', Stolen: 'STOLEN', Other: 'OTHER' } as const;

export const CardReplacementStep = {
  SelectCardAndReason: 'SELECT_CARD',
  FraudPreMessage: 'FRAUD_PRE_MESSAGE',
  FraudConfirmation: 'FRAUD_CONFIRMATION',
  NotFraudInfo: 'NOT_FRAUD_INFO',
  NotFraudConfirmation: 'NOT_FRAUD_CONFIRMATION',
} as const;
export type CardReplacementStep = (typeof CardReplacementStep)[keyof typeof CardReplacementStep];

/**
 * The type of the form is derived from this object, so a new answer is added here and nowhere
 * else. `isAddressCorrect` starts as false, which makes home delivery wait for the customer's
 * confirmation.
 */
export const emptyCardReplacement = {
  cardId: '',
  cardReplacementReason: '',
  detailedReason: '',
  deliveryMethod: '',
  isAddressCorrect: false,
};
export type CardReplacementForm = typeof emptyCardReplacement;

/** What each step asks for; the others' answers play no part. A card that was canceled meanwhile is no choice any more. */
export function cardReplacementSchema(
  step: CardReplacementStep,
  { deliveryMethod }: CardReplacementForm,
  cards: readonly PaymentCard[],
) {
  // A chosen card that is no longer in `cards` gets the same text as no choice at all.
  if (step === CardReplacementStep.SelectCardAndReason) {
    return schema.object({
      cardId: schema
        .string()
        .required(texts.replaceCardNumberError)
        .test('card', texts.replaceCardNumberError, (chosen) => cards.some(({ id }) => sameId(id, chosen))),
      cardReplacementReason: schema.string().required(texts.replaceCardFraudOrNotError),
    });
  }
  // The message and confirmation steps have no answers to check.
  if (step !== CardReplacementStep.NotFraudInfo) return schema.object({});
  // Spreading `false` adds no key, so the address has to be confirmed for 'HOME' only.
  return schema.object({
    detailedReason: schema.string().required(texts.replaceCardReasonError),
    deliveryMethod: schema.string().required(texts.replaceCardDeliveryMethodError),
    ...(deliveryMethod === 'HOME' && {
      isAddressCorrect: schema.boolean().oneOf([true], texts.replaceCardDeliveryMethodHomeAddressError),
    }),
  });
}
