import { createElement } from 'react';
import { kit, loadKit, translate, type ExtensionContext } from '../host-contract';
import { BANK_TEXTS } from '../shared/bankTexts';
import { providePage } from '../shared/later';
import { waitForSelector } from '../shared/waitForSelector';

/** Marks the place at once; the button in it is drawn a little later. */
const PLACE = 'add-external-account';
/** How long the page may take to show its options. */
const PATIENCE = 3_000;

/** Phones show the options in a sheet, wider windows in a menu; both have their entries only while they are open. */
const WAYS = [
  ['.page-heading-children button:has(.fa-ellipsis-h)', '.mobile-account-options-drawer .velto-drawer-content button.default'],
  ['.account-options-button', '.account-options-button ~ * button.menu-list-item'],
] as const;

/** Presses the page's own "Add account", which stands first among the account options. */
async function addAccount(): Promise<void> {
  const [options, entry] = WAYS.find(([button]) => document.querySelector(button)) ?? WAYS[1];
  document.querySelector<HTMLElement>(options)?.click();
  const found = await waitForSelector(entry, PATIENCE);
  if (found) found.click();
  else console.warn("Click event for 'Add an account' could not be found.");
}

async function updateButton(render: ExtensionContext['render']): Promise<void> {
  await loadKit();
  const isOffered = document.querySelector('.with-add-account') !== null;
  const present = document.querySelector(`.${PLACE}`);
  if (!isOffered) present?.remove();
  if (!isOffered || present) return;
  const container = document.createElement('div');
  container.className = `${PLACE} m-3`;
  document.querySelector('.other-account-groups')?.after(container);
  render(
    createElement(
      kit.Button,
      { id: 'AddExternalAccountBtn', className: 'ext-visited', outlined: true, block: true, onClick: () => void addAccount() },
      translate(`${BANK_TEXTS}:ext.add-an-account.button`, 'Add An Account'),
    ),
    container,
  );
}

providePage('add-an-account', updateButton);
