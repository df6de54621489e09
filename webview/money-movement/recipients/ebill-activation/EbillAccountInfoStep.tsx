/*
 * Draws one required text field for each activation field of the wizard's record, filled with the
 * value that came with it. A field's name is its key in the form and in the schema, and its label
 * once made readable. On submit the typed values go back into a list with the same names in the
 * same order.
 */
import { useWizard } from '@/ui-kit/flows/useWizard';
import { getIn, type FormValues } from '@/ui-kit/forms/formState';
import { TextField } from '@/ui-kit/forms/TextField';
import { schema } from '@/ui-kit/validation';
import { getRecipientDisplayName } from '../../model/recipient';
import { ebillAccountInfoStepL10n as texts, ebillEnrollL10n } from '../../texts/ebillActivationTexts';
import type { EbillStepperData, EbillStepProps } from './activationSteps';
import { EbillStepForm, EbillStepSection } from './EbillStepForm';
import { readableName } from './readableName';

/** By what the biller knows the customer. */
export function EbillAccountInfoStep({ back }: EbillStepProps) {
  const { activationFields = [], recipient } = useWizard<EbillStepperData>().data!.activation;
  // A missing or null value is replaced, so that the form starts with a string under that name.
  const labelled = activationFields.map(({ name, value }) => ({ name, value: value ?? '', label: readableName(name) }));
  // Pairs of name and rule, which become the shape of the schema below; of two fields with the
  // same name only the last would keep its rule.
  const rules = labelled.map(({ name, label }) => [
    name,
    schema.string().required(ebillEnrollL10n.validation.required(label)),
  ]);
  return (
    <EbillStepForm<FormValues>
      initialValues={Object.fromEntries(labelled.map(({ name, value }) => [name, value]))}
      validationSchema={schema.object(Object.fromEntries(rules))}
      toRecord={(values) => ({ activationFields: labelled.map(({ name }) => ({ name, value: getIn(values, name) })) })}
      back={back}
    >
      <EbillStepSection title={texts.title} text={texts.text(getRecipientDisplayName(recipient))} />
      <div className="row">
        {labelled.map(({ name, label }) => (
          <TextField key={name} name={name} label={label} required className="col-12 col-md-6" />
        ))}
      </div>
    </EbillStepForm>
  );
}
