import { useState, type ComponentType } from 'react';
import type { FlowStepProps } from './AuthStepForm';
import { dismissErrors } from './dismissErrors';
import { RecoveryStepsFrame } from './RecoveryStepsFrame';
import type { StepData } from './requests';
import { ReturnToLogin } from './ReturnToLogin';
import { showReplyMessage } from './showReplyMessage';
import { RecoveryStep, type StepState } from './steps';
import { SuccessModal } from './SuccessModal';
import { MaybeSaved } from './TryAgain';
import { StartOverContext, type StartOver } from './useAnswer';

export interface FlowStep {
  state: RecoveryStep;
  component: ComponentType<FlowStepProps>;
}

/** How a flow goes on after a step. */
export interface Turn {
  /** Place of the next step in the list; past its end the flow is done. */
  position: number;
  stepData: StepData;
  /** What the customer was looking for. */
  username?: string;
}

interface RecoveryWizardProps {
  /** In the order in which they show. */
  steps: readonly FlowStep[];
  className: string;
  successTexts: { title: string; text: string };
  turnAfter: (state: StepState, result: StepData, stepData: StepData) => Turn;
}

/** Leads through the steps of a flow, each with what the bank replied to the one before. */
export function RecoveryWizard({ steps, className, successTexts, turnAfter }: RecoveryWizardProps) {
  const [turn, setTurn] = useState<Turn>({ position: 0, stepData: undefined });
  const [isDone, setDone] = useState(false);
  const [isMaybeSaved, setMaybeSaved] = useState(false);
  const current = steps[turn.position]!;

  const next: FlowStepProps['next'] = (result, state) => {
    dismissErrors();
    const following = turnAfter(state, result, turn.stepData);
    if (following.position >= steps.length) {
      setTurn({ ...turn, username: following.username });
      setDone(true);
      return;
    }
    // The bank was not content with the answer.
    if (following.position <= turn.position) showReplyMessage(result);
    setTurn(following);
  };

  const begin = () => {
    setMaybeSaved(false);
    setTurn({ position: 0, stepData: undefined });
  };
  const startOver: StartOver = (wasLost) => {
    // Until the bank has begun to ask, nothing can be out of date.
    if (!turn.stepData?.token) return;
    if (!wasLost || current.state !== RecoveryStep.CreatePassword) {
      begin();
      return;
    }
    dismissErrors();
    setMaybeSaved(true);
  };

  if (isMaybeSaved) return <MaybeSaved onRetry={begin} onLeave={() => ReturnToLogin(undefined, false)} />;
  return (
    <StartOverContext value={startOver}>
      <RecoveryStepsFrame steps={steps.map(({ state }) => state)} currentStep={current.state} className={className}>
        <current.component
          stepData={turn.stepData}
          next={next}
          onCancel={() => {
            dismissErrors();
            ReturnToLogin();
          }}
        />
      </RecoveryStepsFrame>
      <SuccessModal
        isOpen={isDone}
        texts={successTexts}
        onClose={() => {
          setDone(false);
          ReturnToLogin(turn.username);
        }}
      />
    </StartOverContext>
  );
}
