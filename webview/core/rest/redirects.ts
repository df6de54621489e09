import { buildUrl } from './buildUrl';
import { HttpMethod } from './constants';

/** A form to post to another site; with the method GET, an address to open. */
export interface RedirectForm {
  method: string;
  url: string;
  fields?: Record<string, string>;
}

/** An address to open, or a form to post. */
export type RedirectTarget = string | RedirectForm;

/** Where an answer leads. Throws the answer's status while the other site isn't ready. */
export function readRedirect({ status, redirect }: { status?: string; redirect?: RedirectForm }): RedirectTarget {
  if (!redirect || status !== 'ready') throw status;
  return redirect.method.toUpperCase() === HttpMethod.Get ? buildUrl(redirect.url, redirect.fields) : redirect;
}
