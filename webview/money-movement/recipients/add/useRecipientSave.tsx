import type { AxiosError } from 'axios';
import { useRef, type ReactNode } from 'react';
import type { RecipientDraft } from '@/api/money-movement';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { getDrawerItems } from '@/core/drawer';
import { eventService } from '@/core/events';
import { dispatch, getState } from '@/core/global';
import { isMissing, mayHaveActed, writeFailureMessage } from '@/core/rest';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { RecipientRoute } from '../../model/enumerations';
import { setPreferredAccountId } from '../../services/preferredAccounts';
import { createRecipient } from '../../services/recipientServices';
import { getRecipientsRouteForMethod } from '../../state/providerProps';
import { RecipientsActions, RecipientsSelectors } from '../../state/recipientsSlice';
import { storeAnswer } from '../../state/storeAnswer';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { addRecipientL10n as texts } from '../../texts/recipientFormTexts';
import type { ChosenValues } from './addRecipientValues';
import { endSearch, refreshList, showList } from './recipientLists';

const DUPLICATE = 'banking.moneyMovement.duplicatesNotEnabled';

/** What was entered, without the notes on how far the bank knows the company. */
const entered = ({ provider: { searchResult: _1, sixFactorRequired: _2, confirmManual: _3, ...provider }, ...draft }: RecipientDraft) => ({
  ...draft,
  provider,
});

export interface RecipientSave {
  /**
   * Never rejects; until it has settled, the customer is at it. With `onMoreInfo` a refusal that asks for more
   * details goes there, by its reason.
   */
  saveNewRecipient: (recipient: RecipientDraft, onMoreInfo?: (reason: string) => void) => Promise<void>;
  /** Asks for a one-time code when the bank wants one. */
  codeModal: ReactNode;
}

/** Saves what a form of the drawer has put together, and leads on from there. */
export function useRecipientSave({ type, transferMethod }: ChosenValues, done: () => void): RecipientSave {
  const isShown = useIsShown();
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.Recipient);
  /** Sent, and the answer got lost. */
  const unclear = useRef<object>(undefined);

  const finish = (route: RecipientRoute) => {
    const isAboveAnotherDrawer = getDrawerItems(getState()).length > 1;
    notifySuccess(texts.success(route === RecipientRoute.Payments));
    endSearch(route, !isShown());
    // Whoever has gone elsewhere in the meantime stays there.
    if (isShown()) {
      done();
      showList(route, isAboveAnotherDrawer);
    }
    eventService.dispatchEvent('recipient:added', { type, transferMethod });
  };

  const saveNewRecipient: RecipientSave['saveNewRecipient'] = async (recipient, onMoreInfo) => {
    // A routing number may have changed the method in the form.
    const route = getRecipientsRouteForMethod(recipient.provider.transferMethod, recipient.type);
    const { preferredAccountId } = recipient;
    try {
      const groups = RecipientsSelectors.getRecipientGroups(getState()) ?? [];
      const saved = await send((options) =>
        storeAnswer(createRecipient(recipient, groups, options), (added) => [RecipientsActions.addRecipient(added)]),
      );
      if (!saved) return;
      const isAccountKept = preferredAccountId == null || (await setPreferredAccountId(saved.id, preferredAccountId)) !== undefined;
      finish(route);
      if (!isAccountKept) notifyWarning({ message: texts.accountNotKept });
    } catch (error) {
      const { status, data } = (error as AxiosError<{ code?: string } | undefined>).response ?? {};
      if (data?.code === DUPLICATE) {
        refreshList(route);
        if (!sameValue(unclear.current, entered(recipient))) return notifyError({ message: texts.duplicateRecipientError });
        finish(route);
        if (preferredAccountId != null) notifyWarning({ message: texts.accountNotKept });
      } else if (status === 409 && onMoreInfo) {
        onMoreInfo(data?.code?.split('.').at(-1) ?? '');
      } else {
        const isPayee = route === RecipientRoute.Payments;
        const place = isPayee ? recipientFieldTexts.yourPayees : recipientFieldTexts.yourTransferAccounts;
        notifyError({ message: writeFailureMessage(error, place) });
        // The chosen group was deleted on another device.
        if (isMissing(error)) dispatch(RecipientsActions.getRecipientGroups());
        if (!mayHaveActed(error)) return;
        unclear.current = entered(recipient);
        endSearch(route, !isShown());
        refreshList(route);
      }
    }
  };
  return { saveNewRecipient, codeModal };
}
