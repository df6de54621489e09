import type { UnknownAction } from 'redux';
import type { Category } from './categories';

export const CategoriesActionType = {
  GetCategories: 'categories/get',
  ClearCategories: 'categories/clear',
  UpdateCategories: 'categories/update',
  FetchCategories: 'FETCH_CATEGORIES',
  FetchCategoriesFulfilled: 'FETCH_CATEGORIES_FULFILLED',
  FetchCategoriesRejected: 'FETCH_CATEGORIES_REJECTED',
} as const;
export type CategoriesActionType = (typeof CategoriesActionType)[keyof typeof CategoriesActionType];

export interface CategoriesState {
  categories?: Category[];
}

export const categoriesActions = {
  /** Loads them unless they are there; `force` set on the action loads them anew. */
  getCategories: (): { type: typeof CategoriesActionType.GetCategories; force: boolean } => ({
    type: CategoriesActionType.GetCategories,
    force: false,
  }),
  clearCategories: () => ({ type: CategoriesActionType.ClearCategories }),
  updateCategories: (categories: Category[]) => ({ type: CategoriesActionType.UpdateCategories, categories }),
};

type CategoriesAction =
  | ReturnType<typeof categoriesActions.clearCategories | typeof categoriesActions.updateCategories>
  | { type: typeof CategoriesActionType.FetchCategoriesFulfilled; response: { data: Category[] } };

export function categoriesReducer(state: CategoriesState = {}, received: UnknownAction): CategoriesState {
  const action = received as CategoriesAction;
  switch (action.type) {
    case CategoriesActionType.FetchCategoriesFulfilled:
      return { categories: action.response.data };
    case CategoriesActionType.UpdateCategories:
      return { categories: action.categories };
    case CategoriesActionType.ClearCategories:
      return {};
    default:
      return state;
  }
}
