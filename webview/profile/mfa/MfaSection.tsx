/*
 * Heads the section with buttons to reset the enrollment and to change the destinations, and opens
 * a modal for the one and a drawer for the other. The enrollment status is requested only when a
 * reset is allowed, and it decides whether the reset button can be pressed. A completed reset and
 * a closed drawer both read the status again, since either may have changed it.
 */
import { useState } from 'react';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';
import { notifyError } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { securityTexts } from '../security/securityTexts';
import { MfaDrawer } from './MfaDrawer';
import { mfaL10n } from './mfaL10n';
import { fetchMfaEnrollmentStatus } from './mfaRequests';
import { ResetMfaForm } from './ResetMfaForm';

const { resetMfa } = securityTexts;

interface Props {
  allowUpdate: boolean;
  allowReset: boolean;
}

/** Where the customer receives one-time codes. */
export function MfaSection({ allowUpdate, allowReset }: Props) {
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  const [isResetting, setResetting] = useState(false);
  // Without allowReset the && gives false and no request is sent. A status of false keeps the
  // reset button disabled, but a failed read enables it, so that a customer who is enrolled is not
  // shut out by the error.
  const [isEnrolled, { error }, reloadStatus] = useAsync(async () => allowReset && fetchMfaEnrollmentStatus(), {
    watchers: [allowReset],
    onError: (failure) => notifyError({ message: failure }),
  });
  const closeReset = () => setResetting(false);
  return (
    <>
      <SectionHeading title={mfaL10n.changeMFAHeader()}>
        {allowReset && (
          <TextButton color="callToAction" className="reset-mfa-btn" disabled={!isEnrolled && !error} onClick={() => setResetting(true)}>
            {resetMfa.btn()}
          </TextButton>
        )}
        {allowUpdate && (
          <TextButton color="callToAction" className="change-mfa-btn" onClick={() => setDrawerOpen(true)}>
            {mfaL10n.changeMFABtn()}
          </TextButton>
        )}
      </SectionHeading>
      <ConfirmModal isOpen={isResetting} onClose={closeReset} title={resetMfa.title()}>
        <ResetMfaForm
          onClose={closeReset}
          onComplete={() => {
            // Closes first and does not wait for the status, so the modal need not stay open for
            // the request.
            closeReset();
            void reloadStatus();
          }}
        />
      </ConfirmModal>
      <MfaDrawer
        isOpen={isDrawerOpen}
        onClose={() => {
          // onClose does not tell whether something was changed, so the status is read after every
          // closing.
          setDrawerOpen(false);
          void reloadStatus();
        }}
      />
    </>
  );
}
