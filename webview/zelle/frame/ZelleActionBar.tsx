import { useState } from 'react';
import { useHistory } from '@/core/router';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { cx, makeStyles } from '@/ui-kit/style';

export interface ZelleActionBarProps {
  /** Without a title there is no such button. */
  submitTitle?: string;
  submitAllowed?: boolean;
  /** For work that was started elsewhere. */
  isSubmitting?: boolean;
  /** While the promise that it gives is open, neither button can be pressed. */
  onSubmit?(this: void): unknown;
  /** Where to go afterwards. */
  submitUrl?: string;
  /** The step stands in a form, which the main button sends. */
  submitsForm?: boolean;
  cancelTitle?: string;
  cancelAllowed?: boolean;
  onCancel?(this: void): unknown;
  cancelUrl?: string;
  /** The step gives its place in the history to the next one. */
  replaceHistory?: boolean;
  sideBySide?: boolean;
  /** For a coloured background. */
  invert?: boolean;
}

const useStyles = makeStyles((theme) => ({
  bar: {
    'display': 'flex',
    'flexDirection': 'column',
    'gap': theme.spacing(2),
    'padding': theme.spacing(3, 0),
    '&.side-by-side': { flexDirection: 'row' },
    '&.side-by-side > *': { flex: '1 1 50%' },
  },
}));

export function ZelleActionBar({
  submitTitle,
  submitAllowed = false,
  isSubmitting = false,
  onSubmit,
  submitUrl,
  submitsForm = false,
  cancelTitle,
  cancelAllowed = false,
  onCancel,
  cancelUrl,
  replaceHistory = false,
  sideBySide = false,
  invert = false,
}: ZelleActionBarProps) {
  const classes = useStyles();
  const history = useHistory();
  const [isBusy, setBusy] = useState(false);

  const press = async (handler: (() => unknown) | undefined, url: string | undefined) => {
    setBusy(true);
    try {
      await handler?.();
    } finally {
      setBusy(false);
    }
    if (url) history[replaceHistory ? 'replace' : 'push'](url);
  };

  return (
    <div className={cx('zelle-action-container', sideBySide && 'side-by-side', classes.bar)}>
      {cancelTitle && (
        <AsyncButton block outlined disabled={!cancelAllowed || isBusy} onClick={() => press(onCancel, cancelUrl)}>
          {cancelTitle}
        </AsyncButton>
      )}
      {submitTitle &&
        (submitsForm ? (
          <SubmitButton block color="primary" disabled={!submitAllowed || isBusy}>
            {submitTitle}
          </SubmitButton>
        ) : (
          <AsyncButton
            block
            type="submit"
            color="primary"
            contrast={invert}
            disabled={!submitAllowed || isBusy}
            isLoading={isSubmitting}
            onClick={(event) => {
              // The press is all there is to send, and may take the form away.
              event.preventDefault();
              return press(onSubmit, submitUrl);
            }}
          >
            {submitTitle}
          </AsyncButton>
        ))}
    </div>
  );
}
