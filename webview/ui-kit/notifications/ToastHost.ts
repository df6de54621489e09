import { keyframes, styleClass } from '@/ui-kit/style';
import { Countdown } from './Countdown';
import { createToastElement } from './createToastElement';
import { keepFree } from './keepFree';
import type { ToastSettings } from './types';

export const CLOSING_CLASS = 'toast-closing';
const CLOSING_TIME = 200;

const arrive = keyframes({ from: { opacity: 0, transform: 'translateY(-8px)' } });
const motion = styleClass({
  animation: `${arrive} ${CLOSING_TIME}ms ease-out`,
  transition: `opacity ${CLOSING_TIME}ms`,
  [`&.${CLOSING_CLASS}`]: { opacity: 0 },
});

/** Inside another element a toast takes that element's width. */
const inlineHolder = styleClass({ '& > .toaster-container': { width: '100%', margin: '0 0 1rem' } });

function findOrCreate(parent: Element, selector: string, className: string): Element {
  const existing = parent.querySelector(`:scope > ${selector}`);
  if (existing) return existing;
  const holder = document.createElement('div');
  holder.className = className;
  parent.prepend(holder);
  return holder;
}

function holderOf({ target, position = 'topRight' }: ToastSettings): Element {
  // The last match is the one on top. A toast whose place is gone must still be seen.
  const parent = target && [...document.querySelectorAll(target)].at(-1);
  if (parent) return findOrCreate(parent, '.toast-inline', `toast-inline ${inlineHolder}`);
  const positionClass = `toast-position-${position}`;
  return findOrCreate(document.body, `.toast-wrapper.${positionClass}`, `toast-wrapper ${positionClass}`);
}

/** Puts toasts on the page and takes them off again. */
export class ToastHost {
  private defaults: ToastSettings = {};
  private readonly onRemoved = new WeakMap<Element, () => void>();

  /** Settings of every later toast. */
  settings(defaults: ToastSettings): void {
    this.defaults = defaults;
  }

  show(options: ToastSettings): HTMLElement {
    const settings = { ...this.defaults, ...options };
    const toast = createToastElement(settings, () => this.close(toast));
    if (settings.id) this.remove(document.querySelector(`.toast#${CSS.escape(settings.id)}`));
    this.place(toast, settings);
    settings.onOpening?.(settings, toast);
    keepFree();
    return toast;
  }

  /** Shows any element as a toast. */
  place(toast: HTMLElement, settings: ToastSettings, onRemoved?: () => void): void {
    toast.classList.add(motion);
    holderOf(settings).append(toast);
    const countdown = settings.timeout ? new Countdown(settings.timeout, () => this.close(toast)) : undefined;
    this.onRemoved.set(toast, () => {
      countdown?.pause();
      onRemoved?.();
    });
    if (!countdown || settings.pauseOnHover === false) return;
    // Moves rather than arrivals: a toast that opens under the place of the last tap or a resting pointer isn't being read.
    for (const name of ['mousemove', 'focusin']) toast.addEventListener(name, countdown.pause);
    for (const name of ['mouseleave', 'focusout']) toast.addEventListener(name, countdown.resume);
  }

  close(toast: Element): void {
    toast.classList.add(CLOSING_CLASS);
    setTimeout(() => this.remove(toast), CLOSING_TIME);
  }

  /** Without the closing motion. */
  remove(toast: Element | null): void {
    if (!toast) return;
    const holder = toast.parentElement;
    toast.remove();
    if (holder?.matches('.toast-wrapper, .toast-inline') && !holder.childElementCount) holder.remove();
    this.onRemoved.get(toast)?.();
    this.onRemoved.delete(toast);
  }

  destroy(): void {
    for (const toast of document.querySelectorAll('.toast-wrapper > *, .toast-inline > *')) this.remove(toast);
  }
}
