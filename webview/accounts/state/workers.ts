import type { Task } from 'redux-saga';
import { all, call, cancel, fork, put, take, takeEvery } from 'redux-saga/effects';
import { AccountsApi } from '@/api/accounts';
import { CategoriesApi } from '@/api/categories';
import { ActionType, createRequestWorker } from '@/core/actions';
import { createApiClient, isMissing } from '@/core/rest';
import { sameId } from '@/ui-kit/forms/sameId';
import { tellOldMoney } from '@/ui-kit/hooks/useMoneyAsync';
import { notifyError } from '@/ui-kit/notifications';
import type { AccountId } from './accountRequests';
import { accountsActions, AccountsActionType } from './accountsActions';
import { categoriesActions, CategoriesActionType } from './categoriesSlice';
import { readAccountsOfNewProfile } from './readAhead';
import { createSagaHelpers } from './sagaHelpers';
import { accountsSelectors } from './selectors';
import { TransactionsActionType } from './transactionsSlice';

const { handleRequestErrorAction, handlePromiseMiddlewareErrorAction, selectFromState, takeLatestAction } =
  createSagaHelpers();

const accountsApi = createApiClient(AccountsApi);
const categoriesApi = createApiClient(CategoriesApi);

/** The native app asks for a reload by the plain action; the one that carries its request never comes here. */
function* reloadAccounts() {
  yield put(accountsActions.getAccounts());
}

/** The two requests for an account often fail together, and for one reason. */
const showUnavailableAccount = ({ error }: { type: string; error: unknown }) => {
  // The page itself says that there is no such account.
  if (!isMissing(error)) notifyError({ id: 'account-unavailable', message: error });
};

function* fetchAccountDetailsAndAttributes(accountId: AccountId) {
  const { fetchAccountDetailsRequestActions, fetchAccountAttributesRequestActions } = accountsActions;
  yield all([
    call(createRequestWorker(fetchAccountDetailsRequestActions, () => accountsApi.getUserAccount(accountId))),
    call(
      createRequestWorker(fetchAccountAttributesRequestActions, () => accountsApi.getUserAccountAttributes(accountId)),
    ),
  ]);
}

const rereadFailed = (error: unknown) => ({ type: AccountsActionType.RereadAccountDetailsRejected, error });

function* rereadAccountDetails(accountId: AccountId) {
  const actions = { ...accountsActions.fetchAccountDetailsRequestActions, rejected: rereadFailed };
  const read = () => accountsApi.getUserAccount(accountId);
  yield call(createRequestWorker(actions, () => read().catch(read)));
}

/** One account is in view at a time, so a request for another one ends the running request. */
function* watchAccountDetails(): Generator<any, void, any> {
  let running: { accountId: AccountId; task: Task } | undefined;
  for (;;) {
    const { type, account, accountId = account.id } = yield take([
      AccountsActionType.GetAccountDetails,
      AccountsActionType.FetchAccountDetails,
      AccountsActionType.RereadAccountDetails,
      AccountsActionType.UpdateAccount,
    ]);
    if (type === AccountsActionType.UpdateAccount) {
      // An answer from before the change would bring the old values back.
      if (running && sameId(running.accountId, accountId)) yield cancel(running.task);
      continue;
    }
    const isForced = type !== AccountsActionType.GetAccountDetails;
    if (running?.task.isRunning()) {
      if (!isForced && sameId(running.accountId, accountId)) continue;
      yield cancel(running.task);
    }
    const { details, attributes } = yield selectFromState(accountsSelectors.getAccountsState);
    const isHeld = attributes && sameId(details?.id, accountId);
    if (isForced || !isHeld) {
      const isReread = isHeld && type === AccountsActionType.RereadAccountDetails;
      running = { accountId, task: yield fork(isReread ? rereadAccountDetails : fetchAccountDetailsAndAttributes, accountId) };
    }
  }
}

export function* watchAccounts() {
  yield takeLatestAction(AccountsActionType.GetAccounts, reloadAccounts);
  yield takeEvery(ActionType.PROFILE_SELECTED, readAccountsOfNewProfile);
  yield takeEvery(
    [AccountsActionType.FetchAccountDetailsRejected, AccountsActionType.FetchAccountAttributesRejected],
    showUnavailableAccount,
  );
  yield takeEvery(AccountsActionType.RereadAccountDetailsRejected, ({ error }: ReturnType<typeof rereadFailed>) => tellOldMoney(error));
  yield fork(watchAccountDetails);
}

function* loadCategories({ force }: ReturnType<typeof categoriesActions.getCategories>): Generator<any, void, any> {
  const held = yield selectFromState(accountsSelectors.getCategories);
  if (held && !force) return;
  yield call(createRequestWorker(categoriesActions.fetchCategoriesRequestActions, () => categoriesApi.getAllCategoriesForUser()));
}

export function* watchCategories() {
  yield takeLatestAction(CategoriesActionType.GetCategories, loadCategories);
  yield takeEvery(CategoriesActionType.FetchCategoriesRejected, handleRequestErrorAction);
}

export function* watchTransactions() {
  yield takeEvery(TransactionsActionType.FetchTransactionDetailRejected, handlePromiseMiddlewareErrorAction);
}
