/*
 * Serves two pages for trying out messages between windows: a partner that holds the bank in a
 * frame, and a widget that the bank may frame or open. Both list the messages they receive,
 * through the same piece of script.
 */
import { defineArea, Reply } from '../area';

const page = (title: string, content: string) =>
  new Reply(
    200,
    `<!doctype html><html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><link rel="stylesheet" href="/outside.css"></head><body><main><h1>${title}</h1>${content}</main></body></html>`,
    { 'content-type': 'text/html; charset=utf-8' },
  );

/**
 * Must stand after the `received` list in the page, because it looks the list up as soon as it
 * runs. Messages are shown through `textContent`, so markup in them stays text.
 */
const LIST_MESSAGES = `
  const list = document.getElementById('received');
  addEventListener('message', ({ data, origin }) => {
    const entry = document.createElement('li');
    entry.textContent = JSON.stringify(data) + ' from ' + origin;
    list.append(entry);
  });`;

/**
 * In `/messages`, a text that isn't JSON is posted as a plain string. With a `wait` parameter
 * nothing is sent on load, only when a button is pressed.
 */
export default defineArea({
  routes: {
    'GET /partner': ({ bank }) =>
      page(
        'Tidewater Tax Service',
        `<p>Sign in at your bank to share your account with us.</p>
        <iframe id="bank" title="Sign in at your bank" src="${bank}/?mode=vozidadi"></iframe>
        <h2>What the bank told us</h2><ol id="received"></ol><script>${LIST_MESSAGES}</script>`,
      ),

    // "?message={…}&message={…}": posts each to the page around it, or to the one that opened it.
    'GET /messages': () =>
      page(
        'A widget from another site',
        `<div id="messages"></div><h2>Messages received</h2><ol id="received"></ol><script>${LIST_MESSAGES}
  const other = opener ?? (parent === window ? undefined : parent);
  const parameters = new URLSearchParams(location.search);
  for (const text of parameters.getAll('message')) {
    let message = text;
    try { message = JSON.parse(text); } catch {}
    const send = () => other?.postMessage(message, '*');
    const button = document.createElement('button');
    button.textContent = 'Send ' + text;
    button.onclick = send;
    document.getElementById('messages').append(button);
    if (!parameters.has('wait')) send();
  }</script>`,
      ),
  },
});
