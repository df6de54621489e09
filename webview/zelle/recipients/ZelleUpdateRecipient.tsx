/*
 * Offers a choice when a typed token is already saved under another name: rename the saved person
 * or keep them as they are. Both answers end in goOn, which puts the person into the current
 * worksheet or, when the customer came from the settings, returns to the recipient list there.
 * Renaming first sends the update, which may need a code, and moves on only with the record that
 * comes back. The token and the new name arrive in the location's state, without which the screen
 * can't be rendered.
 */
import { CircleAlert } from 'lucide-react';
import type { ZelleRecipient } from '@/api/zelle';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { getState } from '@/core/global';
import { writeFailureMessage } from '@/core/rest';
import { useHistory, useLocation } from '@/core/router';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { ZelleAlertScreen } from '../frame/ZelleAlertScreen';
import { findRecipientByToken, getZelleRecipientName } from '../model/recipient';
import { formatZelleToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { useWorksheet } from '../payment/useWorksheet';
import { isWorksheetType, withPerson } from '../payment/worksheet';
import { updateZelleRecipient } from '../services/recipientServices';
import { ZelleWorksheetType } from '../state/records';
import { getRecipients } from '../state/zelleSlice';
import { createRecipientTexts } from '../texts/recipientTexts';
import { updateRecipientTexts as texts } from '../texts/updateRecipientTexts';
import { say } from '../texts/zelleText';
import { storeRecipient } from './storeRecipient';

interface UpdateRecipientState {
  previousPath?: string;
  recipientToken: string;
  newRecipientName: string;
}

/**
 * Each pair holds the text for renaming first and for keeping second, and is taken apart in that
 * order below.
 */
const buttons = {
  SEND: [texts.sendUpdate, texts.sendExisting],
  REQUEST: [texts.requestUpdate, texts.requestExisting],
  SPLIT: [texts.splitUpdate, texts.splitExisting],
} as const;

/** The token belongs to somebody who is saved under another name. */
export default function ZelleUpdateRecipient() {
  const history = useHistory();
  const isShown = useIsShown();
  const { change } = useWorksheet();
  const { previousPath, recipientToken, newRecipientName } = useLocation<UpdateRecipientState>().state;
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Recipient);
  // Read straight from the store at each render, without a subscription; undefined when no saved
  // person has this token.
  const saved = findRecipientByToken(recipientToken, getRecipients(getState()));
  // For a payment previousPath holds the worksheet type, as the select step hands it to the create
  // step. Anything else, or nothing, counts as coming from the settings.
  const type = isWorksheetType(previousPath) ? previousPath : undefined;
  const [updateText, keepText] = type ? buttons[type] : [texts.defaultUpdate, texts.defaultExisting];

  const goOn = (recipient: ZelleRecipient | undefined) => {
    // Without a saved person there is nothing to rename or keep, so the create step takes this
    // screen's place in the history.
    if (!recipient) return history.replace(ZellePaths.CreateRecipient);
    if (!type) return history.goUpTo(ZellePaths.SettingsManageRecipientsSearch, ZellePaths.SettingsAddRecipient);
    const isForSplit = type === ZelleWorksheetType.Split;
    change((now) => withPerson(now, recipient));
    // A split goes back to the selection, where more people can be added; a payment or request has
    // its one person and goes on to the amount.
    history.goUpTo(isForSplit ? ZellePaths.SelectRecipients : ZellePaths.EnterAmount, ZellePaths.CreateRecipient);
  };

  const update = async () => {
    if (!saved) return goOn(undefined);
    try {
      // Sends the whole saved record with only the nickname replaced, so everything else about the
      // person stays the same.
      const updated = await send((options) => updateZelleRecipient({ ...saved, nickname: newRecipientName }, options));
      // Without an updated record nothing is stored and the customer stays on this screen.
      if (!updated) return;
      notifySuccess({ message: say(texts.recipientUpdated) });
      // The success is told even to somebody who has left meanwhile, but they aren't taken to
      // another screen.
      if (!isShown()) return;
      // Stored before moving on, so that the next screen finds the new name.
      storeRecipient(updated);
      goOn(updated);
    } catch (failure) {
      notifyError({
        message: writeFailureMessage(failure, say(createRecipientTexts.place)),
        defaultText: say(createRecipientTexts.failed),
      });
    }
  };

  return (
    <>
      <ZelleAlertScreen
        Icon={CircleAlert}
        title={say(texts.message)}
        subtitle={say(texts.existingRecipient, { token: formatZelleToken(recipientToken), oldName: getZelleRecipientName(saved) })}
        submitTitle={say(updateText)}
        onSubmit={update}
        cancelTitle={say(keepText)}
        onCancel={() => goOn(saved)}
        linkText={say(texts.selectRecipients)}
        linkPath={type ? ZellePaths.SelectRecipients : ZellePaths.SettingsManageRecipientsSearch}
      />
      {codeModal}
    </>
  );
}
