/*
 * Shows the outcome of a payment in a modal, with title, button text and description chosen by the
 * state of the result.
 */
import { Modal } from '@/ui-kit/widgets/Modal';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { PayResult } from '../pay/payWorksheet';
import { titleOfResult } from './describeResult';
import { PayResultSummary } from './PayResultSummary';

const texts = payMultipleL10n.pay;

interface PayResultDialogProps {
  /** Absent where no answer came. */
  result?: PayResult;
  onClose(): void;
}

/**
 * Both ways out call `onClose`, also under the edit label. The ids in `describedBy` are set in
 * PayResultSummary, and the two must be changed together.
 */
export const PayResultDialog = ({ result, onClose }: PayResultDialogProps) => (
  <Modal
    isOpen
    size="lg"
    className="worksheet-result"
    title={titleOfResult(result)}
    // What went wrong is an alert, and read out by itself.
    describedBy={result?.state === 'sent' ? 'pay-result pay-result-status' : undefined}
    confirmText={result?.state === 'linesRefused' ? texts.editBtn : texts.closeBtn}
    onConfirm={onClose}
    onClose={onClose}
  >
    <PayResultSummary result={result} />
  </Modal>
);
