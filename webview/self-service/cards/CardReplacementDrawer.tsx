/*
 * Takes a card through its replacement, as one form that moves from step to step. The first submit
 * remembers the chosen card and branches on the reason: fraud leads to cancelling the card,
 * anything else to ordering a new one. Each branch ends on its own confirmation, which also has
 * the list of cards read again. The step decides what a submit does, which validation applies,
 * which screen shows and whether there is a way back, so a new step has to be considered in each
 * of these places.
 */
import { CreditCard } from 'lucide-react';
import { useState } from 'react';
import type { CardDeliveryMethod, PaymentCard } from '@/api/card-accounts';
import { sendOrder, useOrder } from '@/core/orders';
import { writeFailureMessage } from '@/core/rest';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { sameId } from '@/ui-kit/forms/sameId';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { DrawerContent } from '@/ui-kit/overlays/DrawerContent';
import { DrawerHeader } from '@/ui-kit/overlays/DrawerHeader';
import { schema } from '@/ui-kit/validation';
import { cardControlsService } from './cardControlsService';
import { cardControlsTexts as texts } from './cardControlsTexts';
import {
  cardReplacementSchema,
  CardReplacementReason,
  CardReplacementStep,
  emptyCardReplacement,
  type CardReplacementForm,
} from './cardReplacement';
import { CardReplacementSteps } from './CardReplacementSteps';
import { noteReplaced } from './replacedCards';

export interface CardReplacementProps {
  cards: PaymentCard[];
  /**
   * The result is ignored: nothing here waits for the fresh list before it goes on.
   */
  refetchCardAccounts(): unknown;
}

/** Cancels a card that strangers used, or orders a new one. Each opening starts empty. */
export function CardReplacementDrawer({ cards, refetchCardAccounts, onClose }: CardReplacementProps & { onClose(): void }) {
  const [step, setStep] = useState<CardReplacementStep>(CardReplacementStep.SelectCardAndReason);
  // The list may have lost the card by the time its confirmation shows.
  const [card, setCard] = useState<PaymentCard>();

  // The card as it is read there: each step asks anew.
  const order = useOrder(card, step);
  // Asked as a function after the awaits below, since the drawer may have been closed while the
  // bank was answering.
  const isShown = useIsShown();

  /** Whoever has gone elsewhere reads there that it is `done`. */
  const finish = (confirmation: CardReplacementStep, done: string) => {
    if (isShown()) setStep(confirmation);
    else notifySuccess({ message: done });
    void refetchCardAccounts();
  };

  const cancelCard = async (cardId: string) => {
    try {
      await cardControlsService.cancelCard(cardId);
    } catch (error) {
      notifyError({ message: writeFailureMessage(error, texts.place) });
      // The card may be gone all the same, by this press or in another window: the list has to say so.
      void refetchCardAccounts();
      // Without this return a failed cancellation would go on to the confirmation.
      return;
    }
    finish(CardReplacementStep.FraudConfirmation, texts.replaceCardFraudCancelSuccess(card?.maskedCardNumber));
  };

  const orderCard = async (delivery: CardDeliveryMethod) => {
    const outcome = await sendOrder(
      order,
      (replaced, options) => cardControlsService.replaceCard(replaced!.id, { delivery }, options),
      { place: texts.place, subject: `new card ${order.draft?.id}` },
    );
    // Only an order that is done marks the card as replaced. After a refusal the step stays as it
    // is, with what was entered, while an unknown end closes the drawer so that the form does not
    // invite a second order.
    if (outcome.end === 'done') {
      noteReplaced(card!.id);
      finish(CardReplacementStep.NotFraudConfirmation, texts.replaceCardNotFraudReplaceSuccess);
    } else if (outcome.end === 'refused') {
      // An order that was held back shows its reason alone, without the title that speaks of a
      // refusal.
      notifyError({ title: outcome.isHeldBack ? undefined : texts.replaceCardRefused, message: outcome.reason });
    } else if (outcome.end === 'unknown') {
      // No list tells whether a new card is on its way, and a second order would bring a second one.
      notifyWarning({ message: texts.replaceCardMayBeOrdered(card?.contactPhoneNum), timeout: false });
      if (isShown()) onClose();
      void refetchCardAccounts();
    }
  };

  // One handler serves the whole form and goes by the step. The two confirmations match no branch,
  // so a submit there does nothing.
  const submit = async (values: CardReplacementForm, { resetForm }: { resetForm(next: { values: CardReplacementForm }): void }) => {
    const { cardId, cardReplacementReason, deliveryMethod } = values;
    if (step === CardReplacementStep.SelectCardAndReason) {
      setCard(cards.find(({ id }) => sameId(id, cardId)));
      const isFraud = cardReplacementReason === CardReplacementReason.Fraud;
      // With Fraud the path is FraudPreMessage, then FraudConfirmation; with NotFraud it is
      // NotFraudInfo, then NotFraudConfirmation.
      setStep(isFraud ? CardReplacementStep.FraudPreMessage : CardReplacementStep.NotFraudInfo);
      // The next step's fields begin without errors.
      resetForm({ values });
    } else if (step === CardReplacementStep.FraudPreMessage) {
      // The id still comes from the form: the reset after the first step kept the values.
      await cancelCard(cardId);
    } else if (step === CardReplacementStep.NotFraudInfo) {
      await orderCard(deliveryMethod as CardDeliveryMethod);
    }
  };

  // Only the two middle steps lead back. Once a confirmation shows, the card is cancelled or the
  // new one ordered, and the guard for typed entries goes, too.
  const canGoBack = step === CardReplacementStep.FraudPreMessage || step === CardReplacementStep.NotFraudInfo;
  const isDone = step === CardReplacementStep.FraudConfirmation || step === CardReplacementStep.NotFraudConfirmation;
  // The schema is lazy because its rules depend on the current step, the values and the cards,
  // none of which are fixed when the form is first shown.
  return (
    <FormContainer
      initialValues={emptyCardReplacement}
      validationSchema={schema.lazy((values: CardReplacementForm) => cardReplacementSchema(step, values, cards))}
      onSubmit={submit}
    >
      {({ isSubmitting }) => (
        <>
          <DrawerHeader
            className="card-replacement-drawer-header"
            title={texts.replaceCardTitle}
            icon={CreditCard}
            showBackBtn={canGoBack && !isSubmitting}
            goBack={() => setStep(CardReplacementStep.SelectCardAndReason)}
          />
          <DrawerContent className="card-replacement-drawer-content">
            <Card>
              <Form>
                {!isDone && <TypedGuard hasMore={canGoBack} />}
                <CardReplacementSteps {...{ step, cards, card, onClose }} />
              </Form>
            </Card>
          </DrawerContent>
        </>
      )}
    </FormContainer>
  );
}
