import { useMemo } from 'react';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import type { ConfirmModalProps } from '@/ui-kit/overlays/ConfirmModal';
import { DrawerContext, useDrawerContext } from '@/ui-kit/overlays/DrawerContext';
import { useAskingClose } from '@/ui-kit/overlays/useAskingClose';
import { cx } from '@/ui-kit/style';

/**
 * A plain dialog around its children; it has buttons only where their texts are given. Like a drawer, it asks before it
 * drops what was typed.
 */
export function Modal({ onClose, className, children, ...props }: ConfirmModalProps) {
  const { isOpen } = props;
  const { close, isHeld, hold, question } = useAskingClose(onClose);
  const around = useDrawerContext();
  const context = useMemo(() => ({ ...around, isOpen, close, hold }), [around, isOpen, close, hold]);
  return (
    <>
      {/* Where both go at once, it ends first and leaves the focus to the dialog, which knows whose it was. */}
      {question}
      <ConfirmModal {...props} onClose={close} className={cx(className, isHeld && 'asks-itself')}>
        <DrawerContext value={context}>{children}</DrawerContext>
      </ConfirmModal>
    </>
  );
}
