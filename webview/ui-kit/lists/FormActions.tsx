import type { ReactNode } from 'react';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { useIsFormSubmitting } from '@/ui-kit/forms/formState';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { Divider } from '@/ui-kit/layout/Divider';
import { cx } from '@/ui-kit/style';

export interface FormActionsProps {
  submitLabel: ReactNode;
  submitClassName?: string;
  /** Makes a plain button of the submit button, which otherwise submits the form around it. */
  onSubmit?(): unknown;
  /** The cancel button needs both its label and its action. */
  cancelLabel?: ReactNode;
  onCancel?(): void;
  isSubmitting?: boolean;
  /** While something that the submit needs is missing. */
  isSubmitDisabled?: boolean;
  showDivider?: boolean;
  centered?: boolean;
  /** Columns, of 12, of a submit button that stands alone. */
  submitBtnColSize?: number;
  className?: string;
  children?: ReactNode;
}

/** The button row of a form. */
export function FormActions(props: FormActionsProps) {
  const { submitLabel, submitClassName, onSubmit, cancelLabel, onCancel, showDivider, centered, className, children } = props;
  const { isSubmitting = false, isSubmitDisabled, submitBtnColSize = 12 } = props;
  const isFormSubmitting = useIsFormSubmitting();
  const [isSending, send] = useSingleRun();
  const isBusy = isSubmitting || isFormSubmitting || isSending;
  const hasCancel = Boolean(cancelLabel && onCancel);
  const submitColumns = hasCancel || centered ? 6 : submitBtnColSize;

  return (
    <div className={cx('form-actions', className)}>
      {showDivider && <Divider />}
      {children}
      <div className={cx('row', showDivider ? 'mt-4' : 'mt-3', centered && 'justify-content-center')}>
        {hasCancel && (
          <div className="col-12 col-md-6 mb-2">
            <OutlinedButton block className="cancel-btn" disabled={isBusy} onClick={onCancel}>
              {cancelLabel}
            </OutlinedButton>
          </div>
        )}
        <div className={`col-12 col-md-${submitColumns} mb-2`}>
          <AsyncButton
            block
            color="callToAction"
            className={cx('submit-btn', submitClassName)}
            isLoading={isBusy}
            disabled={isSubmitDisabled}
            type={onSubmit ? 'button' : 'submit'}
            onClick={onSubmit && (() => send(onSubmit))}
          >
            {submitLabel}
          </AsyncButton>
        </div>
      </div>
    </div>
  );
}
