import type { PendingTokenActivity } from '@/api/zelle';
import { dispatch, getState } from '@/core/global';
import { useHistory, useLocation, type History } from '@/core/router';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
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
  /** During the first enrolment the customer wants a tag. */
  isCreateZelleTagSelected?: boolean;
}

export interface EnrolState extends EnrolFlags {
  destination?: ZelleContact;
  /** The contact is in the network through another institution, whose name is `oldFiName`. */
  existingEnrollment?: boolean;
  oldFiName?: string;
  recipientExternalId?: string;
  pendingActivityToken?: PendingTokenActivity;
  token?: ZelleContact;
  message?: string;
  errorCode?: string;
}

type ChosenContact = Pick<EnrolState, 'existingEnrollment' | 'oldFiName'> & { destination: ZelleContact };

export const useEnrolState = (): EnrolState => useLocation<EnrolState | undefined>().state ?? {};

export const isSettingsAddition = ({ isAddNewTokenFromSettings, isAddZelleTagFromSettings }: EnrolFlags): boolean =>
  [isAddNewTokenFromSettings, isAddZelleTagFromSettings].some(Boolean);

export const flagsOf = ({
  isAddNewTokenFromSettings,
  isAddZelleTagFromSettings,
  isCreateZelleTagSelected,
}: EnrolFlags): EnrolFlags => ({
  isAddNewTokenFromSettings,
  isAddZelleTagFromSettings,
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
export function routeAfterTerms(history: History): void {
  const { pendingActivity } = getEnrollment(getState());
  const waiting = readUsableContacts().filter((contact) => findPending(pendingActivity, contact));
  const [token] = waiting;
  if (waiting.length !== 1 || !token) return history.push(ZellePaths.EnrollTokens);
  history.push(ZellePaths.EnrollPendingTokenActivity, { pendingActivityToken: findPending(pendingActivity, token), token });
}

const isForTag = ({ isCreateZelleTagSelected, isAddZelleTagFromSettings }: EnrolFlags): boolean =>
  Boolean(isCreateZelleTagSelected || isAddZelleTagFromSettings);

/** How the network knows a contact. */
export async function askOwnership({ value = '' }: ZelleContact): Promise<Pick<EnrolState, 'existingEnrollment' | 'oldFiName'>> {
  const { enrolled, fiName } = (await zelleApi.verifyTokenOwnership(value)).data;
  return { existingEnrollment: enrolled, oldFiName: fiName };
}

/** Of what a step awaits, nothing changes the enrolment or leads on once the customer has left it. */
export function useEnrolStep() {
  const history = useHistory();
  const isShown = useIsShown();
  const state = useEnrolState();

  const change = (fields: Partial<ZelleEnrollment>) => {
    if (isShown()) changeEnrollment(fields);
  };

  /** Goes on with a contact: it may have to be proved, or moved from another bank, before an account is chosen. */
  const goOnWith = (contact: ChosenContact, how: 'push' | 'replace') => {
    const { destination, existingEnrollment, oldFiName } = contact;
    const next: EnrolState = { ...flagsOf(state), ...contact };
    if (!destination.verified) return history[how](ZellePaths.EnrollVerifyToken, next);
    // A tag comes before the contact behind it, and with it nothing moves from another bank.
    if (isForTag(state)) return history[how](ZellePaths.CreateZelleTag, next);
    change({ token: destination, existingEnrollment, oldFiName, recipientExternalId: undefined });
    return history[how](existingEnrollment ? ZellePaths.EnrollTransferToken : ZellePaths.EnrollAccounts, next);
  };

  const choose = async (destination: ZelleContact | undefined, how: 'push' | 'replace' = 'push') => {
    if (!destination?.value) return;
    try {
      goOnWith({ destination, ...(await askOwnership(destination)) }, how);
    } catch (failure) {
      if (isShown()) notifyError({ message: failure, defaultText: say(contactTexts.failed) });
    }
  };
  return { state, history, change, choose, goOnWith };
}
