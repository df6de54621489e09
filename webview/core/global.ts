import type { Reducer, Store, UnknownAction } from 'redux';

/** The store's whole state: one member per registered slice. */
export interface RootState {
  [slice: string]: unknown;
}

export type AppStore = Store<RootState, UnknownAction> & {
  replaceReducer(next: Reducer<RootState, UnknownAction>): void;
};

/**
 * The page global that the host page creates. Every bundle adds the members it
 * needs only where they are absent, so all bundles of a page share one instance
 * of each service. The modules that own a member declare its type by extending
 * this interface.
 */
export interface VeltoGlobal {
  /** "android" or "ios" inside the native app, absent in a browser. */
  mobile?: string;
  extensions: unknown[];
  store?: AppStore;
  /** Why a logout is under way. */
  loggingOut?: string;
}

declare global {
  interface Window {
    velto: VeltoGlobal;
    CSP_NONCE?: string;
  }
}

window.velto ??= { extensions: [] };

export const velto: VeltoGlobal = window.velto;

/**
 * The current state. Services below the store read it here and never import the
 * store itself, which would close an import cycle.
 */
export function getState(): RootState {
  return velto.store?.getState() ?? {};
}

export function dispatch(action: UnknownAction): void {
  velto.store?.dispatch(action);
}
