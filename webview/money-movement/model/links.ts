import { buildUrl } from '@/core/rest';

/** How the server leads to a partner's site. */
export interface RedirectLink {
  url: string;
  method?: string;
  fields?: Record<string, string>;
}

const buildLinkUrl = ({ url, fields }: RedirectLink): string => buildUrl(url, fields);

/** The address of a link that is followed by GET; any other link comes back as it is. */
export const linkToGetUrl = (link: RedirectLink | undefined): string | RedirectLink | undefined =>
  link?.method?.toLowerCase() === 'get' ? buildLinkUrl(link) : link;
