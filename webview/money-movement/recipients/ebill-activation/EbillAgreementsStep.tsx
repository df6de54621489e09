/*
 * Asks whether the biller may use the customer's email address, and which of its options for bills
 * on paper is chosen. Options, earlier answers and the recipient come from the wizard's record.
 * The answers have the same names in the form as in the record, so the values go back without
 * conversion.
 */
import { ExternalLink } from '@/ui-kit/buttons/ExternalLink';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { Divider } from '@/ui-kit/layout/Divider';
import { schema } from '@/ui-kit/validation';
import { getRecipientDisplayName } from '../../model/recipient';
import { ebillAgreementsStepL10n } from '../../texts/ebillActivationTexts';
import type { EbillStepperData, EbillStepProps } from './activationSteps';
import { EbillStepForm, EbillStepSection } from './EbillStepForm';

const { reminders, terms } = ebillAgreementsStepL10n;

interface Agreements {
  selectedSuppressionOption: string;
  shareEmailAddress: boolean;
}

/**
 * Only the option has a rule. The checkbox may stay empty, which is an answer as well and does not
 * hold up the step.
 */
const agreementsSchema = schema.object({ selectedSuppressionOption: schema.string().required(terms.validate) });

/** What the biller may do with the customer's email address, and with the bills on paper. */
export function EbillAgreementsStep({ back }: EbillStepProps) {
  // `email` stands beside the record. Without one the question about sharing is not drawn, and
  // `shareEmailAddress` goes back with the value it started with.
  const { activation, email } = useWizard<EbillStepperData>().data!;
  // On a return to this step the record holds what was kept, so the earlier answers show again.
  // The defaults serve a record that has none yet.
  const { recipient, suppressionOptions = [], selectedSuppressionOption = '', shareEmailAddress = false } = activation;
  const name = getRecipientDisplayName(recipient);
  // An option that came without a description is shown by its own `option` value, and the link to
  // its terms appears only where there is an address for it.
  return (
    <EbillStepForm<Agreements>
      initialValues={{ selectedSuppressionOption, shareEmailAddress }}
      validationSchema={agreementsSchema}
      toRecord={(values) => values}
      back={back}
    >
      {email && (
        <>
          <EbillStepSection title={reminders.title} text={reminders.text(name, email)} />
          <CheckboxField name="shareEmailAddress" label={reminders.accept(name)} />
          <Divider my={4} />
        </>
      )}
      <EbillStepSection title={terms.title} text={terms.text(name)} />
      <RadioGroupField
        name="selectedSuppressionOption"
        label={terms.suppressionOptionsLabel}
        showLabel={false}
        required
        items={suppressionOptions.map(({ option, description, termsUrl }) => ({
          id: option,
          value: option,
          label: (
            <>
              {description ?? option}{' '}
              {termsUrl && (
                <ExternalLink to={termsUrl} target="_blank">
                  {terms.linkText}
                </ExternalLink>
              )}
            </>
          ),
        }))}
      />
    </EbillStepForm>
  );
}
