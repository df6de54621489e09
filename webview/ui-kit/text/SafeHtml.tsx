import { useEffect, useMemo, useState, type ElementType, type HTMLAttributes } from 'react';
import { loadSanitizer, sanitizeNow } from '@/core/l10n/sanitize';

export interface SafeHtmlProps extends Omit<HTMLAttributes<HTMLElement>, 'children' | 'dangerouslySetInnerHTML'> {
  tag?: ElementType;
  /** Markup from the server or from outside; it is drawn only once it has been sanitised. */
  html: string;
}

const textOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body.textContent;

export function SafeHtml({ tag: Element = 'span', html, ...props }: SafeHtmlProps) {
  const hasMarkup = /[<&]/.test(html);
  const [isReady, setReady] = useState(() => sanitizeNow('') !== undefined);
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    if (!hasMarkup || isReady) return;
    loadSanitizer().then(
      () => setReady(true),
      () => setFailed(true),
    );
  }, [hasMarkup, isReady]);

  const clean = useMemo(() => (isReady && hasMarkup ? sanitizeNow(html) : undefined), [isReady, hasMarkup, html]);

  if (!hasMarkup) return <Element {...props}>{html}</Element>;
  // Without the sanitiser, which a lost connection may keep away, the text is still there to read.
  if (hasFailed) return <Element {...props}>{textOf(html)}</Element>;
  return <Element {...props} dangerouslySetInnerHTML={{ __html: clean ?? '' }} />;
}
