/*
 * Empties the kept disclosures at each `PROFILE_SELECTED`, so that the next profile fetches its
 * own.
 */
import { takeEvery } from 'redux-saga/effects';
import { ActionType } from '@/core/actions';
import { forgetDisclosures } from './fetchDisclosure';

export function* disclosureWorker() {
  yield takeEvery(ActionType.PROFILE_SELECTED, forgetDisclosures);
}
