/*
 * Replaces the account details of an existing recipient. The drawer draws its frame from the
 * recipient on the page, while LatestRecipient reads the record anew and only then lets the form
 * appear, filled with the fresh data. Saving sends the draft's provider whole, then has the page
 * reread and the drawer finished.
 */
import type { Recipient, RecipientDraft } from '@/api/money-movement';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { notifySuccess } from '@/ui-kit/notifications';
import type { AddRecipientType } from '../../model/enumerations';
import { getRecipientDisplayName, requiresSixFactorEntry } from '../../model/recipient';
import { saveRecipientProvider } from '../../services/recipientServices';
import { recipientAccountL10n, recipientL10n } from '../../texts/recipientTexts';
import { BillPayCompanyForm } from '../forms/BillPayCompanyForm';
import { BillPayManualCompanyForm } from '../forms/BillPayManualCompanyForm';
import { RecipientForm } from '../forms/RecipientForm';
import { notifySaveFailure } from '../notifySaveFailure';
import type { RecipientToolProps } from '../recipientTool';
import { EditRecipientDrawer } from './EditRecipientDrawer';
import { LatestRecipient } from './LatestRecipient';
import { isDirectDeposit } from './recipientRules';

interface ProviderEditDrawerProps extends RecipientToolProps {
  recipientContentType: AddRecipientType;
  done(): void;
}

/**
 * Only billers need a choice here: a company paid by BillPay gets the manual form if
 * requiresSixFactorEntry holds, else the regular company form. Undefined leaves the choice to
 * RecipientForm.
 */
function chooseForm(recipient: Recipient) {
  const { type, provider } = recipient;
  const isBiller = provider.transferMethod === TransferMethod.BillPay && type === EndpointType.Company;
  // The others are chosen by their transfer method.
  if (!isBiller) return undefined;
  return requiresSixFactorEntry(recipient) ? BillPayManualCompanyForm : BillPayCompanyForm;
}

/** The form by which such a recipient is added. */
function ProviderEditForm({ recipient, recipientContentType, getRecipient, done }: ProviderEditDrawerProps) {
  // The recipient here is the one just fetched, so the provider id belongs to the current record,
  // not to the one the page was drawn with.
  const { id, provider } = recipient;
  const save = async (draft: RecipientDraft) => {
    try {
      // The preferred account travels as an argument of its own, beside the provider.
      await saveRecipientProvider(id, provider.id!, draft.provider, draft.preferredAccountId);
    } catch (error) {
      notifySaveFailure(error, recipientContentType);
      // Neither rereads nor finishes, so the draft stays open for another try.
      return;
    }
    // Not awaited: the drawer is finished at once while the page catches up.
    getRecipient();
    done();
    notifySuccess({ message: recipientL10n.editSuccess(recipientContentType) });
  };
  return <RecipientForm recipient={recipient} ProviderForm={chooseForm(recipient)} onSubmit={save} />;
}

/** Changes the way on which money reaches a recipient. */
export default function ProviderEditDrawer(props: ProviderEditDrawerProps) {
  // The page's own recipient is good enough for title and headings, so these stand there while the
  // fresh record is still loading.
  const { recipient } = props;
  return (
    <EditRecipientDrawer
      title={recipientAccountL10n.editTitle(getRecipientDisplayName(recipient))}
      heading={isDirectDeposit(recipient) ? recipientL10n.primaryAccount : recipientL10n.accountInformation}
      subtitle={recipientAccountL10n.editSubtitle(recipient.provider.transferMethod!)}
    >
      <LatestRecipient {...props}>{(latest) => <ProviderEditForm {...props} recipient={latest} />}</LatestRecipient>
    </EditRecipientDrawer>
  );
}
