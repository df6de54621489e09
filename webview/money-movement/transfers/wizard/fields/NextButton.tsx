import { useEffect, useEffectEvent, useState, type MouseEvent } from 'react';
import { TransferMethod } from '@/api/money-movement-values';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { useFormState } from '@/ui-kit/forms/formState';
import { useTransferTexts } from '../host/useTransferTexts';
import { useTransferDetails } from './TransferDetailsContext';

/** Ends the details. A press waits for what decides on the way and the fee, and goes on with the values of that time. */
export function NextButton() {
  const { submitForm } = useFormState();
  const { values, method, sources, destinations, services, isWaiting } = useTransferDetails();
  const texts = useTransferTexts();
  const [pressedFor, setPressedFor] = useState<string>();
  const isPressed = pressedFor !== undefined;
  // Whoever chooses somebody else meanwhile has not finished yet.
  if (isPressed && pressedFor !== values.destination) setPressedFor(undefined);
  // The way is not known then. The offer to try again stands at the field.
  const hasFailed = sources.hasFailed || destinations.hasFailed || (method === TransferMethod.TransferNow && services.hasFailed);

  const press = (event: MouseEvent) => {
    if (!isWaiting) return;
    event.preventDefault();
    setPressedFor(values.destination);
  };
  const goOn = useEffectEvent(() => {
    setPressedFor(undefined);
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
