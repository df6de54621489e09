/*
 * Fetches a legal text by its `service` path value and types the answer, whose text, format, usage
 * and acceptance link may each be absent.
 */
import type { LinkRecord } from '@/core/rest';
import { answer, get, serviceClass } from './frame';

/** The bank's legal texts. */
export class DisclosuresApi extends serviceClass({
  getDisclosure: get('/v4/content/legal/disclosures/{service}', answer<DisclosureAnswer>()),
}) {}

export const DisclosureUsageType = { Disabled: 'D', Visible: 'V', Required: 'R', Dismissible: 'B' } as const;
/**
 * A closed union, unlike `ServerValue`: a code outside the four is not part of the type.
 */
export type DisclosureUsageType = (typeof DisclosureUsageType)[keyof typeof DisclosureUsageType];

export const DisclosureFormat = { Text: 'TEXT', Link: 'LINK' } as const;
export type DisclosureFormat = (typeof DisclosureFormat)[keyof typeof DisclosureFormat];

export interface DisclosureAnswer {
  /** HTML. */
  content?: string;
  format?: DisclosureFormat;
  usageType?: DisclosureUsageType;
  links?: { disclosureAcceptance?: LinkRecord };
}
