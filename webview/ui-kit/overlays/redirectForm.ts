import { isWebAddress } from '@/core/browser';
import { escapeHtml } from '@/core/l10n/escape';

/** A form that the server wants posted to an outside site. */
export interface RedirectRecord {
  url?: string;
  method?: string;
  fields?: Record<string, string>;
}

const REDIRECT_FORM_ID = 'postRedirectForm';
export const REDIRECT_WINDOW = 'redirectFormWindow';

/** No form without all its parts, nor to anything but a web address. */
function createRedirectForm({ url, method, fields }: RedirectRecord, target: string): HTMLFormElement | undefined {
  if (!url || !method || !fields || !isWebAddress(url)) return undefined;
  const form = document.createElement('form');
  const attributes = { id: REDIRECT_FORM_ID, method, action: url, target };
  for (const [name, value] of Object.entries(attributes)) form.setAttribute(name, value);
  for (const [name, value] of Object.entries(fields)) {
    const input = document.createElement('input');
    input.type = 'hidden';
    input.setAttribute('name', name);
    input.setAttribute('value', String(value ?? ''));
    form.append(input);
  }
  return form;
}

/** A field named "submit" hides the form's own method of that name. */
const submit = (form: HTMLFormElement) => HTMLFormElement.prototype.submit.call(form);

/** Posts the form into the window or frame of that name. */
export function postRedirectForm(record: RedirectRecord, target: string): void {
  const form = createRedirectForm(record, target);
  if (!form) return;
  form.hidden = true;
  form.className = 'redirect-form-markup d-none';
  document.body.append(form);
  submit(form);
  form.remove();
}

const waitingStyles = `
  body { margin: 0; font-family: sans-serif; }
  .loading-state { padding: 2rem; text-align: center; }
  .turning { width: 2rem; height: 2rem; margin: 0 auto 1rem; border: 3px solid #ccc; border-top-color: #555; border-radius: 50%; animation: turn 1s linear infinite; }
  @keyframes turn { to { transform: rotate(1turn); } }
  .hide-content { display: none; visibility: hidden; }
  .dot { animation: dot 1s infinite; opacity: 0; }
  .dot:nth-of-type(2) { animation-delay: 0.25s; }
  .dot:nth-of-type(3) { animation-delay: 0.5s; }
  @keyframes dot { 50% { opacity: 1; } }`;

/** The page that a native view opens: it says what it waits for and posts the form by itself. */
export function createPostingPage(record: RedirectRecord, title: string): string {
  const form = createRedirectForm(record, '');
  if (!form) return '';
  const text = escapeHtml(title);
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${text}</title>
<style>${waitingStyles}</style>
</head>
<body>
<div class="loading-state"><div class="turning" role="progressbar" aria-label="${text || 'Loading'}"></div><span class="loading-text loading">${text}</span><i class="dot">.</i><i class="dot">.</i><i class="dot">.</i></div>
<div class="hide-content">${form.outerHTML}</div>
<script>
window.addEventListener('load', function () {
  HTMLFormElement.prototype.submit.call(document.getElementById('${REDIRECT_FORM_ID}'));
});
</script>
</body>
</html>`;
}
