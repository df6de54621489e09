import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { useIsFormSubmitting } from '@/ui-kit/forms/formState';
import { makeStyles } from '@/ui-kit/style';
import { profileL10n } from './profileL10n';

const useStyles = makeStyles(({ spacing }) => ({
  buttons: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: spacing(3) },
}));

interface Props {
  submitText?: string;
  cancelText?: string;
  /** Without it there is nothing to cancel. */
  onCancel?: () => unknown;
}

export function FormButtons({ submitText = profileL10n.saveBtn(), cancelText = profileL10n.cancelBtn(), onCancel }: Props) {
  const classes = useStyles();
  const isSubmitting = useIsFormSubmitting();
  return (
    <div className={classes.buttons}>
      {onCancel && (
        <AsyncButton outlined className="cancel-btn" disabled={isSubmitting} onClick={onCancel}>
          {cancelText}
        </AsyncButton>
      )}
      <SubmitButton className="save-btn">{submitText}</SubmitButton>
    </div>
  );
}
