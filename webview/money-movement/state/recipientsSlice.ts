/*
 * Keeps the customer's recipients, the one in view, those payable now and the recipient groups in
 * one slice of the store. Plain actions start a read or report a change; the fulfilled and
 * rejected actions of a request bring its answer, which is normalized before it is stored. The
 * list and the recipient in view are separate fields that several cases update together, so that a
 * page and its list agree. Groups are stored apart from the recipients that carry them, so a group
 * created, changed or deleted here reaches the list with a following updateRecipientGroupings.
 */
import type { AxiosResponse } from 'axios';
import type { UnknownAction } from 'redux';
import type { Recipient, RecipientGroup, RecipientProvider, ServerRecipient } from '@/api/money-movement';
import { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { ActionType, requestActionCreator } from '@/core/actions';
import type { RootState } from '@/core/global';
import { isMissing } from '@/core/rest';
import { sameId } from '@/ui-kit/forms/sameId';
import type { AddRecipientType } from '../model/enumerations';
import {
  normalizeGroups,
  normalizeRecipient,
  normalizeRecipients,
  sortRecipients,
  withRecipientGroup,
} from '../model/recipient';

export interface RecipientsState {
  /** By name; absent while they are on their way. */
  recipients?: Recipient[];
  /**
   * A list may exist while this is false: the answer about a single recipient can start a list of
   * one, and a change of profile sets an empty one.
   */
  hasFetchedRecipients?: boolean;
  /** The last read of the list failed: the screens offer to read it again. */
  areRecipientsUnavailable?: boolean;
  /** The recipient in view. */
  recipient?: Recipient;
  /**
   * Cleared when a recipient is asked for again; clearRecipient leaves it as it is.
   */
  isRecipientUnavailable?: boolean;
  /** The bank has no such recipient, or none any more. */
  isRecipientMissing?: boolean;
  /** Those that can be paid now, with all details, as the server orders them. */
  activeRecipients?: Recipient[];
  areActiveRecipientsUnavailable?: boolean;
  /** The customer's own groups. */
  recipientGroups?: RecipientGroup[];
  /**
   * True from the request for the groups until either answer, so that a failed read ends the wait
   * too.
   */
  areGroupsAwaited?: boolean;
  /** Why the last read of the list, or of the recipient in view, failed. */
  failure?: unknown;
}

/**
 * The const assertion keeps the values literal types, by which the reducer's switch knows the
 * fields of an action.
 */
export const RecipientsActionTypes = {
  GetRecipients: 'GET_RECIPIENTS',
  GetRecipientsPending: 'GET_RECIPIENTS_PENDING',
  GetRecipientsFulfilled: 'GET_RECIPIENTS_FULFILLED',
  GetRecipientsRejected: 'GET_RECIPIENTS_REJECTED',
  GetRecipient: 'GET_RECIPIENT',
  GetRecipientForce: 'GET_UPDATED_RECIPIENT',
  GetRecipientPending: 'GET_RECIPIENT_PENDING',
  GetRecipientFulfilled: 'GET_RECIPIENT_FULFILLED',
  GetRecipientRejected: 'GET_RECIPIENT_REJECTED',
  SetRecipient: 'SET_RECIPIENT',
  ClearRecipient: 'CLEAR_RECIPIENT',
  AddRecipient: 'ADD_RECIPIENT',
  UpdateRecipient: 'UPDATE_RECIPIENT',
  UpdateRecipientGroupings: 'UPDATE_RECIPIENT_GROUPINGS',
  DeleteRecipient: 'DELETE_RECIPIENT',
  GetActiveRecipients: 'GET_ACTIVE_RECIPIENTS',
  GetActiveRecipientsPending: 'GET_ACTIVE_RECIPIENTS_PENDING',
  GetActiveRecipientsFulfilled: 'GET_ACTIVE_RECIPIENTS_FULFILLED',
  GetActiveRecipientsRejected: 'GET_ACTIVE_RECIPIENTS_REJECTED',
  UpdateProvider: 'UPDATE_PROVIDER',
  GetRecipientGroups: 'GET_RECIPIENT_GROUPS',
  GetRecipientGroupsPending: 'GET_RECIPIENT_GROUPS_PENDING',
  GetRecipientGroupsFulfilled: 'GET_RECIPIENT_GROUPS_FULFILLED',
  GetRecipientGroupsRejected: 'GET_RECIPIENT_GROUPS_REJECTED',
  CreateRecipientGroup: 'CREATE_RECIPIENT_GROUP',
  UpdateRecipientGroup: 'UPDATE_RECIPIENT_GROUP',
  DeleteRecipientGroup: 'DELETE_RECIPIENT_GROUP',
} as const;

const Type = RecipientsActionTypes;
export const RecipientsActions = {
  setRecipient: (recipient: Recipient) => ({ type: Type.SetRecipient, recipient }),
  getRecipients: (recipientContentType: AddRecipientType) => ({ type: Type.GetRecipients, recipientContentType }),
  getRecipientsRequestActions: requestActionCreator<AxiosResponse<ServerRecipient[]>>()(
    Type.GetRecipientsPending,
    Type.GetRecipientsFulfilled,
    Type.GetRecipientsRejected,
  ),
  /** Sends nothing when the list holds the recipient with its details. */
  getRecipient: (id: string) => ({ type: Type.GetRecipient, id }),
  getRecipientRequestActions: requestActionCreator<AxiosResponse<ServerRecipient>>()(
    Type.GetRecipientPending,
    Type.GetRecipientFulfilled,
    Type.GetRecipientRejected,
  ),
  getRecipientForce: (id: string) => ({ type: Type.GetRecipientForce, id }),
  getActiveRecipients: (recipientContentType: AddRecipientType) => ({
    type: Type.GetActiveRecipients,
    recipientContentType,
  }),
  getActiveRecipientsRequestActions: requestActionCreator<AxiosResponse<ServerRecipient[]>>()(
    Type.GetActiveRecipientsPending,
    Type.GetActiveRecipientsFulfilled,
    Type.GetActiveRecipientsRejected,
  ),
  clearRecipient: () => ({ type: Type.ClearRecipient }),
  addRecipient: (recipient: Recipient) => ({ type: Type.AddRecipient, recipient }),
  updateRecipient: (recipient: Recipient) => ({ type: Type.UpdateRecipient, recipient }),
  /** After a change of the groups. */
  updateRecipientGroupings: () => ({ type: Type.UpdateRecipientGroupings }),
  deleteRecipient: (id: string) => ({ type: Type.DeleteRecipient, id }),
  updateProvider: (provider: RecipientProvider) => ({ type: Type.UpdateProvider, provider }),
  getRecipientGroups: () => ({ type: Type.GetRecipientGroups }),
  getRecipientGroupsRequestActions: requestActionCreator<AxiosResponse<{ groups: RecipientGroup[] }>>()(
    Type.GetRecipientGroupsPending,
    Type.GetRecipientGroupsFulfilled,
    Type.GetRecipientGroupsRejected,
  ),
  createRecipientGroup: (group: RecipientGroup) => ({ type: Type.CreateRecipientGroup, group }),
  updateRecipientGroup: (group: RecipientGroup) => ({ type: Type.UpdateRecipientGroup, group }),
  deleteRecipientGroup: (id: number | string) => ({ type: Type.DeleteRecipientGroup, id }),
};

type Creators = typeof RecipientsActions;
/**
 * These entries hold the creators of a request's actions instead of being creators themselves, so
 * ReturnType cannot be applied to them directly. RecipientsAction takes their fulfilled and
 * rejected members; the pending ones change nothing in this reducer.
 */
type Families =
  | 'getRecipientsRequestActions'
  | 'getRecipientRequestActions'
  | 'getActiveRecipientsRequestActions'
  | 'getRecipientGroupsRequestActions';
type RecipientsAction =
  | ReturnType<Creators[Exclude<keyof Creators, Families>]>
  | ReturnType<Creators[Families]['fulfilled' | 'rejected']>
  | { type: typeof ActionType.PROFILE_SELECTED };

/**
 * An absent list counts as empty, and the result is always a new array.
 */
const without = <Item extends { id: unknown }>(list: Item[] = [], id: unknown) =>
  list.filter((item) => !sameId(item.id, id));

/**
 * Removing the old entry first makes this serve for adding and for changing: a repeated id does
 * not give two entries. Sorting follows because a new name may move the item.
 */
const replace = <Item extends { id: unknown; name?: string }>(list: Item[] | undefined, item: Item) =>
  sortRecipients([item, ...without(list, item.id)]);

/** A late answer about one recipient leaves another one in view. */
const isOtherInView = ({ recipient }: RecipientsState, id: unknown): boolean => recipient !== undefined && !sameId(recipient.id, id);

export function recipientsReducer(state: RecipientsState = {}, received: UnknownAction): RecipientsState {
  // The cast informs the compiler alone: foreign actions come here too and end in the default
  // case, which returns the same state object.
  const action = received as RecipientsAction;
  const { recipients, recipient, recipientGroups } = state;
  switch (action.type) {
    case Type.GetRecipients:
      return { ...state, recipients: undefined, hasFetchedRecipients: false, areRecipientsUnavailable: false };
    case Type.GetRecipientsFulfilled:
      return {
        ...state,
        recipients: sortRecipients(normalizeRecipients(action.response.data, recipientGroups)),
        hasFetchedRecipients: true,
      };
    case Type.GetRecipientsRejected:
      return { ...state, areRecipientsUnavailable: true, failure: action.error };
    case Type.UpdateRecipientGroupings:
      return {
        ...state,
        recipients: sortRecipients((recipients ?? []).map((one) => withRecipientGroup(one, recipientGroups))),
      };
    case Type.GetRecipient:
    case Type.GetRecipientForce:
      // The recipient in view stays until the answer replaces it; just the marks of an earlier
      // failure go.
      return { ...state, isRecipientUnavailable: false, isRecipientMissing: false };
    case Type.GetRecipientFulfilled: {
      // The same object is handed to the view and to the list, because UpdateProvider compares the
      // two by identity.
      const answered = normalizeRecipient(action.response.data, recipientGroups);
      return { ...state, recipient: answered, recipients: replace(recipients, answered) };
    }
    // The recipient itself stays in view, with the failure marked beside it. With none in view
    // there is no id to go by, and the list stays as it is.
    case Type.GetRecipientRejected:
      // What the list holds may have changed as well: coming back reads it again.
      return {
        ...state,
        isRecipientUnavailable: true,
        isRecipientMissing: isMissing(action.error),
        failure: action.error,
        recipients: recipient ? without(recipients, recipient.id) : recipients,
      };
    case Type.SetRecipient:
      return { ...state, recipient: action.recipient };
    case Type.ClearRecipient:
      return { ...state, recipient: undefined };
    case Type.AddRecipient:
      // The list may have been read since the bank has it.
      return { ...state, recipients: replace(recipients, action.recipient) };
    case Type.UpdateRecipient:
      // With none in view isOtherInView is false, so the changed recipient comes into view; with
      // another one there, just the list changes.
      return {
        ...state,
        recipient: isOtherInView(state, action.recipient.id) ? recipient : action.recipient,
        recipients: replace(recipients, action.recipient),
      };
    case Type.DeleteRecipient:
      // Deleting the recipient in view clears it and marks it missing at once. With EXTERNAL:2 in
      // view, deleting EXTERNAL:1 takes that one from the list and leaves the view and the mark
      // alone.
      return {
        ...state,
        recipient: isOtherInView(state, action.id) ? recipient : undefined,
        // Who came back to the page before the answer reads there that it is gone.
        isRecipientMissing: state.isRecipientMissing || sameId(recipient?.id, action.id),
        recipients: without(recipients, action.id),
      };
    case Type.GetActiveRecipients:
      // The previous activeRecipients remain usable until the new answer comes, unlike the main
      // list, which is dropped when its read starts.
      return { ...state, areActiveRecipientsUnavailable: false };
    case Type.GetActiveRecipientsFulfilled:
      return { ...state, activeRecipients: normalizeRecipients(action.response.data, recipientGroups) };
    case Type.GetActiveRecipientsRejected:
      return { ...state, areActiveRecipientsUnavailable: true };
    case Type.UpdateProvider: {
      // The provider belongs to the recipient in view, so without one there is nothing to change.
      if (!recipient) return state;
      const changed = { ...recipient, provider: action.provider };
      // The entry is found by identity, not by id: one that is merely equal to the recipient in
      // view keeps its old provider.
      return {
        ...state,
        recipient: changed,
        recipients: (recipients ?? []).map((one) => (one === recipient ? changed : one)),
      };
    }
    // Payees of one profile must not be offered to another.
    case ActionType.PROFILE_SELECTED:
      // A fresh object instead of a spread, so the recipient in view, the payable ones, the groups
      // and the failure marks go as well.
      return { recipients: [], hasFetchedRecipients: false };
    case Type.GetRecipientGroups:
      return { ...state, areGroupsAwaited: true };
    case Type.GetRecipientGroupsFulfilled: {
      const groups = normalizeGroups(action.response.data.groups);
      // While the list is still absent it has to stay absent: an empty array in its place would
      // look like a customer without recipients.
      return {
        ...state,
        areGroupsAwaited: false,
        recipientGroups: groups,
        // Another device may have changed them.
        recipients: recipients && sortRecipients(recipients.map((one) => withRecipientGroup(one, groups))),
      };
    }
    case Type.GetRecipientGroupsRejected:
      return { ...state, areGroupsAwaited: false };
    case Type.CreateRecipientGroup:
    case Type.UpdateRecipientGroup:
      // Recipients still carry the old group after this; updateRecipientGroupings attaches the new
      // one.
      return { ...state, recipientGroups: replace(recipientGroups, action.group) };
    case Type.DeleteRecipientGroup:
      return { ...state, recipientGroups: without(recipientGroups, action.id) };
    default:
      return state;
  }
}

export const getRecipientsState = (state: RootState) => state.recipients as RecipientsState;

/** The same list for as long as the active recipients stay, so that screens don't draw anew. */
function filterActive(test: (recipient: Recipient) => boolean) {
  // The memory lives in the closure, so each selector has its own. A changed reference is the sign
  // of a new answer; as long as activeRecipients is the same array, the earlier result is
  // returned. Before the first read both are undefined, which callers can tell from an empty list.
  let source: Recipient[] | undefined;
  let chosen: Recipient[] | undefined;
  return (state: RootState): Recipient[] | undefined => {
    const { activeRecipients } = getRecipientsState(state);
    if (source !== activeRecipients) {
      source = activeRecipients;
      chosen = activeRecipients?.filter(test);
    }
    return chosen;
  };
}

/** Each takes the whole store's state. */
export const RecipientsSelectors = {
  getRecipientsState,
  getRecipient: (state: RootState) => getRecipientsState(state).recipient,
  getRecipients: (state: RootState) => getRecipientsState(state).recipients,
  getHasFetchedRecipients: (state: RootState) => getRecipientsState(state).hasFetchedRecipients,
  getActiveRecipients: (state: RootState) => getRecipientsState(state).activeRecipients,
  getRecipientGroups: (state: RootState) => getRecipientsState(state).recipientGroups,
  getTransferRecipients: filterActive(({ type, id, provider: { transferMethod } }) =>
    transferMethod === TransferMethod.OnUs || transferMethod === TransferMethod.TransferNow
      ? true
      : type === EndpointType.Account && (transferMethod === TransferMethod.Ach || id.includes('INTERNAL')),
  ),
  getExternalRecipients: filterActive(({ id }) => id.includes('EXTERNAL')),
  getPaymentRecipients: filterActive(
    ({ type, provider: { transferMethod } }) =>
      transferMethod === TransferMethod.BillPay ||
      (transferMethod === TransferMethod.Ach && (type === EndpointType.Person || type === EndpointType.Company)),
  ),
};
