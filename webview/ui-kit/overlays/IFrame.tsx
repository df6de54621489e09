import type { Ref } from 'react';
import { isWebAddress } from '@/core/browser';
import { FrameBox, type FrameBoxProps } from './FrameBox';
import { HtmlFrame } from './HtmlFrame';

export interface IFrameProps extends Pick<
  FrameBoxProps,
  'id' | 'title' | 'height' | 'width' | 'scrolling' | 'disableContainerScroll'
> {
  url?: string;
  /** Markup to show; needs a `ref`. It never gets the rights of this page. */
  html?: string;
  /** Lets the scripts of `html` run, still without the rights of this page. */
  allowScripts?: boolean;
  ref?: Ref<HTMLIFrameElement>;
}

/** Shows an outside page, or markup that the server sent. */
export function IFrame({ url, html, allowScripts = false, ref, ...box }: IFrameProps) {
  if (!url && !html) throw new Error('IFrame: There was no url or html passed.');
  if (html && !ref) throw new Error('IFrame: `ref` must be passed when html is passed.');
  if (html) return <HtmlFrame {...box} ref={ref} html={html} allowScripts={allowScripts} />;
  return <FrameBox {...box} ref={ref} src={url && isWebAddress(url) ? url : undefined} />;
}
