/*
 * Keeps the list of categories in the store, together with the reason why the last request for
 * them failed. The actions only describe what is wanted or what has come; the pending, fulfilled
 * and rejected ones carry the course of a request into the reducer, which builds a new state from
 * each. A list once held outlives a later request that is pending or fails, and is dropped by a
 * clear or a switch of profile.
 */
import type { AxiosResponse } from 'axios';
import type { UnknownAction } from 'redux';
import { ActionType, requestActionCreator } from '@/core/actions';
import type { Category } from './categories';

export const CategoriesActionType = {
  GetCategories: 'categories/get',
  ClearCategories: 'categories/clear',
  UpdateCategories: 'categories/update',
  FetchCategories: 'FETCH_CATEGORIES',
  FetchCategoriesPending: 'FETCH_CATEGORIES_PENDING',
  FetchCategoriesFulfilled: 'FETCH_CATEGORIES_FULFILLED',
  FetchCategoriesRejected: 'FETCH_CATEGORIES_REJECTED',
} as const;
export type CategoriesActionType = (typeof CategoriesActionType)[keyof typeof CategoriesActionType];

export interface CategoriesState {
  categories?: Category[];
  /** Why there are none. */
  failure?: unknown;
}

export const categoriesActions = {
  /** Loads them unless they are there; `force` set on the action loads them anew. */
  getCategories: (): { type: typeof CategoriesActionType.GetCategories; force: boolean } => ({
    type: CategoriesActionType.GetCategories,
    force: false,
  }),
  fetchCategories: () => ({ type: CategoriesActionType.FetchCategories }),
  fetchCategoriesRequestActions: requestActionCreator<AxiosResponse<Category[]>>()(
    CategoriesActionType.FetchCategoriesPending,
    CategoriesActionType.FetchCategoriesFulfilled,
    CategoriesActionType.FetchCategoriesRejected,
  ),
  clearCategories: () => ({ type: CategoriesActionType.ClearCategories }),
  updateCategories: (categories: Category[]) => ({ type: CategoriesActionType.UpdateCategories, categories }),
};

/**
 * Only what the reducer acts on: the two actions that ask for categories are left out, as they
 * change no state themselves.
 */
type CategoriesAction =
  | ReturnType<typeof categoriesActions.clearCategories | typeof categoriesActions.updateCategories>
  | ReturnType<(typeof categoriesActions.fetchCategoriesRequestActions)['pending' | 'fulfilled' | 'rejected']>
  | { type: typeof ActionType.SELECTING_PROFILE };

export function categoriesReducer(state: CategoriesState = {}, received: UnknownAction): CategoriesState {
  // A reducer receives the actions of the whole store, so this cast holds only for the cases
  // below; others end in `default`.
  const action = received as CategoriesAction;
  switch (action.type) {
    case CategoriesActionType.FetchCategoriesFulfilled:
      return { categories: action.response.data };
    case CategoriesActionType.FetchCategoriesPending:
      // Leaving out `failure` forgets the earlier one as soon as a new request starts.
      return { categories: state.categories };
    case CategoriesActionType.FetchCategoriesRejected:
      return { categories: state.categories, failure: action.error };
    case CategoriesActionType.UpdateCategories:
      // One that was made while the others couldn't be read is not all there are.
      return state.categories ? { categories: action.categories } : state;
    // Each profile has categories of its own.
    case ActionType.SELECTING_PROFILE:
    case CategoriesActionType.ClearCategories:
      return {};
    default:
      return state;
  }
}
