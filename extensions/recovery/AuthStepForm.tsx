import { useContext, useState, type ReactNode } from 'react';
import { host } from '../host-contract';
import { recoveryKey, recoveryText } from './recoveryText';
import { requestForStep, type StepData } from './requests';
import { schemaForStep } from './schemas';
import { StepHeader } from './StepHeader';
import { StepHelpText } from './StepHelpText';
import type { StepDefinition, StepState, StepValues } from './steps';
import { StartOverContext, useAnswer } from './useAnswer';
import { useStepFocus } from './useStepFocus';

export interface AuthStepFormProps {
  step: StepDefinition;
  /** The fields. */
  children: ReactNode;
  next: (result: StepData, state: StepState) => void;
  onCancel: () => void;
  /** Hands the values on without asking the bank. */
  preventAPIRequest?: boolean;
  subTitleParams?: Record<string, unknown>;
  stepData?: StepData;
}

/** What every step of a flow gets. */
export type FlowStepProps = Pick<AuthStepFormProps, 'next' | 'onCancel' | 'stepData'>;

/** The form of every recovery step. A refusal by the bank keeps the step with all that was typed. */
export function AuthStepForm(props: AuthStepFormProps) {
  const { step, children, next, onCancel, preventAPIRequest = false, subTitleParams, stepData } = props;
  const { state, items } = step;
  const { Form, FormActions, FormContainer } = host;
  const [initialValues] = useState<StepValues>(() => Object.fromEntries(items.map(({ key, val = '' }) => [key, val])));
  // What cannot be changed cannot be put right either.
  const [schema] = useState(() => schemaForStep(state)({ state, items: items.filter(({ disabled }) => !disabled) }));
  const answer = useAnswer(useContext(StartOverContext));
  const container = useStepFocus();

  const submit = async (values: StepValues) => {
    if (preventAPIRequest) {
      next(values, state);
      return;
    }
    const request = () => requestForStep(state)({ items: values, stepData, state });
    await answer(values, request, (result) => next(result, state));
  };

  return (
    <div ref={container}>
      <FormContainer initialValues={initialValues} validationSchema={schema} onSubmit={submit}>
        <Form autoComplete="off" className={`auth-step-form ${state.toLowerCase()}`} name={state}>
          <StepHeader
            title={recoveryKey(state, 'title')}
            subTitle={recoveryKey(state, 'subtitle')}
            subTitleParams={subTitleParams}
          />
          <StepFields>{children}</StepFields>
          <StepHelpText state={state} />
          <FormActions
            submitLabel={recoveryText(state, 'submitButton')}
            cancelLabel={recoveryText(state, 'cancelButton')}
            onCancel={onCancel}
          />
        </Form>
      </FormContainer>
    </div>
  );
}

function StepFields({ children }: { children: ReactNode }) {
  const { spacing } = host.useAppTheme();
  const grid = host.styleClass({
    display: 'grid',
    // Twelve columns on a phone would be little more than the gaps between them.
    gridTemplateColumns: 'minmax(0, 1fr)',
    alignItems: 'baseline',
    [host.mediaQueries.md.min]: { gridTemplateColumns: 'repeat(12, minmax(0, 1fr))', columnGap: spacing(3) },
  });
  return <div className={`auth-step-fields ${grid}`}>{children}</div>;
}
