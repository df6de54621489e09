/*
 * Turns a member connected in the MX widget into recipients. The member's id comes by one of two
 * ways, an event in the native app or a message from the frame elsewhere, and both end in
 * createRecipients. Failures told by the widget lead to a dialog that offers the form for account
 * numbers instead.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { MxConnectMode } from '@/api/aggregation';
import { isMobileApp } from '@/core/bridge';
import { eventService } from '@/core/events';
import { writeFailureMessage } from '@/core/rest';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { RecipientRoute } from '../../model/enumerations';
import { createRecipientsFromMxMember } from '../../services/payeeServices';
import { mxConnectL10n } from '../../texts/mxConnectTexts';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { MxConnectWidget, type WidgetMessage } from './MxConnectWidget';
import { endSearch, refreshList } from './recipientLists';

/**
 * Message types that mean failure by themselves, whatever their metadata says.
 */
const FAILURES = ['mx/connect/memberError', 'mx/connect/createMemberError', 'mx/connect/oauthError'];
/**
 * Steps that mean failure when a stepChange message names them as current.
 */
const FAILED_STEPS = ['error', 'loginError', 'verifyError'];

interface Metadata {
  member_guid?: string;
  current?: string;
}

interface MxInstantVerificationPanelProps {
  done: () => void;
  /** To the form for the account's numbers. */
  goToAch: () => void;
}

/** Adds the customer's accounts at another bank by signing in there. */
export function MxInstantVerificationPanel({ done, goToAch }: MxInstantVerificationPanelProps) {
  // Covers the widget with its loading view, and turns away a further member while one is being
  // worked on.
  const [isCreating, setCreating] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isShown = useIsShown();

  const createRecipients = async (memberId: string) => {
    if (isCreating) return;
    setCreating(true);
    try {
      await createRecipientsFromMxMember(memberId);
      notifySuccess(addRecipientL10n.mxIavSuccess);
      eventService.dispatchEvent('recipient:connected');
    } catch (error) {
      notifyError({ message: writeFailureMessage(error, recipientFieldTexts.yourTransferAccounts) });
    }
    // Success and failure both go on from here, so the panel closes after a failed creation as
    // well. The second argument is true when the customer has left this panel in the meantime.
    endSearch(RecipientRoute.Transfers, !isShown());
    // The form for the account's numbers may stand here by now.
    if (isShown()) done();
    // Runs even if the panel is gone, since recipients may have been created all the same.
    refreshList(RecipientRoute.Transfers);
  };

  // The native app shows the widget in a window of its own, and tells of it.
  const receiveMember = useEffectEvent((memberId: string) => void createRecipients(memberId));
  useEffect(() => {
    // Exactly one of the two ways is open: this one in the native app, the widget's messages
    // everywhere else.
    if (!isMobileApp()) return;
    const listener = (memberId: string) => receiveMember(memberId);
    eventService.addEventListener('mxCreateRecipient', listener);
    return () => eventService.removeEventListener('mxCreateRecipient', listener);
  }, []);

  const receive = ({ type, metadata }: WidgetMessage) => {
    if (isMobileApp()) return;
    // Messages may come without metadata, which then reads as no member and no current step.
    const { member_guid: memberId, current = '' } = (metadata ?? {}) as Metadata;
    // A connected message without a member id is passed over, as there is nothing to create
    // recipients from.
    if (type === 'mx/connect/memberConnected' && memberId) void createRecipients(memberId);
    const isFailedStep = type === 'mx/connect/stepChange' && FAILED_STEPS.includes(current);
    // A stepChange to "loginError" opens the dialog; a stepChange to a step outside the list does
    // not.
    if (isFailedStep || FAILURES.includes(String(type))) setFailed(true);
  };

  return (
    <>
      <MxConnectWidget mode={MxConnectMode.Verification} loading={isCreating} onMessage={receive} />
      <ConfirmModal
        className="mx-error-redirect-modal"
        isOpen={hasFailed}
        onClose={() => setFailed(false)}
        title={mxConnectL10n.errorTitle}
        text={addRecipientL10n.backToACHRedirectMessage}
        confirmText={addRecipientL10n.changeProviderModal.confirmButtonText}
        onConfirm={goToAch}
      />
    </>
  );
}
