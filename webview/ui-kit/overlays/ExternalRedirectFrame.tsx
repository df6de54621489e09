import { useEffect, useEffectEvent, useRef } from 'react';
import { eventService } from '@/core/events';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { FrameBox } from './FrameBox';
import { IFrame, type IFrameProps } from './IFrame';
import { postRedirectForm, type RedirectRecord } from './redirectForm';

export interface ExternalRedirectFrameProps extends Omit<IFrameProps, 'id' | 'url'> {
  /** The form is posted into the frame once its status is "ready". */
  redirect?: { status?: string; redirect?: RedirectRecord };
}

const frameWrapId = 'velto-frame-wrap';

/** Shows markup of the server, or the outside page that answers a posted form. */
export function ExternalRedirectFrame({ redirect, html, allowScripts, ...box }: ExternalRedirectFrameProps) {
  const name = useUniqueId('redirect-frame');
  const isWaiting = useRef(false);
  const isReady = !html && redirect?.status === 'ready';

  const stopSpinner = () => {
    if (!isWaiting.current) return;
    isWaiting.current = false;
    eventService.dispatchEvent('stopSpinner');
  };
  const post = useEffectEvent(() => {
    if (!redirect?.redirect) return;
    isWaiting.current = true;
    eventService.dispatchEvent('startSpinner');
    postRedirectForm(redirect.redirect, name);
  });
  useEffect(() => {
    if (!isReady) return undefined;
    // One turn later, so that a screen drawn twice at first posts once.
    const timer = setTimeout(() => post());
    return () => {
      clearTimeout(timer);
      stopSpinner();
    };
  }, [isReady]);

  if (html) return <IFrame {...box} id={frameWrapId} html={html} allowScripts={allowScripts} />;
  return <FrameBox {...box} id={frameWrapId} name={name} onLoad={stopSpinner} />;
}
