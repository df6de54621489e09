/*
 * Keeps one host for the life of the component and hands its methods and state to the children
 * through a context. The host reports changes through `setChanged`, which renders the wizard
 * again, while new props go to the host after each render. A step change reaches the caller first
 * and then scrolls, if that is enabled.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useState, type ReactNode } from 'react';
import { scrollToSelector, scrollToTop } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import type { TransferWizardStep } from '../rules/steps';
import { createTransferHost, type TransferHostProps, type TransferHostState } from './transferHost';
import { TransferWizardContext } from './TransferWizardContext';

export interface TransferWizardProps extends TransferHostProps {
  /** Each new step begins at the top of the page, or at the element of `scrollToElement`. */
  enableScrollToTop?: boolean;
  /** A selector. */
  scrollToElement?: string;
  children?: ReactNode;
}

/** Runs one transfer from its details to its confirmation. It draws nothing of its own. */
export function TransferWizard({ enableScrollToTop = false, scrollToElement, children, ...props }: TransferWizardProps) {
  const isMobile = useIsMobile();
  const showStep = (step: TransferWizardStep) => {
    props.onStepChange?.(step);
    if (!enableScrollToTop) return;
    if (scrollToElement) scrollToSelector(scrollToElement, isMobile);
    else scrollToTop();
  };
  const hostProps = { ...props, onStepChange: showStep };
  const [changed, setChanged] = useState<TransferHostState>();
  // The initializer runs only for the first render's state, so later renders keep the same host
  // and the transfer in it.
  const [host] = useState(() => createTransferHost(hostProps, setChanged));
  // Without a dependency list this runs after each render, so the host gets the callbacks of the
  // latest one. Layout effects run before the effect below, which therefore finds the props
  // already set.
  useLayoutEffect(() => host.setProps(hostProps));

  // Calls the caller's callback directly instead of `showStep`, so the first step is announced
  // without scrolling.
  const announceFirstStep = useEffectEvent(() => props.onStepChange?.(host.getState().activeStep));
  useEffect(() => {
    announceFirstStep();
    host.setShown(true);
    return () => host.setShown(false);
  }, [host]);

  const state = changed ?? host.getState();
  const { onCreateWireTemplate } = props;
  // `getData` asks the host at the time of the call, so a callback from an older render still
  // reads the present data, unlike the `state` that is spread here.
  const value = useMemo(
    () => ({ ...host, ...state, getData: () => host.getState().data, onCreateWireTemplate }),
    [host, state, onCreateWireTemplate],
  );
  return <TransferWizardContext value={value}>{children}</TransferWizardContext>;
}
