/*
 * Shows one saved recipient with buttons to pay, to ask or to rename. Paying and asking first have
 * the recipient checked by the service, then start a worksheet of the chosen type that leads to
 * the amount page. Renaming passes the recipient on to the edit page without a check.
 */
import { useEffect } from 'react';
import type { ZelleRecipient } from '@/api/zelle';
import { dispatch } from '@/core/global';
import { useHistory, useLocation } from '@/core/router';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Button } from '@/ui-kit/buttons/Button';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError } from '@/ui-kit/notifications';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ZelleAvatar } from '../frame/ZelleAvatar';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import {
  getFormattedRecipientToken,
  getRecipientPaymentProfileName,
  getZelleRecipientName,
  isRecipientZelleEnrolled,
} from '../model/recipient';
import { ZellePaths } from '../paths';
import { useWorksheet } from '../payment/useWorksheet';
import { checkZelleRecipient } from '../services/recipientServices';
import { ZelleWorksheetType } from '../state/records';
import { ZelleActions } from '../state/zelleSlice';
import { createRecipientTexts, recipientDetailsTexts } from '../texts/recipientTexts';
import { manageRecipientTexts as texts } from '../texts/settingsTexts';
import { say } from '../texts/zelleText';

/** One saved person, to pay, to ask or to rename. */
export default function ZelleManageRecipient() {
  const history = useHistory();
  const isShown = useIsShown();
  const { worksheet, start } = useWorksheet();
  // The router state may be missing altogether, and the first recipient of the current worksheet
  // then stands in. If that list is empty too, the page draws nothing.
  const recipient = useLocation<{ recipient?: ZelleRecipient } | undefined>().state?.recipient ?? worksheet.recipients[0];
  // The empty dependency list ties the action to mounting, not to each render, and it is sent even
  // if there turns out to be no recipient.
  useEffect(() => {
    dispatch(ZelleActions.manageRecipientLoaded());
  }, []);
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render.
  if (!recipient) return null;

  const name = getZelleRecipientName(recipient);
  const enrolledAs = getRecipientPaymentProfileName(recipient);
  const begin = async (type: ZelleWorksheetType) => {
    try {
      // The check rejects instead of answering false, so a recipient who is not ready skips
      // `start` and lands in the catch block like a failed request.
      await checkZelleRecipient(recipient);
      start({ type, recipients: [recipient] }, ZellePaths.EnterAmount);
    } catch (failure) {
      // Once the customer has left the page, a late failure should neither show a message nor move
      // them to the list.
      if (!isShown()) return;
      notifyError({ message: failure, defaultText: say(createRecipientTexts.notReady) });
      history.goUpTo(ZellePaths.SettingsManageRecipientsSearch);
    }
  };
  return (
    <ZelleStepContainer
      className="zelle-manage-recipient"
      title={texts.title}
      backUrl={ZellePaths.SettingsManageRecipientsSearch}
      hideActions
    >
      <ZelleAvatar large name={name} showZLogo={isRecipientZelleEnrolled(recipient)} />
      <Heading size="h2">{name}</Heading>
      {enrolledAs && <Text tag="p">{say(recipientDetailsTexts.enrolledAs, { paymentProfileName: enrolledAs })}</Text>}
      <Text tag="p">{getFormattedRecipientToken(recipient)}</Text>
      <AsyncButton block color="primary" onClick={() => begin(ZelleWorksheetType.Send)}>
        {say(texts.sendLabel)}
      </AsyncButton>
      <AsyncButton block outlined onClick={() => begin(ZelleWorksheetType.Request)}>
        {say(texts.requestLabel)}
      </AsyncButton>
      <Button block outlined onClick={() => history.push(ZellePaths.SettingsEditRecipient, { recipient })}>
        {say(texts.editLabel)}
      </Button>
    </ZelleStepContainer>
  );
}
