import { getAccountsState, isOfKind } from '../shared/pageState';
import type { ReferencedDisclosure } from './dashboardDisclosures';

/**
 * Puts the number of its disclosure behind the number of each account that has one, and gives the numbers in use, in
 * the order of the accounts. Accounts that were folded away, or came with another profile, get theirs when they show.
 */
export function markAccounts(disclosures: ReferencedDisclosure[], open: (number: number) => void): number[] {
  const numbers = new Set<number>();
  for (const account of getAccountsState().accounts ?? []) {
    const number = disclosures.findIndex(({ sourceProductIds }) => isOfKind(account, sourceProductIds)) + 1;
    if (!number || account.removedFromAccounts) continue;
    numbers.add(number);
    const place = document.querySelector(`.account-item > a[href="#accounts/${account.id}"] .account-number`);
    if (place && !place.querySelector('.ref-disclosure')) place.append(createMark(number, open));
  }
  return [...numbers];
}

function createMark(number: number, open: (number: number) => void): Element {
  const mark = document.createElement('a');
  mark.href = '#';
  mark.className = 'ref-disclosure';
  mark.dataset.reference = String(number);
  // Read aloud it must not become the last digit of the account number.
  mark.ariaLabel = `, Disclosure ${number}`;
  mark.append(createNumber(number));
  // The mark stands inside the link to the account, which must not be followed.
  mark.addEventListener('click', (event) => {
    event.preventDefault();
    event.stopPropagation();
    open(number);
  });
  return mark;
}

export function createNumber(number: number): Element {
  const element = document.createElement('sup');
  element.textContent = String(number);
  return element;
}
