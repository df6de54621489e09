import { useLayoutEffect, useRef, type ReactNode } from 'react';

/** What is typed while a form is being saved would be lost with the bank's answer. The focus comes back afterwards. */
export function InertWhile({ isBusy, children }: { isBusy: boolean; children: ReactNode }) {
  const focused = useRef<Element>(null);
  useLayoutEffect(() => {
    if (isBusy) focused.current = document.activeElement;
    else if (document.activeElement === document.body && focused.current instanceof HTMLElement) focused.current.focus();
  }, [isBusy]);
  return <div inert={isBusy}>{children}</div>;
}
