import { CreditCard } from 'lucide-react';
import { useState } from 'react';
import type { CardDeliveryMethod, PaymentCard } from '@/api/card-accounts';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { sameId } from '@/ui-kit/forms/sameId';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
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
  refetchCardAccounts(): unknown;
}

/** Cancels a card that strangers used, or orders a new one. Each opening starts empty. */
export function CardReplacementDrawer({ cards, refetchCardAccounts, onClose }: CardReplacementProps & { onClose(): void }) {
  const [step, setStep] = useState<CardReplacementStep>(CardReplacementStep.SelectCardAndReason);
  // The list may have lost the card by the time its confirmation shows.
  const [card, setCard] = useState<PaymentCard>();

  const isShown = useIsShown();

  /** Whoever has gone elsewhere reads there that it is `done`. */
  const send = async (request: () => Promise<unknown>, confirmation: CardReplacementStep, done: string) => {
    try {
      await request();
    } catch (error) {
      notifyError({ message: writeFailureMessage(error, texts.place) });
      // The message sends the customer to the list, which has to show what the bank has done.
      if (mayHaveActed(error)) void refetchCardAccounts();
      return;
    }
    if (isShown()) setStep(confirmation);
    else notifySuccess({ message: done });
    void refetchCardAccounts();
  };

  const submit = async (values: CardReplacementForm, { resetForm }: { resetForm(next: { values: CardReplacementForm }): void }) => {
    const { cardId, cardReplacementReason, deliveryMethod } = values;
    if (step === CardReplacementStep.SelectCardAndReason) {
      setCard(cards.find(({ id }) => sameId(id, cardId)));
      const isFraud = cardReplacementReason === CardReplacementReason.Fraud;
      setStep(isFraud ? CardReplacementStep.FraudPreMessage : CardReplacementStep.NotFraudInfo);
      // The next step's fields begin without errors.
      resetForm({ values });
    } else if (step === CardReplacementStep.FraudPreMessage) {
      const done = texts.replaceCardFraudCancelSuccess(card?.maskedCardNumber);
      await send(() => cardControlsService.cancelCard(cardId), CardReplacementStep.FraudConfirmation, done);
    } else if (step === CardReplacementStep.NotFraudInfo) {
      const delivery = deliveryMethod as CardDeliveryMethod;
      const order = async () => {
        await cardControlsService.replaceCard(cardId, { delivery });
        noteReplaced(cardId);
      };
      await send(order, CardReplacementStep.NotFraudConfirmation, texts.replaceCardNotFraudReplaceSuccess);
    }
  };

  const canGoBack = step === CardReplacementStep.FraudPreMessage || step === CardReplacementStep.NotFraudInfo;
  return (
    <FormContainer
      initialValues={emptyCardReplacement}
      validationSchema={schema.lazy((values: CardReplacementForm) => cardReplacementSchema(step, values))}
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
                <CardReplacementSteps {...{ step, cards, card, onClose }} />
              </Form>
            </Card>
          </DrawerContent>
        </>
      )}
    </FormContainer>
  );
}
