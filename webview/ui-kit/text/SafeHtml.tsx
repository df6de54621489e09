import { useEffect, useMemo, useState, type ElementType, type HTMLAttributes } from 'react';
import { loadSanitizer, sanitizeNow } from '@/core/l10n/sanitize';
import { styleClass } from '@/ui-kit/style';

export interface SafeHtmlProps extends Omit<HTMLAttributes<HTMLElement>, 'children' | 'dangerouslySetInnerHTML'> {
  tag?: ElementType;
  /** Markup from the server or from outside; it is drawn only once it has been sanitised. */
  html: string;
  /** For what somebody agrees to: while its markup can't be sanitised it is there to read without. */
  isLegal?: boolean;
}

const unseen = styleClass({ visibility: 'hidden' });

const textOf = (html: string) =>
  /[<&]/.test(html) ? new DOMParser().parseFromString(html, 'text/html').body.textContent : html;

export function SafeHtml({ tag: Element = 'span', html, isLegal = false, ...props }: SafeHtmlProps) {
  const hasMarkup = html.includes('<');
  const [isReady, setReady] = useState(() => sanitizeNow('') !== undefined);
  const [hasFailed, setFailed] = useState(isLegal);

  useEffect(() => {
    if (!hasMarkup || isReady) return;
    loadSanitizer().then(
      () => setReady(true),
      () => setFailed(true),
    );
  }, [hasMarkup, isReady]);

  const clean = useMemo(() => (isReady && hasMarkup ? sanitizeNow(html) : undefined), [isReady, hasMarkup, html]);

  // Signs such as `&reg;` need no sanitiser: titles have them, and would grow once it has come. Without it, which a lost
  // connection may keep away, the text is still there to read.
  if (!hasMarkup || (hasFailed && clean === undefined)) return <Element {...props}>{textOf(html)}</Element>;
  if (clean === undefined) {
    // About as much room as it will take: what stands below stays where it is.
    return (
      <Element {...props}>
        <span className={unseen}>{textOf(html)}</span>
      </Element>
    );
  }
  return <Element {...props} dangerouslySetInnerHTML={{ __html: clean }} />;
}
