/*
 * Asks whether a contact should move here from another bank, and moves it on consent. The contact,
 * its existing enrolment and the other bank's name come from the history state, so the page has to
 * be opened by a navigation that sets them.
 */
import { useHistory, useLocation } from '@/core/router';
import { addProfileToken, asProfileToken } from '../enrolment/enrol';
import { ZellePaths } from '../paths';
import { tellFailedSave } from '../settings/changeProfile';
import { ZelleTransferTokenPrompt } from './ZelleTransferTokenPrompt';
import type { DestinationState } from './ZelleVerifyDestinationPage';

/** A further contact moves here from another bank. */
export default function ZelleTransferDestinationPage() {
  const history = useHistory();
  const { destination, existingEnrollment, oldFiName } = useLocation<DestinationState>().state;
  // Replaces the history entry, so that going back doesn't reopen a question already answered.
  const leave = () => history.replace(ZellePaths.SettingsTokens);
  const move = async () => {
    try {
      await addProfileToken({ ...asProfileToken(destination), existingEnrollment });
    } catch (failure) {
      tellFailedSave(failure);
    }
    // Reached after a failure as well, once `tellFailedSave` has run.
    leave();
  };
  return <ZelleTransferTokenPrompt token={destination.value} oldFiName={oldFiName} onNext={move} onCancel={leave} />;
}
