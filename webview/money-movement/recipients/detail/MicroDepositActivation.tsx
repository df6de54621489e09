/*
 * Lets the customer confirm a recipient's account by entering two small amounts. The outer
 * component decides whether this applies and owns the modal; the form inside sends the amounts and
 * reports the result. An answer, good or bad, closes the modal, while a thrown error leads to a
 * second look at the record, since the request may have worked although its reply was lost.
 */
import { useState } from 'react';
import type { MicroDeposits } from '@/api/money-movement';
import { EndpointStatus } from '@/api/money-movement-values';
import { mayHaveActed } from '@/core/rest';
import { Button } from '@/ui-kit/buttons/Button';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { Modal } from '@/ui-kit/widgets/Modal';
import { fetchRecipient, verifyRecipientProvider } from '../../services/recipientServices';
import { activationL10n as texts } from '../../texts/activationTexts';
import { isAchProvider, isTransferNowProvider } from '../activationRules';
import type { RecipientToolProps } from '../recipientTool';
import { getRefusalText, microDepositRules } from './microDeposits';
import { sendsMicroDeposits } from './providerStatusText';
import { storeProvider } from './recipientChanges';

/**
 * Null stands for an empty field. As a constant outside the component it is the same object at
 * each render.
 */
const noAmounts = { microDeposit1: null, microDeposit2: null };

function MicroDepositForm({ recipient, getRecipient, onClose }: RecipientToolProps & { onClose(): void }) {
  const { id, provider } = recipient;
  // The same test picks the instruction of the modal, so labels and instruction both speak of
  // deposits or both of withdrawals.
  const { first, second } = sendsMicroDeposits(provider) ? texts.deposit : texts.withdrawal;
  const isShown = useIsShown();

  const verify = async (amounts: MicroDeposits) => {
    if (provider.id === undefined) return;
    try {
      // The request is already under way when storeProvider receives its promise; the status is
      // judged on what that hands back.
      const answer = await storeProvider(recipient, verifyRecipientProvider(id, provider.id, amounts));
      // An answer without an error is no proof of success: any status but Active is reported as a
      // refusal, with a text drawn from the answer.
      if (answer.status === EndpointStatus.Active) notifySuccess({ message: texts.success });
      else notifyError({ title: texts.failed, message: getRefusalText(answer) });
      // Skipped if the customer closed the modal during the request; the message above appears
      // regardless.
      if (isShown()) onClose();
    } catch (error) {
      // The account may be confirmed all the same, here or on another device, or a try be gone.
      const isActive = await fetchRecipient(id).then(
        (latest) => latest.provider.status === EndpointStatus.Active,
        () => false,
      );
      // Three outcomes: the account turned out active, so it is a success after all; the request
      // may have counted, so the text stays open about it; or it surely failed and the error is
      // shown. A failed second read counts as not active.
      if (isActive) notifySuccess({ message: texts.success });
      else notifyError(mayHaveActed(error) ? { message: texts.mayBeChecked, failure: error } : { title: texts.error, message: error });
      // Runs after every thrown error, so that the page follows whatever the bank has recorded by
      // now.
      getRecipient();
    }
  };

  return (
    <FormContainer
      initialValues={noAmounts}
      validationSchema={microDepositRules}
      onSubmit={({ microDeposit1, microDeposit2 }) =>
        verify({ microDeposit1: Number(microDeposit1), microDeposit2: Number(microDeposit2) })
      }
    >
      <Form>
        <TypedGuard />
        <div className="row">
          <MoneyField name="microDeposit1" label={first} required className="col-6" />
          <MoneyField name="microDeposit2" label={second} required className="col-6" />
        </div>
        <ModalFormActions confirmText={texts.button} cancelText={texts.cancel} onCancel={onClose} />
      </Form>
    </FormContainer>
  );
}

/** The customer proves an account elsewhere by two small amounts that only its owner can see. */
export function MicroDepositActivation(props: RecipientToolProps) {
  const [isOpen, setOpen] = useState(false);
  const { provider } = props.recipient;
  // Other kinds of provider have no confirmation by amounts, so nothing is drawn for them.
  if (!isAchProvider(provider) && !isTransferNowProvider(provider)) return null;
  const { instruction } = sendsMicroDeposits(provider) ? texts.deposit : texts.withdrawal;
  const close = () => setOpen(false);
  return (
    <div className="activation-required mt-3">
      <Button block color="callToAction" onClick={() => setOpen(true)}>
        {texts.button}
      </Button>
      <Modal isOpen={isOpen} title={texts.title} text={instruction} onClose={close}>
        <MicroDepositForm {...props} onClose={close} />
      </Modal>
    </div>
  );
}
