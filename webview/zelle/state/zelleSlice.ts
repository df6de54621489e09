/*
 * Holds the area's part of the store: the worksheet being prepared, the enrollment, and the lists
 * and profile loaded for them. Screens send the actions built here, the reducer answers with a new
 * state or the same one, and the selectors read it back. Choosing another profile resets
 * everything, while opening the area keeps the enrollment.
 */
import type { UnknownAction } from 'redux';
import type { ZelleAccount, ZelleProfile, ZelleRecipient } from '@/api/zelle';
import { ActionType } from '@/core/actions';
import type { RootState } from '@/core/global';
import type { ZelleEnrollment, ZelleState, ZelleWorksheet, ZelleWorksheetLimits } from './records';

/**
 * `as const` keeps each type a literal, and by it the reducer's switch knows which payload an
 * action carries.
 */
export const ZelleActionType = {
  ContainerLoaded: 'zelle/containerLoaded',
  ManageRecipientLoaded: 'zelle/manageRecipientLoaded',
  LandingPageLoaded: 'zelle/landingPageLoaded',
  SelectRecipientsLoaded: 'zelle/selectRecipientsLoaded',
  SetEligibleAccounts: 'zelle/setEligibleAccounts',
  SetEnrollment: 'zelle/setEnrollment',
  EnrollmentCompleted: 'zelle/enrollmentCompleted',
  SetWorksheet: 'zelle/setWorksheet',
  SetRecipients: 'zelle/setRecipients',
  PaymentRequestAccepted: 'zelle/paymentRequestAccepted',
  SetZelleProfile: 'zelle/setZelleProfile',
} as const;

export const ZelleActions = {
  /** The area opens: whatever it held, perhaps for another profile, is gone. */
  zelleContainerLoaded: (payload: ZelleWorksheet) => ({ type: ZelleActionType.ContainerLoaded, payload }),
  manageRecipientLoaded: () => ({ type: ZelleActionType.ManageRecipientLoaded }),
  landingPageLoaded: () => ({ type: ZelleActionType.LandingPageLoaded }),
  selectRecipientsLoaded: () => ({ type: ZelleActionType.SelectRecipientsLoaded }),
  setEligibleAccounts: (payload: ZelleAccount[]) => ({ type: ZelleActionType.SetEligibleAccounts, payload }),
  setEnrollment: (payload: ZelleEnrollment) => ({ type: ZelleActionType.SetEnrollment, payload }),
  enrollmentCompleted: () => ({ type: ZelleActionType.EnrollmentCompleted }),
  setWorksheet: (payload: ZelleWorksheet) => ({ type: ZelleActionType.SetWorksheet, payload }),
  setRecipients: (payload: ZelleRecipient[]) => ({ type: ZelleActionType.SetRecipients, payload }),
  paymentRequestAccepted: (payload: string | null) => ({ type: ZelleActionType.PaymentRequestAccepted, payload }),
  setZelleProfile: (payload: ZelleProfile) => ({ type: ZelleActionType.SetZelleProfile, payload }),
};

/**
 * The reducer's starting state holds this very object, so its arrays must be replaced, never
 * pushed into.
 */
export const initialEnrollment: ZelleEnrollment = {
  enrolled: false,
  termsAccepted: false,
  pendingActivity: [],
  restrictedTokens: [],
};

const initialState: ZelleState = { enrollment: initialEnrollment, paymentRequestId: null };

/**
 * Derived from the creators, so a new one joins the union by itself.
 */
type AnyZelleAction =
  | ReturnType<(typeof ZelleActions)[keyof typeof ZelleActions]>
  | { type: typeof ActionType.SELECTING_PROFILE };

export function zelleReducer(state: ZelleState = initialState, untyped: UnknownAction): ZelleState {
  // Redux passes every action of the app through here. The cast is for the compiler only; foreign
  // types end in `default`.
  const action = untyped as AnyZelleAction;
  switch (action.type) {
    case ActionType.SELECTING_PROFILE:
      return initialState;
    case ZelleActionType.ContainerLoaded:
      // Built without spreading the old state, so accounts, recipients and profile drop out and
      // only the enrollment survives. Whatever is loaded for the area has to be stored after this
      // action.
      return { enrollment: state.enrollment, worksheet: action.payload, paymentRequestId: null };
    case ZelleActionType.ManageRecipientLoaded:
    case ZelleActionType.LandingPageLoaded:
    case ZelleActionType.SelectRecipientsLoaded:
      // Arriving on one of these pages ends the answer to a received request. When there is none,
      // the same state goes back, so subscribers see no change.
      return state.paymentRequestId === null ? state : { ...state, paymentRequestId: null };
    case ZelleActionType.SetEligibleAccounts:
      return { ...state, eligibleAccounts: action.payload };
    case ZelleActionType.SetEnrollment:
      return { ...state, enrollment: action.payload };
    case ZelleActionType.EnrollmentCompleted:
      return { ...state, enrollment: { ...state.enrollment, enrolled: true } };
    case ZelleActionType.SetWorksheet:
      return { ...state, worksheet: action.payload };
    case ZelleActionType.SetRecipients:
      return { ...state, recipients: action.payload };
    case ZelleActionType.PaymentRequestAccepted:
      return { ...state, paymentRequestId: action.payload };
    case ZelleActionType.SetZelleProfile:
      return { ...state, zelleProfile: action.payload };
    default:
      return state;
  }
}

interface WorksheetStart extends ZelleWorksheetLimits {
  selectedAccount?: string;
}

/**
 * Limits come in flat and go out nested: minimum 1 and maximum 500 become `limits: { minimum: 1,
 * maximum: 500 }`. Without a `selectedAccount`, `getZelleConfig` falls back to the account in the
 * profile.
 */
export const createDefaultZelleWorksheet = ({ minimum, maximum, selectedAccount }: WorksheetStart): ZelleWorksheet => ({
  amount: '0',
  recipients: [],
  limits: { minimum, maximum },
  selectedAccount,
});

/**
 * While the store has no `zelle` part, the selectors read the shared initial state, which gives
 * them the same references on each call.
 */
const getZelle = (state: RootState) => (state.zelle ?? initialState) as ZelleState;

export const getWorksheet = (state: RootState) => getZelle(state).worksheet;
export const getEnrollment = (state: RootState) => getZelle(state).enrollment;
/**
 * Undefined means not stored yet; an empty list means that the answer held no account.
 */
export const getEligibleAccounts = (state: RootState) => getZelle(state).eligibleAccounts;
export const getRecipients = (state: RootState) => getZelle(state).recipients;
export const getZelleProfile = (state: RootState) => getZelle(state).zelleProfile;
export const getPaymentRequestId = (state: RootState) => getZelle(state).paymentRequestId;
export const isEnrolledInZelle = (state: RootState) => getEnrollment(state).enrolled;
