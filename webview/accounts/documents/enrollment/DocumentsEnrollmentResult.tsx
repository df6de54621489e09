/*
 * Shows what became of an enrolment, in a card with the status role so that screen readers can
 * announce it. sortOutcome splits the answer into updated and failed accounts by comparing it with
 * the preferences from before the save, and Outcome draws each part. After a statements enrolment
 * the card can also lead on to notices.
 */
import { CircleAlert, CircleCheck } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Account } from '@/api/accounts';
import type { EdocAccountOutcome, EdocAccountPreference, EdocPreferenceOutcome } from '@/api/edocs';
import { hasPermission } from '@/core/settings';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { accountLabel } from '@/ui-kit/format';
import { Icon, type IconGlyph } from '@/ui-kit/icons/Icon';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { Heading } from '@/ui-kit/text/Heading';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { Text } from '@/ui-kit/text/Text';
import { documentsL10n } from '../documentTexts';
import { EdocRouteType, getDocumentsEnrollmentPath } from '../documentTypes';
import { sortOutcome } from './enrollment';

interface OutcomeProps {
  icon: IconGlyph;
  color: string;
  title: string;
  accounts: readonly EdocAccountOutcome[];
  children?: ReactNode;
}

/**
 * The key falls back to id because an entry of the answer may lack userAccountId. Children stand
 * below the account names, as the error text does.
 */
const Outcome = ({ icon, color, title, accounts, children }: OutcomeProps) => (
  <div className="mb-4">
    <Heading size="h3">
      <Text color={color} size="inherit" className="mr-2">
        <Icon icon={icon} />
      </Text>
      {title}
    </Heading>
    {accounts.map((account) => (
      <Text key={account.userAccountId ?? account.id} display="block" mt={2}>
        {accountLabel(account)}
      </Text>
    ))}
    {children}
  </div>
);

interface DocumentsEnrollmentResultProps {
  type: EdocRouteType;
  enrollmentData: EdocPreferenceOutcome;
  /** As they were before. */
  eligibleAccounts: readonly EdocAccountPreference[];
  currentAccount?: Account;
}

export function DocumentsEnrollmentResult({
  type,
  enrollmentData,
  eligibleAccounts,
  currentAccount,
}: DocumentsEnrollmentResultProps) {
  const texts = documentsL10n[type].enrollment;
  const { updated, failed } = sortOutcome(type, eligibleAccounts, enrollmentData.accounts);
  // With an account in view its own capability decides alone: if that is undefined the button is
  // hidden, whatever the general permission says. The permission counts only when there is no
  // account.
  const canEnrollInNotices = currentAccount
    ? currentAccount.capabilities?.enrollInNotices
    : hasPermission('accounts.documents.notices.create');
  // A tax enrolment sends no accounts, so updated can be empty although the save succeeded. That
  // is why its success title depends on the type and not on the count.
  return (
    <Card role="status">
      {(updated.length > 0 || type === EdocRouteType.Tax) && (
        <Outcome icon={CircleCheck} color="callToAction.main" title={texts.successTitle()} accounts={updated} />
      )}
      {failed.length > 0 && (
        <Outcome icon={CircleAlert} color="error.main" title={texts.errorTitle()} accounts={failed}>
          <HtmlL10n tag="p" l10n={texts.errorText()} className="mt-2" />
        </Outcome>
      )}
      <Divider my={4} />
      <HtmlL10n tag="p" l10n={texts.successText()} />
      {type === EdocRouteType.Estatements && canEnrollInNotices && (
        <LinkButton block color="callToAction" className="mt-3" to={getDocumentsEnrollmentPath('NOTICE', currentAccount?.id)}>
          {documentsL10n.enrollment.enrollNoticesButton()}
        </LinkButton>
      )}
    </Card>
  );
}
