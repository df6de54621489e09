/*
 * Offers items of the current challenge as radio buttons and answers the challenge with the chosen
 * one. The form holds only the item's id as a string; on submit the item is found again by that
 * id, and the answer is built from it. Without choices an alert takes the place of the radio
 * buttons, while the children and the step buttons remain.
 */
import type { ReactNode } from 'react';
import { buildItemAnswer, type ChallengeItem } from '@/api/challenges';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { Alert } from '@/ui-kit/layout/Alert';
import { schema } from '@/ui-kit/validation';
import { IdpStepActions } from './IdpStepActions';
import { IdpStepHeader } from './IdpStepHeader';
import { useIdpChallenge } from './idpWizard';
import { mfaEnrollL10n } from './mfaL10n';

interface Props {
  /** The form field that holds the chosen item's id. */
  name: string;
  label: string;
  texts: Record<'title' | 'description', () => string>;
  choices: ChallengeItem[];
  /**
   * May return markup, not just a string, so a choice can have a second line.
   */
  toLabel: (item: ChallengeItem) => ReactNode;
  children?: ReactNode;
}

/** A step that lets the customer choose one of the challenge's items. */
export function IdpChoiceForm({ name, label, texts, choices, toLabel, children }: Props) {
  const { challenge, answer } = useIdpChallenge();
  // The first choice that is not disabled is preselected: with item 7 disabled and item 8 enabled,
  // the form starts with '8'. If there is none, it starts empty, and the required rule holds back
  // the submit.
  const first = choices.find(({ field }) => !field?.disabled);
  const submit = async (values: Record<string, string>) => {
    // Radio values are strings, so the id is converted before comparing; a numeric 8 would never
    // equal '8' under strict comparison.
    const chosen = choices.find(({ id }) => String(id) === values[name]);
    await answer(buildItemAnswer(challenge, chosen, chosen?.value));
  };
  return (
    <FormContainer
      initialValues={{ [name]: first ? String(first.id) : '' }}
      validationSchema={() => schema.object({ [name]: schema.string().required(mfaEnrollL10n.required()) })}
      onSubmit={submit}
    >
      <Form>
        <IdpStepHeader {...texts} />
        {choices.length ? (
          <RadioGroupField
            name={name}
            label={label}
            required
            items={choices.map((item, position) => ({
              id: `radio_${item.id}_${position}`,
              value: String(item.id),
              label: toLabel(item),
              disabled: item.field?.disabled,
            }))}
          />
        ) : (
          <Alert>{mfaEnrollL10n.noChoice()}</Alert>
        )}
        {children}
        <IdpStepActions className="mt-4" />
      </Form>
    </FormContainer>
  );
}
