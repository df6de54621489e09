import { select, takeLatest } from 'redux-saga/effects';
import { notifyError } from '@/ui-kit/notifications';

/** What the background workers have in common. */
export const createSagaHelpers = () => ({
  /** For requests that a worker has sent. */
  handleRequestErrorAction: ({ error }: { type: string; error: unknown }) => notifyError({ message: error }),
  /** For requests that came with their action. */
  handlePromiseMiddlewareErrorAction: ({ payload }: { type: string; payload: unknown }) =>
    notifyError({ message: payload }),
  takeLatestAction: takeLatest,
  selectFromState: select,
});
