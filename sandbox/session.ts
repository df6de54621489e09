import { randomUUID } from 'node:crypto';
import type { World } from './area';
import { companies, findCustomer, type Company, type Customer } from './customers';
import type { BankWorld } from './world';

interface Session {
  csrfToken: string;
  selectedProfileIndex: number;
  signedIn: boolean;
}

const sessions = new WeakMap<World, Session>();

function sessionOf(world: World): Session {
  let session = sessions.get(world);
  if (!session) {
    session = { csrfToken: randomUUID(), selectedProfileIndex: 0, signedIn: false };
    sessions.set(world, session);
  }
  return session;
}

/** From here on the world shows this customer's money, as it was left when the customer was last signed in. */
export function signIn(world: World, customerName: string): void {
  const customer = findCustomer(customerName);
  if (!customer) throw new Error(`There is no customer "${customerName}".`);
  (world as BankWorld).owner = customer.userName;
  sessions.set(world, { csrfToken: randomUUID(), selectedProfileIndex: 0, signedIn: true });
}

export function signOut(world: World): void {
  (world as BankWorld).owner = '';
  sessions.delete(world);
}

export const isSignedIn = (world: World): boolean => sessionOf(world).signedIn;

/** The token that answers carry as `csrfToken`; every sign-in makes a new one. */
export const csrfToken = (world: World): string => sessionOf(world).csrfToken;

/** A customer's own record as it was left, also while nobody is signed in. */
export const recordOf = (world: World, customer: Customer): Customer =>
  (world as BankWorld).partOf(customer.userName, 'customer', () => structuredClone(customer));

/** The signed-in customer's own record; what an area changes in it, the next session answer shows. */
export function currentCustomer(world: World): Customer {
  const customer = findCustomer((world as BankWorld).owner);
  if (!customer) throw new Error('Nobody is signed in.');
  return recordOf(world, customer);
}

/** One thing less to set up. */
export function settle(world: World, what: string): void {
  if (!isSignedIn(world)) return;
  const { owes } = currentCustomer(world);
  if (!owes) return;
  owes.setupSteps = owes.setupSteps.filter((step) => step !== what);
  owes.tos = owes.tos.filter((service) => service !== what);
  if (what === 'paperless') owes.paperless = false;
}

export const selectedProfileIndex = (world: World): number => sessionOf(world).selectedProfileIndex;

export function selectProfile(world: World, index: number): boolean {
  if (!currentCustomer(world).profiles[index]) return false;
  sessionOf(world).selectedProfileIndex = index;
  return true;
}

export const currentProfile = (world: World) => {
  const { profiles } = currentCustomer(world);
  return profiles[selectedProfileIndex(world)] ?? profiles[0]!;
};

/** As approvers read it. */
export const nameOfUser = (world: World): string => {
  const { firstName, lastName } = currentProfile(world);
  return `${firstName} ${lastName}`;
};

/** The company in use; undefined while somebody banks for themselves. */
export function currentCompany(world: World): Company | undefined {
  // The name in the customer's record may be changed; the one of the beginning stays.
  const profile = findCustomer((world as BankWorld).owner)?.profiles[selectedProfileIndex(world)];
  return companies.find(({ businessName }) => businessName === profile?.businessName);
}

/**
 * What the profile in use owns: accounts, payees, transfers, alerts. A company's
 * is the same for everybody who signs in for it.
 */
export function profilePart<T>(world: World, key: string, seed: (world: World) => T): T {
  const bankWorld = world as BankWorld;
  const company = currentCompany(world);
  return bankWorld.partOf(company ? `company ${company.firstAccount}` : `person ${bankWorld.owner}`, key, seed);
}
