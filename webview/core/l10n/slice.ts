/*
 * Keeps the loaded texts in the redux store, one entry per bundle name. The action creators
 * describe a change and the reducer answers with a new object, leaving the old state as it was.
 */
import type { UnknownAction } from 'redux';
import type { RootState } from '@/core/global';
import type { BundleResources } from './bundles';

/** Texts of every bundle loaded so far, by bundle name. */
export type L10nState = Record<string, BundleResources>;

export const addL10nBundle = (bundle: string, resources: BundleResources) => ({
  type: 'l10n/addBundle' as const,
  bundle,
  resources,
});

export const addL10nBundles = (bundles: L10nState) => ({ type: 'l10n/addBundles' as const, bundles });

export const removeL10nBundle = (bundle: string) => ({ type: 'l10n/removeBundle' as const, bundle });

type L10nAction = ReturnType<typeof addL10nBundle | typeof addL10nBundles | typeof removeL10nBundle>;

export function l10nReducer(state: L10nState = {}, unknownAction: UnknownAction): L10nState {
  const action = unknownAction as L10nAction;
  switch (action.type) {
    case 'l10n/addBundle':
      // Replaces the whole bundle; keys of an earlier load are not merged in. Missing resources
      // are stored as an empty bundle.
      return { ...state, [action.bundle]: action.resources ?? {} };
    case 'l10n/addBundles':
      return { ...state, ...action.bundles };
    case 'l10n/removeBundle': {
      const { [action.bundle]: _removed, ...others } = state;
      return others;
    }
    default:
      return state;
  }
}

/**
 * Undefined when the store has no `l10n` part, so callers must allow for that.
 */
export const getL10nResources = (state: RootState): L10nState | undefined => state.l10n as L10nState | undefined;
