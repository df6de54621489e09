/*
 * Controls a framed page that runs inside the simulated app: its buttons sign customers in, switch
 * the kind of shell and send app messages, while a list shows the calls that the page makes. Each
 * load of the frame runs `follow`, which attaches observers to the new document. The buttons look
 * up `shell` when clicked, because a load brings a new one.
 */
import { startTour } from './tour.js';

const phone = document.getElementById('phone');
const calls = document.getElementById('calls');

const MESSAGES = {
  'First profile': { type: 'selectProfile', index: 0 },
  'Second profile': { type: 'selectProfile', index: 1 },
  'Accounts changed': { type: 'sectionRequiresUpdate', section: 'accounts' },
  'Approvals changed': { type: 'updateBadgeCount', feature: 'approvals' },
};

function addChoice(id, label, choose) {
  const button = document.createElement('button');
  button.type = 'button';
  button.textContent = label;
  button.addEventListener('click', () => choose(button));
  document.getElementById(id).append(button);
  return button;
}

function showCall({ type, data }) {
  // The promise id only matches an answer to its call, so the list leaves it out.
  const { promiseId: _, ...rest } = data;
  const entry = document.createElement('li');
  const name = document.createElement('b');
  name.textContent = type;
  entry.append(name, Object.keys(rest).length ? ` ${JSON.stringify(rest)}` : '');
  calls.append(entry);
  calls.scrollTop = calls.scrollHeight;
}

const bar = document.getElementById('bar');

/** The app's own bar: on every page below a menu's first one, its title and the way back. Payments to people bring their own. */
function showBar() {
  const { location, document: content } = phone.contentWindow;
  const [area = '', ...rest] = location.hash.replace(/^#\/?/, '').split('/');
  // `#/accounts/overview` and `#/accounts` hide the bar, while `#/accounts/12` shows it.
  bar.hidden = !rest.length || rest.join('/') === 'overview' || ['pre-auth', 'zelle'].includes(area);
  const title = content.querySelector('main h1, h1')?.textContent.trim() || content.title;
  const shown = document.getElementById('title');
  if (shown.textContent !== title) shown.textContent = title;
}

document.getElementById('back').addEventListener('click', () => phone.contentWindow.history.back());

function follow() {
  const page = phone.contentWindow;
  showBar();
  // Headings can change without a change of the hash, so the content is watched as well as the
  // address.
  new MutationObserver(showBar).observe(phone.contentDocument.body, { childList: true, subtree: true });
  page.addEventListener('hashchange', showBar);
  // Without a shell in the page there are no calls to follow; the list and the pressed button stay
  // as they were.
  if (!page.shell) return;
  calls.replaceChildren();
  // Calls made before the load event have already been announced, so they are copied from the
  // record first; the listener then adds later ones.
  page.shell.calls.forEach(showCall);
  page.addEventListener('shell:call', ({ detail }) => showCall(detail));
  document.querySelectorAll('#kinds button').forEach((button) => {
    button.setAttribute('aria-pressed', String(button.textContent === page.shell.kind));
  });
}

phone.addEventListener('load', follow);
// If the frame finished loading before this module ran, its load event is already gone.
if (phone.contentDocument?.readyState === 'complete') follow();

for (const kind of ['android', 'ios', 'channel']) {
  addChoice('kinds', kind, () => phone.contentWindow.location.assign(`/native/?shell=${kind}`));
}
for (const [label, message] of Object.entries(MESSAGES)) {
  addChoice('messages', label, () => phone.contentWindow.shell?.send(message));
}
addChoice('own-pages', 'Feature tour', () => startTour(() => phone.contentWindow.shell?.send({ type: 'featureTourCompleted' })));

const customers = await (await fetch('/_control/customers')).json();
for (const { userName, name, about } of customers) {
  addChoice('customers', name, async () => {
    await fetch('/_control/sign-in', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ customer: userName }),
    });
    // Waits for the sign-in's answer, so that the page starts with the new customer's session.
    phone.contentWindow.location.assign('/native/');
  }).title = about;
}
