/*
 * Describes how a payee that sends no e-bills yet can be asked for them, and what is asked.
 * ebillLinksOf picks one link from the payee's status and id, and the two sets of questions are
 * the contents for activation and enrollment.
 */
import type { EBillActivation, EBillEnrollment } from '../../webview/api/money-movement';
import { billerLogo } from './billerPages';
import type { BankRecipient } from './recipients';

/** Most billers ask on a page of their own. */
const ways: Record<string, { link: string; path: string } | undefined> = {
  'EXTERNAL:14': { link: 'ebillActivation', path: 'activation' },
  'EXTERNAL:16': { link: 'ebillEnrollment', path: 'enroll' },
};

/** Where a payee is asked for e-bills, as long as it sends none. */
export function ebillLinksOf({ id, eBillActivationStatus: status, providers }: BankRecipient) {
  // With any other status there is nothing to ask for, so the payee gets no link at all.
  if (status !== 'CAPABLE' && status !== 'REJECTED') return undefined;
  const way = ways[id];
  // The name of the link itself depends on the biller: EXTERNAL:16 gets ebillEnrollment with a
  // path ending in "enroll". A payee not listed above gets the form of its first provider.
  return way
    ? { [way.link]: { href: `/v4/mm/ebills/endpoints/${id}/${way.path}`, type: 'GET' } }
    : { ebillActivationForm: { href: `/v3/mm/ebills/providers/${providers[0]?.id}/activation-form`, type: 'GET' } };
}

/**
 * A function, because the link to the terms starts with an address that the caller supplies.
 */
export const activationQuestions = (outside: string): EBillActivation => ({
  activationFields: [{ name: 'policyNumber' }, { name: 'lastName_on_bill' }],
  serviceAddress: { line1: '12 Harbor Street', city: 'Boston', state: 'MA', postalCode: '02110' },
  suppressionOptions: [
    { option: 'TRIAL', description: 'For three more months', termsUrl: `${outside}/biller/terms` },
    { option: 'PAPER_SUPPRESSION', description: 'No longer' },
  ],
});

export const enrollmentQuestions: EBillEnrollment = {
  tokens: [
    { name: 'logo', formatType: 'BILLER_LOGO', value: billerLogo },
    { name: 'customer', formatType: 'TEXT', label: 'Customer number', valueRequired: true },
    { name: 'holder', formatType: 'TEXT', label: 'Name on your bill', valueRequired: true },
    { name: 'password', formatType: 'PASSWORD', label: 'Password for juniper.example', valueRequired: true },
    { name: 'meter', formatType: 'DIGITS_12_16', label: 'Last 5 digits of your meter', valueRequired: true },
  ],
};
