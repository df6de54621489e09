import { ConfirmModal, type ConfirmModalProps } from '@/ui-kit/overlays/ConfirmModal';

export type QuestionTexts = Record<'title' | 'text' | 'confirmBtn' | 'cancelBtn', () => string>;

interface QuestionModalProps extends Pick<ConfirmModalProps, 'isOpen' | 'onClose' | 'onConfirm' | 'confirmDisabled' | 'children'> {
  texts: QuestionTexts;
}

/** Asks before a preference is changed; its texts stand together in the area's table. */
export const QuestionModal = ({ texts, ...props }: QuestionModalProps) => (
  <ConfirmModal
    {...props}
    title={texts.title()}
    text={texts.text()}
    confirmText={texts.confirmBtn()}
    cancelText={texts.cancelBtn()}
  />
);
