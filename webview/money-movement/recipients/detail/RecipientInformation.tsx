/*
 * Lists the general facts of a recipient and offers to edit, group or delete it. Two loads start
 * with it: the groups, which go through the store, and the source accounts, needed only to turn
 * the preferred account's id into a label. Each change is made by the child that offers it; this
 * component only supplies the recipient and, for the edit drawer, what happens after a save.
 */
import { useEffect } from 'react';
import type { Recipient } from '@/api/money-movement';
import { EBillActivationStatus } from '@/api/money-movement-values';
import { useAction } from '@/core/actions';
import { openDrawerThrottled } from '@/core/drawer';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { accountLabel } from '@/ui-kit/format';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifySuccess } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import type { AddRecipientType } from '../../model/enumerations';
import { findById, getRecipientDisplayName, isEbillTrialAvailable, isRecipientGroupsEnabled } from '../../model/recipient';
import { fetchSourceOptions } from '../../services/transferServices';
import { RecipientsActions } from '../../state/recipientsSlice';
import { recipientGroupsL10n } from '../../texts/recipientGroupTexts';
import { recipientL10n as texts } from '../../texts/recipientTexts';
import { PaperSuppressionTrialText } from '../ebill-activation/PaperSuppressionTrialText';
import { AddToGroupButton } from './AddToGroupButton';
import { DeleteRecipientButton } from './DeleteRecipientButton';
import { EditRecipientDrawer } from './EditRecipientDrawer';
import { EditRecipientForm } from './EditRecipientForm';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { getProviderStatusText } from './providerStatusText';
import { RecipientPaymentActivity } from './RecipientPaymentActivity';
import { showPreferredAccount } from './recipientRules';
import { SectionHeading } from '@/ui-kit/lists/SectionHeading';

interface RecipientInformationProps {
  recipient: Recipient;
  recipientContentType: AddRecipientType;
}

export function RecipientInformation({ recipient, recipientContentType }: RecipientInformationProps) {
  // The group's name is shown only if groupId is set, the group isn't the default one and it has a
  // name. In all other cases the button to add the recipient to a group takes its place.
  const { id, type, nickname, provider, preferredAccountId, group, groupId, eBillActivationStatus } = recipient;
  const getRecipientGroups = useAction(RecipientsActions.getRecipientGroups);
  // The forms opened from here read the groups out of the store when they save. The void keeps the
  // promise from React, which would take a returned value for a cleanup function.
  useEffect(() => void getRecipientGroups(), [getRecipientGroups]);
  const hasPreferredAccount = showPreferredAccount(recipient);
  const transferMethod = provider.transferMethod!;
  // Resolves to an empty list without a request if the preferred account isn't shown, so no error
  // can arise for a fact that is absent.
  const [sourceAccounts, { error }, reload] = useAsync(
    async () => (hasPreferredAccount ? fetchSourceOptions({ id, transferMethod, destinationType: type }) : []),
    [id, hasPreferredAccount],
  );
  const preferredAccount = findById(sourceAccounts ?? [], preferredAccountId);
  // Separates 'none' from 'not known yet'. With id 7 and no list so far this is false, and a
  // loader or the load failure is shown; once a list without 7 arrives it is true, and the text
  // for none appears. Without an id the answer is none from the start, with no wait for the list.
  const isAccountKnown = !preferredAccountId || sourceAccounts !== undefined;
  const statusText = getProviderStatusText(provider, type);

  // The drawer holds the recipient as it was at the click. The form inside makes up for that by
  // reading the record again when it saves.
  const edit = () =>
    openDrawerThrottled(({ done }) => (
      <EditRecipientDrawer title={texts.editTitle(getRecipientDisplayName(recipient))}>
        <EditRecipientForm
          recipient={recipient}
          recipientContentType={recipientContentType}
          onUpdate={() => {
            // Reached only after a completed save: the form reports its own failures and then
            // leaves the drawer open.
            done();
            notifySuccess({ message: texts.editSuccess(recipientContentType) });
          }}
        />
      </EditRecipientDrawer>
    ));

  // Deleting isn't offered while an eBill activation is Pending; editing is offered at any time.
  return (
    <section className="recipient-information">
      <SectionHeading title={texts.information}>
        {eBillActivationStatus !== EBillActivationStatus.Pending && (
          <DeleteRecipientButton recipient={recipient} recipientContentType={recipientContentType} />
        )}
        <TextButton color="callToAction" className="edit-recipient-btn" onClick={edit}>
          {texts.editButton}
        </TextButton>
      </SectionHeading>
      <Facts lines>
        <Fact label={texts.nickname} className="nickname">
          {nickname || texts.none}
        </Fact>
        {hasPreferredAccount && (
          <Fact label={texts.preferredAccount} className="preferred-account">
            {preferredAccount ? (
              accountLabel(preferredAccount)
            ) : isAccountKnown ? (
              texts.none
            ) : error === undefined ? (
              <ContentLoader width={140} />
            ) : (
              <FieldLoadFailure error={error} onRetry={reload} />
            )}
          </Fact>
        )}
        {isRecipientGroupsEnabled() && (
          <Fact label={recipientGroupsL10n.group} className="group">
            {groupId && !group.isDefault && group.name ? (
              group.name
            ) : (
              <AddToGroupButton recipient={recipient} recipientContentType={recipientContentType} />
            )}
          </Fact>
        )}
        <Fact label={texts.employeeId} className="employee-id">
          {provider.employeeId}
        </Fact>
      </Facts>
      {statusText && <p className="provider-status mt-3 mb-0">{statusText}</p>}
      <RecipientPaymentActivity recipient={recipient} />
      {isEbillTrialAvailable(recipient) && <PaperSuppressionTrialText recipient={recipient} className="mt-3" />}
    </section>
  );
}
