/*
 * Lays out a confirmation whose texts and consequences come from the caller; it keeps no state and
 * does not close itself.
 */
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Text } from '@/ui-kit/text/Text';

interface Props {
  question: string;
  confirmText: string;
  cancelText: string;
  /**
   * Handed to AsyncButton as it is. Nothing is caught here, so the caller reports its own
   * failures, as ResetMfaForm does.
   */
  onConfirm: () => Promise<unknown>;
  onCancel: () => void;
}

/** One question, two buttons. */
export function MfaQuestion({ question, confirmText, cancelText, onConfirm, onCancel }: Props) {
  return (
    <>
      <AutoFocusElement>
        <Text tag="p" mb={4} className="text-break">
          {question}
        </Text>
      </AutoFocusElement>
      <ButtonRow>
        <AsyncButton outlined className="cancel-btn" onClick={onCancel}>
          {cancelText}
        </AsyncButton>
        <AsyncButton color="callToAction" className="confirm-btn" onClick={onConfirm}>
          {confirmText}
        </AsyncButton>
      </ButtonRow>
    </>
  );
}
