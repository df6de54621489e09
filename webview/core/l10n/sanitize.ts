import type { DOMPurify } from 'dompurify';

const webSchemes = /^(?:https?|mailto|tel):/i;
const hasScheme = /^[a-z][a-z\d+.-]*:/i;

/** Web, mail and telephone addresses, and addresses inside the application. */
export function isSafeAddress(address: string): boolean {
  // Browsers skip blanks and control characters inside a scheme, so they must not hide one.
  const text = address.replace(/\s|\p{Cc}/gu, '');
  return webSchemes.test(text) || !hasScheme.test(text);
}

let sanitizer: DOMPurify | undefined;

export async function loadSanitizer(): Promise<void> {
  if (sanitizer) return;
  const { default: createSanitizer } = await import('dompurify');
  const created = createSanitizer(window);
  created.addHook('afterSanitizeAttributes', (element) => {
    for (const name of ['href', 'src']) {
      if (element.hasAttribute(name) && !isSafeAddress(element.getAttribute(name) ?? '')) element.removeAttribute(name);
    }
    if (element.hasAttribute('target')) element.setAttribute('rel', 'noopener noreferrer');
  });
  sanitizer = created;
}

/** Undefined until `loadSanitizer` has ended. */
export function sanitizeNow(markup: string): string | undefined {
  return sanitizer?.sanitize(markup, {
    USE_PROFILES: { html: true },
    // A style could lay foreign text over the bank's; a form could ask for a password.
    FORBID_TAGS: ['style', 'form', 'input', 'button', 'select', 'textarea', 'audio', 'video', 'dialog'],
    FORBID_ATTR: ['style'],
    ADD_ATTR: ['target'],
  });
}

/**
 * Markup from the server or from outside, made fit for the page: formatting,
 * lists, tables and web links stay; scripts, handlers and other address kinds go.
 */
export async function sanitizeHtml(markup: string): Promise<string> {
  await loadSanitizer();
  return sanitizeNow(markup) ?? '';
}
