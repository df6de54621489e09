/*
 * Runs the page module against a hand-made document and account list and checks the marks and
 * paragraphs it leaves there. The state is given as a function over the shared variable accounts,
 * so a test sets accounts, calls draw for matching rows and then update, in that order.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { l10nKeyExists, translate } from '@/core/l10n';

type Update = (isShown: boolean) => void;
let update: Update;
let accounts: { id: number; sourceProductId: string; removedFromAccounts?: boolean }[];

/**
 * Draws the rows anew without any marks, as a page does that has replaced its list.
 */
const draw = () => {
  const items = accounts.map(({ id }) => `<li class="account-item"><a href="#accounts/${id}"><i class="account-number">*1</i></a></li>`);
  document.body.innerHTML = `<div class="split-layout-grid"><ul>${items.join('')}</ul></div>`;
};
const marks = () => [...document.querySelectorAll('.account-number')].map(({ textContent }) => textContent);
const paragraphs = () => [...document.querySelectorAll('#disclosures p')].map(({ id }) => id);

// The page module reads its disclosures while it loads, so state and translations are set up
// before the import.
beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.stubGlobal('matchMedia', () => ({ matches: true }));
  givenState(() => ({ accounts: { accounts } }));
  velto.lib = { translations: { t: translate, exists: l10nKeyExists } };
  await import('./page');
  update = velto.extensionPages!.disclosures as Update;
});

it('marks follow the accounts: another profile’s, and those that come back into view', () => {
  accounts = [{ id: 1, sourceProductId: 'CHK' }];
  draw();
  update(true);
  expect(paragraphs()).toEqual(['', '', '']);

  // The text of a mark follows the *1 already there: *12 is *1 with mark 2. Both MTG products
  // share number 2, so three accounts give two numbered paragraphs, in order of first appearance.
  // The second update must add nothing.
  accounts = ['MTG30', 'SEC1', 'MTG15'].map((sourceProductId, id) => ({ id, sourceProductId }));
  draw();
  update(true);
  update(true);
  expect(marks()).toEqual(['*12', '*11', '*12']);
  expect(paragraphs()).toEqual(['ref-2', 'ref-1', '', '', '']);

  // Puts back a bare first row, drops the last account and flags SEC1 as removed: the row must be
  // marked again and ref-1 must go.
  document.querySelector('li')!.outerHTML = '<li class="account-item"><a href="#accounts/0"><i class="account-number">*1</i></a></li>';
  accounts.pop();
  accounts[1]!.removedFromAccounts = true;
  update(true);
  expect(marks()[0]).toBe('*12');
  expect(paragraphs()).toEqual(['ref-2', '', '', '']);

  update(false);
  expect(document.querySelector('section')).toBeNull();
});

it('a press on a mark opens its disclosure and not the account', () => {
  accounts = [{ id: 1, sourceProductId: 'SEC1' }];
  draw();
  update(true);
  // The mark sits inside the account's link, so its click would reach this listener if it were let
  // through.
  const followed = vi.fn();
  document.querySelector('a')!.addEventListener('click', followed);
  document.querySelector<HTMLElement>('.ref-disclosure sup')!.click();
  expect(followed).not.toHaveBeenCalled();
  expect(document.getElementById('disclosures')!.className).toBe('disclosure');
  expect(document.getElementById('toggleDisclosures')!.textContent).toBe('Hide Disclosures');
  expect(document.querySelector('.focus')?.id).toBe('ref-1');
});
