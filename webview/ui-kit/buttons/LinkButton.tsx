import type { MouseEvent } from 'react';
import { openExternalUrl } from '@/core/browser';
import { history } from '@/core/router';
import { Button, type ButtonProps } from './Button';

export interface LinkButtonProps extends ButtonProps {
  /** A path of the application, or an outside address together with `target`. */
  to: string;
  /** Opens `to` outside the application, in this window. */
  target?: string;
  /** The current page gives its place in the history to the new one. */
  replace?: boolean;
  /** Navigation state for the new page. */
  stateProps?: unknown;
}

export function LinkButton({ to, target, replace = false, stateProps, onClick, ...props }: LinkButtonProps) {
  const follow = (event: MouseEvent<HTMLButtonElement>) => {
    onClick?.(event);
    if (event.defaultPrevented) return;
    if (target) openExternalUrl(to, target);
    else if (replace) history.replace(to);
    else history.push(to, stateProps);
  };
  return <Button {...props} onClick={follow} />;
}
