/*
 * Asks for the delivery address that a faster payment needs before the line is marked as
 * expedited. It loads the payee by the destination's id and fills the form with the secondary
 * address, or else the primary one. Saving stores and validates the address, and only then
 * dispatches the expedited mark; closing or cancelling ends the wait without it.
 */
import type { PostalAddress } from '@/api/money-movement';
import { dispatch } from '@/core/global';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError } from '@/ui-kit/notifications';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { ModalFormActions } from '@/ui-kit/overlays/ModalFormActions';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { Modal } from '@/ui-kit/widgets/Modal';
import { getRecipientDisplayName } from '../../model/recipient';
import { fetchRecipient } from '../../services/recipientServices';
import { worksheetLineL10n } from '../../texts/worksheetLineTexts';
import { fillAddress } from '../../transfers/wizard/rules/address';
import { getValidateAddressSchema, ValidateAddressForm } from '../../transfers/wizard/steps/ValidateAddressForm';
import type { WorksheetItemView } from '../model/worksheetView';
import { WorksheetActions } from '../state/worksheetsSlice';
import { validateExpeditedItemAddress } from './expediteAddress';

const texts = worksheetLineL10n.address;

/** A payment in a hurry goes to a door where somebody takes it. */
export function ExpediteAddressModal({ item }: { item: WorksheetItemView }) {
  const isShown = useIsShown();
  const { id } = item.destination;
  // Loads again when the line's payee changes. Until there is a recipient, the modal shows either
  // the progress or the failure with its retry.
  const [recipient, { error }, reload] = useAsync(() => fetchRecipient(id), [id]);
  const save = async ({ secondaryAddress }: { secondaryAddress: PostalAddress }) => {
    try {
      // The recipient is set here because the form that calls save is drawn only once it has
      // loaded. The address is stored before the bank is asked, so one that is then refused has
      // been saved already.
      await validateExpeditedItemAddress(item, recipient!, secondaryAddress);
    } catch (failure) {
      // Validation errors arrive as an array of texts and are joined with blanks into one message;
      // other failures are passed on as they are. Returning afterwards leaves the line
      // unexpedited.
      notifyError({ message: Array.isArray(failure) ? failure.join(' ') : failure });
      return;
    }
    // Who has closed the question meanwhile pays no fee.
    if (isShown()) dispatch(WorksheetActions.updateItemExpedited(item, true));
  };
  const close = () => dispatch(WorksheetActions.awaitExpedite(item));
  // The empty object keeps this from failing while the recipient is still loading or has no
  // provider.
  const { secondaryAddress, primaryAddress } = recipient?.provider ?? {};
  return (
    <Modal isOpen title={texts.title(getRecipientDisplayName(item.destination))} className="expedite-address" onClose={close}>
      {error !== undefined && <LoadFailure text={texts.loadError} onRetry={reload} />}
      {!recipient && error === undefined && <CircularProgress />}
      {recipient && (
        <FormContainer
          initialValues={{ secondaryAddress: fillAddress(secondaryAddress ?? primaryAddress) }}
          validationSchema={getValidateAddressSchema()}
          onSubmit={save}
        >
          <Form name="expedite-address-form">
            <TypedGuard />
            <ValidateAddressForm compact hideTitle recipient={recipient} />
            <ModalFormActions confirmText={texts.saveBtn} cancelText={texts.cancelBtn} onCancel={close} />
          </Form>
        </FormContainer>
      )}
    </Modal>
  );
}
