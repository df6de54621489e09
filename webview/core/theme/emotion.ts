import createEmotion from '@emotion/css/create-instance';

const nonce = window.CSP_NONCE;

/** The host page's empty style element with this id; the native page and tests may lack it. */
function styleAnchor(id: string): HTMLElement {
  const existing = document.getElementById(id);
  if (existing) return existing;
  const element = document.createElement('style');
  element.id = id;
  if (nonce) element.nonce = nonce;
  document.head.append(element);
  return element;
}

const pageAnchor = styleAnchor('cssModules');
const componentAnchor = styleAnchor('velto-styles');

/** The one style instance of the application. Screens reach it through the kit's style module. */
export const emotion = createEmotion({ key: 'velto-css', nonce, insertionPoint: componentAnchor });

// Page-wide rules stand before every component's own, so components win at equal weight.
const pageStyles = createEmotion({ key: 'velto-page', nonce, insertionPoint: pageAnchor });

let current: unknown[] = [];

/** Puts these page-wide styles in the place of all earlier ones. */
export function replacePageStyles(...styles: Record<string, any>[]): void {
  if (styles.length === current.length && styles.every((style, index) => style === current[index])) return;
  current = styles;
  pageStyles.flush();
  for (const style of styles) pageStyles.injectGlobal(style);
}
