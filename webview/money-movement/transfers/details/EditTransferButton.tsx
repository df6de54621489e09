/*
 * Opens the form for a transfer or its series in a drawer, with a question first where the edit
 * calls for a new approval. The button either opens that question or calls edit directly, and
 * confirming the question calls edit as well. Both ways therefore ask for the recipients before
 * the drawer opens.
 */
import { useState, type ReactNode } from 'react';
import type { ScheduledTransfer } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { dispatch } from '@/core/global';
import { openDrawerThrottled } from '@/core/drawer';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { AddRecipientType } from '../../model/enumerations';
import { getTransferType } from '../../model/recipient';
import { withMethod } from '../../services/transferServices';
import { RecipientsActions } from '../../state/recipientsSlice';
import { transferDetailL10n } from '../../texts/transferDetailTexts';
import { createEditTransferDrawer } from './createEditTransferDrawer';

interface EditTransferButtonProps {
  transfer: ScheduledTransfer;
  /** The whole series in place of the one transfer. */
  allOccurrences?: boolean;
  children?: ReactNode;
  className?: string;
  /**
   * Passed on to the drawer; the details view gives its reload here.
   */
  onDrawerClose?(): Promise<unknown>;
}

export function EditTransferButton({
  transfer,
  allOccurrences = false,
  children = transferDetailL10n.editBtn,
  className,
  onDrawerClose,
}: EditTransferButtonProps) {
  const [isAsking, setAsking] = useState(false);
  // All three must hold: the server's link, a single transfer, and the status Pending. A series or
  // an Unapproved transfer opens the form without a question.
  const needsApproval =
    Boolean(transfer.links?.editRequiresApproval) && !allOccurrences && transfer.status === TransferStatus.Pending;

  const edit = () => {
    // Closes the question when the edit was confirmed there; otherwise it was closed already.
    setAsking(false);
    // The form offers the recipients as they stand now.
    dispatch(RecipientsActions.getActiveRecipients(AddRecipientType.All));
    // Gets the scope as well, so one form serves both a single transfer and a series.
    openDrawerThrottled(createEditTransferDrawer(transfer, allOccurrences, onDrawerClose));
  };
  const { title, confirmButtonText, cancelButtonText } = transferDetailL10n.approvalConfirmation;

  return (
    <>
      <TextButton
        color="callToAction"
        className={className}
        onClick={() => (needsApproval ? setAsking(true) : edit())}
      >
        {children}
      </TextButton>
      <ConfirmModal
        isOpen={isAsking}
        title={title}
        text={transferDetailL10n.approvalText(getTransferType(withMethod(transfer)))}
        confirmText={confirmButtonText}
        cancelText={cancelButtonText}
        onConfirm={edit}
        onClose={() => setAsking(false)}
      />
    </>
  );
}
