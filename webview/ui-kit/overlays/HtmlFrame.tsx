/*
 * Turns markup into a document with createFrameDocument and shows it in a sandboxed FrameBox. The
 * sandbox leaves out same-origin rights, so the document can't reach this page's DOM; it posts a
 * message with `openLink` instead, and the listener here opens that link.
 */
import { useEffect, useImperativeHandle, useMemo, useRef, type Ref } from 'react';
import { openLink } from '@/core/browser';
import { FrameBox, type FrameBoxProps } from './FrameBox';
import { createFrameDocument } from './createFrameDocument';

interface HtmlFrameProps extends FrameBoxProps {
  html: string;
  /**
   * Goes only to createFrameDocument; the sandbox attribute is the same for both values.
   */
  allowScripts: boolean;
  ref?: Ref<HTMLIFrameElement>;
}

/** Outside markup in a frame that has no rights over this page. */
export function HtmlFrame({ html, allowScripts, ref, ...box }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // The listener needs the element too, so the caller's ref is handed the same one.
  useImperativeHandle(ref, () => frame.current!);
  const content = useMemo(() => createFrameDocument(html, allowScripts), [html, allowScripts]);

  useEffect(() => {
    const listener = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data?.openLink === 'string') openLink(data.openLink);
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <FrameBox
      {...box}
      ref={frame}
      srcDoc={content}
      sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox"
    />
  );
}
