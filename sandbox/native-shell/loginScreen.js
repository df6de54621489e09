/** Makes an element; `children` are elements or texts. */
function make(tag, properties = {}, ...children) {
  // Turns a login challenge described as data into form controls and gathers what is entered in
  // them. `drawScreen` picks a builder from `KINDS` by an item's type; the builder gives an
  // element and, where the kind takes input, functions that read it. On submit the typed texts are
  // tested against their rules, and the items go to the caller's `submit` only when no rule is
  // broken; the other buttons call `act`. A new drawing replaces the form's children and its
  // submit handler.
  const element = document.createElement(tag);
  // What stands under `data` becomes attributes, such as `role`; the rest is assigned as DOM
  // properties, so `className` and `hidden` take their property names.
  const { data, ...own } = properties;
  Object.assign(element, own);
  for (const [name, value] of Object.entries(data ?? {})) element.setAttribute(name, value);
  // `append` would write undefined and null out as words, so optional children are dropped here.
  element.append(...children.filter((child) => child !== undefined && child !== null && child !== ''));
  return element;
}

/**
 * A type without an entry, footers among them, is drawn as `small`.
 */
const TITLE_TAGS = { MAJOR_HEADER: 'h1', MINOR_HEADER: 'p' };
const isFooter = ({ type }) => type.endsWith('FOOTER');

const AUTOCOMPLETE = {
  username: 'username',
  password: 'current-password',
  newPassword: 'new-password',
  confirmPassword: 'new-password',
  mfaOTP: 'one-time-code',
  mfaEnrollCode: 'one-time-code',
};

/** The application's own pages open inside the app. */
function placeOf(address) {
  // Relative addresses resolve against this page. On the same host `/#help` becomes
  // `/native/#help`; another host, or an address without a hash, stays as given.
  const { host, hash } = new URL(address, location.href);
  return host === location.host && hash ? `/native/${hash}` : address;
}

/** The message of the first rule that the text breaks. */
function findFault({ length, regex, confirmation } = {}, text, valueOf) {
  // A bound that is undefined limits nothing, since comparing with it is false. With min 8, a text
  // of 7 characters gives the length message before the expression is tried.
  if (length && (text.length < length.min || text.length > length.max)) return length.message;
  if (regex && !new RegExp(regex.expression).test(text)) return regex.message;
  return confirmation && valueOf(confirmation.identifier) !== text ? confirmation.message : undefined;
}

function textInput({ challengeName, title, placeholder, isSecure, isEditable, displayText }) {
  // Only an explicit false makes the field read-only; without `isEditable` it can be edited.
  const input = make('input', {
    type: isSecure ? 'password' : 'text',
    name: challengeName,
    autocomplete: AUTOCOMPLETE[challengeName] ?? 'off',
    autocapitalize: 'none',
    value: displayText ?? '',
    readOnly: isEditable === false,
  });
  return { element: make('label', {}, title || placeholder, input), input };
}

/** Each kind gives its element and what was entered; nothing for those that only inform. */
const KINDS = {
  // `read` gives the members of the item that is sent, `text` the string that the rules test. A
  // kind without `text` is not checked, and one without `read` sends nothing.
  TEXT_INPUT(data) {
    const { element, input } = textInput(data);
    return { element, read: () => ({ value: input.value }), text: () => input.value };
  },
  RADIO_BUTTON({ challengeName, items }) {
    // The first row that can be chosen starts out checked. `chosen` may still find no row, hence
    // the optional chaining in the readers below.
    const enabled = items.find(({ disabled }) => !disabled);
    const rows = items.map(({ title, subTitle, description, value, disabled, input }) => {
      const radio = make('input', { type: 'radio', name: challengeName, value, disabled, checked: value === enabled?.value });
      const typed = input && textInput({ challengeName: `${challengeName}New`, ...input });
      // With a subtitle, only the title's first line stays beside the button and the subtitle goes
      // below it; otherwise the description takes that place.
      const row = make('div', {}, make('label', { className: 'choice' }, radio, subTitle ? title.split('\n')[0] : title));
      row.append(...[subTitle ?? description, typed?.element].filter(Boolean).map((part) => make('div', { className: 'more' }, part)));
      return { row, radio, typed, rules: input?.validators };
    });
    const chosen = () => rows.find(({ radio }) => radio.checked);
    return {
      element: make('fieldset', {}, ...rows.map(({ row }) => row)),
      read: () => ({ value: chosen()?.radio.value, response: chosen()?.typed?.input.value }),
      text: () => chosen()?.typed?.input.value,
      // The rules belong to the chosen row's own text field, not to the whole item. A row without
      // such a field gives no text, so nothing is tested.
      rules: () => chosen()?.rules,
    };
  },
  NEW_QUESTION(data) {
    const select = make('select', {}, ...data.questions.map((text) => make('option', {}, text)));
    const { element, input } = textInput(data);
    return {
      element: make('div', {}, select, element),
      read: () => ({ question: select.value, value: input.value }),
      text: () => input.value,
    };
  },
  REMEMBER_DEVICE({ title, value }) {
    const box = make('input', { type: 'checkbox', checked: value });
    return { element: make('label', { className: 'choice' }, box, title), read: () => ({ value: String(box.checked) }) };
  },
  LINK_BUTTONS: ({ buttons }) => ({
    element: make(
      'p',
      { className: 'links' },
      ...buttons.map(({ title, url, buttonDialog }) => make('a', { href: placeOf(url ?? buttonDialog.url) }, title)),
    ),
  }),
};
KINDS.SAVE_USERNAME = KINDS.REMEMBER_DEVICE;

const isForBusiness = ({ data }) => data.tabIndex === 1;

/** Draws a described screen into the form and hands over what is entered. */
export function drawScreen(form, screen, { act, submit, needsCaptcha, userName }) {
  const fields = screen.items
    // Some challenge items have nothing to show; the shell knows persons only.
    .filter((item) => item && !isForBusiness(item) && KINDS[item.type])
    .map(({ type, data }) => ({ data, ...KINDS[type](data) }));
  const valueOf = (identifier) => fields.find(({ data }) => data.identifier === identifier)?.text();

  const robot = make('input', { type: 'checkbox' });
  const captcha = make('label', { className: 'choice', hidden: !needsCaptcha }, robot, 'I am not a robot');
  // The caller fires this event when the bank asks for proof. Showing the box in place, without
  // drawing again, keeps what has been entered.
  form.addEventListener('captcha', () => (captcha.hidden = false), { once: true });

  const fault = make('p', { className: 'fault', data: { role: 'status' } });
  const titles = screen.titles ?? [];
  const drawTitle = ({ type, text }) => make(TITLE_TAGS[type] ?? 'small', {}, text);
  const buttons = screen.actions
    .filter(({ tabIndex }) => tabIndex !== 1)
    .map((action) => {
      const isSubmit = action.type === 'SUBMIT';
      const button = make('button', { type: isSubmit ? 'submit' : 'button', className: isSubmit ? '' : 'plain' }, action.title);
      if (!isSubmit) button.addEventListener('click', () => void act(action));
      return button;
    });

  // Assigned rather than added as a listener: the form outlives its screens, and an earlier
  // screen's handler would otherwise send its items as well.
  form.onsubmit = (event) => {
    event.preventDefault();
    const faults = fields.map(({ data, text, rules }) => {
      // Undefined means that there is nothing to test; an empty string is still tested, so a
      // minimum length catches a field left blank.
      const typed = text?.();
      return typed === undefined ? undefined : findFault(rules ? rules() : data.validators, typed, valueOf);
    });
    fault.textContent = faults.find(Boolean) ?? '';
    if (fault.textContent) return;
    const items = fields.filter(({ read }) => read).map(({ data, read }) => ({ identifier: data.identifier, ...read() }));
    // The proof travels as one more item, added only when the box is ticked.
    if (robot.checked) items.push({ identifier: 'Recaptcha', value: 'a person' });
    void submit(screen, items);
  };

  form.replaceChildren(
    ...titles.filter((title) => !isFooter(title)).map(drawTitle),
    ...fields.map(({ element }) => element),
    captcha,
    fault,
    ...buttons,
    ...titles.filter(isFooter).map(drawTitle),
  );
  const name = form.elements.namedItem('username');
  // Has to follow `replaceChildren`, as the field is looked up in the form. It brings the name
  // back when the screen is drawn again.
  if (name && userName) name.value = userName;
  const inputs = [...form.querySelectorAll('input:not([type="checkbox"]):not(:disabled):not([readonly]), select')];
  // Takes the first empty field, else the first input of any kind: with the user name filled in,
  // the focus lands on the password.
  (inputs.find(({ type, value }) => type !== 'radio' && !value) ?? inputs[0])?.focus();
}
