import { frameFormScript } from './frameForm';

/** A link for a window of its own would leave the native app, or do nothing there; the application opens it. */
const linkScript = `
document.addEventListener('click', function (event) {
  var link = event.target.closest('a[target="_blank"]');
  if (!link) return;
  event.preventDefault();
  event.stopPropagation();
  if (link.href) parent.postMessage({ openLink: link.href }, '*');
}, true);`;

const randomText = () => crypto.getRandomValues(new Uint32Array(4)).join('-');

/**
 * Outside markup as the whole document of a frame. This page's policy holds in
 * there too, so styles and scripts that may work carry its nonce.
 */
export function createFrameDocument(html: string, allowScripts: boolean): string {
  const nonce = window.CSP_NONCE || randomText();
  const policy = `<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${nonce}'">`;
  const allowed = allowScripts ? /<(?:style|script)(?=[\s>])/gi : /<style(?=[\s>])/gi;
  const content = html.replace(allowed, `$& nonce="${nonce}"`);
  const ownScripts = allowScripts ? linkScript + frameFormScript : linkScript;
  return `${allowScripts ? '' : policy}<script nonce="${nonce}">${ownScripts}</script>${content}`;
}
