import { useImperativeHandle, useRef } from 'react';
import type { MouseEvent } from 'react';
import { useKeptFocus } from '@/ui-kit/hooks/useKeptFocus';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { cx, styleClass } from '@/ui-kit/style';
import { BusyNotice } from './BusyNotice';
import { Button, type ButtonProps } from './Button';

export interface AsyncButtonProps extends Omit<ButtonProps, 'onClick'> {
  /** While a promise that it gives is open, the button is busy and takes no further press. */
  onClick?(event: MouseEvent<HTMLButtonElement>): unknown;
  /** For work that was started elsewhere. */
  isLoading?: boolean;
}

const relative = styleClass({ position: 'relative' });
// The label keeps its place and its accessible name; the spinner stands over it, and takes no room of its own.
const busy = styleClass({ '&:disabled': { color: 'transparent' } });
const centred = styleClass({ position: 'absolute', inset: 0, display: 'grid', placeContent: 'center' });

export function AsyncButton({
  isLoading: isWorking = false,
  disabled = false,
  className,
  children,
  ref,
  onClick,
  ...props
}: AsyncButtonProps) {
  const [isRunning, run] = useSingleRun();
  const isLoading = isWorking || isRunning;
  const button = useRef<HTMLButtonElement>(null);
  useImperativeHandle(ref, () => button.current!);
  useKeptFocus(button, isLoading);

  return (
    <Button
      {...props}
      ref={button}
      onClick={onClick && ((event) => run(() => onClick(event)))}
      disabled={disabled || isLoading}
      aria-busy={isLoading || undefined}
      className={cx('async-button', relative, isLoading && busy, className)}
    >
      {children}
      {isLoading && (
        <span aria-hidden="true" className={centred}>
          <CircularProgress className="loading-icon" />
        </span>
      )}
      {isLoading && <BusyNotice />}
    </Button>
  );
}
