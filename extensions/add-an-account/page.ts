import { createElement } from 'react';
import { kit, loadKit, translate, type ExtensionContext } from '../host-contract';
import { BANK_TEXTS } from '../shared/bankTexts';
import { providePage } from '../shared/later';
import { waitForSelector } from '../shared/waitForSelector';

/** Marks the place at once; the button in it is drawn a little later. */
const PLACE = 'add-external-account';
/** How long the page may take to show its options. */
const PATIENCE = 3_000;

/** Phones show the options in a sheet, which has its entries only while it is open; wider windows have a menu. */
const SHEET_BUTTON = '.page-heading-children button:has(.fa-ellipsis-h)';
const SHEET_ENTRY = '.mobile-account-options-drawer .velto-drawer-content button.default';
const MENU_ENTRY = '.account-options-button ~ * button.menu-list-item';

/** Presses the page's own "Add account", which stands first among the account options. */
async function addAccount(): Promise<void> {
  const sheet = document.querySelector<HTMLElement>(SHEET_BUTTON);
  sheet?.click();
  const found = await waitForSelector(sheet ? SHEET_ENTRY : MENU_ENTRY, PATIENCE);
  if (found) found.click();
  else console.warn("Click event for 'Add an account' could not be found.");
}

async function updateButton(render: ExtensionContext['render']): Promise<void> {
  if (!(await loadKit())) return;
  const isOffered = document.querySelector('.with-add-account') !== null;
  const present = document.querySelector(`.${PLACE}`);
  const accounts = document.querySelector('.other-account-groups');
  if (!isOffered) present?.remove();
  if (!isOffered || present || !accounts) return;
  const container = document.createElement('div');
  container.className = `${PLACE} my-3`;
  accounts.after(container);
  render(
    createElement(
      kit.Button,
      { id: 'AddExternalAccountBtn', className: 'ext-visited', raised: true, block: true, onClick: () => void addAccount() },
      translate(`${BANK_TEXTS}:ext.add-an-account.button`, 'Add An Account'),
    ),
    container,
  );
}

providePage('add-an-account', updateButton);
