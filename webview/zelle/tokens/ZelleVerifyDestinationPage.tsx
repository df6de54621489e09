/*
 * Runs the ownership check for the contact passed in the router state and, once it succeeds, picks
 * one of three follow-ups from that same state: hand over to the transfer page, swap a tag's
 * contact, or add the contact to the profile as a new token.
 */
import type { ZelleProfileToken } from '@/api/zelle';
import { useHistory, useLocation } from '@/core/router';
import { addProfileToken, asProfileToken } from '../enrolment/enrol';
import { isSameToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { tellFailedSave, useProfileChange } from '../settings/changeProfile';
import type { ZelleContact } from '../state/records';
import { tokenDetailTexts } from '../texts/settingsTexts';
import { say } from '../texts/zelleText';
import { ZelleVerifyDestination } from './ZelleVerifyDestination';

/**
 * Router state that the navigating page must supply, as it is destructured without a default.
 */
export interface DestinationState {
  destination: ZelleContact;
  existingEnrollment?: boolean;
  oldFiName?: string;
  isUpdateZelleTag?: boolean;
  tokenResource?: ZelleProfileToken;
}

/** A customer of the network proves to own a further contact, or the new contact of a tag. */
export default function ZelleVerifyDestinationPage() {
  const history = useHistory();
  const { destination, existingEnrollment, oldFiName, isUpdateZelleTag, tokenResource } = useLocation<DestinationState>().state;
  const { save, codeModal } = useProfileChange();

  const goOn = async () => {
    // Tested first, so an existing enrolment leaves before anything is saved here.
    if (existingEnrollment) {
      return history.replace(ZellePaths.TransferDestination, { destination, existingEnrollment, oldFiName });
    }
    if (isUpdateZelleTag && tokenResource) {
      const updated = { ...tokenResource, tagContact: destination.value };
      // Swaps in the updated copy where the token matches; other entries pass through unchanged,
      // so the whole list is saved.
      const change = (token: ZelleProfileToken) => (isSameToken(token.token, updated.token) ? updated : token);
      const isSaved = await save(({ tokens }) => ({ tokens: tokens?.map(change) }), say(tokenDetailTexts.contactUpdateSuccess));
      // A falsy result keeps the customer on this page.
      if (isSaved) history.goUpTo(ZellePaths.SettingsTokenDetail);
      return undefined;
    }
    try {
      await addProfileToken(asProfileToken(destination));
      // Replacing the history entry keeps Back from returning to the finished check.
      history.replace(ZellePaths.SettingsManageProfiles);
    } catch (failure) {
      tellFailedSave(failure);
    }
    return undefined;
  };
  return (
    <>
      <ZelleVerifyDestination destination={destination} onSuccess={goOn} />
      {codeModal}
    </>
  );
}
