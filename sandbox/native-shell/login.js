import { drawScreen } from './loginScreen.js';

/* global APITransformer */
const CHALLENGE = '/veltorest/v3/auth/challenge';

const parameters = new URLSearchParams(location.search);
// Of other pages' words the app knows nothing, nor once this page has loaded itself anew.
if (parameters.has('errorMessage') && !document.referrer.startsWith(`${location.origin}/`)) {
  parameters.delete('errorMessage');
  history.replaceState(null, '', `?${parameters}`);
}

const message = document.getElementById('message');
const question = document.getElementById('question');
const form = document.getElementById('screen');

function say(text = '') {
  message.textContent = text;
  message.hidden = !text;
}

async function request(path, body) {
  const response = await fetch(path, {
    method: body === undefined ? 'GET' : 'POST',
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  const text = await response.text();
  if (response.ok) return text;
  throw Object.assign(new Error(JSON.parse(text || '{}').message ?? 'The bank can’t be reached.'), { status: response.status });
}

const { settings, resources } = JSON.parse(await request('/veltorest/v3/startup/ui'));

/** What the app lends to the transformer. */
const context = {
  l10nTranslator: {
    translate(key, values) {
      if (!(key in resources)) console.error(`There is no text for ${key}.`);
      return (resources[key] ?? key).replace(/\{\{(\w+)\}\}/g, (whole, name) => values[name] ?? whole);
    },
  },
  companyAttributesProvider: {
    stringValueFor: (key) => String(settings[key] ?? ''),
    boolValueFor: (key) => ['true', '1'].includes(String(settings[key] ?? '')),
    intValueFor: (key) => Number.parseInt(settings[key] ?? '0', 10),
  },
  requestSender: { performOOBRequest() {} },
};

/** Waits for the customer's decision; true without a question. */
function mayGoOn(dialog) {
  if (!dialog) return Promise.resolve(true);
  const [title, text, no, yes] = question.querySelectorAll('h2, p, button');
  title.textContent = dialog.title ?? '';
  text.textContent = dialog.message;
  no.textContent = dialog.cancel;
  yes.textContent = dialog.confirm;
  question.returnValue = '';
  question.showModal();
  return new Promise((resolve) => {
    question.addEventListener('close', () => resolve(question.returnValue === 'yes'), { once: true });
  });
}

/** The application hands names over in encoded form. This one survives a refusal, which draws the screen anew. */
let userName = decodeURIComponent(parameters.get('username') ?? '');

/** Where the way back leads from the screen of a chosen method. */
let methodSelection;

/** True once the bank has asked for proof that a person signs in. */
let needsCaptcha = false;

function show(reply) {
  const { challenge } = JSON.parse(reply);
  const screen = JSON.parse(APITransformer.convertChallenge(reply, context));
  if (screen.isAuthenticated) {
    location.assign('/native/');
    return;
  }
  say(screen.titles?.some(({ text }) => text === challenge.message?.text) ? '' : challenge.message?.text);
  draw(screen);
}

function draw(screen) {
  drawScreen(form, screen, { act, submit, needsCaptcha, userName });
}

async function attempt(work) {
  const buttons = [...form.querySelectorAll('button')];
  for (const button of buttons) button.disabled = true;
  say();
  try {
    await work();
  } catch (error) {
    if (error.status === 412) {
      needsCaptcha = true;
      form.dispatchEvent(new Event('captcha'));
    }
    say(error.message);
  } finally {
    for (const button of buttons) button.disabled = false;
  }
}

const submit = (screen, items) =>
  attempt(async () => {
    userName = form.elements.namedItem('username')?.value ?? userName;
    const { type, isAuthenticated, previousItems, token } = screen;
    const answer = APITransformer.convertResponse(JSON.stringify({ type, items, isAuthenticated, previousItems, token }));
    // The choice of a method leads to a screen that is there already.
    if (type === 'NEW_MFA_METHOD_SELECTION') {
      methodSelection = screen;
      draw(JSON.parse(answer));
    } else show(await request(CHALLENGE, JSON.parse(answer)));
  });

async function act({ type, challenge, dialog }) {
  if (!(await mayGoOn(dialog))) return;
  if (type === 'BACK' && !challenge) {
    draw(methodSelection);
    return;
  }
  await attempt(async () => {
    if (type === 'CANCEL' || type === 'BACK') {
      const { token } = JSON.parse(challenge ?? '{}');
      await request(`${CHALLENGE}/cancel`, { token });
      show(await request(CHALLENGE));
    } else {
      show(await request(CHALLENGE, JSON.parse(challenge)));
    }
  });
}

await attempt(async () => show(await request(CHALLENGE)));
if (parameters.has('errorMessage')) say(parameters.get('errorMessage'));
