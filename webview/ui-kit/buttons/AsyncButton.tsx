import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { cx, styleClass } from '@/ui-kit/style';
import { Button, type ButtonProps } from './Button';

export interface AsyncButtonProps extends ButtonProps {
  /** Shows the spinner and takes no further press. */
  isLoading?: boolean;
}

const relative = styleClass({ position: 'relative' });
// The label keeps its place and its accessible name; the spinner stands where it was.
const busy = styleClass({ '&:disabled': { color: 'transparent' } });
const centred = styleClass({ position: 'absolute', top: '50%', left: '50%', margin: '-10px 0 0 -8px' });

export function AsyncButton({ isLoading = false, disabled = false, className, children, ...props }: AsyncButtonProps) {
  return (
    <Button
      {...props}
      disabled={disabled || isLoading}
      aria-busy={isLoading || undefined}
      className={cx('async-button', relative, isLoading && busy, className)}
    >
      {children}
      {isLoading && (
        <span aria-hidden="true">
          <CircularProgress className={cx('loading-icon', centred)} />
        </span>
      )}
    </Button>
  );
}
