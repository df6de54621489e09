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

export const buildLinkUrl = ({ url, fields }: RedirectForm): string => buildUrl(url, fields);

/** The address of a link that is followed by GET; any other link comes back as it is. */
export const linkToGetUrl = <Link extends RedirectForm | undefined>(link: Link): string | Link =>
  link?.method?.toUpperCase() === HttpMethod.Get ? buildLinkUrl(link) : link;

/** Where an answer leads. Throws the answer's status while the other site isn't ready. */
export function resolveExternalRedirect({ status, redirect }: { status?: string; redirect?: RedirectForm }): RedirectTarget {
  if (!redirect || status !== 'ready') throw status;
  return linkToGetUrl(redirect);
}
