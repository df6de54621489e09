/*
 * Watches the overview and has the button for adding accounts drawn or removed when it doesn't
 * match what the page offers. The watcher starts only after the bank's texts have loaded, since
 * the button's label comes from them.
 */
import type { ExtensionContext } from '../host-contract';
import { ensureBankL10nBundle } from '../shared/bankTexts';
import { createLaterPatch } from '../shared/later';
import { registerPageWatcher } from '../shared/pageWatcher';
import { currentRoute, isOverview } from '../shared/routes';

const updateButton = createLaterPatch<[ExtensionContext['render']]>('add-an-account');

/** The next profile may have no right to add accounts. */
function isButtonWrong(): boolean {
  // Without the account groups there is no place for the button, so nothing counts as wrong yet.
  if (!document.querySelector('.other-account-groups')) return false;
  const isOffered = document.querySelector('.with-add-account') !== null;
  return isOffered !== (document.querySelector('#AddExternalAccountBtn.ext-visited') !== null);
}

ensureBankL10nBundle().then(
  () =>
    registerPageWatcher(
      {
        eventName: 'AddAccount',
        callOncePerPage: true,
        isTargetPage: isOverview,
        filter: isButtonWrong,
        eventCallback: (_change, { render }) => updateButton(render),
      },
      currentRoute(),
    ),
  () => console.warn('Without the bank’s texts there is no button for adding accounts.'),
);
