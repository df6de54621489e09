import { useSelector } from 'react-redux';
import { getState } from '@/core/global';
import { writeFailureMessage } from '@/core/rest';
import { useHistory } from '@/core/router';
import { OtpFeatureContext, useGuardedRequest } from '@/login/public';
import { accountOptionLabel } from '@/ui-kit/format';
import { RadioGroup } from '@/ui-kit/forms/RadioGroup';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError } from '@/ui-kit/notifications';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { findAccount, isSameAccount } from '../model/accounts';
import { ZellePaths } from '../paths';
import { useZelleConfig } from '../state/zelleConfig';
import { useZelleResources } from '../state/ZelleResources';
import { getEligibleAccounts, getEnrollment, getZelleProfile } from '../state/zelleSlice';
import { enrolAccountTexts as texts } from '../texts/enrolmentTexts';
import { loadingTexts, navigationTexts, say } from '../texts/zelleText';
import { addProfileToken, asProfileToken, codeOf, enrol, RESTRICTED_TOKEN } from './enrol';
import { changeEnrollment, flagsOf, isSettingsAddition, useEnrolState } from './flow';
import { normalizeErrorMessages } from './normalizeErrorMessages';

/** The account that pays and is paid; with it the customer joins, or adds a contact to what is there. */
export default function ZelleEnrollAccounts() {
  const history = useHistory();
  const isShown = useIsShown();
  const state = useEnrolState();
  const { destination, recipientExternalId } = state;
  const { fetchProfiles } = useZelleConfig();
  const accounts = useSelector(getEligibleAccounts);
  const { account: chosen, existingEnrollment } = useSelector(getEnrollment);
  const profile = useSelector(getZelleProfile);
  const { areAccountsUnavailable, reloadAccounts } = useZelleResources();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Transfer);
  const isAddition = isSettingsAddition(state);
  // A further contact leads to the account that is in use already.
  const account = chosen ?? (isAddition ? findAccount(accounts, profile?.endpointId) : undefined);

  const add = async () => {
    if (!destination) return;
    try {
      const token = { ...asProfileToken(destination, recipientExternalId), existingEnrollment };
      const done = await send(async (options) => {
        await addProfileToken(token, options);
        return true;
      });
      if (!done) return;
      changeEnrollment({ token: { ...destination, value: token.token } });
      history.replace(ZellePaths.EnrollSuccess, flagsOf(state));
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, say(texts.place)), defaultText: say(texts.failed) });
    }
  };

  const join = async () => {
    const enrollment = getEnrollment(getState());
    try {
      const enrollmentActivity = await send((options) => enrol(enrollment, options));
      if (!enrollmentActivity) return;
      changeEnrollment({ enrollmentComplete: true, enrollmentActivity });
      fetchProfiles();
      history.replace(ZellePaths.EnrollSuccess);
    } catch (failure) {
      const errorCode = codeOf(failure);
      const { restrictedTokens, token } = enrollment;
      if (errorCode === RESTRICTED_TOKEN && token) changeEnrollment({ restrictedTokens: [...restrictedTokens, token] });
      const [message] = [normalizeErrorMessages(writeFailureMessage(failure, say(texts.place)))].flat();
      if (isShown()) history.push(ZellePaths.EnrollError, { message, errorCode });
      else notifyError({ message });
    }
  };

  return (
    <ZelleStepContainer
      className="zelle-enroll-accounts"
      onBack={() => history.push(ZellePaths.EnrollTokens, flagsOf(state))}
      submitTitle={say(navigationTexts.continue)}
      submitAllowed={Boolean(account)}
      onSubmit={isAddition ? add : join}
    >
      <Heading size="h2">{say(texts.heading)}</Heading>
      <Text tag="p">{say(texts.prompt)}</Text>
      {accounts ? (
        <RadioGroup
          name="accounts"
          aria-label={say(texts.heading)}
          items={accounts.map((one) => ({ value: one.id, label: accountOptionLabel(one) }))}
          selected={accounts.find(({ id }) => isSameAccount(id, account?.id))?.id ?? ''}
          onChange={(id) => changeEnrollment({ account: findAccount(accounts, id) })}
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
