/*
 * Builds the rewards button and places it first in the header's row of account actions, once the
 * kit has loaded. It needs the manage button there as a neighbour.
 */
import { createButton } from '../card-sign-on/createButton';
import { openSignOnPage } from '../card-sign-on/openSignOnPage';
import { loadKit } from '../host-contract';
import { resolveL10nValue } from '../shared/bankTexts';
import { providePage } from '../shared/later';

const label = resolveL10nValue('ext.ssotlp.btn.view-rewards', 'Manage Rewards');

/**
 * The wrapper borrows the classes of the neighbour's parent, and its own class is the mark that
 * both this function and the bundle's account check look for before adding another.
 */
async function insertRewardsSsoButton(): Promise<void> {
  if (!(await loadKit())) return;
  const row = document.querySelector('.account-details-header .account-action-btn-container');
  const neighbour = row?.querySelector('.manage-account-button');
  if (!row || !neighbour || row.querySelector('.sso-tlp-wrapper')) return;
  const wrapper = document.createElement('span');
  wrapper.className = `sso-tlp-wrapper ${neighbour.parentElement?.className}`;
  // One window, however often it is pressed.
  wrapper.append(createButton('sso-tlp-link', label, neighbour, () => void openSignOnPage('ssotlphtml', 'sso-tlp')));
  row.prepend(wrapper);
}

providePage('sso-tlp', insertRewardsSsoButton);
