import type { ReactNode } from 'react';
import { useAction } from '@/core/actions';
import { removeGuards } from '@/core/navigation';
import { mayHaveActed } from '@/core/rest';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { TextAreaField } from '@/ui-kit/forms/TextAreaField';
import { useNavGuard } from '@/ui-kit/forms/useNavGuard';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { styleClass } from '@/ui-kit/style';
import { schema } from '@/ui-kit/validation';
import { useMessageList } from '../list/MessageListContext';
import { saveSecureMessage, type SecureMessage, type SecureMessageValues } from '../state/secureMessageRequests';
import { hasAttachments, SecureMessageAttachmentPicker } from './SecureMessageAttachmentPicker';
import { secureMessagesL10n } from './secureMessagesL10n';
import { useAttachments } from './useAttachments';

const { newMessage: texts, place } = secureMessagesL10n;

const actions = styleClass({ padding: '0 1rem' });

type MessageFormValues = Omit<SecureMessageValues, 'files'>;

interface SecureMessageFormProps {
  initialValues: MessageFormValues;
  /** What must be filled in besides the text, with what is said when it is missing. */
  required?: Record<string, string>;
  rows: number;
  placeholder?: string;
  className?: string;
  /** Stands around the fields. */
  frame?: (fields: ReactNode) => ReactNode;
  /** Fields above the text. */
  children?: ReactNode;
  /** Called while the form is still shown. */
  onSuccess(saved: SecureMessage): void;
  onCancel(): void;
}

function UnsentGuard({ hasFiles }: { hasFiles: boolean }) {
  const { dirty } = useFormState();
  useNavGuard(dirty || hasFiles, texts.leave);
  return null;
}

/** Writes to the bank. What was typed and attached stays until it has arrived. */
export function SecureMessageForm(props: SecureMessageFormProps) {
  const { initialValues, required = {}, rows, placeholder, className, frame = (fields) => fields, children } = props;
  const attachments = useAttachments();
  const { pages, takeOver } = useMessageList<SecureMessage>();
  const isShown = useIsShown();
  const letGo = useAction(removeGuards);

  const send = async (values: MessageFormValues) => {
    const files = await attachments.settle();
    if (!files) return;
    let saved: SecureMessage;
    try {
      saved = await saveSecureMessage({ ...values, files: files.map(({ fileId }) => ({ fileId })) });
    } catch (error) {
      notifyFailedWrite(error, { title: texts.failedTitle, place });
      // Whoever is told to look there must find it.
      if (mayHaveActed(error)) void pages.reload();
      return;
    }
    notifySuccess(texts.successText);
    void takeOver(saved);
    // Whoever has gone on meanwhile is led nowhere, and keeps what guards their work.
    if (!isShown()) return;
    letGo();
    props.onSuccess(saved);
  };

  const rules = Object.entries({ ...required, body: texts.body.required }).map(([name, message]) => [
    name,
    schema.string().trim().required(message),
  ]);

  return (
    <FormContainer<MessageFormValues>
      initialValues={initialValues}
      validationSchema={schema.object(Object.fromEntries(rules))}
      onSubmit={send}
    >
      <Form className={className}>
        <UnsentGuard hasFiles={attachments.files.length > 0} />
        {frame(
          <div data-field="">
            {children}
            <SecureMessageAttachmentPicker attachments={attachments} />
            <TextAreaField
              required
              name="body"
              label={texts.body.label}
              placeholder={placeholder}
              rows={rows}
              maxLength={4000}
              // Whoever answers wants to write; with files on offer they may begin with those.
              // oxlint-disable-next-line jsx-a11y/no-autofocus
              autoFocus={initialValues.id !== undefined && !hasAttachments()}
            />
          </div>,
        )}
        <FormActions
          className={actions}
          submitLabel={texts.actions.send}
          cancelLabel={texts.actions.cancel}
          onCancel={() => {
            letGo();
            props.onCancel();
          }}
        />
      </Form>
    </FormContainer>
  );
}
