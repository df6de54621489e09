/*
 * Holds the screens of the card replacement and picks the one that belongs to the current step.
 * The screens share one set of props and keep no state of their own: entries live in the
 * surrounding form, which they read through useFormState, and the chosen card comes from the
 * drawer. Their submit buttons only trigger that form's handler, which decides what happens and
 * which step follows. The confirmations have no submit, just a button that closes the drawer.
 */
import type { ComponentType, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { CardAccessLevel, CardDeliveryMethod, type PaymentCard } from '@/api/card-accounts';
import { useIsSending } from '@/core/orders';
import { getPrimaryProfile } from '@/core/session';
import { Button } from '@/ui-kit/buttons/Button';
import { Link } from '@/ui-kit/buttons/Link';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { useFormState } from '@/ui-kit/forms/formState';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { sameId } from '@/ui-kit/forms/sameId';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { StaticAddress } from '@/ui-kit/forms/StaticAddress';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { Text } from '@/ui-kit/text/Text';
import { cardControlsTexts as texts } from './cardControlsTexts';
import { CardName } from './CardName';
import { CardReplacementDetail, CardReplacementReason, type CardReplacementForm, type CardReplacementStep } from './cardReplacement';

/**
 * One shape for all screens lets the table at the end hold them side by side; each takes from it
 * only what it needs.
 */
interface StepProps {
  step: CardReplacementStep;
  cards: PaymentCard[];
  /** The one chosen in the first step. */
  card?: PaymentCard;
  /**
   * Ends the whole flow, whether from a cancel button or from the button of a confirmation.
   */
  onClose(): void;
}

const Lead = ({ children }: { children: ReactNode }) => (
  <Text as="h2" size="h3" weight="bold" my={3}>
    {children}
  </Text>
);

/** The headline names the card by its number; one without has to be told apart by its owner. */
const UnnumberedCard = ({ card }: Pick<StepProps, 'card'>) => (card && !card.maskedCardNumber ? <CardName card={card} /> : null);

/**
 * Missing parts are dropped before joining, so no double spaces appear: the type "Debit", no
 * number and the signer "Sample" give "Debit Sample".
 */
const cardName = ({ cardType, maskedCardNumber, signerName }: PaymentCard) =>
  [cardType, maskedCardNumber, signerName].filter(Boolean).join(' ');

/**
 * Goes by the form's current selection rather than by the card prop, which holds what was last
 * submitted and is still undefined on the first visit. Cards without full access are listed but
 * cannot be chosen.
 */
function SelectCardAndReasonStep({ cards, onClose }: StepProps) {
  const { values } = useFormState<CardReplacementForm>();
  // Stays undefined until a card is selected, and the link to the transactions stays away with it.
  const accountId = cards.find(({ id }) => sameId(id, values.cardId))?.accountId;
  return (
    <div className="select-card-and-reason">
      <Lead>{texts.replaceCardSelectCard}</Lead>
      <SelectField<PaymentCard>
        name="cardId"
        required
        label={texts.replaceCardNumber}
        placeholder={texts.replaceCardNumber}
        options={cards}
        optionLabel={cardName}
        optionDisabled={({ cardAccessLevel }) => cardAccessLevel !== CardAccessLevel.FullAccess}
        fieldValue="id"
      />
      {accountId && <Link to={`/accounts/${accountId}`}>{texts.viewTransactions}</Link>}
      <Lead>{texts.replaceCardFraudOrNot}</Lead>
      <RadioGroupField
        name="cardReplacementReason"
        required
        label={texts.replaceCardFraudOrNot}
        showLabel={false}
        items={[
          { id: 'reason-fraud', value: CardReplacementReason.Fraud, label: texts.replaceCardFraudOption },
          { id: 'reason-not-fraud', value: CardReplacementReason.NotFraud, label: texts.replaceCardNotFraudOption },
        ]}
      />
      <FormActions
        showDivider
        cancelLabel={texts.replaceCardCancelButton}
        onCancel={onClose}
        submitLabel={texts.replaceCardNextButton}
        submitClassName="next-button"
      />
    </div>
  );
}

/**
 * Appears only while delivery to the home is selected. The address is that of the primary profile
 * in the store; without one the checkbox and the hint about a wrong address show all the same.
 */
function HomeAddress() {
  const address = useSelector(getPrimaryProfile)?.physicalAddress;
  return (
    <>
      <CheckboxField name="isAddressCorrect" label={texts.replaceCardDeliveryMethodHomeAddress} />
      {address && <StaticAddress address={address} />}
      <Text as="p" mb={3}>
        {texts.replaceCardDeliveryMethodHomeWrongAddress}
      </Text>
    </>
  );
}

/**
 * Asks for the reason and the way of delivery, then orders the card on submit. What stands below
 * the two fields follows the delivery method: Home brings the address to confirm, Branch a note,
 * and before a choice neither shows.
 */
function NotFraudInfoStep({ card, onClose }: StepProps) {
  // A change of the delivery method marks isAddressCorrect as untouched, so that the checkbox
  // counts as not yet visited when Home brings it up again.
  const { values, setFieldTouched } = useFormState<CardReplacementForm>();
  // The submit button shows the progress of the order itself, as the order module reports it, and
  // not that of the form.
  const isSending = useIsSending();
  return (
    <div className="not-fraud-info">
      <Lead>{texts.replaceCardNotFraudWhatHappened(card?.maskedCardNumber)}</Lead>
      <UnnumberedCard card={card} />
      <Text as="p" mb={3}>
        {texts.replaceCardNotFraudCardDamaged(card?.contactPhoneNum)}
      </Text>
      <div className="row">
        <SelectField
          name="detailedReason"
          required
          className="col-12 col-md-6"
          label={texts.replaceCardReason}
          placeholder={texts.replaceCardReason}
          options={[
            { value: CardReplacementDetail.Lost, label: texts.replaceCardReasonLost },
            { value: CardReplacementDetail.Stolen, label: texts.replaceCardReasonStolen },
            { value: CardReplacementDetail.Other, label: texts.replaceCardReasonOther },
          ]}
          optionLabel="label"
          fieldValue="value"
        />
        <SelectField
          name="deliveryMethod"
          required
          className="col-12 col-md-6"
          label={texts.replaceCardDeliveryMethod}
          placeholder={texts.replaceCardDeliveryMethod}
          options={[
            { value: CardDeliveryMethod.Home, label: texts.replaceCardDeliveryMethodHome },
            { value: CardDeliveryMethod.Branch, label: texts.replaceCardDeliveryMethodBranch },
          ]}
          optionLabel="label"
          fieldValue="value"
          onChange={() => void setFieldTouched('isAddressCorrect', false, false)}
        />
      </div>
      {values.deliveryMethod === CardDeliveryMethod.Home && <HomeAddress />}
      {values.deliveryMethod === CardDeliveryMethod.Branch && (
        <Text as="p" weight="bold">
          {texts.replaceCardDeliveryMethodBranchInfo}
        </Text>
      )}
      <FormActions
        showDivider
        cancelLabel={texts.replaceCardNotFraudCancelButton}
        onCancel={onClose}
        submitLabel={texts.replaceCardNotFraudSubmitButton}
        isSubmitting={isSending}
        submitClassName="next-button"
      />
    </div>
  );
}

/**
 * Calls onClose directly instead of submitting, since a confirmation has nothing left to send.
 */
const DoneButton = ({ label, onClose }: { label: string; onClose(): void }) => (
  <Button color="callToAction" className="done-button mt-3" onClick={onClose}>
    {label}
  </Button>
);

/**
 * The last stop before the card is cancelled: submitting this screen makes the drawer call the
 * service. It offers no cancel button of its own, so the ways out are the back button in the
 * header and closing the drawer.
 */
const FraudPreMessageStep = ({ card }: StepProps) => (
  <div className="fraud-pre-message">
    <Lead>{texts.replaceCardFraudCannotOrder(card?.maskedCardNumber)}</Lead>
    <UnnumberedCard card={card} />
    <Text as="p" my={3}>
      {texts.replaceCardFraudCancelCard(card?.contactPhoneNum)}
    </Text>
    <FormActions showDivider submitLabel={texts.replaceCardCancelCardButton} submitClassName="continue-button" />
  </div>
);

/**
 * The status role makes this a live region, so that screen readers can announce the result without
 * a move of the focus. Number and phone are read with optional chaining because the drawer's card
 * may be undefined.
 */
const FraudConfirmationStep = ({ card, onClose }: StepProps) => (
  <div className="fraud-confirmation" role="status">
    <Lead>{texts.replaceCardFraudThankYou}</Lead>
    <Text as="p" weight="bold">
      {texts.replaceCardFraudCancelSuccess(card?.maskedCardNumber)}
    </Text>
    <Text as="p">{texts.replaceCardFraudRequestNewInfo(card?.contactPhoneNum)}</Text>
    <DoneButton label={texts.replaceCardCancelCardDoneButton} onClose={onClose} />
  </div>
);

/**
 * The success text is the same for any card, unlike the one after a cancellation; only the phone
 * number in the further information depends on the card.
 */
const NotFraudConfirmationStep = ({ card, onClose }: StepProps) => (
  <div className="not-fraud-confirmation" role="status">
    <Lead>{texts.replaceCardNotFraudThankYou}</Lead>
    <Text as="p" weight="bold">
      {texts.replaceCardNotFraudReplaceSuccess}
    </Text>
    <Text as="p">{texts.replaceCardNotFraudReplaceSuccessInfo(card?.contactPhoneNum)}</Text>
    <DoneButton label={texts.replaceCardReplaceDoneButton} onClose={onClose} />
  </div>
);

/**
 * The Record type demands an entry for each step, so a step added to CardReplacementStep does not
 * compile until it has a screen here.
 */
const screens: Record<CardReplacementStep, ComponentType<StepProps>> = {
  SELECT_CARD: SelectCardAndReasonStep,
  FRAUD_PRE_MESSAGE: FraudPreMessageStep,
  FRAUD_CONFIRMATION: FraudConfirmationStep,
  NOT_FRAUD_INFO: NotFraudInfoStep,
  NOT_FRAUD_CONFIRMATION: NotFraudConfirmationStep,
};

/**
 * Each step renders a different component, so React unmounts the old screen when the step changes.
 * Whatever has to survive that belongs in the form or in the drawer, not in the state of a screen.
 */
export function CardReplacementSteps(props: StepProps) {
  const Screen = screens[props.step];
  return <Screen {...props} />;
}
