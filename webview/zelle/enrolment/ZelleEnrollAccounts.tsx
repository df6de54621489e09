/*
 * Finishes the enrolment with one of two requests. Coming from the settings, it adds the contact
 * to the existing profile, whose account is only displayed; otherwise it joins with the account
 * chosen from the list. Both requests run through the guarded send, whose code modal is part of
 * the page. Results are written to the stored enrolment before the success page opens, because
 * that page and the router's guards read them there.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { watchForSwitch } from '@/core/actions';
import { getState } from '@/core/global';
import { writeFailureMessage } from '@/core/rest';
import { endPage } from '@/core/router';
import { accountLabel, accountOptionLabel, getErrorMessages } from '@/ui-kit/format';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { findAccount, isSameAccount } from '../model/accounts';
import { formatZelleToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import type { ZelleEnrollment } from '../state/records';
import { useZelleConfig } from '../state/zelleConfig';
import { useZelleResources } from '../state/ZelleResources';
import { getEligibleAccounts, getEnrollment, getZelleProfile } from '../state/zelleSlice';
import { enrolAccountTexts as texts, enrolSuccessTexts } from '../texts/enrolmentTexts';
import { loadingTexts, navigationTexts, say } from '../texts/zelleText';
import { addProfileToken, asProfileToken, codeOf, enrol, RESTRICTED_TOKEN } from './enrol';
import { changeEnrollment, flagsOf, isSettingsAddition, useEnrolStep } from './flow';

/** The account that pays and is paid. With it the customer joins; a further contact uses the one that is there. */
export default function ZelleEnrollAccounts() {
  const { state, history, change } = useEnrolStep();
  const isShown = useIsShown();
  const { fetchProfiles } = useZelleConfig();
  const accounts = useSelector(getEligibleAccounts);
  const { account: chosen } = useSelector(getEnrollment);
  const profile = useSelector(getZelleProfile);
  const { areAccountsUnavailable, reloadAccounts } = useZelleResources();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);
  const isAddition = isSettingsAddition(state);
  // Shown for an addition only. If the profile's account is not among the eligible ones, the line
  // is left out and the contact can still be added.
  const inUse = findAccount(accounts, profile?.endpointId);
  // Makes the account list inert while joining, so that the choice on screen stays the one that
  // was sent.
  const [isJoining, setJoining] = useState(false);

  const add = async () => {
    const { destination, recipientExternalId, existingEnrollment } = state;
    // The destination comes from the route state, and without it there is nothing to add.
    if (!destination) return;
    try {
      const token = { ...asProfileToken(destination, recipientExternalId), existingEnrollment };
      // Returns true to mark a request that ran to its end. A falsy result means it did not, and
      // the customer stays on this page without a message.
      const done = await send(async (options) => {
        await addProfileToken(token, options);
        return true;
      });
      if (!done) return;
      // Stores the value that was sent. The success page prefers recipientExternalId to the
      // token's value, so a leftover there would be shown in its place.
      change({ token: { ...destination, value: token.token }, recipientExternalId: undefined });
      // Replaces this step, so that going back from the success page does not lead to adding the
      // same contact again.
      history.replace(ZellePaths.EnrollSuccess, flagsOf(state));
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, say(texts.place)), defaultText: say(texts.failed) });
    }
  };

  // Joins with the enrolment as it stands at the press. Success marks it complete and ends the
  // steps; failure leads to the error page, or to a notice if the customer has moved on to another
  // page.
  const join = async () => {
    // Read from the store once, so that the request, the message and the stored result all speak
    // of the same contact, even if the store changes in between.
    const enrollment = getEnrollment(getState());
    // Has to start before the request: once it reports a switch, keep writes nothing, and the
    // result does not land in an enrolment it does not belong to.
    const hasSwitched = watchForSwitch(getState);
    // Also for whoever went back to a step before.
    const keep = (fields: Partial<ZelleEnrollment>) => hasSwitched() || changeEnrollment(fields);
    setJoining(true);
    try {
      const enrollmentActivity = await send((options) => enrol(enrollment, options));
      // No result means nothing was joined: the page stays as it is, and the finally block frees
      // the list again.
      if (!enrollmentActivity) return;
      fetchProfiles();
      // A chosen tag comes before the contact it was chosen for.
      const contact = formatZelleToken(enrollment.recipientExternalId ?? enrollment.token?.value);
      if (!isShown()) notifySuccess({ message: say(enrolSuccessTexts.token, { token: contact }) });
      // Must come before endPage, since the router opens the success page only for a complete
      // enrolment. The whole snapshot is written back, not just the two new fields.
      keep({ ...enrollment, enrollmentComplete: true, enrollmentActivity });
      endPage(ZellePaths.EnrollSuccess, history, ZellePaths.Enroll);
    } catch (failure) {
      const errorCode = codeOf(failure);
      const { restrictedTokens, token } = enrollment;
      // Only this error code puts the contact on the restricted list, and it is stored before the
      // error page opens. Other failures leave the enrolment as it was.
      if (errorCode === RESTRICTED_TOKEN && token) keep({ restrictedTokens: [...restrictedTokens, token] });
      const [message] = getErrorMessages(writeFailureMessage(failure, say(texts.place)));
      // The error page takes its text from message and picks its button by errorCode.
      if (isShown()) history.push(ZellePaths.EnrollError, { message, errorCode });
      else notifyError({ message });
    } finally {
      setJoining(false);
    }
  };

  return (
    <ZelleStepContainer
      className="zelle-enroll-accounts"
      hasFields
      onBack={() => history.push(ZellePaths.EnrollTokens, flagsOf(state))}
      submitTitle={say(navigationTexts.continue)}
      submitAllowed={isAddition || Boolean(chosen)}
      onSubmit={isAddition ? add : join}
    >
      <Heading size="h2">{say(isAddition ? texts.inUse : texts.heading)}</Heading>
      <Text tag="p">{say(isAddition ? texts.inUsePrompt : texts.prompt)}</Text>
      {isAddition ? (
        inUse && <Text tag="p">{accountLabel(inUse, false)}</Text>
      ) : accounts ? (
        <RadioGroup
          name="accounts"
          aria-label={say(texts.heading)}
          inert={isJoining}
          items={accounts.map((one) => ({ value: one.id, label: accountOptionLabel(one) }))}
          selected={accounts.find(({ id }) => isSameAccount(id, chosen?.id))?.id ?? ''}
          onChange={(id) => change({ account: findAccount(accounts, id) })}
        />
      ) : areAccountsUnavailable ? (
        <LoadFailure text={say(loadingTexts.accounts)} onRetry={reloadAccounts} />
      ) : (
        <ListPlaceholder />
      )}
      {codeModal}
    </ZelleStepContainer>
  );
}
