/*
 * Asks for confirmation in two ways with the same title and text: a navigation guard kept in the
 * store while the component is mounted, and a modal that the parent opens. The parent owns both
 * switches and handles the answers.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/core/l10n';
import { addGuard, removeGuards } from '@/core/navigation';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import type { PromptContent } from './promptContents';

interface NavPromptModalProps {
  promptModalContent: PromptContent;
  /** Leaving the page asks first, too. */
  showPrompt: boolean;
  showModal: boolean;
  onConfirm(): void;
  onCancel(): void;
}

/** Where the sign-in itself leads. */
const freePaths = ['/', '/pre-auth/login', '/post-auth'];

export function NavPromptModal({ promptModalContent, showPrompt, showModal, onConfirm, onCancel }: NavPromptModalProps) {
  const dispatch = useDispatch();
  const { title, text, confirmText, cancelText } = promptModalContent;

  // A change of text or of showPrompt first removes the old guard, then adds one that sees the new
  // values.
  useEffect(() => {
    // A destination without a pathname counts as not free, so it is asked about too.
    const preventNavigation = (next?: { pathname: string }) => showPrompt && !freePaths.includes(next?.pathname ?? '');
    dispatch(addGuard({ title, text, preventNavigation }));
    return () => void dispatch(removeGuards());
  }, [dispatch, title, text, showPrompt]);

  return (
    <ConfirmModal
      isOpen={showModal}
      comesFirst
      title={title}
      text={text}
      confirmText={translate(confirmText)}
      cancelText={translate(cancelText)}
      onConfirm={onConfirm}
      onCancel={onCancel}
      onClose={onCancel}
    />
  );
}
