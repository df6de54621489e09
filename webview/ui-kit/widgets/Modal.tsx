import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import type { ConfirmModalProps } from '@/ui-kit/overlays/ConfirmModal';

/** A plain dialog around its children; it has buttons only where their texts are given. */
export function Modal(props: ConfirmModalProps) {
  return <ConfirmModal {...props} />;
}
