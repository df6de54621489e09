import { getSetting } from '../host-contract';

declare global {
  interface Window {
    /** The CAPTCHA service's script. */
    grecaptcha?: {
      render?: (element: Element, options: { sitekey: string | undefined }) => unknown;
      /** Throws while no widget is drawn. */
      getResponse: (widgetId: unknown) => string;
      reset: (widgetId: unknown) => void;
    };
    /** The service calls it as soon as it can draw. */
    onCaptchaLoad?: () => void;
  }
}

const CONTAINER_CLASS = 'g-recaptcha';
const SERVICE = 'https://www.google.com/recaptcha/api.js';
const RETRY = 100;
const PATIENCE = 5000;

/** The one widget of the page, from its place to its answer. */
export class CaptchaManager {
  /** A place for the widget is there, and the service's script has been asked for. */
  isLoaded = false;
  /** Absent until the widget is drawn. */
  widgetId: unknown;

  constructor() {
    window.onCaptchaLoad = this.render;
  }

  get captchaContainerEl(): Element | null {
    return document.querySelector(`.${CONTAINER_CLASS}`);
  }

  isPageHasCaptchaContainerEl(): boolean {
    return this.captchaContainerEl !== null;
  }

  removeCaptchaContainerEl(): void {
    this.captchaContainerEl?.remove();
    this.widgetId = undefined;
  }

  requireResponse(): boolean {
    return this.isPageHasCaptchaContainerEl() && Boolean(this.getResponse());
  }

  /** Asks only a widget that is drawn: the service throws otherwise, and no request would leave the page any more. */
  getResponse(): string | undefined {
    return this.widgetId === undefined ? undefined : window.grecaptcha?.getResponse(this.widgetId);
  }

  /** Clears the widget on the page: the service takes each answer once. One that can't be cleared is drawn anew. */
  reset(): void {
    const container = this.captchaContainerEl;
    if (this.widgetId === undefined || !container) return;
    try {
      window.grecaptcha?.reset(this.widgetId);
    } catch (error) {
      console.warn('The CAPTCHA could not be cleared.', error);
      container.replaceWith(container.cloneNode());
      this.widgetId = undefined;
      setTimeout(this.render);
    }
  }

  createCaptchaContainer(classNames = ''): HTMLElement {
    const container = document.createElement('div');
    container.className = `${CONTAINER_CLASS} ${classNames}`.trim();
    return container;
  }

  /** Puts the widget into the first element of that kind as soon as there is one; a widget on the page is cleared. */
  load(hostSelector: string, classNames = '', waited = 0): void {
    if (this.isLoaded && this.isPageHasCaptchaContainerEl()) {
      this.reset();
      return;
    }
    const place = document.querySelector(hostSelector);
    if (place) {
      this.isLoaded = true;
      this.widgetId = undefined;
      place.append(this.createCaptchaContainer(classNames));
      this.requestScript();
    } else if (waited < PATIENCE) {
      setTimeout(() => this.load(hostSelector, classNames, waited + RETRY), RETRY);
    } else {
      throw new Error(`Could not find ${hostSelector} to render recaptcha`);
    }
  }

  private readonly render = (): void => {
    const container = this.captchaContainerEl;
    if (!container || container.hasChildNodes()) return;
    const sitekey = getSetting('consumerAuthentication.recaptcha.siteApiKey');
    this.widgetId = window.grecaptcha?.render?.(container, { sitekey });
  };

  private requestScript(): void {
    if (window.grecaptcha?.render) {
      // Not at once: whatever the service makes of it, the request that asked for the widget ends as it would have.
      setTimeout(this.render);
      return;
    }
    const script = document.createElement('script');
    const address = getSetting('consumerAuthentication.recaptcha.script.url') || SERVICE;
    script.src = `${address}?onload=onCaptchaLoad&render=explicit`;
    script.async = true;
    script.nonce = window.CSP_NONCE ?? '';
    script.onerror = () => {
      script.remove();
      this.removeCaptchaContainerEl();
    };
    document.head.append(script);
  }
}
