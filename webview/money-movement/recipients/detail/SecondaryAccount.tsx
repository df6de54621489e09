/*
 * Shows a recipient's second account with buttons to edit and remove it, and exports the button
 * that adds one. Adding and editing share one drawer, opened by `openSecondaryAccount`, whose form
 * works on the recipient that `LatestRecipient` hands it. After a save or a removal `getRecipient`
 * is called, so that the caller learns of the change.
 */
import { Plus } from 'lucide-react';
import type { RecipientProvider } from '@/api/money-movement';
import { SplitType } from '@/api/money-movement-values';
import { openDrawerThrottled } from '@/core/drawer';
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { formatCurrency } from '@/ui-kit/format';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { notifySuccess } from '@/ui-kit/notifications';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { cx } from '@/ui-kit/style';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { removeSecondaryAccount } from '../../services/recipientServices';
import { recipientFieldTexts } from '../../texts/recipientFieldTexts';
import { addRecipientL10n, recipientDetailsL10n } from '../../texts/recipientFormTexts';
import { recipientAccountL10n as texts, recipientL10n } from '../../texts/recipientTexts';
import { notifySaveFailure } from '../notifySaveFailure';
import type { RecipientToolProps } from '../recipientTool';
import { EditRecipientDrawer } from './EditRecipientDrawer';
import { LatestRecipient } from './LatestRecipient';

/**
 * The dynamic import keeps the form and what only it needs out of this module's own load.
 */
const SecondaryAccountForm = lazyPage(() => import('./SecondaryAccountForm'));

const drawerTexts = recipientDetailsL10n.secondaryAccount;

/**
 * Takes the recipient as it was at the click for the titles; the form gets `latest` instead, which
 * may be newer.
 */
function openSecondaryAccount({ recipient, getRecipient }: RecipientToolProps): void {
  // A second account counts as present once the provider has a `splitType`. `SecondaryAccountForm`
  // goes by the same field when it decides whether the account can still be changed, so the two
  // must stay in step.
  const isNew = !recipient.provider.splitType;
  openDrawerThrottled(({ done }) => (
    <EditRecipientDrawer
      title={isNew ? drawerTexts.drawerTitleNew : drawerTexts.drawerTitleEdit}
      heading={drawerTexts.formTitle}
      subtitle={drawerTexts.formSubtitle}
    >
      <LatestRecipient recipient={recipient}>
        {(latest) => (
          <SecondaryAccountForm
            recipient={latest}
            onSaved={() => {
              // The form calls this only after the save went through. The caller is told first,
              // then the drawer closes, and the success message comes last.
              getRecipient();
              done();
              notifySuccess({ message: drawerTexts.saveSuccess });
            }}
          />
        )}
      </LatestRecipient>
    </EditRecipientDrawer>
  ));
}

/**
 * The props are read at the click, so the drawer starts from the recipient of the last render.
 */
export const AddSecondaryAccountButton = (props: RecipientToolProps) => (
  <TextButton color="callToAction" className="add-secondary-account mt-2" onClick={() => openSecondaryAccount(props)}>
    <Plus size="1.25rem" aria-hidden /> {addRecipientL10n.addSecondaryAccountBtn}
  </TextButton>
);

/**
 * The facts alone, without buttons, for use where nothing can be changed.
 */
export function SecondaryAccountDetail({ provider }: { provider: RecipientProvider }) {
  // The share is an amount only for `SplitType.Amount`; whatever else there is, a missing type
  // included, is shown as a percentage. With `splitPercent` 40 that gives "40%", and with none the
  // default gives "0%" where "undefined%" would stand otherwise.
  const { splitType, splitAmount, splitPercent = 0, secondaryAccountType } = provider;
  return (
    <Facts lines>
      <Fact label={texts.routingNumber}>{provider.secondaryRoutingNumber}</Fact>
      <Fact label={texts.accountNumber}>{provider.secondaryAccountNumber}</Fact>
      <Fact label={texts.allocatedBy}>{splitType && texts.splitTypeName(splitType)}</Fact>
      <Fact label={texts.accountType}>
        {secondaryAccountType && recipientFieldTexts.accountTypeName(secondaryAccountType)}
      </Fact>
      <Fact label={texts.allocation}>
        {splitType === SplitType.Amount ? formatCurrency(splitAmount) : `${splitPercent}%`}
      </Fact>
      <Fact label={texts.fiName}>{provider.secondaryFiName}</Fact>
    </Facts>
  );
}

/** The account that gets a part of an employee's pay. */
export function SecondaryAccount(props: RecipientToolProps) {
  // The props are kept whole as well, because `openSecondaryAccount` takes them as they are.
  const { recipient, getRecipient } = props;
  // Runs once the question is confirmed. The caller is told only after the removal succeeded; a
  // failure is reported and the account stays on screen.
  const remove = async () => {
    try {
      await removeSecondaryAccount(recipient);
      getRecipient();
    } catch (error) {
      notifySaveFailure(error);
    }
  };
  return (
    <>
      <SecondaryAccountDetail provider={recipient.provider} />
      <div className="d-flex flex-wrap mt-3">
        <AskingButton
          text
          color="callToAction"
          className={cx('delete-secondary-account', flushWords)}
          question={recipientL10n.removeSecondaryAccount}
          onConfirm={remove}
        >
          {recipientL10n.removeSecondaryAccount.button}
        </AskingButton>
        <TextButton
          color="callToAction"
          className="edit-secondary-account"
          onClick={() => openSecondaryAccount(props)}
        >
          {recipientL10n.editButton}
        </TextButton>
      </div>
    </>
  );
}
