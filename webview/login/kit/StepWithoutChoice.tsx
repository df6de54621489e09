/*
 * Shows a title, a fixed explanation and a cancel button, for a step that can't be answered.
 */
import { translate } from '@/core/l10n';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { Text } from '@/ui-kit/text/Text';
import { useChallenge } from '../ChallengeContext';
import { useCancelStep } from './useCancelStep';

interface StepWithoutChoiceProps {
  title: string;
  onBeforeCancel(): Promise<void>;
}

/** For a question that came without anything to answer it with: the way out remains. */
export function StepWithoutChoice({ title, onBeforeCancel }: StepWithoutChoiceProps) {
  const { isSubmitting } = useChallenge();
  // The button only asks to cancel: onBeforeCancel must resolve first, and its rejection leaves
  // the step as it is. An error from the cancelling itself is shown as a notification.
  const cancel = useCancelStep(onBeforeCancel);
  return (
    <>
      <FormHeader title={title}>
        <Text tag="p">{translate('login.step-without-choice.text')}</Text>
      </FormHeader>
      <div>
        <OutlinedButton className="cancel-btn" disabled={isSubmitting} onClick={cancel}>
          {translate('login.btn.cancel')}
        </OutlinedButton>
      </div>
    </>
  );
}
