/*
 * Connects the alert settings of one card to the shared settings drawer, which does the loading,
 * saving and asking about lost edits. Both service calls are bound to the id of the card, and the
 * schema checks the form before it is saved.
 */
import { Bell } from 'lucide-react';
import type { PaymentCard } from '@/api/card-accounts';
import { cardControlsService } from '../cardControlsService';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { CardSettings } from '../CardSettings';
import { CardAlertsForm } from './CardAlertsForm';
import { cardAlertsSchema } from './cardAlertsSchema';

/**
 * The texts under discard are for the question that is asked before unsaved edits are dropped.
 */
const alertTexts = {
  cancel: texts.cardAlertCancelButton,
  submit: texts.cardAlertSubmitButton,
  success: texts.cardAlertSuccess,
  discard: {
    title: texts.cardAlertPromptModalTitle,
    text: texts.cardAlertPromptModalText,
    cancelText: texts.cardAlertPromptModalCancelButton,
    confirmText: texts.cardAlertPromptModalConfirmButton,
  },
};

/** Which activity on a card its owner wants to hear about. */
export const CardAlertsDrawer = ({ card }: { card: PaymentCard }) => (
  <CardSettings
    name="card-alert"
    title={texts.manageCardAlerts}
    icon={Bell}
    load={() => cardControlsService.getCardAlertSettings(card.id)}
    save={(settings) => cardControlsService.setCardAlertSettings(card.id, settings)}
    validationSchema={cardAlertsSchema}
    texts={alertTexts}
  >
    {() => <CardAlertsForm card={card} />}
  </CardSettings>
);
