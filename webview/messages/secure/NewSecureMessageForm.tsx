/*
 * Sets up the form for a new conversation: the starting values, the required texts, and the fields
 * above the message body. Validation, attachments and sending are left to SecureMessageForm, which
 * hands back the saved message for onSuccess. One setting decides whether an account can be named,
 * and it governs the field, its starting value and the width of the subject.
 */
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { accountsActions, accountsSelectors } from '@/accounts/public';
import { useAction } from '@/core/actions';
import { isEnabled } from '@/core/settings';
import { accountLabel } from '@/ui-kit/format';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { MessageContent } from '../list/MessageContent';
import { useMessageList } from '../list/MessageListContext';
import type { SecureMessage } from '../state/secureMessageRequests';
import { SecureMessageForm } from './SecureMessageForm';
import { readChoices, secureMessagesL10n } from './secureMessagesL10n';

const { newMessage: texts, topics, issues } = secureMessagesL10n;
const half = 'col-12 col-lg-6';

/**
 * Mounted only when the setting is on, so this form requests no accounts otherwise.
 */
function ReferencedAccountField() {
  const { accounts, isUnavailable } = useSelector(accountsSelectors.getAccountsState);
  const getAccounts = useAction(accountsActions.getAccounts);
  // An effect may return nothing but a cleanup function, so void drops whatever the action
  // returns.
  useEffect(() => void getAccounts(), [getAccounts]);
  // Accounts already at hand are still offered when isUnavailable is set. With neither accounts
  // nor that flag, the field stands in its loading state.
  if (!accounts && isUnavailable) return null;
  return (
    <div className={half}>
      <SelectField
        name="userAccountId"
        {...texts.referencedAccount}
        loading={!accounts}
        options={accounts ?? []}
        optionLabel={accountLabel}
        fieldValue="id"
        allowClear
      />
    </div>
  );
}

/** Begins a conversation with the bank. */
export function NewSecureMessageForm({ onSuccess }: { onSuccess(saved: SecureMessage): void }) {
  const { goToBaseRoute } = useMessageList();
  const header = useRef<HTMLDivElement>(null);
  // Read once, when the form mounts, so that the field and the userAccountId in the starting
  // values agree for as long as the form is open.
  const [namesAccount] = useState(() => isEnabled('messages.secureMessage.account.reference.enabled'));
  useEffect(() => header.current?.focus(), []);

  // Spreading false adds no key, so without the setting userAccountId is missing from the values
  // altogether instead of being empty.
  return (
    <SecureMessageForm
      className="new-message-form"
      initialValues={{ ...(namesAccount && { userAccountId: '' }), subject: '', topic: '', issue: '', body: '' }}
      required={{ subject: texts.subject.required, topic: texts.topic.required, issue: texts.issue.required }}
      rows={7}
      frame={(fields) => (
        <MessageContent ref={header} title={texts.title}>
          {fields}
        </MessageContent>
      )}
      onSuccess={onSuccess}
      onCancel={goToBaseRoute}
    >
      <div className="row">
        {namesAccount && <ReferencedAccountField />}
        <div className={namesAccount ? half : 'col-12'}>
          <TextField required name="subject" label={texts.subject.label} maxLength={255} />
        </div>
        {(['topic', 'issue'] as const).map((name) => (
          <div key={name} className={half}>
            <SelectField
              required
              name={name}
              label={texts[name].label}
              placeholder={texts[name].placeholder}
              options={readChoices(name === 'topic' ? topics : issues)}
            />
          </div>
        ))}
      </div>
    </SecureMessageForm>
  );
}
