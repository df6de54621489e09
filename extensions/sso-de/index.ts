/*
 * Ties the card portal's accounts to a patch that loads later.
 */
import { isCardPortalAccount, watchAccountPage } from '../card-sign-on/watchAccountPage';
import { createLaterPatch } from '../shared/later';

watchAccountPage('SSO-DE', isCardPortalAccount, createLaterPatch<[]>('sso-de'));
