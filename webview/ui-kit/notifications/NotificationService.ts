import { translate } from '@/core/l10n/translate';
import { isReading, mayHaveActed, UnclearOutcome } from '@/core/rest';
import { getErrorMessages } from '@/ui-kit/format';
import { watchPlaces } from './keepFree';
import { modalWrapperSelector } from './modalWrapper';
import { ReadingNotices } from './ReadingNotices';
import { closeIcon, statusIcons } from './toastIcons';
import { CLOSING_CLASS, type ToastHost } from './ToastHost';
import {
  ToastType,
  type OnOpening,
  type ToastConfig,
  type ToasterOptions,
  type ToastRecord,
  type ToastSettings,
} from './types';

export const toasterDefaults: ToasterOptions = {
  timeout: 5000,
  pauseOnHover: true,
  position: 'topRight',
  target: '',
  class: 'toaster-container',
  closeButtonText: 'Close',
  readMoreButtonText: 'Read More',
  defaultErrorTimeout: 0,
  defaultSuccessTimeout: 0,
};

/** Longer messages show their beginning and a button for the rest. */
const LONGEST_MESSAGE = 280;

/** A caught error is a message, not a configuration: the bank's reason stands in its answer. */
function toRecord(config: ToastConfig | null | undefined): ToastRecord {
  if (config == null) return {};
  if (typeof config === 'string') return { message: config };
  return config instanceof Error || 'response' in config ? { message: config } : config;
}

/** A text of the bank by its name and bundle. */
const isDefinition = (message: object): message is { name: string; bundle?: string } =>
  !(message instanceof Error) && typeof (message as { name?: unknown }).name === 'string' && !('response' in message);

function readMessage(message: unknown, fallback: string): unknown {
  if (typeof message !== 'object' || message === null) return message;
  return isDefinition(message) ? translate(message) : getErrorMessages(message, fallback);
}

/**
 * A failed reading says that it is one, unless the bank gave a reason: lists are read again right after a payment has
 * gone out, and "Please try again" would speak of the payment.
 */
function nameReading(record: ToastRecord): ToastRecord {
  const { message, defaultText = translate('common.load-failure.text') } = record;
  return isReading(message) ? { ...record, message: message.response, defaultText } : record;
}

/** The toasts of the whole page: the application and every extension share one instance. */
export class NotificationService {
  readonly types = ToastType;
  private options: ToasterOptions = {};
  /** The refusals that stood there when the customer last pressed something. */
  private refusedBefore: Element[] = [];
  /** They say what they are about, or that something may have gone through. */
  private readonly lasting = new WeakSet<Element>();
  private readonly readings = new ReadingNotices(this);

  constructor(private readonly host: ToastHost) {
    this.configureNotifications();
    document.addEventListener('click', () => (this.refusedBefore = this.find(ToastType.Error)), true);
    watchPlaces();
  }

  /** Options left out return to their defaults. */
  configureNotifications = (options: ToasterOptions = {}): void => {
    this.options = { ...toasterDefaults, onOpening: this.onOpening, ...options };
    this.host.settings(this.options);
  };

  parseToastConfig = (config?: ToastConfig | null): ToastSettings => {
    const { message, msgArray = [], defaultText, title, onModalDialog, readMoreButtonText, onOpening, ...others } =
      toRecord(config);
    const fallback = defaultText ?? this.options.defaultText ?? '';
    const lines = [readMessage(message, fallback) ?? fallback, msgArray].flat().filter(Boolean).map(String);
    const settings: ToastSettings = { ...others, lines: lines.length || title ? lines : [fallback] };
    if (title) settings.title = title;

    if (onModalDialog && !settings.target && this.isOnModalDialog) {
      Object.assign(settings, { target: modalWrapperSelector, id: 'inline-modal-toast' });
    }
    if (!settings.target && lines.join('\n').length > LONGEST_MESSAGE) {
      settings.class = 'toaster-container read-more';
      settings.buttons = [
        {
          text: readMoreButtonText ?? this.options.readMoreButtonText ?? '',
          className: 'read-more-btn btn btn-link btn-xs',
          onClick: this.displayMore,
        },
        ...(settings.buttons ?? []),
      ];
    }
    if (onOpening) {
      settings.onOpening = (...opened) => {
        this.onOpening(...opened);
        onOpening(...opened);
      };
    }
    return settings;
  };

  displayMore = (toast: HTMLElement): void => {
    const button = toast.querySelector('.read-more-btn');
    const container = toast.querySelector('.toast-buttons');
    if (!button || !container) return;
    // The button goes; whoever pressed it by keyboard stays at the message.
    toast.focus();
    toast.classList.toggle('read-more');
    button.classList.toggle('hidden');
    if (container.childElementCount === 1) container.classList.toggle('hidden');
  };

  setStatusIcon: OnOpening = ({ color }, toast) => {
    if (color) toast.querySelector('.toast-icon')?.insertAdjacentHTML('beforeend', statusIcons[color]);
  };

  setAriaAttributes: OnOpening = ({ closeButtonText }, toast) => {
    toast.closest('.toast-wrapper')?.setAttribute('role', 'complementary');
    toast.setAttribute('role', 'alert');
    toast.tabIndex = 0;
    const close = toast.querySelector('.toast-close');
    close?.insertAdjacentHTML('beforeend', closeIcon);
    if (closeButtonText) close?.setAttribute('aria-label', closeButtonText);
  };

  onOpening: OnOpening = (settings, toast) => {
    this.setStatusIcon(settings, toast);
    this.setAriaAttributes(settings, toast);
  };

  private show(color: ToastType, timeout: number | false | undefined, config?: ToastConfig | null): void {
    const record = toRecord(config);
    const { failure = record.message } = record;
    if (this.readings.isSuperfluous(failure)) return;
    const settings = { timeout, ...this.parseToastConfig(nameReading(record)), color };
    if (color === ToastType.Error) this.removeEqual(settings);
    const toast = this.host.show(settings);
    if (settings.title || failure instanceof UnclearOutcome || mayHaveActed(failure)) this.lasting.add(toast);
    this.readings.add(toast, failure);
  }

  /** For a place that shows what it could not load, and why: no toast says it once more. */
  tellInPlace = (failure: unknown): (() => void) | undefined => this.readings.tellInPlace(failure);

  /** Takes away what was said about failed readings: the customer leaves what wanted them. */
  endReadings = (): void => this.readings.end();

  /**
   * For who leaves a page or a drawer: what was refused there means nothing elsewhere. It has been read if it stood there
   * at the last press; what has come since may itself have led away.
   */
  leaveRefusals = (isBrowsers?: boolean): void => {
    const read = isBrowsers ? this.find(ToastType.Error) : this.refusedBefore;
    read.filter((toast) => !this.lasting.has(toast)).forEach(this.hide);
  };

  /** The same refusal once more takes the place of the last one. */
  private removeEqual({ title = '', lines = [] }: ToastSettings): void {
    const text = title + lines.join('');
    for (const toast of this.find(ToastType.Error)) {
      if (toast.querySelector('.toast-body')?.textContent === text) this.hide(toast);
    }
  }

  warning = (config?: ToastConfig | null): void => this.show(ToastType.Warning, false, config);

  error = (config?: ToastConfig | null): void => this.show(ToastType.Error, this.options.defaultErrorTimeout, config);

  info = (config?: ToastConfig | null): void => this.show(ToastType.Info, false, config);

  /** What worked takes away the refusals of the tries before it, not those of what was asked for along with it. */
  success = (config?: ToastConfig | null): void => {
    this.refusedBefore.splice(0).forEach(this.hide);
    this.show(ToastType.Success, this.options.defaultSuccessTimeout, config);
  };

  /** Removes the toasts of these kinds, or all. */
  destroy = (types?: ToastType | ToastType[]): void => {
    if (!types?.length) {
      this.host.destroy();
      return;
    }
    [types].flat().flatMap(this.find).forEach(this.hide);
  };

  private find = (type: ToastType): Element[] => [...document.querySelectorAll(`.toaster-container.toast-${type}`)];

  hide = (toast: Element): void => this.host.remove(toast);

  get count(): number {
    return document.querySelectorAll(`.toaster-container:not(.${CLOSING_CLASS})`).length;
  }

  get isOnModalDialog(): boolean {
    return document.querySelector(modalWrapperSelector) !== null;
  }
}
