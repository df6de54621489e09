/*
 * Creates and keeps the payment cards of the profile in use. Which cards exist depends on whether
 * a company is selected: a person gets the household set, the company whose first account is 2001
 * gets the workshop set, and other companies get none. Each seed names just what differs and is
 * completed with defaults and its own fresh settings. The cards stay with the profile, so changes
 * to a lock or limit are made on these same objects.
 */
import type { World } from '../area';
import { currentCompany, nameOfUser, profilePart } from '../session';
import { newCardSettings, sampleTrips, type CardSettings } from './cardSettings';

export interface BankCard extends CardSettings {
  id: string;
  /**
   * Text, while the accounts themselves have numeric ids, so one side has to be converted before
   * they are compared.
   */
  accountId: string;
  signerName?: string;
  cardType: string;
  maskedCardNumber?: string;
  cardAccessLevel: 'FULL_ACCESS' | 'READ_ONLY';
  spendLimit?: number;
  cashLimit?: number;
  /** Of the bank's theme. */
  color: 'callToAction' | 'primary' | 'grey';
  /** One fact, whichever page shows or changes it: a locked card is not activated. */
  isLocked: boolean;
}

/**
 * Only the account is compulsory; whatever else a seed leaves out comes from the defaults or stays
 * undefined.
 */
type Seed = Partial<BankCard> & Pick<BankCard, 'accountId'>;

const household = (signerName: string): Seed[] => [
  { accountId: '1001', signerName, maskedCardNumber: '*4417', spendLimit: 2500, cashLimit: 500 },
  { accountId: '1001', signerName: "Sean O'Brien", maskedCardNumber: '*4425', spendLimit: 1000, cashLimit: 300 },
  { accountId: '1002', signerName, color: 'primary' },
  { accountId: '1007', maskedCardNumber: '*7702', cardType: 'Credit card', color: 'grey' },
  { accountId: '1007', signerName, maskedCardNumber: '*7710', cardType: 'Credit card', color: 'grey', cardAccessLevel: 'READ_ONLY' },
  { accountId: '1003', signerName, maskedCardNumber: '*9034', cashLimit: 200, color: 'primary' },
];

const workshop: Seed[] = [
  { accountId: '2001', signerName: 'Rosalind Achterberg', maskedCardNumber: '*3108' },
  { accountId: '2001', signerName: 'Priya Raman', maskedCardNumber: '*3116', spendLimit: 500 },
];

function seedCards(world: World): BankCard[] {
  const company = currentCompany(world);
  const seeds = company ? (company.firstAccount === 2001 ? workshop : []) : household(nameOfUser(world));
  // The seed is spread last so that it wins over the defaults. The third household card keeps its
  // own primary color, becomes a debit card by default and gets the id card-1-3. Only the first
  // card of a person starts with trips.
  return seeds.map((seed, index) => ({
    ...newCardSettings(),
    ...(!company && index === 0 && { trips: sampleTrips(world) }),
    id: `card-${company ? company.firstAccount : 1}-${index + 1}`,
    cardType: 'Debit card',
    cardAccessLevel: 'FULL_ACCESS',
    color: 'callToAction',
    isLocked: false,
    ...seed,
  }));
}

export const cardsOf = (world: World): BankCard[] => profilePart(world, 'cards', seedCards);
