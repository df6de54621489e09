/*
 * Loads the activation record of a recipient, works out from it which steps are needed, and lets
 * the stepper run them. The stepper hands back the filled record, which is sent from here. Success
 * notifies, calls `getRecipient` and closes the drawer.
 */
import { useSelector } from 'react-redux';
import type { EBillActivation } from '@/api/money-movement';
import { mayHaveActed } from '@/core/rest';
import { getPrimaryEmail } from '@/core/session';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { getRecipientDisplayName } from '../../model/recipient';
import { fetchEbillActivation, submitEbillActivation, type FormOfRecipient } from '../../services/ebillServices';
import { ebillAutoPayPageL10n } from '../../texts/autoPayTexts';
import { ebillActivationL10n as texts } from '../../texts/ebillActivationTexts';
import type { RecipientDrawerProps } from '../recipientTool';
import { stepsOf } from './activationSteps';
import { EbillActivationStepper } from './EbillActivationStepper';

/** Reads what the biller wants to know, asks it step by step, and sends it. */
export function SteppedEbillActivation({ recipient, onBack, getRecipient }: RecipientDrawerProps) {
  // There may be no primary address; the step about agreements then leaves out its question about
  // sharing it.
  const email = useSelector(getPrimaryEmail)?.value;
  const [activation, { error }, reload] = useAsync(() => fetchEbillActivation(recipient));

  // Resolves after a failed send too, so the stepper stays on its last step and the customer can
  // send again without typing anew.
  const save = async (filled: FormOfRecipient<EBillActivation>) => {
    try {
      await submitEbillActivation(filled);
    } catch (failure) {
      notifyFailedWrite(failure, { title: texts.saveErrorTitle, place: ebillAutoPayPageL10n.place });
      if (mayHaveActed(failure)) getRecipient();
      return;
    }
    notifySuccess({ message: texts.success(getRecipientDisplayName(recipient)) });
    getRecipient();
    onBack();
  };

  if (error !== undefined) return <LoadFailure text={texts.fetchErrorTitle} onRetry={reload} />;
  if (!activation) return <ContentLoader height={300} />;
  // Worked out from the loaded record, which typing does not change, since the stepper merges the
  // answers into copies of its own.
  const steps = stepsOf(activation);
  const [activeStep] = steps;
  // An empty list of steps has no first one: there is nothing to ask, and the stepper could not
  // start.
  if (!activeStep) return <MessagePanel text={texts.adapterNotFound} />;
  return <EbillActivationStepper {...{ steps, activation, activeStep, email }} saveActivation={save} />;
}
