/*
 * Builds one toast as a detached element: icon, body, an optional row of buttons and the close
 * button last. It neither places the toast nor takes it off; the caller does that and hands in
 * `onClose`.
 */
import type { ToastSettings } from './types';

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, className: string, ...children: (Node | string)[]) {
  const created = document.createElement(tag);
  created.className = className;
  created.append(...children);
  return created;
}

/**
 * Index 0 gets no break, so ['One', 'Two'] gives One, br, Two, and an empty list gives nothing.
 */
const withBreaks = (lines: string[]) =>
  lines.flatMap((line, index) => (index ? [document.createElement('br'), line] : [line]));

/** Texts come from servers and customers; here they only ever become text nodes. */
export function createToastElement(settings: ToastSettings, onClose: () => void): HTMLElement {
  const { id, title, lines = [], color, buttons = [] } = settings;
  const close = element('button', 'toast-close');
  close.type = 'button';
  close.addEventListener('click', onClose);

  const body = element('div', 'toast-body');
  if (title) body.append(element('div', 'toast-title', title));
  body.append(element('div', 'toast-message', ...withBreaks(lines)));

  const toast = element('div', `toast toast-${color} ${settings.class ?? ''}`, element('span', 'toast-icon'), body);
  if (id) toast.id = id;
  if (buttons.length) {
    const row = buttons.map(({ text, className = '', onClick }) => {
      const button = element('button', className, text);
      // A button without a type submits a form around it, and an inline toast may stand in one.
      button.type = 'button';
      button.addEventListener('click', () => onClick(toast));
      return button;
    });
    toast.append(element('div', 'toast-buttons', ...row));
  }
  toast.append(close);
  return toast;
}
