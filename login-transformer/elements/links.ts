/*
 * Builds the help links of the login screens from the company's settings. A link appears only if a
 * setting enables it and an address is found; otherwise it is left out. The helpers pass on lists
 * of no button or one, so callers can test the length or join them without checking for null.
 */
import { translate, type TransformerContext } from '../context';
import type { NativeLinkButton, NativeScreenItem } from '../screen';
import { buildLinkButtonsResponse } from '../templates';

const LOOKUP = 'consumerAuthentication.loginid.lookup';
const PASSWORD_RESET = 'consumerAuthentication.passwordReset';
const LOGIN_HELP = 'consumerAuthentication.loginHelp';

/**
 * Expects the start of the setting's name: 'consumerAuthentication.loginHelp' reads
 * 'consumerAuthentication.loginHelp.launchPage.url'.
 */
const addressOf = ({ companyAttributesProvider }: TransformerContext, setting: string) =>
  companyAttributesProvider.stringValueFor(`${setting}.launchPage.url`);

function linkTo(context: TransformerContext, setting: string, title: string): NativeLinkButton[] {
  // The address is read only when the setting is on, and an empty address counts as no link.
  const url = context.companyAttributesProvider.boolValueFor(`${setting}.enabled`) && addressOf(context, setting);
  return url ? [{ title: translate(context, title), url }] : [];
}

const usernameButtons = (context: TransformerContext) =>
  linkTo(context, LOOKUP, 'launchPage.forgotUsername.help.label');

/**
 * Login help stands in for the password reset when that gives no link, so this list holds one of
 * the two and never both.
 */
function passwordButtons(context: TransformerContext): NativeLinkButton[] {
  const reset = linkTo(context, PASSWORD_RESET, 'launchPage.forgotPassword.help.label');
  return reset.length ? reset : linkTo(context, LOGIN_HELP, 'launchPage.loginHelp.help.label');
}

const linkButtons = (buttons: NativeLinkButton[], tabIndex?: number): NativeScreenItem => ({
  type: 'LINK_BUTTONS',
  data: {
    challengeName: 'linkButtons',
    identifier: JSON.stringify(buildLinkButtonsResponse()),
    tabIndex,
    buttons,
  },
});

/**
 * Without a button there is no element at all. The builders of the login help links differ here:
 * they return the element even with an empty list.
 */
const singleLink = (buttons: NativeLinkButton[]) => (buttons.length ? linkButtons(buttons) : undefined);

export const getForgotUsernameLink = (context: TransformerContext) => singleLink(usernameButtons(context));
export const getForgotPasswordLink = (context: TransformerContext) => singleLink(passwordButtons(context));

export const createLoginHelpLinks = (context: TransformerContext): NativeScreenItem =>
  linkButtons(usernameButtons(context).concat(passwordButtons(context)), 0);

export function createBusinessLoginHelpLinks(context: TransformerContext): NativeScreenItem {
  const url = context.companyAttributesProvider.boolValueFor(`${LOOKUP}.enabled`) && addressOf(context, LOGIN_HELP);
  const title = 'login.business.forgot.user.password';
  // The address travels inside the dialog, so the button itself has no url.
  const buttonDialog = url && { type: 'businessLoginHelpDialog', url };
  return linkButtons(buttonDialog ? [{ title: translate(context, title), buttonDialog }] : [], 1);
}
