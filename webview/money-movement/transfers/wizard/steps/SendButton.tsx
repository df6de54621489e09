import { useIsSending } from '@/core/orders';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { useTransferTexts } from '../host/useTransferTexts';

/** Sends what the review shows. It waits for what is on its way already, from here or elsewhere. */
export function SendButton({ disabled }: { disabled: boolean }) {
  const texts = useTransferTexts();
  return (
    <SubmitButton className="submit-btn" isLoading={useIsSending()} disabled={disabled}>
      {texts.submitBtn}
    </SubmitButton>
  );
}
