import { TransferMethod } from '@/api/money-movement-values';
import { dispatch, getState, velto, type RootState } from '@/core/global';
import { mayHaveActed } from '@/core/rest';
import { history } from '@/core/router';
import { fetchProfiles, getActiveProfileId, isBillPayAvailable, isTransferNowAvailable } from '@/core/session';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { RecipientRoute } from '../model/enumerations';
import { MoneyMovementActions, MoneyMovementSelectors } from '../state/moneyMovementSlice';
import { EnrollmentType } from './enrollmentRules';
import { enrollmentL10nByType } from './enrollmentTexts';

interface Outcome {
  route: RecipientRoute;
  /** The new right and what the bank offers with it are known. */
  isJoined(state: RootState): boolean;
}

const offers = (state: RootState, method: TransferMethod) => Boolean(MoneyMovementSelectors.getMMProps(state)?.[method]);

const outcomes: Record<EnrollmentType, Outcome> = {
  [EnrollmentType.BillPay]: {
    route: RecipientRoute.Payments,
    isJoined: (state) => isBillPayAvailable(state) && offers(state, TransferMethod.BillPay),
  },
  [EnrollmentType.TransferNow]: {
    route: RecipientRoute.Transfers,
    isJoined: (state) => isTransferNowAvailable(state) && offers(state, TransferMethod.TransferNow),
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
  const { route, isJoined } = outcomes[type];
  const from = history.location.pathname;
  const profileId = getActiveProfileId(getState());
  const isWanted = () => history.location.pathname === from && getActiveProfileId(getState()) === profileId;
  try {
    await send();
  } catch (error) {
    notifyError({ title: texts.failTitle, message: mayHaveActed(error) ? texts.mayBeEnrolled : error });
    return;
  }
  // A reading that fails must not make the new service look missing.
  for (let tries = TRIES; tries > 0 && !isJoined(getState()); tries--) {
    dispatch(fetchProfiles());
    dispatch(MoneyMovementActions.fetchMMProps());
    await untilState(isJoined);
  }
  notifySuccess({ title: texts.successTitle, message: texts.successMessage });
  if (isWanted()) history.replace(route);
}
