/*
 * Loads the user's categories and creates new ones, resolving with the body of the answer.
 */
import { CategoriesApi, type Category, type NewCategory } from '@/api/categories';
import { createApiClient } from '@/core/rest';

const categoriesApi = createApiClient(CategoriesApi);

export const loadUserCategories = async (): Promise<Category[]> => (await categoriesApi.getAllCategoriesForUser()).data;

export async function createCategory({
  categoryName,
  group,
  owner,
  profileType,
  type,
}: Omit<NewCategory, 'name'> & { categoryName: string }): Promise<Category> {
  // The API expects the caller's categoryName as name. Fields are listed singly, so extra ones on
  // the argument aren't sent.
  return (await categoriesApi.createUserCategory({ name: categoryName, group, owner, profileType, type })).data;
}
