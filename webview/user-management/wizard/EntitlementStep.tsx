/*
 * Asks whether the user gets full or custom entitlement, and keeps the wizard's list of steps in
 * line with the answer. Choosing an option changes the steps at once, while the user is changed on
 * submit. The step button reads from the wizard whether this is now the last step, so its label
 * can follow the choice before anything is submitted.
 */
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { Text } from '@/ui-kit/text/Text';
import { StepButton } from './StepButton';
import { useUserWizard } from './UserWizardContext';
import { placeAccessSteps } from './wizardState';
import { entitlementL10n as texts } from './wizardTexts';

/**
 * Values for the radio buttons; the user itself keeps a boolean, which is translated both ways
 * below.
 */
const EntitlementOption = { FullEntitlement: 'full', CustomEntitlement: 'custom' } as const;

/**
 * Built once, as neither the texts nor the order depend on the user.
 */
const options = [EntitlementOption.FullEntitlement, EntitlementOption.CustomEntitlement].map((value) => {
  const isCustom = value === EntitlementOption.CustomEntitlement;
  const label = (
    <>
      <Text display="block">{texts.optionLabel(isCustom)}</Text>
      <SecondaryText display="block">{texts.optionDescription(isCustom)}</SecondaryText>
    </>
  );
  // The value is part of the id, which gives 'full-entitlement' and 'custom-entitlement'.
  return { id: `${value}-entitlement`, value, label, className: 'mb-3' };
});

/** Every right, or those that the next steps choose. */
export function EntitlementStep() {
  // placeAccessSteps gets the current steps and the active one, and true for full entitlement. The
  // result has to go through setSteps, as the wizard owns the list and other components read it.
  const { user, steps, activeStepId, copyFromUserId, setSteps, done } = useUserWizard();
  return (
    <FormContainer<{ entitlementOption: string }>
      initialValues={{ entitlementOption: user.fullyEntitled ? EntitlementOption.FullEntitlement : EntitlementOption.CustomEntitlement }}
      onSubmit={({ entitlementOption }) =>
        done({ ...user, fullyEntitled: entitlementOption === EntitlementOption.FullEntitlement })
      }
    >
      <Form>
        <Text as="p" className="mb-3">
          {texts.description(copyFromUserId)}
        </Text>
        <RadioGroupField
          name="entitlementOption"
          label={texts.fieldLabel}
          items={options}
          onChange={(value) => setSteps(placeAccessSteps(steps, activeStepId, value === EntitlementOption.FullEntitlement))}
        />
        <StepButton />
      </Form>
    </FormContainer>
  );
}
