import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState, type FormValues } from '@/ui-kit/forms/formState';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { Card } from '@/ui-kit/layout/Card';
import { Text } from '@/ui-kit/text/Text';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { documentsL10n } from '../documentTexts';
import { getDocumentRouteSegment, type DocumentType } from '../documentTypes';
import { NotificationEmail } from '../NotificationEmail';

export interface DeliverySectionProps {
  /** Reads the deliveries again, which a save has changed. */
  onUpdatePreferences(): void;
  /** Whether leaving the page now would lose something. A save says when it is on its way: not before the terms are read. */
  setShowNavPrompt(isNeeded: boolean): void;
}

function UnsavedChanges({ setShowNavPrompt }: Pick<DeliverySectionProps, 'setShowNavPrompt'>) {
  const { dirty } = useFormState();
  useEffect(() => {
    setShowNavPrompt(dirty);
    return () => setShowNavPrompt(false);
  }, [dirty, setShowNavPrompt]);
  return null;
}

/**
 * What the bank answers after a save counts, also where it has changed nothing. Only what the customer has chosen
 * since then stays: the rest may have been changed on another device, and the next save would undo that.
 */
function LatestDeliveries({ initialValues }: Pick<ManageDocumentsFormProps<FormValues>, 'initialValues'>) {
  const { values, initialValues: before, resetForm, setFieldValue } = useFormState<FormValues>();
  const show = useEffectEvent(() => {
    if (sameValue(before, initialValues)) return;
    const chosenSince = Object.entries(values).filter(([name, value]) => !sameValue(value, before[name]));
    resetForm({ values: initialValues });
    for (const [name, value] of chosenSince) void setFieldValue(name, value);
  });
  useEffect(() => show(), [initialValues]);
  return null;
}

const DeliveryNotificationInfo = ({ type }: { type: DocumentType }) => (
  <div className="mb-3">
    <Text display="block">{documentsL10n[getDocumentRouteSegment(type)].manage.deliveryText()}</Text>
    <NotificationEmail />
  </div>
);

function ManageDocumentsActions({ type }: { type: DocumentType }) {
  const { cancelBtn, saveBtn } = documentsL10n[getDocumentRouteSegment(type)].manage;
  const { resetForm, isSubmitting } = useFormState();
  return (
    <div className="row mt-4">
      <div className="col-6 mb-2 d-none d-md-block">
        <OutlinedButton block disabled={isSubmitting} onClick={() => resetForm()}>
          {cancelBtn()}
        </OutlinedButton>
      </div>
      <div className="col-12 col-md-6 mb-2">
        <SubmitButton block>{saveBtn()}</SubmitButton>
      </div>
    </div>
  );
}

export interface ManageDocumentsFormProps<Values extends FormValues> extends Pick<DeliverySectionProps, 'setShowNavPrompt'> {
  type: DocumentType;
  /** Another record for each answer of the bank. */
  initialValues: Values;
  /** `reset` makes the given values those that the form begins with. */
  onSave(values: Values, reset: (saved: Values) => void): Promise<unknown>;
  canUnenroll: boolean;
  canPerformUpdates: boolean;
  className?: string;
  children: ReactNode;
}

export function ManageDocumentsForm<Values extends FormValues>({
  type,
  initialValues,
  onSave,
  canUnenroll,
  canPerformUpdates,
  setShowNavPrompt,
  className,
  children,
}: ManageDocumentsFormProps<Values>) {
  return (
    <FormContainer
      initialValues={initialValues}
      onSubmit={(values, { resetForm }) => onSave(values, (saved) => resetForm({ values: saved }))}
    >
      <Card>
        <Form className={className}>
          <UnsavedChanges setShowNavPrompt={setShowNavPrompt} />
          <LatestDeliveries initialValues={initialValues} />
          <DeliveryNotificationInfo type={type} />
          {children}
          {canUnenroll && (
            <SecondaryText as="p" className="mt-3">
              {documentsL10n[getDocumentRouteSegment(type)].manage.unenrollWarning()}
            </SecondaryText>
          )}
          {canPerformUpdates && <ManageDocumentsActions type={type} />}
        </Form>
      </Card>
    </FormContainer>
  );
}
