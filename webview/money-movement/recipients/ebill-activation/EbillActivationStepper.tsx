/*
 * Runs the given steps one at a time over a single record that grows on the way. The step in view
 * reports what is typed through `keep`; moving to another step, forward or back, merges that
 * report into the record. The last step does not move on: it hands the merged record to
 * `saveActivation`.
 */
import { useRef, useState } from 'react';
import type { EBillActivation } from '@/api/money-movement';
import { HorizontalStepper } from '@/ui-kit/flows/HorizontalStepper';
import { Wizard } from '@/ui-kit/flows/Wizard';
import { WizardSteps } from '@/ui-kit/flows/WizardSteps';
import { useFirstPress } from '@/ui-kit/hooks/useFirstPress';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError } from '@/ui-kit/notifications';
import type { FormOfRecipient } from '../../services/ebillServices';
import { ebillActivationL10n } from '../../texts/ebillActivationTexts';
import { EbillActivationStep, type EbillStepperData } from './activationSteps';
import { EbillAccountInfoStep } from './EbillAccountInfoStep';
import { EbillAgreementsStep } from './EbillAgreementsStep';
import { EbillLocationStep } from './EbillLocationStep';

interface EbillActivationStepperProps {
  /** Those to run, in order. */
  steps: readonly EbillActivationStep[];
  activeStep: EbillActivationStep;
  activation: FormOfRecipient<EBillActivation>;
  email?: string;
  saveActivation(activation: FormOfRecipient<EBillActivation>): Promise<void>;
}

export function EbillActivationStepper({ steps, activation, email, saveActivation, ...start }: EbillActivationStepperProps) {
  // Record and step change together, so a step never renders with the record of the step before.
  // The props are only starting values here: a later `activeStep` from the parent does not move
  // the stepper.
  const [{ data, activeStep }, setState] = useState({ data: activation, activeStep: start.activeStep });
  // A ref and not state: the step's form reports after its renders, and a report that rendered the
  // stepper would bring on the next one.
  const typed = useRef<EBillActivation>({});
  const dropSecondHalf = useFirstPress(activeStep);
  const index = steps.indexOf(activeStep);

  // What was typed last goes over the record, also on the way back, where no form is submitted.
  // Without a step nothing happens.
  const goTo = (step: EbillActivationStep | undefined) => {
    if (step) setState({ data: { ...data, ...typed.current }, activeStep: step });
  };
  // The ref is set before goTo, which merges from it. With three steps and the second in view,
  // index is 1 and the third follows; from the third, index + 1 is 3, `next` is undefined, and the
  // record is sent. That promise is returned so that the form can wait for it.
  const done = (values: EBillActivation) => {
    typed.current = values;
    const next = steps[index + 1];
    return next ? goTo(next) : saveActivation({ ...data, ...values });
  };
  const back = index > 0 ? () => goTo(steps[index - 1]) : undefined;
  // `hasMore` compares objects, not contents: the state holds the very record from the props until
  // the first move puts a merged copy in its place. From then on it is true, even back on the
  // first step.
  const shared: EbillStepperData = {
    activation: data,
    email,
    hasMore: data !== activation,
    keep(values) {
      typed.current = values;
    },
  };
  return (
    <div className="ebill-activation-stepper" onClickCapture={dropSecondHalf}>
      <Wizard complex activeId={activeStep} data={shared} done={done} error={(failure) => notifyError({ message: failure })}>
        <HorizontalStepper
          steps={steps}
          activeStep={activeStep}
          activeStepLabel={ebillActivationL10n.stepper[activeStep]}
          goToStep={(id) => goTo(id as EbillActivationStep)}
          shouldAutoFocus
          className="mb-4"
        />
        <Card>
          <WizardSteps>
            <EbillAccountInfoStep id={EbillActivationStep.AccountInfo} back={back} />
            <EbillLocationStep id={EbillActivationStep.LocationDetails} back={back} />
            <EbillAgreementsStep id={EbillActivationStep.Agreements} back={back} />
          </WizardSteps>
        </Card>
      </Wizard>
    </div>
  );
}
