/*
 * Confirms that joining or adding a contact worked and offers the ways on: the next page, a
 * pending activity, or a further contact. Each way out first calls finish, which closes the stored
 * enrolment unless the customer came from the settings. The contact and the activities shown are
 * read from that same enrolment.
 */
import { CircleCheck } from 'lucide-react';
import { useSelector } from 'react-redux';
import { isMobileApp } from '@/core/bridge';
import { dispatch } from '@/core/global';
import { endPage, useHistory } from '@/core/router';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { accountLabel } from '@/ui-kit/format';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { formatZelleToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { getEnrollment, getZelleProfile, ZelleActions } from '../state/zelleSlice';
import { enrolSuccessTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';
import { isSettingsAddition, useEnrolState } from './flow';
import { ZellePendingActivityItems } from './ZellePendingActivityItems';

/** The customer is in the network, or has one more way to be found there. */
export default function ZelleEnrollSuccess() {
  const history = useHistory();
  const state = useEnrolState();
  // The activity is absent when no join stored one, hence the empty list.
  const { token, recipientExternalId, account, enrollmentActivity = [] } = useSelector(getEnrollment);
  const profile = useSelector(getZelleProfile);
  // Decides both the text and the next page. It is false while the profile is not loaded, and the
  // customer then goes to the Zelle start page.
  const hasQrCode = isMobileApp() && Boolean(profile?.zelleQrCodeEnabled);
  const finish = () => {
    // An addition from the settings did not run through joining, so there is no enrolment to
    // complete.
    if (!isSettingsAddition(state)) dispatch(ZelleActions.enrollmentCompleted());
  };
  return (
    <ZelleStepContainer
      className="zelle-enroll-success"
      showBack={false}
      submitTitle={say(texts.next)}
      submitAllowed
      onSubmit={() => {
        finish();
        // Names the first enrolment step as well, as the join does, so that the finished steps are
        // ended together.
        endPage(hasQrCode ? ZellePaths.QRFeatureIntroduction : ZellePaths.Zelle, history, ZellePaths.Enroll);
      }}
    >
      <Icon icon={CircleCheck} size={48} />
      <Heading size="h2">{say(texts.title)}</Heading>
      {token && (
        <Text tag="p">
          {say(hasQrCode ? texts.qr : texts.token, { token: formatZelleToken(recipientExternalId ?? token.value) })}
        </Text>
      )}
      {account && !isSettingsAddition(state) && (
        <ZellePendingActivityItems
          accountName={accountLabel(account, false)}
          activity={enrollmentActivity}
          onSelect={({ id }) => {
            // Has to be called here too: opening an activity leaves the page without passing the
            // submit button.
            finish();
            history.push(`${ZellePaths.Activity}/${id}`);
          }}
        />
      )}
      <TextButton
        onClick={() => {
          finish();
          // The router lets a customer who has already joined through to AddToken only as an
          // addition from the settings, and this flag says so in the route state.
          history.push(ZellePaths.AddToken, { isAddNewTokenFromSettings: true });
        }}
      >
        {say(texts.add)}
      </TextButton>
    </ZelleStepContainer>
  );
}
