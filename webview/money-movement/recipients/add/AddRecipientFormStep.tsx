import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import type { ChosenValues } from './addRecipientValues';

export interface AddRecipientFormStepProps {
  chosen: ChosenValues;
  switchKind?: () => void;
  done: () => void;
}

export function AddRecipientFormStep(_props: AddRecipientFormStepProps) {
  return <MessagePanel text="common.not-available-yet" />;
}
