/*
 * Puts the lazily loaded username form into a modal, where closing the modal and cancelling the
 * form both lead to the same onCancel.
 */
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { Modal } from '@/ui-kit/widgets/Modal';
import type { UpdateUsernameFormProps } from './UpdateUsernameForm';

const UpdateUsernameForm = lazyPage(() => import('./UpdateUsernameForm'));

interface UpdateUsernameModalProps extends UpdateUsernameFormProps {
  title: string;
  isOpen: boolean;
}

export const UpdateUsernameModal = ({ title, isOpen, ...form }: UpdateUsernameModalProps) => (
  <Modal isOpen={isOpen} title={title} onClose={form.onCancel}>
    <UpdateUsernameForm {...form} />
  </Modal>
);
