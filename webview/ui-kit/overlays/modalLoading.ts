/**
 * Holds which of two buttons is busy, never both: each loading action replaces the whole state, so
 * starting one clears the other.
 */
export interface ModalLoadingState {
  /** The handler of this button is running. */
  confirm: boolean;
  cancel: boolean;
}

export const ModalLoadingAction = {
  ConfirmLoading: 'loading/confirm',
  CancelLoading: 'loading/cancel',
  ResetLoading: 'loading/reset',
} as const;
export type ModalLoadingAction = (typeof ModalLoadingAction)[keyof typeof ModalLoadingAction];

export const notLoading: ModalLoadingState = { confirm: false, cancel: false };

export function modalLoadingReducer(state: ModalLoadingState, action: ModalLoadingAction): ModalLoadingState {
  switch (action) {
    case ModalLoadingAction.ConfirmLoading:
      return { confirm: true, cancel: false };
    case ModalLoadingAction.CancelLoading:
      return { confirm: false, cancel: true };
    case ModalLoadingAction.ResetLoading:
      // The shared constant makes a repeated reset return the identical object, just as an unknown
      // action returns the state it got.
      return notLoading;
    default:
      return state;
  }
}
