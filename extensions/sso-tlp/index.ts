/*
 * Offers the rewards button only on card portal accounts whose product the bank has listed.
 */
import { isCardPortalAccount, watchAccountPage } from '../card-sign-on/watchAccountPage';
import { getSetting } from '../host-contract';
import { createLaterPatch } from '../shared/later';
import { getAccountsState } from '../shared/pageState';

function isRewardsCardAccount(): boolean {
  // The id is compared in capitals, so the listed ids must be in capitals too; without the setting
  // no account matches.
  const product = getAccountsState().details?.sourceProductId?.toUpperCase();
  const rewarded = getSetting('ext.ssotlp.productIds')?.split(/\s*,\s*/) ?? [];
  return (
    product !== undefined && rewarded.includes(product) && !document.querySelector('.sso-tlp-wrapper') && isCardPortalAccount()
  );
}

watchAccountPage('SSO-TLP', isRewardsCardAccount, createLaterPatch<[]>('sso-tlp'));
