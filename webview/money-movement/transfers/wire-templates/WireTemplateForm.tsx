/*
 * Draws the form in which a wire template is entered or changed: two dependent pickers for the
 * paying account and the recipient, then the amount, name, note and memo lines. The pickers work
 * on the form state they share with the other fields. The recipients are loaded for the source id
 * held there, so another source empties the endpoint and starts a new load. Values that pass the
 * schema go to onComplete; nothing is saved here.
 */
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Divider } from '@/ui-kit/layout/Divider';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError } from '@/ui-kit/notifications';
import { wireTemplateTexts as texts } from '../../texts/wireTemplateTexts';
import {
  emptyWireTemplate,
  fetchWireTemplateEndpointOptions,
  fetchWireTemplateSourceOptions,
  getWireTemplateSchema,
  MEMO_FIELDS,
  MEMO_LENGTH,
  type TemplateOption,
  type WireTemplateValues,
} from './wireTemplate';

const onError = (error: unknown) => notifyError({ message: error });

interface PartyFieldProps {
  name: 'sourceAccount' | 'endpoint';
  label: string;
  placeholder: string;
  options?: TemplateOption[];
  /**
   * An `error` of undefined means no failure; anything else puts the retry under the field.
   */
  progress: { isLoading: boolean; error: unknown };
  reload(): Promise<unknown>;
  disabled?: boolean;
  onChange?(): void;
}

/** A grouped choice; the form keeps the label beside the id, since the review shows it. */
function PartyField({ name, progress, reload, onChange, options, disabled, ...props }: PartyFieldProps) {
  const { setFieldValue } = useFormState<WireTemplateValues>();
  return (
    <>
      <SelectField<TemplateOption>
        {...props}
        required
        name={`${name}.id`}
        options={options}
        fieldValue="id"
        optionLabel="displayName"
        groupBy="group"
        loading={progress.isLoading && !disabled}
        disabled={disabled}
        onChange={(option) => {
          // The select is bound to the id alone, so the name beside it has to be written here. A
          // cleared choice comes without an option and stores an empty name, which keeps the two
          // in step.
          void setFieldValue(`${name}.displayName`, option?.displayName ?? '');
          onChange?.();
        }}
      />
      {progress.error !== undefined && <FieldLoadFailure onRetry={reload} />}
    </>
  );
}

function PartyFields() {
  const { values, setFieldValue, setFieldTouched } = useFormState<WireTemplateValues>();
  // An empty string stands for no source: it disables the endpoint picker, and its load then
  // yields an empty list without a request.
  const sourceId = values.sourceAccount?.id ?? '';
  // The touched mark is taken back along with the value, so the field counts as not yet visited
  // after the form itself has emptied it.
  const emptyEndpoint = () => {
    void setFieldValue('endpoint', emptyWireTemplate.endpoint);
    void setFieldTouched('endpoint.id', false, false);
  };

  // Emptying the source here reaches the endpoint too: sourceId becomes '', the load below yields
  // no options, and its callback then drops the recipient.
  const [sources, sourceProgress, reloadSources] = useAsync(fetchWireTemplateSourceOptions, { onError }, (options) => {
    // An account that was closed or hidden since can't be paid from.
    if (sourceId && !options.some(({ id }) => id === sourceId)) void setFieldValue('sourceAccount', emptyWireTemplate.sourceAccount);
  });

  // The answer carries the source id it was asked for. While a new source is loading, the former
  // list can still be in `endpoints`; comparing the two ids keeps it out of the picker.
  const [endpoints, endpointProgress, reloadEndpoints] = useAsync(
    async () => ({ sourceId, options: await fetchWireTemplateEndpointOptions(sourceId) }),
    { watchers: [sourceId], onError },
    ({ options }) => {
      // A recipient that the account can no longer pay must be chosen anew.
      if (values.endpoint?.id && !options.some(({ id }) => id === values.endpoint?.id)) emptyEndpoint();
    },
  );

  return (
    <>
      <PartyField
        name="sourceAccount"
        label={texts.sourceLabel()}
        placeholder={texts.sourcePlaceholder()}
        options={sources}
        progress={sourceProgress}
        reload={reloadSources}
        onChange={emptyEndpoint}
      />
      <Divider my={4} />
      <PartyField
        name="endpoint"
        label={texts.endpointLabel()}
        placeholder={texts.endpointPlaceholder()}
        // Those of another account are no choice for this one.
        options={endpoints?.sourceId === sourceId ? endpoints.options : []}
        progress={endpointProgress}
        reload={reloadEndpoints}
        disabled={!sourceId}
      />
    </>
  );
}

interface WireTemplateFormProps {
  /**
   * Read once as the initial values: with reinitializing off, a later change of this prop does not
   * overwrite what is being typed.
   */
  template: WireTemplateValues;
  /** It comes back from the review with what was typed before. */
  isTyped: boolean;
  onComplete(values: WireTemplateValues): void;
  onCancel(): void;
}

/**
 * After a return from the review, the typed values are themselves the initial ones, so a
 * comparison with those would find no change. `isTyped` tells the guard that there is something to
 * lose all the same.
 */
export const WireTemplateForm = ({ template, isTyped, onComplete, onCancel }: WireTemplateFormProps) => (
  <FormContainer<WireTemplateValues>
    initialValues={template}
    enableReinitialize={false}
    validationSchema={getWireTemplateSchema()}
    onSubmit={(values) => onComplete(values)}
  >
    <Form className="wire-template-form">
      <TypedGuard hasMore={isTyped} />
      <PartyFields />
      <MoneyField name="maxAmount" label={texts.amountLabel()} placeholder="$0.00" helperText={texts.amountHint()} />
      <Divider my={4} />
      <TextField required name="name" label={texts.nameLabel()} placeholder={texts.namePlaceholder()} maxLength={128} />
      <TextField name="note" label={texts.noteLabel()} placeholder={texts.notePlaceholder()} maxLength={255} />
      <Divider my={4} />
      {MEMO_FIELDS.map((name, index) => (
        <TextField
          key={name}
          name={name}
          label={texts.memoLabel(index + 1)}
          placeholder={texts.memoPlaceholder()}
          maxLength={MEMO_LENGTH}
        />
      ))}
      <FormActions submitLabel={texts.next()} cancelLabel={texts.cancel()} onCancel={onCancel} />
    </Form>
  </FormContainer>
);
