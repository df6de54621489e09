/*
 * Hands the loaded categories and their refetch down the page, and works out the lists of one
 * group type anew on each render of a component that asks.
 */
import { createContext, useContext } from 'react';
import type { Category } from '@/api/categories';
import { listsOf, type CategoryGroupType } from './categoryGroups';

export const CategoriesContext = createContext<{ categories: Category[]; fetchCategories: () => Promise<unknown> }>({
  categories: [],
  fetchCategories: async () => undefined,
});

export function useCategoryLists(type: CategoryGroupType) {
  const { categories, fetchCategories } = useContext(CategoriesContext);
  return { lists: listsOf(categories, type), fetchCategories };
}
