import type { World } from '../area';
import { currentCompany, profilePart } from '../session';
import { newCardSettings, sampleTrips, type CardSettings } from './cardSettings';

export interface BankCard extends CardSettings {
  id: string;
  accountId: string;
  signerName?: string;
  cardType: string;
  maskedCardNumber?: string;
  cardAccessLevel: 'FULL_ACCESS' | 'READ_ONLY';
  spendLimit?: number;
  cashLimit?: number;
  color: string;
  /** One fact, whichever page shows or changes it: a locked card is not activated. */
  isLocked: boolean;
}

type Seed = Partial<BankCard> & Pick<BankCard, 'accountId'>;

const TEAL = '#0b6a78';
const NAVY = '#123c5a';
const RUST = '#9a4a1f';

const household: Seed[] = [
  { accountId: '1001', signerName: 'Maya Lindqvist-Okafor', maskedCardNumber: '*4417', spendLimit: 2500, cashLimit: 500 },
  { accountId: '1001', signerName: "Sean O'Brien", maskedCardNumber: '*4425', spendLimit: 1000, cashLimit: 300 },
  { accountId: '1002', signerName: 'Maya Lindqvist-Okafor', color: NAVY },
  { accountId: '1007', maskedCardNumber: '*7702', cardType: 'Credit card', color: RUST },
  { accountId: '1007', signerName: 'Maya Lindqvist-Okafor', maskedCardNumber: '*7710', cardType: 'Credit card', color: RUST, cardAccessLevel: 'READ_ONLY' },
  { accountId: '1003', signerName: 'Maya Lindqvist-Okafor', maskedCardNumber: '*9034', cashLimit: 200, color: NAVY },
];

const workshop: Seed[] = [
  { accountId: '2001', signerName: 'Rosalind Achterberg', maskedCardNumber: '*3108' },
  { accountId: '2001', signerName: 'Priya Raman', maskedCardNumber: '*3116', spendLimit: 500 },
];

function seedCards(world: World): BankCard[] {
  const company = currentCompany(world);
  const seeds = company ? (company.firstAccount === 2001 ? workshop : []) : household;
  return seeds.map((seed, index) => ({
    ...newCardSettings(),
    ...(!company && index === 0 && { trips: sampleTrips(world) }),
    id: `card-${company ? company.firstAccount : 1}-${index + 1}`,
    cardType: 'Debit card',
    cardAccessLevel: 'FULL_ACCESS',
    color: TEAL,
    isLocked: false,
    ...seed,
  }));
}

export const cardsOf = (world: World): BankCard[] => profilePart(world, 'cards', seedCards);

/** What the card looks like in the wallet. */
export const pictureOf = ({ color, signerName = '' }: BankCard): string =>
  `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="238" height="150" viewBox="0 0 238 150">' +
      `<rect width="238" height="150" rx="12" fill="${color}"/><rect x="20" y="52" width="34" height="26" rx="5" fill="#e5c477"/>` +
      '<text x="20" y="32" font-family="sans-serif" font-size="16" font-weight="bold" fill="#fff">QUORVAN</text>' +
      `<text x="20" y="130" font-family="sans-serif" font-size="13" fill="#fff">${signerName}</text></svg>`,
  )}`;
