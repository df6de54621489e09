import type { AxiosResponse } from 'axios';
import type { UnknownAction } from 'redux';
import type { Task } from 'redux-saga';
import { call, fork, put, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import type { ProviderProps, Recipient } from '@/api/money-movement';
import { ActionType, AppActionType, createRequestWorker, type RequestActions } from '@/core/actions';
import { translate } from '@/core/l10n';
import { isMissing } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import { findById, isRecipientGroupsEnabled } from '../model/recipient';
import { moneyMovementApi as api } from '../services/moneyMovementApi';
import { requestRecipient } from '../services/recipientServices';
import { MoneyMovementActions, MoneyMovementActionTypes, MoneyMovementSelectors } from './moneyMovementSlice';
import { getAvailableTransferMethods } from './providerProps';
import { RecipientsActions, RecipientsActionTypes as Type, RecipientsSelectors, type RecipientsState } from './recipientsSlice';

function* ensureProviderProps() {
  const props: ProviderProps | undefined = yield select(MoneyMovementSelectors.getMMProps);
  if (!props) yield put(MoneyMovementActions.fetchMMProps());
}

export function* providerPropsWorkers() {
  yield takeLatest([AppActionType.AuthModulesLoaded, ActionType.PROFILE_SELECTED], ensureProviderProps);
  yield takeEvery(
    MoneyMovementActionTypes.FetchMmPropsRejected,
    ({ payload }: { type: string; payload: unknown }) => notifyError({ message: payload }),
  );
}

/** The last request counts, and none outlives what it was made for. */
export function takeLatestUntil<Action extends UnknownAction>(
  types: string[],
  endings: string[],
  worker: (action: Action) => Generator<any, unknown, any>,
) {
  return takeLatest([...types, ActionType.PROFILE_SELECTED, ...endings], function* run(action: Action) {
    if (types.includes(action.type)) yield* worker(action);
  });
}

function* loadRecipientGroups() {
  if (!isRecipientGroupsEnabled()) return;
  yield call(createRequestWorker(RecipientsActions.getRecipientGroupsRequestActions, () => api.getEndpointGroups()));
}

/** Recipients stand in their groups. Where those cannot be read, they are shown without. */
export function* ensureRecipientGroups(): Generator<any, void, any> {
  const { recipientGroups, areGroupsAwaited }: RecipientsState = yield select(RecipientsSelectors.getRecipientsState);
  if (recipientGroups || !isRecipientGroupsEnabled()) return;
  if (!areGroupsAwaited) yield put(RecipientsActions.getRecipientGroups());
  yield take([Type.GetRecipientGroupsFulfilled, Type.GetRecipientGroupsRejected, ActionType.PROFILE_SELECTED]);
}

/** Asks for recipients and their groups at once; the recipients reach the store after the groups that they belong to. */
function* requestInGroups<Body>(actions: RequestActions<NoInfer<Body>>, send: () => Promise<AxiosResponse<Body>>) {
  const groups: Task = yield fork(ensureRecipientGroups);
  const request = createRequestWorker(actions, async () => {
    const answer = await send();
    await groups.toPromise();
    return answer;
  });
  yield call(request);
}

/** Lists of recipients are asked for with numbered names: "transferMethod[0]=BILL_PAY". */
const numberedNames = {
  serialize: (params: Record<string, string | string[]>) =>
    Object.entries(params)
      .flatMap(([name, value]) =>
        Array.isArray(value) ? value.map((item, index) => [`${name}[${index}]`, item]) : [[name, value]],
      )
      .map((pair) => pair.map((part) => encodeURIComponent(part!)).join('='))
      .join('&'),
};

const requestRecipients = (params: Record<string, string | string[]>) =>
  api.getEndpointsWithDetails({ params, paramsSerializer: numberedNames });

function* loadRecipients({ recipientContentType }: ReturnType<typeof RecipientsActions.getRecipients>) {
  const query = { source: 'EXTERNAL', transferMethod: getAvailableTransferMethods(recipientContentType) };
  yield* requestInGroups(RecipientsActions.getRecipientsRequestActions, () => requestRecipients(query));
}

function* loadActiveRecipients({ recipientContentType }: ReturnType<typeof RecipientsActions.getActiveRecipients>) {
  const transferMethod = getAvailableTransferMethods(recipientContentType);
  const query = { role: 'DESTINATION', status: 'ACTIVE', details: 'true', transferMethod };
  yield* requestInGroups(RecipientsActions.getActiveRecipientsRequestActions, () => requestRecipients(query));
}

type RecipientRequest = ReturnType<typeof RecipientsActions.getRecipient | typeof RecipientsActions.getRecipientForce>;

function* loadRecipient({ type, id }: RecipientRequest): Generator<any, void, any> {
  const recipients: Recipient[] | undefined = yield select(RecipientsSelectors.getRecipients);
  const held = findById(recipients, id);
  if (type === Type.GetRecipient && held?.provider.attributes) {
    yield put(RecipientsActions.setRecipient(held));
  } else {
    const read = () => requestRecipient(id);
    // Who is in view already is brought up to date, with one more try.
    yield* requestInGroups(RecipientsActions.getRecipientRequestActions, type === Type.GetRecipientForce ? () => read().catch(read) : read);
  }
}

/** Details that stay in view after a change are not what the bank has now: whoever reads them has to know. */
function* tellFailure({ type, error }: { type: string; error: unknown }): Generator<any, void, any> {
  // The page itself says that there is no such recipient.
  if (type === Type.GetRecipientRejected && isMissing(error)) return;
  const isOutdated = type === Type.GetRecipientRejected && (yield select(RecipientsSelectors.getRecipient));
  notifyError({ message: error, defaultText: isOutdated ? translate('recipient-list.outdated') : undefined });
}

export function* recipientsWorkers() {
  yield takeLatestUntil([Type.GetRecipientGroups], [], loadRecipientGroups);
  yield takeLatestUntil([Type.GetRecipients], [], loadRecipients);
  yield takeLatestUntil([Type.GetActiveRecipients], [], loadActiveRecipients);
  // One recipient is in view at a time: an answer for the one left behind would take its place.
  yield takeLatestUntil([Type.GetRecipient, Type.GetRecipientForce], [Type.ClearRecipient], loadRecipient);
  yield takeEvery(
    [
      Type.GetRecipientsRejected,
      Type.GetRecipientRejected,
      Type.GetActiveRecipientsRejected,
      Type.GetRecipientGroupsRejected,
    ],
    tellFailure,
  );
}
