/*
 * Signs a customer up for electronic documents of one route type, then puts the result in place of
 * the form. A submit goes through validate and on to enroll, which sends what buildEnrollment
 * makes of the ticked accounts and stores the answer in enrollmentData. That state decides which
 * of the two views is drawn. Once the answer is stored, the pages behind are brought up to date
 * from it in the background. A failed save leaves the form standing, with a notice of the error.
 */
import { useState } from 'react';
import type { Account } from '@/api/accounts';
import type { EdocAccountPreference, EdocPreferenceOutcome } from '@/api/edocs';
import { DisclosureService, LegalTerms, useLegalTerms } from '@/consent/public';
import { useAction } from '@/core/actions';
import { mayHaveActed } from '@/core/rest';
import { isEnabled } from '@/core/settings';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MultiselectCheckboxFieldset } from '@/ui-kit/forms/MultiselectCheckboxFieldset';
import { sameId } from '@/ui-kit/forms/sameId';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { saveEdocPreferences, preferenceAfterSave } from '../../services/documentPreferenceServices';
import { rereadAccount } from '../../state/accountRequests';
import { accountsActions } from '../../state/accountsActions';
import { AccountName } from '../AccountName';
import { documentsL10n } from '../documentTexts';
import { EdocRouteType, typeOfRoute } from '../documentTypes';
import { NotificationEmail } from '../NotificationEmail';
import { notifyDeliveryError } from '../notifyDeliveryError';
import { syncAccountDocumentPreferences } from '../syncAccountDocumentPreferences';
import { DocumentsEnrollmentResult } from './DocumentsEnrollmentResult';
import { buildEnrollment, getChosenAtFirst, type EnrollmentValues } from './enrollment';
import { EnrollmentCard } from './EnrollmentCard';

/**
 * As a Record over the route types, this fails to compile when a new type is added without its
 * terms.
 */
const enrollmentDisclosureService: Record<EdocRouteType, DisclosureService> = {
  'estatements': DisclosureService.ESTATEMENTS,
  'go-paperless': DisclosureService.GO_PAPERLESS,
  'notices': DisclosureService.NOTICES,
  'tax': DisclosureService.TAX_DOCUMENTS,
};

interface DocumentsEnrollmentFormProps {
  type: EdocRouteType;
  eligibleAccounts: readonly EdocAccountPreference[];
  enrollAllSelected: boolean;
  /** What the customer has read in the test document. */
  code?: string;
  /**
   * The account the customer came from, if there is one. Its row is ticked and locked, and it is
   * read again after a save.
   */
  currentAccount?: Account;
  /** Takes the account in view as it is after the enrolment. */
  updateAccount?(account: Account): void;
  /**
   * Called once the answer is stored, before the pages behind are brought up to date.
   */
  onEnrolled?(): void;
  /** Without it there is no way back to show. */
  onBack?(): void;
}

/**
 * Gives messages by field name; an empty object lets the submit through. The tax route draws no
 * account list, so its accounts stay empty and must not be checked, just as the other routes must
 * not be held up by taxPreference.
 */
function validate(isTax: boolean, { accounts, taxPreference }: EnrollmentValues) {
  if (isTax) return taxPreference.length === 1 ? {} : { taxPreference: documentsL10n.tax.enrollment.validation.selectEnroll() };
  return accounts.length > 0 ? {} : { accounts: documentsL10n.enrollment.validation.accountRequired() };
}

export function DocumentsEnrollmentForm({
  type,
  eligibleAccounts,
  enrollAllSelected,
  code,
  currentAccount,
  updateAccount,
  onEnrolled,
  onBack,
}: DocumentsEnrollmentFormProps) {
  const texts = documentsL10n[type].enrollment;
  const isTax = type === EdocRouteType.Tax;
  const updateAccounts = useAction(accountsActions.updateAccounts);
  const terms = useLegalTerms([enrollmentDisclosureService[type]]);
  // Undefined until a save has succeeded. Nothing sets it back, so the result stays for as long as
  // the component is mounted.
  const [enrollmentData, setEnrollmentData] = useState<EdocPreferenceOutcome>();
  const isShown = useIsShown();

  /** The pages behind this one would go on offering what was just done. */
  async function updatePages({ accounts = [] }: EdocPreferenceOutcome) {
    const documentType = typeOfRoute(type);
    // A tax enrolment is sent without accounts, so there are no rows to bring up to date.
    if (documentType === 'TAX') return;
    // An entry without any id, or without a preference after the save, yields an empty array and
    // so drops out. Two entries of which one has no id leave one row.
    const saved = accounts.flatMap((entry) => {
      const userAccountId = entry.userAccountId ?? entry.id;
      const preference = preferenceAfterSave(entry, documentType);
      return userAccountId === undefined || !preference ? [] : [{ userAccountId, preference }];
    });
    // The account list is updated from the answer at hand first, so it does not wait for the
    // request that follows.
    syncAccountDocumentPreferences(documentType, eligibleAccounts, saved, updateAccounts);
    await reread();
  }

  // Without a current account nothing is requested, and updateAccount is called only when the
  // request gave an account.
  async function reread() {
    const latest = currentAccount && (await rereadAccount(currentAccount.id));
    if (latest) updateAccount?.(latest);
  }

  async function enroll({ accounts }: EnrollmentValues) {
    try {
      const outcome = await saveEdocPreferences(buildEnrollment(type, eligibleAccounts, accounts, code));
      // The result is shorter than the form, and begins where the page does.
      if (isShown()) window.scrollTo(0, 0);
      setEnrollmentData(outcome);
      onEnrolled?.();
      // Not awaited: the result can be shown while the account is still being read again.
      void updatePages(outcome);
    } catch (error) {
      notifyDeliveryError(error);
      // After such an error the save may have gone through all the same, so the account is read
      // again to learn how things stand. Other errors leave nothing to look up.
      if (mayHaveActed(error)) void reread();
    }
  }

  if (enrollmentData) {
    return (
      <AutoFocusElement>
        <DocumentsEnrollmentResult {...{ type, enrollmentData, eligibleAccounts, currentAccount }} />
      </AutoFocusElement>
    );
  }
  // With the setting on, the box starts as ['ELECTRONIC'], which passes validate untouched. With
  // it off it starts as [], and the customer has to tick it.
  const isTickedAtFirst = isEnabled('user.etaxDocument.default.enabled');
  return (
    <EnrollmentCard type={type}>
      <FormContainer<EnrollmentValues>
        initialValues={{
          accounts: isTax ? [] : getChosenAtFirst(eligibleAccounts, currentAccount?.id, enrollAllSelected),
          taxPreference: isTickedAtFirst ? ['ELECTRONIC'] : [],
        }}
        validate={(values) => validate(isTax, values)}
        onSubmit={enroll}
      >
        <Form name="enrollment-form">
          <NotificationEmail label={texts.emailLabel()} />
          {isTax ? (
            <CheckboxField name="taxPreference" value="ELECTRONIC" label={documentsL10n.tax.enrollment.checkLabel()} className="mt-4" />
          ) : (
            <MultiselectCheckboxFieldset
              name="accounts"
              groupLabel={texts.accountsLabel()}
              selectAllLabel={texts.selectAllAccounts()}
              items={eligibleAccounts.map((account) => {
                // The current account cannot be unticked here. It is submitted because
                // getChosenAtFirst puts the same id into the initial values; the two conditions
                // have to stay in step.
                const isCurrent = sameId(account.userAccountId, currentAccount?.id);
                return {
                  value: account.userAccountId,
                  label: <AccountName account={account} />,
                  disabled: isCurrent,
                  selected: isCurrent || enrollAllSelected,
                };
              })}
            />
          )}
          <LegalTerms terms={terms} hideCheckbox className="mt-4" />
          <FormActions
            submitLabel={texts.saveBtn()}
            cancelLabel={texts.cancelBtn()}
            onCancel={onBack}
            // Nobody agrees to terms that could not be read.
            isSubmitDisabled={!terms.isReadable}
          />
        </Form>
      </FormContainer>
    </EnrollmentCard>
  );
}
