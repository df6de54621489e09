/*
 * Supplies the dashboard's disclosures, each from the bank's text if there is one and otherwise
 * from the wording built in here. The lists are read anew on each call.
 */
import { parseL10nSettings, resolveL10nValue } from '../shared/bankTexts';
import { products } from '../shared/products';

/**
 * An account gets the first disclosure whose kinds it fits, so the order decides where kinds
 * overlap.
 */
export interface ReferencedDisclosure {
  sourceProductIds: string[];
  disclosure: string;
}

/**
 * The bank's settings replace the built-in ones whole, so they must name the product ids as well
 * as the wording. The number must equal the place in the list, counted from 1: mortgages come
 * second, hence ref.2 and the mark 2.
 */
const readReferenced = (number: number, builtIn: ReferencedDisclosure): ReferencedDisclosure =>
  parseL10nSettings<ReferencedDisclosure>(`ext.dashboard.disclosures.ref.${number}`) ?? builtIn;

/** Those that belong to some kinds of account; their place in the list is the number that refers to them. */
export const readReferencedDisclosures = (): ReferencedDisclosure[] => [
  readReferenced(1, {
    sourceProductIds: products.securities,
    disclosure:
      'Investment balances show their value after the previous day’s market close (4 p.m. Eastern Time). They are updated after today’s close.',
  }),
  readReferenced(2, {
    sourceProductIds: products.mortgages,
    disclosure:
      'Mortgage balances are as of the previous day’s close of business. For current values and payoff amounts, please call customer care.',
  }),
];

/** Those that concern everybody. */
export const readUnreferencedDisclosures = (): string[] =>
  [
    'Deposit accounts linked to an investment account are shown here for your convenience. Investment and insurance products are offered through our securities company. <b>Investment products are not insured, are not deposits, are not guaranteed by the bank, and may lose value.</b>',
    'Our securities company is a registered broker-dealer and a subsidiary of the bank.',
    'Loan balances may differ from the amount needed to pay off the loan.',
  ].map((builtIn, index) => resolveL10nValue(`ext.dashboard.disclosures.${index + 1}`, builtIn));
