/*
 * Shows a line of text with a button that sends the code again.
 */
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { Text } from '@/ui-kit/text/Text';

interface Props {
  resendSubmit: () => Promise<unknown>;
  resendText: string;
  resendButtonText: string;
  /**
   * Set by the form around it, so that no new code is asked for while one is being checked.
   */
  isSubmitting: boolean;
  className?: string;
}

export function ResendCodeLine({ resendSubmit, resendText, resendButtonText, isSubmitting, className }: Props) {
  // Covers the resend itself: the button is off while either this or the form is busy.
  const [isSending, run] = useSingleRun();
  return (
    <Text tag="p" mb={3} className={className}>
      {resendText}
      <TextButton color="callToAction" disabled={isSubmitting || isSending} onClick={() => run(resendSubmit)}>
        {resendButtonText}
      </TextButton>
    </Text>
  );
}
