/*
 * Shows where a recipient's money goes and opens the drawer that changes it. Direct deposit
 * decides the layout: such a recipient has a primary account and room for a secondary one, any
 * other has a single section. All changes happen in child components, which receive getRecipient
 * to have the page reread.
 */
import { openDrawerThrottled } from '@/core/drawer';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { AccordionGroup } from '@/ui-kit/layout/AccordionGroup';
import { AccordionGroupItem } from '@/ui-kit/layout/AccordionGroupItem';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import type { AddRecipientType } from '../../model/enumerations';
import { recipientAccountL10n, recipientL10n } from '../../texts/recipientTexts';
import type { RecipientToolProps } from '../recipientTool';
import { RecipientProviderDetail } from './RecipientProviderDetail';
import { hasProviderForm, isDirectDeposit } from './recipientRules';
import { AddSecondaryAccountButton, SecondaryAccount } from './SecondaryAccount';

/** The forms of all transfer methods come with it. */
const ProviderEditDrawer = lazyPage(() => import('./ProviderEditDrawer'));

interface RecipientAccountInformationProps extends RecipientToolProps {
  recipientContentType: AddRecipientType;
}

/** The account that money goes to, and the second one of an employee. */
export function RecipientAccountInformation(props: RecipientAccountInformationProps) {
  const { recipient, getRecipient } = props;
  // With it, splitType settles the rest: if set, the second account gets its own section; if not,
  // a button to add one takes its place. Without direct deposit neither appears, whatever
  // splitType holds.
  const hasTwoAccounts = isDirectDeposit(recipient);
  // The drawer gets the props as they were at the click and does not follow later renders of this
  // page. The edit button that calls this is drawn only where hasProviderForm finds a form for the
  // recipient.
  const edit = () => openDrawerThrottled(({ done }) => <ProviderEditDrawer {...props} done={done} />);
  return (
    <AccordionGroup selected="account-information">
      <AccordionGroupItem
        id="account-information"
        title={hasTwoAccounts ? recipientL10n.primaryAccount : recipientL10n.accountInformation}
      >
        <RecipientProviderDetail recipient={recipient} />
        {hasProviderForm(recipient) && (
          <OutlinedButton color="callToAction" className="edit-provider-btn mt-4" onClick={edit}>
            {recipientAccountL10n.edit}
          </OutlinedButton>
        )}
      </AccordionGroupItem>
      {hasTwoAccounts && recipient.provider.splitType && (
        <AccordionGroupItem id="secondary-account-information" title={recipientL10n.secondaryAccount}>
          <SecondaryAccount recipient={recipient} getRecipient={getRecipient} />
        </AccordionGroupItem>
      )}
      {hasTwoAccounts && !recipient.provider.splitType && (
        <AddSecondaryAccountButton recipient={recipient} getRecipient={getRecipient} />
      )}
    </AccordionGroup>
  );
}
