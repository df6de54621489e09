/** The page's policy takes style blocks that carry its nonce, and nothing else. */
export function addStyles(css: string): void {
  const style = document.createElement('style');
  style.nonce = window.CSP_NONCE ?? '';
  style.textContent = css;
  document.head.append(style);
}
