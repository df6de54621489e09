import type { PendingTokenActivity, ZelleTokenOwnership } from '@/api/zelle';
import { dispatch, getState } from '@/core/global';
import { history, useLocation } from '@/core/router';
import { notifyError } from '@/ui-kit/notifications';
import { isSameToken } from '../model/tokens';
import { ZellePaths } from '../paths';
import { zelleApi } from '../services/zelleApi';
import type { ZelleContact, ZelleEnrollment } from '../state/records';
import { getZelleConfig } from '../state/zelleConfig';
import { getEnrollment, getZelleProfile, ZelleActions } from '../state/zelleSlice';
import { contactTexts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';

/** What the steps of joining pass on. The same ones serve the settings, told apart by these flags alone. */
export interface EnrolFlags {
  /** Adds a contact to an existing enrolment. */
  isAddNewTokenFromSettings?: boolean;
  /** Adds a tag to an existing enrolment. */
  isAddZelleTagFromSettings?: boolean;
  /** The contact was just added to the profile. */
  isAddNewToken?: boolean;
  /** During the first enrolment the customer wants a tag. */
  isCreateZelleTagSelected?: boolean;
}

export interface EnrolState extends EnrolFlags {
  destination?: ZelleContact;
  recipientExternalId?: string;
  pendingActivityToken?: PendingTokenActivity;
  token?: ZelleContact;
  message?: string;
  errorCode?: string;
}

export const useEnrolState = (): EnrolState => useLocation<EnrolState | undefined>().state ?? {};

export const isSettingsAddition = ({ isAddNewTokenFromSettings, isAddZelleTagFromSettings }: EnrolFlags): boolean =>
  [isAddNewTokenFromSettings, isAddZelleTagFromSettings].some(Boolean);

export const isFromSettings = (flags: EnrolFlags): boolean => isSettingsAddition(flags) || Boolean(flags.isAddNewToken);

export const flagsOf = ({
  isAddNewTokenFromSettings,
  isAddZelleTagFromSettings,
  isAddNewToken,
  isCreateZelleTagSelected,
}: EnrolFlags): EnrolFlags => ({
  isAddNewTokenFromSettings,
  isAddZelleTagFromSettings,
  isAddNewToken,
  isCreateZelleTagSelected,
});

/** Always upon what the store holds now: a step may have waited for an answer. */
export function changeEnrollment(change: Partial<ZelleEnrollment>): void {
  dispatch(ZelleActions.setEnrollment({ ...getEnrollment(getState()), ...change }));
}

/** The contacts of the profile that the network has not refused. */
export function readUsableContacts(): ZelleContact[] {
  const { emailAddresses, phoneNumbers } = getZelleConfig(getState()).activeProfileTokens;
  const { restrictedTokens } = getEnrollment(getState());
  return [...emailAddresses, ...phoneNumbers].filter(
    ({ id, value }) => value && !restrictedTokens.some((restricted) => restricted.id === id),
  );
}

/** Those that are not in the customer's network profile yet. */
export function withoutProfileTokens(contacts: ZelleContact[]): ZelleContact[] {
  const tokens = getZelleProfile(getState())?.tokens ?? [];
  return contacts.filter(({ value }) => !tokens.some(({ token, tagContact }) => isSameToken(tagContact ?? token, value)));
}

export const findPending = (pending: PendingTokenActivity[], { id }: ZelleContact) =>
  pending.find(({ userDestinationId }) => String(userDestinationId) === String(id));

/** A single contact for which money waits is proposed before all others. */
export function routeAfterTerms(): void {
  const { pendingActivity } = getEnrollment(getState());
  const waiting = readUsableContacts().filter((contact) => findPending(pendingActivity, contact));
  const [token] = waiting;
  if (waiting.length !== 1 || !token) return history.push(ZellePaths.EnrollTokens);
  history.push(ZellePaths.EnrollPendingTokenActivity, { pendingActivityToken: findPending(pendingActivity, token), token });
}

/** A tag comes before the contact behind it. */
export const isForTag = ({ isCreateZelleTagSelected, isAddZelleTagFromSettings }: EnrolFlags): boolean =>
  Boolean(isCreateZelleTagSelected || isAddZelleTagFromSettings);

/** What was known of the contact chosen before says nothing about this one. With a tag nothing moves from another bank. */
function chooseContact(token: ZelleContact, flags: EnrolFlags, ownership: ZelleTokenOwnership | undefined): void {
  const existingEnrollment = Boolean(ownership?.enrolled) && !isForTag(flags);
  const oldFiName = existingEnrollment ? ownership?.fiName : undefined;
  changeEnrollment({ token, existingEnrollment, oldFiName, recipientExternalId: undefined });
}

/** A contact that was just added. Where the network can't be asked, it counts as new there, too. */
export async function takeAddedContact(contact: ZelleContact, flags: EnrolFlags): Promise<void> {
  const answer = await zelleApi.verifyTokenOwnership(contact.value ?? '').catch(() => undefined);
  chooseContact(contact, flags, answer?.data);
}

interface Choice {
  flags?: EnrolFlags;
  replace?: boolean;
}

/** Goes on with a contact: it may have to be proved, or moved from another bank, before an account is chosen. */
export async function selectEnrollmentToken(
  destination: ZelleContact | undefined,
  { flags = {}, replace = false }: Choice = {},
): Promise<void> {
  if (!destination?.value) return;
  const go = (path: string, state: EnrolState) => (replace ? history.replace(path, state) : history.push(path, state));
  const { key } = history.location;
  try {
    const ownership = (await zelleApi.verifyTokenOwnership(destination.value)).data;
    // Whoever has gone elsewhere stays there.
    if (history.location.key !== key) return;
    const state = { ...flagsOf(flags), destination };
    chooseContact(destination, flags, ownership);
    if (isForTag(flags)) {
      return go(destination.verified ? ZellePaths.CreateZelleTag : ZellePaths.EnrollVerifyToken, state);
    }
    if (!destination.verified) go(ZellePaths.EnrollVerifyToken, state);
    else go(ownership.enrolled ? ZellePaths.EnrollTransferToken : ZellePaths.EnrollAccounts, state);
  } catch (failure) {
    notifyError({ message: failure, defaultText: say(contactTexts.failed) });
  }
}
