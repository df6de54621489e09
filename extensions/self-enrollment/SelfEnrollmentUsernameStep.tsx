import axios from 'axios';
import { useEffect, useState } from 'react';
import { host } from '../host-contract';
import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { StepField } from '../recovery/StepField';
import { SelfEnrollmentField, SelfEnrollmentStep, StepItemType, type StepItem } from '../recovery/steps';
import { TryAgain } from '../recovery/TryAgain';

const state = SelfEnrollmentStep.Username;

/** A name that the bank has already given cannot be changed here, so it needs no rules beside it. */
function itemsFor(name: string): StepItem[] {
  const disabled = name !== '';
  const type = disabled ? StepItemType.Input : StepItemType.Username;
  return [
    { key: SelfEnrollmentField.Username, type, val: name, disabled },
    { key: SelfEnrollmentField.UsernameConfirm, type: StepItemType.Input, val: name, disabled },
  ];
}

export function SelfEnrollmentUsernameStep(props: FlowStepProps) {
  const [items, setItems] = useState<StepItem[]>();
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (hasFailed) return;
    let isLeft = false;
    axios.get<{ loginId?: string }>('/v3/self-enrollment/login-id').then(
      ({ data }) => !isLeft && setItems(itemsFor(data?.loginId?.trim() ? data.loginId : '')),
      (error: unknown) => {
        if (isLeft) return;
        setFailed(true);
        host.notifyError({ message: error });
      },
    );
    return () => {
      isLeft = true;
    };
  }, [hasFailed]);

  if (hasFailed) return <TryAgain onRetry={() => setFailed(false)} onLeave={props.onCancel} />;
  if (!items) return null;
  return (
    <AuthStepForm step={{ state, items }} preventAPIRequest={items[0]!.disabled} {...props}>
      {items.map((item) => (
        <StepField key={item.key} item={item} state={state} width={8} />
      ))}
    </AuthStepForm>
  );
}
