/*
 * Puts a card portal button beside the application's own manage button, in the small account view
 * and in the header. Labels and styles are prepared once when the script runs; the patch handed
 * over at the end may run repeatedly.
 */
import { createButton } from '../card-sign-on/createButton';
import { openSignOnPage } from '../card-sign-on/openSignOnPage';
import { isCardPortalAccount } from '../card-sign-on/watchAccountPage';
import { getSetting, loadKit } from '../host-contract';
import { addStyles } from '../shared/addStyles';
import { resolveL10nValue } from '../shared/bankTexts';
import { providePage } from '../shared/later';
import styles from './buttons.css?inline';
import { startCardPortalSso } from './startCardPortalSso';

const manageLabel = resolveL10nValue('ext.ssode.btn.manage-account', 'Manage');
const detailsLabel = resolveL10nValue('ext.ssode.btn.account-details', 'Account Details');
addStyles(styles);

const signOn = () =>
  void (getSetting('ext.ssode.returnHTML') ? openSignOnPage('ssodehtml', '_blank') : startCardPortalSso());

/**
 * Does nothing where the own button is absent or a `.sso-link` is already in the container, so
 * repeated runs add no second one. In the header the new button goes to the front of the next
 * cell, and without such a cell nothing is changed, the label included.
 */
function insertSsoManageButton(selector: string): void {
  const container = document.querySelector(selector);
  const own = container?.querySelector('.manage-account-button');
  if (!own?.parentElement || container!.querySelector('.sso-link')) return;
  const cell = own.parentElement;
  const button = createButton('sso-link', manageLabel, own, signOn);
  if (selector === HEADER) {
    if (!cell.nextElementSibling) return;
    cell.nextElementSibling.prepend(button);
    cell.parentElement?.classList.add('credit-card');
  } else cell.append(button);
  own.classList.add('sso-swap');
  // The rest of the button is the application's own to change.
  const label = own.querySelector('.manage-account-label');
  if (label) label.textContent = detailsLabel;
}

const HEADER = '.account-details-header';

async function updateSsoManageButtons(): Promise<void> {
  if (!(await loadKit())) return;
  // Asked again after the wait, as another account may have come into view meanwhile.
  if (!isCardPortalAccount()) return;
  insertSsoManageButton('.mini-account-details');
  insertSsoManageButton(HEADER);
}

providePage('sso-de', updateSsoManageButtons);
