import { useReducer, type ReactNode } from 'react';
import { translate } from '@/core/l10n/translate';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { CloseButton } from '@/ui-kit/buttons/CloseButton';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { destroyNotifications, ToastType } from '@/ui-kit/notifications';
import { modalWrapperClass } from '@/ui-kit/notifications/modalWrapper';
import { cx, makeStyles } from '@/ui-kit/style';
import { L10n } from '@/ui-kit/text/L10n';
import { Dialog, type DialogOptions } from './Dialog';
import { ModalLoadingAction, modalLoadingReducer, notLoading } from './modalLoading';

export interface ConfirmModalProps extends DialogOptions {
  /** A finished text or a text key, as `text` is. */
  title?: string;
  titleAriaLabel?: string;
  text?: string;
  children?: ReactNode;
  confirmText?: string;
  /** The button is busy until the promise settles; closing the dialog is the caller's. */
  onConfirm?: () => unknown;
  /** True while there is nothing to confirm yet. */
  confirmDisabled?: boolean;
  confirmClassName?: string;
  cancelText?: string;
  cancelClassName?: string;
  /** Without it the cancel button closes the dialog. */
  onCancel?: () => unknown;
  /** Shows the close button and lets Escape close. */
  allowClose?: boolean;
  closeAriaLabel?: string;
  className?: string;
  /** Lets the keyboard focus leave the dialog. */
  disableEnforceFocus?: boolean;
}

const useStyles = makeStyles({
  header: {
    'marginBottom': '1rem',
    // Only the first line makes way for the close button: large text needs the others whole.
    '&.closable::before': { content: '""', float: 'right', width: '2.5rem', height: '1.5rem' },
  },
  close: { position: 'absolute', top: 'min(1rem, 4.5vw)', right: 'min(1rem, 4.5vw)' },
  text: { marginBottom: '1rem' },
  footer: { display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: '0.75rem', marginTop: '1.5rem' },
  button: { flex: '0 1 auto', minWidth: '8rem' },
});

export function ConfirmModal({
  title,
  titleAriaLabel,
  text,
  children,
  confirmText,
  onConfirm,
  confirmDisabled = false,
  confirmClassName,
  cancelText,
  cancelClassName,
  onCancel,
  allowClose = true,
  closeAriaLabel,
  className,
  disableEnforceFocus = false,
  ...dialog
}: ConfirmModalProps) {
  const styles = useStyles();
  const [loading, dispatch] = useReducer(modalLoadingReducer, notLoading);
  const [, runOnce] = useSingleRun();
  const hasConfirm = Boolean(confirmText && onConfirm);
  const textId = useUniqueId('question');

  const run = (start: ModalLoadingAction, handler: () => unknown) =>
    runOnce(async () => {
      dispatch(start);
      try {
        await handler();
      } finally {
        dispatch(ModalLoadingAction.ResetLoading);
      }
    });

  const confirm = () => {
    // As in a form, the refusal of the last try would stand beside the outcome of this one. Who only leaves tries nothing.
    if (!dialog.comesFirst) destroyNotifications(ToastType.Error);
    return run(ModalLoadingAction.ConfirmLoading, onConfirm!);
  };

  return (
    <Dialog
      closeOnEsc={allowClose}
      trapFocus={!disableEnforceFocus}
      describedBy={text ? textId : undefined}
      {...dialog}
      ariaLabel={titleAriaLabel ?? (title && translate(title))}
      className={className}
    >
      {title && (
        <div className={`${styles.header} ${allowClose ? 'closable' : ''}`}>
          <L10n name={title} tag="h2" size="h2" weight="light" />
        </div>
      )}
      {allowClose && <CloseButton className={styles.close} aria-label={closeAriaLabel} onClick={dialog.onClose} />}
      {/* Toasts that belong to the dialog stand below its title, but not in one that is about to go. */}
      <div className={cx('modal-body', dialog.isOpen && modalWrapperClass)}>
        {text && <L10n id={textId} name={text} tag="p" size="lg" className={styles.text} />}
        {children}
      </div>
      {(cancelText || hasConfirm) && (
        <div className={`modal-footer ${styles.footer}`}>
          {cancelText && (
            <AsyncButton
              outlined
              className={cx('cancel-btn', styles.button, cancelClassName)}
              isLoading={loading.cancel}
              disabled={loading.confirm}
              onClick={() => (onCancel ? run(ModalLoadingAction.CancelLoading, onCancel) : dialog.onClose())}
            >
              {cancelText}
            </AsyncButton>
          )}
          {hasConfirm && (
            <AsyncButton
              color="callToAction"
              className={cx('confirm-btn', styles.button, confirmClassName)}
              isLoading={loading.confirm}
              disabled={confirmDisabled || loading.cancel}
              onClick={confirm}
            >
              {confirmText}
            </AsyncButton>
          )}
        </div>
      )}
    </Dialog>
  );
}
