import { TransferMethod } from '@/api/money-movement-values';
import { dispatch, getState, velto, type RootState } from '@/core/global';
import { mayHaveActed } from '@/core/rest';
import { endPage, history } from '@/core/router';
import { fetchProfiles, getActiveProfile, getActiveProfileId, isBillPayAvailable, isTransferNowAvailable } from '@/core/session';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { RecipientRoute } from '../model/enumerations';
import { MoneyMovementActions, MoneyMovementSelectors } from '../state/moneyMovementSlice';
import { EnrollmentType } from './enrollmentRules';
import { enrollmentL10nByType } from './enrollmentTexts';

interface Outcome {
  route: RecipientRoute;
  method: TransferMethod;
  hasRight(state: RootState): boolean;
}

const outcomes: Record<EnrollmentType, Outcome> = {
  [EnrollmentType.BillPay]: {
    route: RecipientRoute.Payments,
    method: TransferMethod.BillPay,
    hasRight: isBillPayAvailable,
  },
  [EnrollmentType.TransferNow]: {
    route: RecipientRoute.Transfers,
    method: TransferMethod.TransferNow,
    hasRight: isTransferNowAvailable,
  },
};

const TRIES = 3;
const LONGEST_WAIT = 4000;

/** Settles when the store's state passes the test, or has not for too long. */
const untilState = (test: (state: RootState) => boolean): Promise<void> =>
  new Promise((resolve) => {
    const finish = () => {
      unsubscribe();
      clearTimeout(timer);
      resolve();
    };
    const check = () => {
      if (test(getState())) finish();
    };
    const unsubscribe = velto.store!.subscribe(check);
    const timer = setTimeout(finish, LONGEST_WAIT);
    check();
  });

/** Sends the enrolment, then opens the list that it makes possible: by then the new rights are known. */
export async function submitEnrollment(send: () => Promise<unknown>, type: EnrollmentType): Promise<void> {
  const texts = enrollmentL10nByType[type];
  const { route, method, hasRight } = outcomes[type];
  const from = history.location.pathname;
  const former = getActiveProfile(getState());
  const profileId = getActiveProfileId(getState());
  const isSameProfile = () => getActiveProfileId(getState()) === profileId;
  const isWanted = () => history.location.pathname === from && isSameProfile();
  /** The new right and what the bank offers with it are known. */
  const isJoined = (state: RootState) => hasRight(state) && Boolean(MoneyMovementSelectors.getMMProps(state)?.[method]);
  const failure: unknown = await send().then(
    () => undefined,
    (error: unknown) => error ?? new Error(),
  );
  /** The profile was read again, and the right isn't there. */
  const isRefused = (state: RootState) => Boolean(failure) && getActiveProfile(state) !== former && !hasRight(state);
  // A reading that fails must not make the new service look missing. After a failure one reading tells whether the
  // customer has joined all the same: with an answer that got lost, or on another device.
  for (let tries = failure ? 1 : TRIES; tries > 0 && !isJoined(getState()); tries--) {
    dispatch(fetchProfiles());
    dispatch(MoneyMovementActions.fetchMMProps());
    await untilState((state) => isJoined(state) || isRefused(state));
  }
  if (failure && !(isSameProfile() && isJoined(getState()))) {
    notifyError(mayHaveActed(failure) ? { message: texts.mayBeEnrolled, failure } : { title: texts.failTitle, message: failure });
    return;
  }
  notifySuccess({ title: texts.successTitle, message: texts.successMessage });
  if (isWanted()) endPage(route);
}
