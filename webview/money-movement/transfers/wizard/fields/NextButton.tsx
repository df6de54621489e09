import { useEffect, useEffectEvent, useState, type MouseEvent } from 'react';
import { TransferMethod } from '@/api/money-movement-values';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { useFormState } from '@/ui-kit/forms/formState';
import { useTransferTexts } from '../host/useTransferTexts';
import { useTransferDetails } from './TransferDetailsContext';

/** Ends the details. A press waits for what decides on the way and the fee, and goes on with the values of that time. */
export function NextButton() {
  const { submitForm } = useFormState();
  const { method, sources, destinations, services, isWaiting } = useTransferDetails();
  const texts = useTransferTexts();
  const [isPressed, setPressed] = useState(false);
  // The way is not known then. The offer to try again stands at the field.
  const hasFailed = sources.hasFailed || destinations.hasFailed || (method === TransferMethod.TransferNow && services.hasFailed);

  const press = (event: MouseEvent) => {
    if (!isWaiting) return;
    event.preventDefault();
    setPressed(true);
  };
  const goOn = useEffectEvent(() => {
    setPressed(false);
    if (!hasFailed) void submitForm();
  });
  useEffect(() => {
    if (isPressed && !isWaiting) goOn();
  }, [isPressed, isWaiting]);

  return (
    <SubmitButton className="next-btn" isLoading={isPressed} disabled={hasFailed} onClick={press}>
      {texts.nextBtn}
    </SubmitButton>
  );
}
