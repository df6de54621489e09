import { velto, type AppStore } from '@/core/global';

/** Lets code outside screens read this state, which may change from one reading to the next. */
export function givenState(getState: () => object, dispatch: (action: any) => unknown = () => undefined): void {
  velto.store = { getState, dispatch, subscribe: () => () => {} } as unknown as AppStore;
}
