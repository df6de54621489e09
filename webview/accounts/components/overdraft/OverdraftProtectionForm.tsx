/*
 * Asks for the overdraft answers of an account and saves them. Saving becomes possible once the
 * disclosure has been opened and the legal terms are readable; submitting then accepts the terms,
 * sends the answers and tells the result. After a save, the account is updated at once from the
 * answers and then read again from the server. An error that is thrown leaves the form open, so
 * that the answers can be sent again.
 */
import { useState } from 'react';
import type { Account, AccountAttribute } from '@/api/accounts';
import { OverdraftOptInStatus, overdraftTermsUrl, type OverdraftPreference } from '@/api/overdraft';
import { DisclosureService, LegalTerms, useLegalTerms } from '@/consent/public';
import { openFile } from '@/core/browser';
import { dispatch } from '@/core/global';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { accountDisplayName } from '@/ui-kit/format';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { tellIfBlocked } from '@/ui-kit/notifications/tellIfBlocked';
import { schema } from '@/ui-kit/validation';
import { rereadAccount, rereadAttributes } from '../../state/accountRequests';
import { accountsActions } from '../../state/accountsActions';
import {
  isOverdraftCodeRequired,
  OverdraftErrorCode,
  saveOverdraftPreferences,
  toOverdraftValues,
  type OverdraftValues,
} from '../../state/overdraftRequests';
import { OverdraftFormActions } from './OverdraftFormActions';
import { describeSavedOverdraft, overdraftL10n as texts } from './overdraftL10n';
import { OverdraftPreferenceField } from './OverdraftPreferenceField';

interface OverdraftProtectionFormProps {
  preferences: OverdraftPreference[];
  account: Account;
  updateAccount(account: Account): void;
  onDone(): void;
}

/** Somebody who answers nothing has nothing to save. */
function createSchema(preferences: readonly OverdraftPreference[], withCode: boolean) {
  // The rule covers all questions but hangs on the last one, so its message appears once. Without
  // preferences there is no last type, and the spread of undefined adds no rule.
  const last = preferences.at(-1)?.overdraftType;
  // One answer is enough: with two questions, opting out of the first and leaving the second alone
  // passes. A value that is missing counts as NoSelection.
  const isAnswered = (values: OverdraftValues) =>
    preferences.some(({ overdraftType }) => (values[overdraftType] ?? OverdraftOptInStatus.NoSelection) !== OverdraftOptInStatus.NoSelection);
  return schema.object({
    ...(last && { [last]: schema.string().test('answered', texts.required, (_value, { parent }) => isAnswered(parent)) }),
    ...(withCode && { code: schema.string().trim().required(texts.code.required) }),
  });
}

/**
 * The two code errors arrive as bare enum values, not as Error objects, hence the comparison by
 * identity. Whatever else was thrown gets the general message for a failed write.
 */
function showFailure(error: unknown) {
  const { errorText, fetchFailed } = texts.code;
  if (error === OverdraftErrorCode.EnrollCodeValidationError) notifyError({ message: errorText });
  else if (error === OverdraftErrorCode.EnrollCodeFetchError) notifyError(fetchFailed);
  else notifyError({ message: writeFailureMessage(error, texts.place) });
}

export function OverdraftProtectionForm({ preferences, account, updateAccount, onDone }: OverdraftProtectionFormProps) {
  const terms = useLegalTerms([DisclosureService.OverdraftProtection]);
  const withCode = isOverdraftCodeRequired();
  // The state initialisers run on the first render only, so the form keeps the same values and
  // schema while updateAccount renders the page anew. Preferences that change later do not reach a
  // form that is already open.
  const [initialValues] = useState(() => toOverdraftValues(preferences));
  const [validationSchema] = useState(() => createSchema(preferences, withCode));
  const [hasDownloaded, setDownloaded] = useState(false);

  const download = () => {
    // A blocked file does not count as downloaded, so saving stays disabled until an attempt
    // succeeds.
    if (tellIfBlocked(openFile(overdraftTermsUrl, 'pdf'))) setDownloaded(true);
  };

  /** What the bank lends follows from the answers, and stands among the account's details, which are out of date now. */
  const reread = () => {
    // Called first without an argument, it replaces the account's attributes with undefined before
    // the request starts, then again with what was read.
    const update = (attributes?: AccountAttribute[]) => dispatch(accountsActions.updateAttributes(account.id, attributes));
    update();
    void rereadAttributes(account.id).then(update);
    // An empty result leaves the account as it is.
    void rereadAccount(account.id).then((latest) => latest && updateAccount(latest));
  };

  const save = async (values: OverdraftValues) => {
    try {
      // If the terms are not accepted, nothing is sent and the form stays open with its answers.
      if (!(await terms.acceptFirst())) return;
      const { success, statusText } = await saveOverdraftPreferences(account.id, values);
      if (success) {
        notifySuccess(describeSavedOverdraft(values, accountDisplayName(account)));
        // A single OptedIn among the answers sets the flag: in and out gives true, out and out
        // gives false. This shows before the reread has finished.
        updateAccount({ ...account, overdraft: Object.values(values).includes(OverdraftOptInStatus.OptedIn) });
        reread();
      } else {
        notifyError({ title: texts.code.fetchFailed.title, message: statusText });
      }
    } catch (error) {
      showFailure(error);
      // A write can fail on the way back, after the server has carried it out. The account is then
      // read again, although the error is shown.
      if (mayHaveActed(error)) reread();
      return;
    }
    onDone();
  };

  return (
    <FormContainer initialValues={initialValues} validationSchema={validationSchema} onSubmit={(values) => save(values)}>
      <Form>
        <LegalTerms terms={terms} showDisclosureText={texts.viewDisclosures} />
        <div className="my-4">
          {preferences.map((preference) => (
            <OverdraftPreferenceField key={preference.overdraftType} preference={preference} />
          ))}
        </div>
        <OverdraftFormActions isSaveDisabled={!hasDownloaded || !terms.isReadable} withCode={withCode} onDownload={download} />
      </Form>
    </FormContainer>
  );
}
