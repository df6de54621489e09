/*
 * Holds fixed lookup data for payments: banks keyed by routing number, and the companies a
 * customer can pay. Both tables build their addresses with the same helper. The merchant search
 * pads the name and the typed text with a leading space, so a match has to start at a word: "gas"
 * finds Acorn Gas and Juniper Gas, while "corn" finds nothing. Empty text becomes a lone space and
 * returns the whole directory.
 */
import type { Merchant, PostalAddress } from '../../webview/api/money-movement';

interface OtherBank {
  fiName: string;
  /**
   * Left out for a bank that has no branch list here, so a reader has to handle undefined.
   */
  branches?: PostalAddress[];
}

/**
 * Sets no second address line; an entry that needs one spreads the result and adds line2, as the
 * water district does.
 */
const branch = (line1: string, city: string, state: string, postalCode: string): PostalAddress => ({ line1, city, state, postalCode });

/** By routing number; all others are unknown. */
export const banks: Record<string, OtherBank | undefined> = {
  110000000: { fiName: 'Quorvan Bank' },
  220000000: { fiName: 'Quorvan Bank' },
  330000000: {
    fiName: 'First Ferry & Trust, N.A.',
    branches: [
      branch('1 Ferry Plaza', 'Portland', 'ME', '04101'),
      branch('48 Congress Street', 'Boston', 'MA', '02109'),
      branch('900 Elm Street', 'Manchester', 'NH', '03101'),
      branch('15 State Street', 'Montpelier', 'VT', '05602'),
      branch('77 Thames Street', 'Newport', 'RI', '02840'),
      branch('230 Main Street', 'Hartford', 'CT', '06106'),
      branch('6 Harbor Road', 'Bar Harbor', 'ME', '04609'),
    ],
  },
  123456780: { fiName: 'Ridgeway Savings Bank' },
};

/** The directory of companies that take payments. */
export const merchants: Merchant[] = [
  {
    merchantId: 501,
    name: 'Acacia Pharmacy',
    address: branch('18 Brattle Street', 'Cambridge', 'MA', '021381234'),
    phoneNumber: '6175550110',
  },
  {
    merchantId: 502,
    name: 'Acadia Regional Water and Sewer District',
    address: { ...branch('400 Reservoir Road', 'Ellsworth', 'ME', '04605'), line2: 'Billing Office' },
    phoneNumber: '2075550177',
  },
  { merchantId: 503, name: 'Acorn Gas', address: branch('2 Pipeline Way', 'Worcester', 'MA', '01608') },
  { merchantId: 504, name: 'Acre Insurance' },
  {
    merchantId: 505,
    name: 'Northern Grid',
    address: branch('1 Turbine Place', 'Concord', 'NH', '03301'),
    merchantZipRequired: true,
    phoneNumber: '6035550120',
  },
  { merchantId: 506, name: 'Juniper Gas', address: branch('31 Valley Street', 'Providence', 'RI', '02908') },
];

/** Companies of the directory with a word that begins so. */
export const searchMerchants = (text: string): Merchant[] =>
  merchants.filter(({ name }) => ` ${name.toLowerCase()}`.includes(` ${text.trim().toLowerCase()}`));
