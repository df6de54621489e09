import { createContext, useContext } from 'react';
import type { CryptoLink } from '@/api/crypto';
import { followLink } from '@/core/rest';
import { cryptoApi } from './cryptoRequests';
import { hasCryptoReadPermission } from './useCryptoEnabled';

/** The places in the area's screens that show a text of the bank's lawyers. */
export const CryptoDisclosureType = {
  TermsAndConditions: 'termsAndConditions',
  DrawerLearnInfo: 'drawerLearnInfo',
  DrawerEnrollTosInfo: 'drawerEnrollTosInfo',
  DrawerEnrollInfo: 'drawerEnrollInfo',
  DrawerTaxUpdateInfo: 'drawerTaxUpdateInfo',
  DrawerTaxUpdateCertificationStatement: 'drawerTaxUpdateCertificationStatement',
  TradeReceiptInfo: 'tradeReceiptInfo',
  TradeReviewBuyInfo: 'tradeReviewBuyInfo',
  TradeReviewSellInfo: 'tradeReviewSellInfo',
  TradeInfo: 'tradeInfo',
  TradeInfoBuy: 'tradeInfoBuy',
  SignUpIncentiveDisclaimer: 'signUpIncentiveDisclaimer',
} as const;
export type CryptoDisclosureType = (typeof CryptoDisclosureType)[keyof typeof CryptoDisclosureType];

export interface CryptoDisclosureRecord {
  /** HTML. */
  content?: string;
  /** Present while the customer's acceptance is due. */
  links?: { disclosureAcceptance?: CryptoLink };
}

export interface CryptoLinks {
  /** For the customer: a phone number, a page. */
  cryptoSupportLinks: Record<string, CryptoLink | undefined>;
  /** Null: it couldn't be read. */
  cryptoDisclosureLinks: Record<string, CryptoDisclosureRecord | null | undefined>;
}

/** A link that can be read is read at once, all others are handed on as they are. */
export async function loadCryptoLinks(): Promise<CryptoLinks> {
  const links: CryptoLinks = { cryptoSupportLinks: {}, cryptoDisclosureLinks: {} };
  if (!hasCryptoReadPermission()) return links;
  const { data } = await cryptoApi.getLinks();
  await Promise.all(
    Object.entries(data).map(async ([name, link]) => {
      if (link.type === 'GET') links.cryptoDisclosureLinks[name] = await followLink(link).catch(() => null);
      else links.cryptoSupportLinks[name] = link;
    }),
  );
  return links;
}

export interface CryptoLinksState extends Partial<CryptoLinks> {
  /** Nobody knows which there are. */
  haveLinksFailed?: boolean;
  /** Loads them again, after a failure. */
  reloadCryptoLinks?: () => Promise<unknown>;
}

export const CryptoLinksContext = createContext<CryptoLinksState>({});

/** Empty while the links load, and after a failure. */
export const useCryptoLinks = (): CryptoLinksState => useContext(CryptoLinksContext);

/** Whether that text couldn't be read; without a type, any of them. */
export function isUnread({ cryptoDisclosureLinks, haveLinksFailed = false }: CryptoLinksState, type?: CryptoDisclosureType) {
  if (!cryptoDisclosureLinks) return haveLinksFailed;
  return type ? cryptoDisclosureLinks[type] === null : Object.values(cryptoDisclosureLinks).includes(null);
}

/** Where the customer finds help, as parameters of a text. */
export function useSupportLinks() {
  const { cryptoSupportLinks } = useCryptoLinks();
  const callUsNumber = cryptoSupportLinks?.callUsNumber?.href ?? '';
  const supportPage = cryptoSupportLinks?.supportPage?.href ?? '';
  return { callUsNumber, supportPage, callUsExternalLink: callUsNumber, supportExternalLink: supportPage };
}
