export const ToastType = { Warning: 'warning', Error: 'error', Info: 'info', Success: 'success' } as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

export interface ToastButton {
  text: string;
  className?: string;
  onClick: (toast: HTMLElement) => void;
}

export type OnOpening = (settings: ToastSettings, toast: HTMLElement) => void;

/** What the page needs to show one toast. Every text becomes a text node. */
export interface ToastSettings {
  /** Takes the place of the toast on show that has the same id. */
  id?: string;
  title?: string;
  lines?: string[];
  color?: ToastType;
  class?: string;
  /** Milliseconds; 0 or false keeps the toast until it is closed. */
  timeout?: number | false;
  pauseOnHover?: boolean;
  position?: string;
  /** Selector of the element that holds the toast in place of the page's corner. */
  target?: string;
  buttons?: ToastButton[];
  closeButtonText?: string;
  onOpening?: OnOpening;
  [option: string]: unknown;
}

/** Options of the service: settings of every toast, and the texts and times it fills in. */
export interface ToasterOptions extends ToastSettings {
  readMoreButtonText?: string;
  defaultErrorTimeout?: number;
  defaultSuccessTimeout?: number;
  /** Shown when a toast is asked for without a message. */
  defaultText?: string;
}

export interface ToastRecord {
  /** A text; or a list, an error or an answer of the server, which hold their own texts. */
  message?: unknown;
  /** What failed, where the message tells of it in words of its own: what is known of the request decides how long it stays. */
  failure?: unknown;
  /** Further lines. */
  msgArray?: string[];
  defaultText?: string;
  title?: string;
  /** Shows the toast inside the open dialog, when there is one. */
  onModalDialog?: boolean;
  target?: string;
  readMoreButtonText?: string;
  onOpening?: OnOpening;
  timeout?: number | false;
  id?: string;
  buttons?: ToastButton[];
  [option: string]: unknown;
}

/** A message, a record, or the error of a failed request as it was caught. */
export type ToastConfig = string | Error | ToastRecord;
