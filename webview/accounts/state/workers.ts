import type { Task } from 'redux-saga';
import { all, call, cancel, fork, put, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { ActionType, createGetRequestWorker } from '@/core/actions';
import { sameId } from '@/ui-kit/forms/sameId';
import { notifyError } from '@/ui-kit/notifications';
import type { AccountId } from './accountRequests';
import { accountsActions, AccountsActionType } from './accountsActions';
import { CategoriesActionType, type categoriesActions } from './categoriesSlice';
import { accountsSelectors } from './selectors';
import { TransactionsActionType } from './transactionsSlice';

const showError = ({ error }: { type: string; error: unknown }) => notifyError({ message: error });

/** The native app asks for a reload by the plain action; the one that carries its request never comes here. */
function* reloadAccounts() {
  yield put(accountsActions.getAccounts());
}

function* loadAccountDetails(accountId: AccountId) {
  const path = `/v4/accounts/${encodeURIComponent(accountId)}`;
  yield all([
    call(createGetRequestWorker(AccountsActionType.FetchAccountDetails, path)),
    call(createGetRequestWorker(AccountsActionType.FetchAccountAttributes, `${path}/attributes/formatted`)),
  ]);
}

/** One account is in view at a time, so a request for another one ends the running request. */
function* watchAccountDetails(): Generator<any, void, any> {
  let running: { accountId: AccountId; task: Task } | undefined;
  for (;;) {
    const { type, accountId } = yield take([
      AccountsActionType.GetAccountDetails,
      AccountsActionType.FetchAccountDetails,
    ]);
    const isForced = type === AccountsActionType.FetchAccountDetails;
    if (running?.task.isRunning()) {
      if (!isForced && sameId(running.accountId, accountId)) continue;
      yield cancel(running.task);
    }
    const held: ReturnType<typeof accountsSelectors.getAccountDetails> = yield select(accountsSelectors.getAccountDetails);
    if (isForced || !sameId(held?.id, accountId)) {
      running = { accountId, task: yield fork(loadAccountDetails, accountId) };
    }
  }
}

export function* watchAccounts() {
  yield takeLatest([AccountsActionType.GetAccounts, ActionType.PROFILE_SELECTED], reloadAccounts);
  yield takeEvery(
    [AccountsActionType.FetchAccountDetailsRejected, AccountsActionType.FetchAccountAttributesRejected],
    showError,
  );
  yield fork(watchAccountDetails);
}

function* loadCategories({ force }: ReturnType<typeof categoriesActions.getCategories>): Generator<any, void, any> {
  const held = yield select(accountsSelectors.getCategories);
  if (!held || force) yield call(createGetRequestWorker(CategoriesActionType.FetchCategories, '/v3/categories'));
}

export function* watchCategories() {
  yield takeLatest(CategoriesActionType.GetCategories, loadCategories);
  yield takeEvery(CategoriesActionType.FetchCategoriesRejected, showError);
}

export function* watchTransactions() {
  yield takeEvery(TransactionsActionType.FetchTransactionDetailRejected, ({ payload }: { type: string; payload: unknown }) =>
    notifyError({ message: payload }),
  );
}
