/*
 * Draws the first step of the enrolment: reasons to join, the questions the bank needs answered,
 * the terms and a checkbox for them. Eligibility shapes both the initial values and the validation
 * schema, and the support links go into the schema too. A submitted form ends in the wizard's done
 * or error, depending on the checkbox. The step saves nothing on the server itself; it only hands
 * its values to the wizard.
 */
import { Banknote, Clock, Eye, Sprout } from 'lucide-react';
import { useMemo } from 'react';
import type { CryptoEligibility } from '@/api/crypto';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Card } from '@/ui-kit/layout/Card';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { styleClass, useAppTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CryptoDisclosure } from '../CryptoDisclosure';
import { CryptoDisclosureType, isUnread, useCryptoLinks, useSupportLinks } from '../cryptoLinks';
import { cryptoColumn } from '../cryptoStyles';
import { CryptoHtml, cryptoText } from '../cryptoText';
import { CryptoLearnCard } from '../learn/CryptoLearnCard';
import {
  AdditionalVerification,
  AgeVerification,
  createCryptoSignUpSchema,
  emptySignUp,
  type EnrollData,
  type SignUpValues,
} from './enrollment';

interface CryptoSignUpStepProps {
  /**
   * Not read by the step itself; the drawer sets it to the value that its Wizard compares by, as
   * activeId.
   */
  id: string;
  /** Gets whether anything was entered; absent where there is nowhere to go. */
  onCancel?: (hasChanged: boolean) => void;
  /**
   * Its flags ageVerification and additionalVerification each bring up one question; with neither
   * set, the whole card is left out. The questions run in opposite directions: True carries the
   * eligible label for age, but the ineligible one for the additional question.
   */
  eligibilityCheck: CryptoEligibility;
  /**
   * Shows the banner above the form and the incentive's disclaimer below the buttons; the two
   * belong together.
   */
  isBonusEnabled?: boolean;
}

/**
 * The literal types from "as const" let each text pass as a name for cryptoText. The name is also
 * the React key, so no text may appear twice.
 */
const reasons = [
  { text: 'drawerEnrollGetStartedTextOne', Icon: Sprout },
  { text: 'drawerEnrollGetStartedTextTwo', Icon: Banknote },
  { text: 'drawerEnrollGetStartedTextThree', Icon: Eye },
  { text: 'drawerEnrollGetStartedTextFour', Icon: Clock },
] as const;

const reason = styleClass({ display: 'flex', alignItems: 'center', gap: '0.75rem', margin: '0.5rem 0' });
const banner = styleClass({ display: 'block', width: '100%', marginBottom: '1rem' });

/** The messages hold links to whoever can help. */
const drawError = (message: string) => <CryptoHtml html={message} />;

/** What it is, who may join, and the terms. */
export function CryptoSignUpStep({ onCancel, eligibilityCheck, isBonusEnabled = false }: CryptoSignUpStepProps) {
  // The step's only way to its surroundings: done and error go to the drawer's handlers, and data
  // is what the drawer has collected so far.
  const { done, error, data } = useWizard<EnrollData>();
  const { images, palette } = useAppTheme();
  // Taken apart into two strings on purpose: the hook returns a new object on each render, but the
  // strings stay equal, and the memo below compares them.
  const { callUsNumber, supportPage } = useSupportLinks();
  // True once this text is known to be unreadable, either because its own record is null or
  // because the links as a whole failed. It then disables the submit button, so nobody agrees to
  // terms that couldn't be shown. A record that is merely absent doesn't block.
  const areTermsMissing = isUnread(useCryptoLinks(), CryptoDisclosureType.DrawerEnrollTosInfo);
  // Rebuilt only for a new eligibility answer, so typing or other renders don't hand the form a
  // fresh set of initial values.
  const initialValues = useMemo(() => emptySignUp(eligibilityCheck), [eligibilityCheck]);
  // The links are part of the error messages, so the schema has to be built again when they arrive
  // after the first render. With the whole object from useSupportLinks as a dependency it would be
  // rebuilt on each render.
  const schema = useMemo(
    () => createCryptoSignUpSchema(eligibilityCheck, { callUsNumber, supportPage }),
    [eligibilityCheck, callUsNumber, supportPage],
  );
  // Runs with the values of the submitted form. A ticked box completes the step and stores the
  // values under signUpData; an unticked one calls error, which the drawer answers with its dialog
  // about the terms, and the step stays where it is.
  const submit = (values: SignUpValues) => {
    if (values.agreementAcknowledgement) done({ signUpData: values });
    else error();
  };
  // Answers already given win over the initial ones, so a step drawn again after done shows what
  // the customer had entered. The form's dirty flag goes to onCancel, which decides on it whether
  // to ask before leaving.
  return (
    <FormContainer initialValues={data?.signUpData ?? initialValues} validationSchema={schema} onSubmit={submit}>
      {({ dirty }) => (
        <Form className={`crypto-sign-up ${cryptoColumn}`}>
          <TypedGuard />
          {isBonusEnabled && (
            <img className={banner} src={images.cryptoSignUpIncentive} alt={cryptoText('signUpBannerImageAlt')} />
          )}
          <Card className="mb-3">
            <div className="row">
              {reasons.map(({ text, Icon }) => (
                <div key={text} className={`col-12 col-md-6 ${reason}`}>
                  <Icon size="1.75rem" color={palette.callToAction.main} aria-hidden />
                  <Text>{cryptoText(text)}</Text>
                </div>
              ))}
            </div>
          </Card>
          {(eligibilityCheck.ageVerification || eligibilityCheck.additionalVerification) && (
            <Card className="mb-3">
              {eligibilityCheck.ageVerification && (
                <>
                  <Text as="p" weight="bold" aria-hidden>
                    {cryptoText('drawerEnrollQuestionAge')}
                  </Text>
                  <Text as="p">{cryptoText('drawerEnrollQuestionAgeInfo')}</Text>
                  <RadioGroupField
                    name="ageVerification"
                    required
                    showLabel={false}
                    label={cryptoText('drawerEnrollQuestionAge')}
                    drawError={drawError}
                    items={[
                      { value: AgeVerification.True, label: cryptoText('drawerEnrollQuestionAgeEligibleLabel') },
                      { value: AgeVerification.False, label: cryptoText('drawerEnrollQuestionAgeIneligibleLabel') },
                    ]}
                  />
                </>
              )}
              {eligibilityCheck.additionalVerification && (
                <>
                  <Text as="p" weight="bold" aria-hidden>
                    {cryptoText('drawerEnrollQuestionAdditional')}
                  </Text>
                  <RadioGroupField
                    name="additionalVerification"
                    required
                    showLabel={false}
                    label={cryptoText('drawerEnrollQuestionAdditional')}
                    drawError={drawError}
                    items={[
                      { value: AdditionalVerification.True, label: cryptoText('drawerEnrollQuestionAdditionalIneligibleLabel') },
                      { value: AdditionalVerification.False, label: cryptoText('drawerEnrollQuestionAdditionalEligibleLabel') },
                    ]}
                  />
                </>
              )}
            </Card>
          )}
          <CryptoLearnCard className="mb-3" />
          <CryptoDisclosure type={CryptoDisclosureType.DrawerEnrollTosInfo} />
          <CheckboxField name="agreementAcknowledgement" label={cryptoText('drawerEnrollTermsCheckboxLabel')} />
          <FormActions
            cancelLabel={cryptoText('drawerEnrollSignUpCancelButton')}
            onCancel={onCancel && (() => onCancel(dirty))}
            submitLabel={cryptoText('drawerEnrollSignUpSubmitButton')}
            isSubmitDisabled={areTermsMissing}
          />
          {isBonusEnabled && <CryptoDisclosure type={CryptoDisclosureType.SignUpIncentiveDisclaimer} mt={3} />}
          <CryptoDisclosure type={CryptoDisclosureType.DrawerEnrollInfo} mt={3} color="grey.dark" />
        </Form>
      )}
    </FormContainer>
  );
}
