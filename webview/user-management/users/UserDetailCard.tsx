/*
 * Draws the main card of a user page: name, state and buttons on top, contact facts below, then an
 * accordion with security, accounts, services and approvals. The parts take the user and the view
 * flag from the user details context instead of props. That flag switches between acting on the
 * user and acting on the pending change that is shown. After an action, the card either hands the
 * new record to refetchUser, asks it to read again, or navigates away.
 */
import { useState } from 'react';
import { followLink, mayHaveActed } from '@/core/rest';
import { hasPermission } from '@/core/settings';
import { sideRoom } from '@/core/theme';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { formatFullName, formatPhoneNumber, formatZipCode } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { AccordionGroup } from '@/ui-kit/layout/AccordionGroup';
import { AccordionGroupItem } from '@/ui-kit/layout/AccordionGroupItem';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { cx, makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { Text } from '@/ui-kit/text/Text';
import type { ProfileAddress } from '@/core/session';
import { ApprovalPermissionToggles } from '../settings/ApprovalPermissionToggles';
import { getActiveApprovalSettings } from '../settings/approvalSettings';
import { userManagementL10n } from '../userTexts';
import { openUserWizard } from '../wizard/openUserWizard';
import { UserAccountAccess } from './UserAccountAccess';
import { UserBankingServices } from './UserBankingServices';
import { useUserDetails } from './UserDetailContext';
import { getAllowedSecurityActions } from './userSettings';
import { UserSecuritySection } from './UserSecuritySection';
import { UserState } from './UserState';
import { useWaysOut } from './useWaysOut';

const texts = userManagementL10n.details;

const useStyles = makeStyles((theme) => ({
  head: { display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: theme.spacing(2), overflowWrap: 'anywhere' },
  // The words of the buttons line up with the text around them.
  actions: { margin: `0 calc(-1 * ${sideRoom})` },
  facts: { display: 'flex', flexWrap: 'wrap', gap: '0 2rem' },
  fact: { flex: '1 1 12rem' },
  toggle: { display: 'flex', alignItems: 'center', justifyContent: 'flex-end', gap: theme.spacing(2) },
}));

/** Deletes the user, or withdraws the change that is shown. */
function DeleteButton({ disabled }: { disabled: boolean }) {
  const { user, refetchUser, isPendingApprovalsView } = useUserDetails();
  const { goToUsers, leavePage } = useWaysOut();
  // Used only in the approvals view, where deleting means withdrawing the pending change. On the
  // user's own page the user's deleteUser is called instead, even if the pending change has a
  // delete link.
  const withdraw = user.pending?.links?.delete;
  // Without a link the change cannot be withdrawn, so there is no button. This check also backs
  // the assertion on withdraw in the handler below.
  if (isPendingApprovalsView && !withdraw) return null;
  const { title, text, confirmButtonText, cancelButtonText } = isPendingApprovalsView ? texts.pendingDeleteModal : texts.deleteModal;

  const remove = async () => {
    // Stays undefined for a withdrawal, so only the deletion of a user can reach the waiting
    // branch further down.
    let waiting;
    try {
      if (isPendingApprovalsView) await followLink(withdraw!);
      else waiting = await user.links.deleteUser!();
    } catch (failure) {
      // When the request may have taken effect despite the failure, a warning says so, because
      // calling it failed could be untrue. Other failures are reported as errors.
      if (mayHaveActed(failure)) notifyWarning({ message: userManagementL10n.mayHaveActed });
      else notifyError({ title: texts.errorDeleteTitle(isPendingApprovalsView), message: failure });
      // A colleague may have been here before.
      void refetchUser();
      // Ends the handler here, so that no success message or navigation follows a failure.
      return;
    }
    // A record in answer to the deletion means that it still has to be approved. The user still
    // exists then, so the page stays open and the record goes to refetchUser, which can show it
    // without another read.
    if (waiting) {
      notifySuccess({ message: texts.deletePendingSuccess });
      void refetchUser(waiting);
      return;
    }
    notifySuccess({ message: isPendingApprovalsView ? texts.pendingChangeDeleteSuccess : texts.deleteSuccess });
    // A withdrawn change leaves the user in place, so this goes back by leavePage; a deleted user
    // has no page to stay on, so that case goes to the list.
    if (isPendingApprovalsView) leavePage();
    else goToUsers();
  };

  // The handler is passed as onConfirm, not as a click handler: the question in the view's own
  // wording comes first.
  return (
    <AskingButton
      danger
      text
      className="delete-btn"
      disabled={disabled}
      question={{ title, text, confirm: confirmButtonText, cancel: cancelButtonText }}
      onConfirm={remove}
    >
      {isPendingApprovalsView ? confirmButtonText : texts.deleteBtn}
    </AskingButton>
  );
}

function UserDetailHeader() {
  const classes = useStyles();
  const isMobile = useIsMobile();
  const { user, refetchUser, isPendingApprovalsView } = useUserDetails();
  // The fallback gives the username label an empty string when the record has no loginId.
  const { pending, loginId = '' } = user;
  // One change at a time: the next one waits until this one is decided about.
  const isWaiting = !isPendingApprovalsView && Boolean(pending?.changeType);
  // Editing needs the update permission and also the link for this view: the save link of the
  // pending change, or saveUser of the user. If either is missing, the edit button is left out.
  const canSave = isPendingApprovalsView ? pending?.links?.save : user.links.saveUser;
  // While a change waits, the buttons on the user's page are disabled but stay visible. In the
  // approvals view isWaiting is false, because the waiting change is itself what gets edited or
  // withdrawn there. A finished wizard passes its saved record to refetchUser.
  return (
    <div className={classes.head}>
      <div>
        <Heading tag={isMobile ? 'h2' : 'h1'} size="h2" className="user-detail-title">
          {formatFullName(user)}
        </Heading>
        <Text display="block" size="sm" weight="bold" className="username-text">
          {texts.usernameLabel(loginId)}
        </Text>
        <SecondaryText className="user-state">
          <UserState {...user} />
        </SecondaryText>
        {isPendingApprovalsView && pending?.changeType && (
          <SecondaryText display="block" weight="bold" className="user-pending-change">
            {texts.changeSummary(pending.changeType)}
          </SecondaryText>
        )}
      </div>
      <div className={classes.actions}>
        {hasPermission('settings.usermanagement.delete') && <DeleteButton disabled={isWaiting} />}
        {hasPermission('settings.usermanagement.update') && canSave && (
          <TextButton
            color="callToAction"
            className="edit-btn"
            disabled={isWaiting}
            onClick={() => openUserWizard({ user, isPendingApprovalsView, onComplete: (saved) => void refetchUser(saved) })}
          >
            {texts.editBtn}
          </TextButton>
        )}
      </div>
    </div>
  );
}

/**
 * Empty parts are dropped before joining, so no stray commas or spaces appear. Line1 "1 Main St",
 * city "Austin", state "TX" and a formatted code "78701" give "1 Main St, Austin, TX 78701". With
 * neither state nor code the end is empty and is dropped too, leaving "1 Main St, Austin".
 */
function joinAddress({ line1, line2, line3, line4, city, state, postalCode }: ProfileAddress): string {
  // State and postal code are joined by a space first, because they count as one part in the comma
  // list.
  const end = [state, formatZipCode(postalCode)].filter(Boolean).join(' ');
  return [line1, line2, line3, line4, city, end].filter(Boolean).join(', ');
}

function UserContactInformation() {
  const classes = useStyles();
  const { user } = useUserDetails();
  const { title, address, email, workPhone, homePhone, mobilePhone } = texts.contactSection;
  // The last entry of each tuple decides whether the fact is drawn. Email is drawn even when
  // empty, while address and phones need a value. The phone formatter runs before that decision,
  // so it is also called for a missing number, and its result is then unused.
  const facts: [className: string, name: string, value: string, isShown: boolean][] = [
    ['user-address', address, user.physicalAddress ? joinAddress(user.physicalAddress) : '', Boolean(user.physicalAddress)],
    ['user-email', email, user.email, true],
    ['user-work-phone', workPhone, formatPhoneNumber(user.workPhone), Boolean(user.workPhone)],
    ['user-home-phone', homePhone, formatPhoneNumber(user.homePhone), Boolean(user.homePhone)],
    ['user-mobile-phone', mobilePhone, formatPhoneNumber(user.mobilePhone), Boolean(user.mobilePhone)],
  ];
  // The class name doubles as the React key, so it must be unique among the facts. A hidden fact
  // maps to false, which React renders as nothing.
  return (
    <section>
      <Heading tag="h3" size="h3" className="user-contact-information-title">
        {title}
      </Heading>
      <div className={classes.facts}>
        {facts.map(
          ([className, name, value, isShown]) =>
            isShown && (
              <AttributeValue key={className} className={cx(className, classes.fact)} name={name} value={value} nameTextWeight="bold" multiline />
            ),
        )}
      </div>
    </section>
  );
}

function UserApprovalsSection() {
  const { user } = useUserDetails();
  const { adminLabel, adminAccessLabel, approvalPermissionLabel } = texts.userApprovalSection;
  // The user is given as a dependency, so a refetched record has its settings worked out again.
  // Until they arrive, or if loading fails, the toggles are drawn with undefined settings, and a
  // failure adds a retry below them.
  const [settings, { error }, reload] = useAsync(() => getActiveApprovalSettings(user), [user]);
  return (
    <>
      {user.userEntitlementServiceAvailable && (
        <AttributeValue className="user-admin-access" name={adminLabel} value={adminAccessLabel(user.isAdmin)} nameTextWeight="bold" />
      )}
      <ApprovalPermissionToggles
        readonly
        title={approvalPermissionLabel}
        userApprovalPermissions={user.approvalPermissions}
        activeApprovalSettings={settings}
      />
      {error !== undefined && <FieldLoadFailure error={error} onRetry={reload} />}
    </>
  );
}

/** One user: who it is, and what this person may do. */
export function UserDetailCard() {
  const classes = useStyles();
  const { user, isPendingApprovalsView } = useUserDetails();
  // Kept here because the toggle stands outside the accordion that it expands and collapses.
  const [isExpanded, setExpanded] = useState(false);
  // Security actions apply to an existing user, so the approvals view and a record without an id
  // get an empty list, which also removes the accordion item.
  const actions = isPendingApprovalsView || !user.id ? [] : getAllowedSecurityActions(user);
  // The approvals item is left out when the entitlement service is unavailable and there are no
  // approval permissions, as it would then have neither an admin line nor permissions to show.
  return (
    <Card className="user-detail-card">
      <UserDetailHeader />
      <Divider my={3} />
      <UserContactInformation />
      <label className={classes.toggle}>
        <Text size="sm">{texts.contactSection.detailsToggle}</Text>
        <Toggle id="toggleDetails" checked={isExpanded} onChange={(event) => setExpanded(event.target.checked)} />
      </label>
      <div className="user-access-details">
        <AccordionGroup isExpandAll={isExpanded}>
          {actions.length > 0 && (
            <AccordionGroupItem id="user-security" title={texts.securitySection.title}>
              <UserSecuritySection allowedActions={actions} />
            </AccordionGroupItem>
          )}
          <AccordionGroupItem id="account-access" title={texts.accountAccessSection.title}>
            <UserAccountAccess />
          </AccordionGroupItem>
          <AccordionGroupItem id="banking-services" title={texts.bankingServicesSection.title}>
            <UserBankingServices />
          </AccordionGroupItem>
          {(user.userEntitlementServiceAvailable || Boolean(user.approvalPermissions?.length)) && (
            <AccordionGroupItem id="user-approvals" title={texts.userApprovalSection.title}>
              <UserApprovalsSection />
            </AccordionGroupItem>
          )}
        </AccordionGroup>
      </div>
    </Card>
  );
}
